// Whatever a test does not answer is a phone without a network: its calls fail once, and at once.
module.exports = {
  addNetworkStateListener: () => ({ remove: () => undefined }),
  getNetworkStateAsync: async () => ({ isInternetReachable: false }),
};
