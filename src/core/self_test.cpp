/*
 * Writes the course of a self-test to the debug log, as paragraphs under ruled headings. A failure
 * sets a flag that outlasts later sections, so the player gets one message at most, when the test
 * object is destroyed.
 */
#include "core/self_test.h"

#include "core/message_box.h"
#include "runtime/dialog.h"

namespace {
void log_line() { debug::log(std::string(50, '=')); }
void log_paragraph(std::string_view text) { debug::log(std::string(text) + "\n"); }
}  // namespace

SelfTest::SelfTest(std::string_view title) { section(title); }

void SelfTest::section(std::string_view title) {
  log_line();
  log_paragraph(title);
}

SelfTest::~SelfTest() {
  log_line();
  if (some_failed_) show_message_smart("Some tests failed.\nLook at output log.");
}

void SelfTest::passed(std::string_view what) { log_paragraph("passed : " + std::string(what)); }

void SelfTest::failed(std::string_view what, std::string_view difference) {
  debug::log("FAILED : " + std::string(what));
  log_paragraph(difference);
  some_failed_ = true;
}
