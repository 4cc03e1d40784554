#include "runtime/assets/picture_reader.h"

#include <pthread.h>
#include <time.h>

#include <algorithm>
#include <chrono>
#include <utility>

PictureReader::PictureReader() : thread_([this] { run(); }) {}

PictureReader::~PictureReader() {
  {
    const std::lock_guard lock(mutex_);
    ending_ = true;
  }
  changed_.notify_all();
  thread_.join();
}

void PictureReader::ask(const std::string& path) {
  {
    const std::lock_guard lock(mutex_);
    if (path == reading_) unwanted_ = false;
    if (path == reading_ || read_.contains(path) || waits(path)) return;
    waiting_.push_back(path);
  }
  changed_.notify_all();
}

void PictureReader::ask_first(const std::string& path) {
  {
    const std::lock_guard lock(mutex_);
    if (path == reading_) unwanted_ = false;
    if (path == reading_ || read_.contains(path)) return;
    std::erase(waiting_, path);
    waiting_.push_front(path);
  }
  changed_.notify_all();
}

bool PictureReader::has(const std::string& path) {
  const std::lock_guard lock(mutex_);
  return read_.contains(path);
}

bool PictureReader::is_coming(const std::string& path) {
  const std::lock_guard lock(mutex_);
  return path == reading_ || waits(path);
}

std::optional<Image> PictureReader::take(const std::string& path) {
  std::unique_lock lock(mutex_);
  if (std::erase(waiting_, path)) return std::nullopt;
  if (path == reading_) {
    unwanted_ = false;
    changed_.wait(lock, [&] { return reading_ != path; });
  }
  const auto found = read_.find(path);
  if (found == read_.end()) return std::nullopt;
  Image image = std::move(found->second);
  read_.erase(found);
  return image;
}

void PictureReader::forget(const std::string& path) {
  const std::lock_guard lock(mutex_);
  if (path == reading_) unwanted_ = true;
  std::erase(waiting_, path);
  read_.erase(path);
}

void PictureReader::wait_until_idle(double seconds) {
  clockid_t clock;
  if (pthread_getcpuclockid(thread_.native_handle(), &clock) != 0) return;
  const auto worked = [clock] {
    timespec time{};
    clock_gettime(clock, &time);
    return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
  };
  const double end = worked() + seconds;
  const auto is_idle = [this] { return waiting_.empty() && reading_.empty(); };
  std::unique_lock lock(mutex_);
  while (!changed_.wait_for(lock, std::chrono::milliseconds(1), is_idle) && worked() < end) {
  }
}

bool PictureReader::waits(const std::string& path) const { return std::ranges::find(waiting_, path) != waiting_.end(); }

void PictureReader::run() {
  std::unique_lock lock(mutex_);
  while (true) {
    changed_.wait(lock, [&] { return ending_ || !waiting_.empty(); });
    if (ending_) return;
    reading_ = std::move(waiting_.front());
    waiting_.pop_front();
    const std::string path = reading_;
    lock.unlock();
    Image image = read_picture(path);
    lock.lock();
    if (!std::exchange(unwanted_, false)) read_[path] = std::move(image);
    reading_.clear();
    changed_.notify_all();
  }
}
