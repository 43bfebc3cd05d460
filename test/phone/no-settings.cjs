// The identity kit's own settings file, which only a bundler can read.
exports.getDefaultsFromPostinstall = () => undefined;
