/*
 * Fetches a picture and hands it to the browser as a download, through an object URL and a link
 * that never joins the page.
 */
import type { Rationale } from 'react-native';

export const pictureGallery = {
  /** Among the browser's downloads. */
  async save(address: string, fileName: string, _rationale: Rationale): Promise<boolean> {
    const reply = await fetch(address);
    // A 404 does not make fetch reject; its error page would be saved as the picture.
    if (!reply.ok) throw new Error(`The picture answered ${reply.status}`);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await reply.blob());
    link.download = fileName;
    link.click();
    URL.revokeObjectURL(link.href);
    return true;
  },
};
