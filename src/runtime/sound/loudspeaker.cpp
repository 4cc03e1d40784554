#include "runtime/sound/loudspeaker.h"

#include <AL/alc.h>
#include <AL/alext.h>
#include <dlfcn.h>

#include <algorithm>
#include <array>
#include <chrono>
#include <condition_variable>
#include <cstdlib>
#include <map>
#include <mutex>
#include <optional>
#include <thread>
#include <utility>

#include "runtime/dialog.h"
#include "runtime/sound/source.h"

namespace {

using Steady = std::chrono::steady_clock;
constexpr auto between_feedings = std::chrono::milliseconds(50);
constexpr auto first_wait = std::chrono::seconds(2);  // for a device; each vain attempt doubles it

// Without a device the libraries below would say why at each attempt, in nine lines: the first time will do.
const int hushed = setenv("ALSOFT_LOGLEVEL", "0", 0);  // before there are threads
void say_nothing(const char*, int, const char*, int, const char*, ...) {}
void hush_alsa() {
  void* alsa = dlopen("libasound.so.2", RTLD_LAZY | RTLD_NOLOAD);
  void* set_handler = alsa ? dlsym(alsa, "snd_lib_error_set_handler") : nullptr;  // not an asset
  if (set_handler) reinterpret_cast<int (*)(decltype(&say_nothing))>(set_handler)(say_nothing);
}

// An open device and what sounds on it.
class Device {
 public:
  static std::unique_ptr<Device> open() {
    ALCdevice* device = alcOpenDevice(nullptr);
    if (!device) return nullptr;
    ALCcontext* context = alcCreateContext(device, nullptr);
    if (!context || !alcMakeContextCurrent(context)) {
      if (context) alcDestroyContext(context);
      alcCloseDevice(device);
      return nullptr;
    }
    return std::unique_ptr<Device>(new Device(device, context));
  }

  ~Device() {
    sources_.clear();
    shelf_.reset();
    alcMakeContextCurrent(nullptr);
    alcDestroyContext(context_);
    alcCloseDevice(device_);
  }

  bool connected() const {
    ALCint connected = ALC_TRUE;
    if (alcIsExtensionPresent(device_, "ALC_EXT_disconnect")) alcGetIntegerv(device_, ALC_CONNECTED, 1, &connected);
    return connected == ALC_TRUE;
  }

  void follow(const Soundscape& soundscape) {
    const auto is_heard = [&](std::uint32_t playing) {
      return std::any_of(soundscape.heard.begin(), soundscape.heard.end(),
                         [playing](const Heard& heard) { return heard.playing == playing; });
    };
    for (const std::uint32_t playing : soundscape.ended)
      if (auto source = sources_.extract(playing)) ringing_out_.push_back(std::move(source.mapped()));
    std::erase_if(sources_, [&](const auto& entry) { return !is_heard(entry.first); });
    for (const Heard& heard : soundscape.heard) {
      std::unique_ptr<Source>& source = sources_[heard.playing];
      if (source) source->follow(heard);
      else source = std::make_unique<Source>(heard, *shelf_);
    }
  }

  void feed() {
    for (const auto& [playing, source] : sources_) source->feed();
    for (const auto& source : ringing_out_) source->feed();
    std::erase_if(ringing_out_, [](const auto& source) { return source->silent(); });
  }

 private:
  Device(ALCdevice* device, ALCcontext* context)
      : device_(device), context_(context), shelf_(std::make_unique<SampleShelf>()) {
    alDistanceModel(AL_NONE);  // the game says how loud it is
  }

  ALCdevice* device_;
  ALCcontext* context_;
  std::unique_ptr<SampleShelf> shelf_;
  std::map<std::uint32_t, std::unique_ptr<Source>> sources_;
  std::vector<std::unique_ptr<Source>> ringing_out_;
};

struct Check {
  Bus bus;
  std::vector<std::string> files;
};

class Loudspeaker {
 public:
  Loudspeaker() : thread_([this] { run(); }) {}

  ~Loudspeaker() {
    {
      const std::lock_guard lock(mutex_);
      ending_ = true;
    }
    news_.notify_one();
    thread_.join();
  }

  void follow(Soundscape soundscape) {
    {
      const std::lock_guard lock(mutex_);
      if (latest_) {
        // The device was busy for a whole frame: what ended in it is still to be told.
        soundscape.ended.insert(soundscape.ended.end(), latest_->ended.begin(), latest_->ended.end());
      }
      latest_ = std::move(soundscape);
    }
    news_.notify_one();
    for (const std::string& complaint : take_complaints()) debug::log(complaint);
  }

  void check(Bus bus, std::vector<std::string> files) {
    {
      const std::lock_guard lock(mutex_);
      checks_.push_back({bus, std::move(files)});
      ++unchecked_[static_cast<std::size_t>(bus)];
    }
    news_.notify_one();
  }

  bool checked(Bus bus) {
    const std::lock_guard lock(mutex_);
    return unchecked_[static_cast<std::size_t>(bus)] == 0;
  }

 private:
  void run() {
    std::unique_ptr<Device> device;
    Steady::time_point next_attempt = Steady::now();
    Steady::duration wait = first_wait;
    for (;;) {
      std::optional<Soundscape> soundscape;
      std::vector<Check> checks;
      {
        std::unique_lock lock(mutex_);
        news_.wait_for(lock, between_feedings, [this] { return ending_ || latest_ || !checks_.empty(); });
        if (ending_) return;
        soundscape = std::exchange(latest_, std::nullopt);
        checks = std::exchange(checks_, {});
      }
      for (const Check& check : checks) look_at(check);
      if (device && !device->connected()) {
        device.reset();
        complain("The sound device is gone");
      }
      if (!device && Steady::now() >= next_attempt) {
        device = Device::open();
        if (!device && wait == first_wait) {
          complain("There is no sound device; the game goes on in silence");
          hush_alsa();
        }
        wait = device ? first_wait : wait * 2;
        next_attempt = Steady::now() + wait;
      }
      if (!device) continue;
      if (soundscape) device->follow(*soundscape);
      device->feed();
    }
  }

  void look_at(const Check& check) {
    for (const std::string& path : check.files)
      if (!SoundFile(path)) complain("This sound can't be played: " + path);
    const std::lock_guard lock(mutex_);
    --unchecked_[static_cast<std::size_t>(check.bus)];
  }

  // The debug log belongs to the game's thread.
  void complain(std::string complaint) {
    const std::lock_guard lock(mutex_);
    complaints_.push_back(std::move(complaint));
  }
  std::vector<std::string> take_complaints() {
    const std::lock_guard lock(mutex_);
    return std::exchange(complaints_, {});
  }

  std::mutex mutex_;
  std::condition_variable news_;
  std::optional<Soundscape> latest_;
  std::vector<Check> checks_;
  std::array<int, 4> unchecked_{};
  std::vector<std::string> complaints_;
  bool ending_ = false;
  std::thread thread_;  // the last member: it uses the others
};

std::unique_ptr<Loudspeaker> loudspeaker_thread;

}  // namespace

namespace loudspeaker {
void start() { loudspeaker_thread = std::make_unique<Loudspeaker>(); }
void stop() { loudspeaker_thread.reset(); }
bool present() { return loudspeaker_thread != nullptr; }
void follow(Soundscape soundscape) {
  if (loudspeaker_thread) loudspeaker_thread->follow(std::move(soundscape));
}
void check(Bus bus, std::vector<std::string> files) {
  if (loudspeaker_thread) loudspeaker_thread->check(bus, std::move(files));
}
bool checked(Bus bus) { return !loudspeaker_thread || loudspeaker_thread->checked(bus); }
}  // namespace loudspeaker
