import './known-warnings';

// Screens also update between two steps of a test, for example when a response arrives. React would warn
// about each of these updates, as if the test had forgotten to wait. Within a step, the testing library turns
// the warnings on.
beforeEach(() => {
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = false;
});
