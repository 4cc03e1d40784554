#pragma once

class StateMachine;

// One way in which its owner behaves: a page of a menu, a set of touch controls, a mood of a character. Owners keep
// one object for each of their states, and a state keeps its fields between visits.
class AbstractState {
 public:
  AbstractState() = default;
  virtual ~AbstractState() = default;
  AbstractState(const AbstractState&) = delete;
  AbstractState& operator=(const AbstractState&) = delete;

  virtual void enter_state() {}
  virtual void update_state(double /*step*/) {}
  virtual void draw_state(double /*x*/, double /*y*/) {}
  virtual void exit_state() {}

  // To where this state was entered from, the last time that this was remembered.
  void go_to_previous_state(bool force, bool remember);

  AbstractState* previous_state = nullptr;
  StateMachine* state_machine = nullptr;  // the one that entered it, not one of its own
};

// A state that knows its owner.
template <class Owner>
class StateOf : public AbstractState {
 public:
  explicit StateOf(Owner& instance) : instance(instance) {}
  Owner& instance;
};

// Holds the one state in force.
class StateMachine {
 public:
  StateMachine() : current_state(&nothing_) {}
  StateMachine(const StateMachine&) = delete;
  StateMachine& operator=(const StateMachine&) = delete;

  // `force` enters the current state anew. `remember` lets the new state find back to the old one; going back is
  // done without it, or two pages would lead to each other for ever.
  void set_state(AbstractState* state, bool force, bool remember);
  void update_state(double step) { current_state->update_state(step); }
  bool is_state(const AbstractState* state) const { return state == current_state; }

  AbstractState* current_state;  // never null

 private:
  AbstractState nothing_;
};
