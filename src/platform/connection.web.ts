export const connection = {
  /** A good moment to try again what found no answer: the page or the network is back. */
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
