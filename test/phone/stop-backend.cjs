module.exports = () => globalThis.stopPhoneBackend();
