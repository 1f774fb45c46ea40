/*
 * Shares from a web page: through the browser's own sheet where it accepts the data, otherwise
 * through a dialog that offers to copy the text or save the picture. Sharing straight to one app
 * opens that app's web address in a new tab instead.
 */
import { clipboard } from './clipboard';
import { pictureGallery } from './pictureGallery';
import type { ShareApp, Shared } from './shareSheet';

const pages: Partial<Record<ShareApp, (text: string, url: string) => string>> = {
  // With an empty message, the trim leaves the bare link without a space before it.
  whatsapp: (text, url) => `https://wa.me/?text=${encodeURIComponent(`${text} ${url}`.trim())}`,
  telegram: (text, url) =>
    `https://t.me/share/url?url=${encodeURIComponent(url)}&text=${encodeURIComponent(text)}`,
};

async function toShareData({ title, message, url, type }: Shared & { title: string }) {
  // A `type` marks the url as a picture, which has to be fetched and passed on as a file; without
  // one, the url is shared as a link.
  if (!url || !type) return { title, text: message, url };
  const picture = await (await fetch(url)).blob();
  return { title, text: message, files: [new File([picture], 'picture.png', { type })] };
}

/** For browsers that cannot share: it shows what would be sent and offers to keep it. */
async function showOwnSheet({ title, message = '', url = '', type }: Shared & { title: string }) {
  const text = type ? message : `${message} ${url}`.trim();
  const { ask } = await import('./browserDialog');
  const { choice } = await ask<'save' | 'copy' | 'cancel'>({
    testID: 'share',
    place: 'bottom',
    title,
    text,
    preview: type ? url : undefined,
    buttons: [
      ...(type ? [{ choice: 'save', label: 'Save picture', tone: 'main' } as const] : []),
      { choice: 'copy', label: type ? 'Copy text' : 'Copy', tone: type ? undefined : 'main' },
      { choice: 'cancel', label: 'Cancel' },
    ],
    escape: 'cancel',
  });
  // Callers see a cancel as a rejection, as they do when the phone's sheet is closed.
  if (choice === 'cancel') throw new Error('Nothing was shared');
  if (choice === 'save') await pictureGallery.save(url, 'vornelle.png', noQuestion);
  else await clipboard.copy(text);
}

/** A browser asks nobody before it saves. */
const noQuestion = { title: '', message: '', buttonPositive: '' };

export const shareSheet = {
  async open(shared: Shared & { title: string }): Promise<void> {
    const data = await toShareData(shared);
    // A browser without canShare yields undefined here, so it gets the dialog just like one that
    // refuses this data.
    if (navigator.canShare?.(data)) await navigator.share(data);
    else await showOwnSheet(shared);
  },

  // True for an app that has an entry in `pages`, whether or not it is on the device; Instagram
  // has none.
  isInstalled: async (app: ShareApp): Promise<boolean> => app in pages,

  async toApp(app: ShareApp, { message = '', url = '' }: Shared): Promise<void> {
    const page = pages[app]?.(message, url);
    if (page) window.open(page, '_blank', 'noopener');
  },
};
