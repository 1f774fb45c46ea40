/** Nothing can send a running page a link, so a journey sends this event with the address in `detail`. */
const LINK_EVENT = 'vornelle:link';

export const links = {
  /** The page always has an address; it is a link only when it asks for something. */
  getInitial: async (): Promise<string | null> =>
    /[?&]action=[^&]/.test(location.search) ? location.href : null,

  onLink(listener: (address: string) => void): () => void {
    const onEvent = (event: Event) => listener((event as CustomEvent<string>).detail);
    addEventListener(LINK_EVENT, onEvent);
    return () => removeEventListener(LINK_EVENT, onEvent);
  },

  canOpen: async (address: string): Promise<boolean> => /^(https?|mailto|tel):/.test(address),

  async open(address: string): Promise<void> {
    // Anything else, such as `javascript:`, would act on this very page.
    if (!(await links.canOpen(address))) throw new Error('Nothing opens this address.');
    if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener');
    else location.href = address;
  },
};
