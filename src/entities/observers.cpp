#include "entities/observers.h"

#include "entities/logic/observer_entity.h"

void observers_act_to(int bits) {
  global::observer_storage |= bits;
  bool seen = false;
  for (ObserverEntity& observer : all<ObserverEntity>()) {
    observer.start();
    if (!observer.gone() && observer.e_activated && observer.look()) seen = true;
  }
  if (seen) global::observer_storage &= ~bits;
}
