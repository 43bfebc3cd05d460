// Between two steps of a test a screen goes on by itself, as when a service answers: that is no update which the test
// forgot to wait for. React would warn of each; within a step, the testing library asks it to keep watch.
beforeEach(() => {
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = false;
});
