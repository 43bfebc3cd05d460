// Replaces a settings file of the identity kit that only a bundler can read.
exports.getDefaultsFromPostinstall = () => undefined;
