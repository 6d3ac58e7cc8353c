const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/**
 * Some timers outlive their screen on purpose: those that take a notice away, for one. Jest stops
 * none of them, and its worker would wait for them instead of exiting. Here they end with their file.
 */
module.exports = class extends ReactNativeEnvironment {
  timers = [];

  async setup() {
    await super.setup();
    for (const [name, start] of Object.entries({ setTimeout, setInterval })) {
      this.global[name] = (...terms) => {
        const timer = start(...terms);
        this.timers.push(timer);
        return timer;
      };
    }
  }

  async teardown() {
    await super.teardown();
    this.timers.forEach(clearTimeout);
  }
};
