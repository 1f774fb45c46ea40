// As on a first start without a connection: no key has a value.
module.exports = {
  getRemoteConfig: () => ({ settings: {} }),
  activate: async () => false,
  fetchAndActivate: async () => false,
  getString: () => '',
};
