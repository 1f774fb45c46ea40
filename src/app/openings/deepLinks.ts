import { createLifetime } from '@/core/kit/createLifetime';
import { logger } from '@/core/services/logger';
import type { DeepLinkTarget } from './deepLinkTarget';
import { readLink } from './readLink';

const PATIENCE = 3000;

/** What a link opens. A short link is exchanged for the long one first. */
export async function handleDeepLink(link: string): Promise<DeepLinkTarget> {
  try {
    // Bundles for release are made without this.
    if (__DEV__) {
      const { readScreenLink } = await import('./readScreenLink');
      const screen = readScreenLink(link);
      if (screen) return screen;
    }
    const target = readLink(await expand(link));
    if (!target.screenName) logger.warn('Unknown action in deep link');
    return target;
  } catch (error) {
    logger.error('Error handling deep link:', error);
    return {};
  }
}

/** The request goes to whatever host the link names, so it carries nothing of the player's. */
async function expand(link: string): Promise<string> {
  const stop = new AbortController();
  const answered = createLifetime().after(PATIENCE, () => stop.abort());
  try {
    const [address] = link.split('#');
    const response = await fetch(`${address}${address.includes('?') ? '&' : '?'}f=1`, {
      credentials: 'omit',
      signal: stop.signal,
    });
    const originalUrl: unknown = (await response.json())?.data?.originalUrl;
    return typeof originalUrl === 'string' && originalUrl ? originalUrl : link;
  } catch (error) {
    logger.error('Error expanding URL:', error);
    return link;
  } finally {
    answered();
  }
}
