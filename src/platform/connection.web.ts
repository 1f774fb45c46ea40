export const connection = {
  /** The page or the network is back: requests that got no answer can be sent again. */
  onReturn(listener: () => void): () => void {
    const onVisibility = () => !document.hidden && listener();
    document.addEventListener('visibilitychange', onVisibility);
    addEventListener('online', listener);
    return () => {
      document.removeEventListener('visibilitychange', onVisibility);
      removeEventListener('online', listener);
    };
  },
};
