import { alert } from '@/platform/alert';
import { links } from '@/platform/links';

/** Opens a page or a link outside the app, and says so when that cannot be. */
export async function openUrlInBrowser(url: string | null | undefined): Promise<void> {
  if (!url?.trim()) return alert('Invalid URL', 'The provided URL is not valid.');
  try {
    if (await links.canOpen(url)) await links.open(url);
    else alert("Can't Open URL", 'The URL is not supported.');
  } catch {
    alert('Error', 'An unexpected error occurred while trying to open the URL.');
  }
}
