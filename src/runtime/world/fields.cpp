#include "runtime/object_type.h"

#include <algorithm>

#include "runtime/globals.h"

// Maps, saves and the console write any number. The game counts on from there, and stays within the range. As colours,
// both limits are what the range's ends are: black and white.
static int with_room_to_count(int number) { return std::clamp(number, -0x7f000000, 0x7effffff); }

Value read_field(FieldKind kind, const void* field) {
  switch (kind) {
    case FieldKind::real: return *static_cast<const double*>(field);
    case FieldKind::whole: return *static_cast<const int*>(field);
    case FieldKind::flag: return *static_cast<const bool*>(field);
    case FieldKind::text: return *static_cast<const std::string*>(field);
    case FieldKind::value: return *static_cast<const Value*>(field);
    case FieldKind::list: {
      const auto& list = *static_cast<const ListRef*>(field);
      return list ? Value(list) : Value();
    }
    case FieldKind::instance: return *static_cast<const InstanceRef*>(field);
    case FieldKind::sprite: return Asset(*static_cast<const Sprite*>(field));
    case FieldKind::sound: return Asset(*static_cast<const Sound*>(field));
    case FieldKind::room: return Asset(*static_cast<const Room*>(field));
    case FieldKind::font: return Asset(*static_cast<const Font*>(field));
  }
  return {};
}

void write_field(FieldKind kind, void* field, const Value& value) {
  switch (kind) {
    case FieldKind::real: *static_cast<double*>(field) = value.number(); break;
    case FieldKind::whole: *static_cast<int*>(field) = with_room_to_count(value.whole()); break;
    case FieldKind::flag: *static_cast<bool*>(field) = value.truth(); break;
    case FieldKind::text: *static_cast<std::string*>(field) = value.text(); break;
    case FieldKind::value: *static_cast<Value*>(field) = value; break;
    case FieldKind::list:
      if (value.as_list()) *static_cast<ListRef*>(field) = value.list_ref();
      break;
    case FieldKind::instance: *static_cast<InstanceRef*>(field) = value.instance(); break;
    case FieldKind::sprite: *static_cast<Sprite*>(field) = Sprite::from(value.asset()); break;
    case FieldKind::sound: *static_cast<Sound*>(field) = Sound::from(value.asset()); break;
    case FieldKind::room: *static_cast<Room*>(field) = Room::from(value.asset()); break;
    case FieldKind::font: *static_cast<Font*>(field) = Font::from(value.asset()); break;
  }
}
