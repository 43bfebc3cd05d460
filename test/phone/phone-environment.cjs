const { testEnvironment } = require('jest-expo/android/jest-preset');

const PhoneEnvironment = require(testEnvironment);

/** The app's timers, such as those that empty its caches, don't keep the process open after the tests. */
module.exports = class extends PhoneEnvironment {
  async setup() {
    await super.setup();
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...given) => start(...given).unref();
    }
  }
};
