import { translationFn } from '@/core/services/translation';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';
import { textKeys, type TextKey } from '@/texts/textKeys';

const tell = (title: TextKey, message: TextKey) =>
  alert(translationFn(title), translationFn(message));

/** Opens a page or a link outside the app, and says so when that cannot be. */
export async function openUrlInBrowser(url: string | null | undefined): Promise<void> {
  if (!url?.trim()) return tell(textKeys.invalidUrl, textKeys.urlNotValid);
  try {
    if (await links.canOpen(url)) await links.open(url);
    else tell(textKeys.cannotOpenUrl, textKeys.urlNotSupported);
  } catch {
    tell(textKeys.error, textKeys.urlFailed);
  }
}
