import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { askAgain } from '@/core/services/askAgain';
import { logger } from '@/core/services/logger';
import type { DeepLinkTarget } from './deepLinkTarget';
import { readLink } from './readLink';

/** How long a link that names its screen itself waits for its long form. */
const SHORT_WAIT = 2_500;
/** How long a link is of use that the service has not answered for. */
const LIFE = 120_000;

/** The start of the app may go on without the answer, and asks again: it is the same request. */
const underWay = new Map<string, Promise<DeepLinkTarget>>();

/** What a link opens. A short link is exchanged for the long one first, however long that takes. */
export function handleDeepLink(link: string): Promise<DeepLinkTarget> {
  const target = underWay.get(link) ?? findTarget(link).finally(() => underWay.delete(link));
  underWay.set(link, target);
  return target;
}

async function findTarget(link: string): Promise<DeepLinkTarget> {
  // Bundles for release are made without this.
  if (__DEV__) {
    const { readScreenLink } = await import('./readScreenLink');
    const screen = read(link, readScreenLink);
    if (screen) return screen;
  }
  const own = read(link, readLink) ?? {};
  const long = await (own.screenName ? within(SHORT_WAIT, askForLong(link)) : expand(link));
  const target = (long ? read(long, readLink) : own) ?? {};
  if (!target.screenName) logger.warn('Unknown action in deep link');
  return target;
}

function read<Target>(link: string, reader: (link: string) => Target): Target | undefined {
  try {
    return reader(link);
  } catch (error) {
    logger.error('Error handling deep link:', error);
    return undefined;
  }
}

function expand(link: string): Promise<string | undefined> {
  const since = serverClock.elapsed();
  const answer = askAgain(() => askForLong(link), {
    isWanted: () => serverClock.elapsed() - since < LIFE,
    isAnswer: (long) => long !== undefined,
    patience: 5_000,
  });
  // The last request may never end, and the link would be dead until the next start.
  return within(LIFE, answer);
}

/**
 * The long form, which is the link itself when it has none; nothing without an answer. The request goes to
 * whatever host the link names, so it carries nothing of the player's.
 */
async function askForLong(link: string): Promise<string | undefined> {
  try {
    const [address] = link.split('#');
    const response = await fetch(`${address}${address.includes('?') ? '&' : '?'}f=1`, {
      credentials: 'omit',
    });
    if (response.status === 429 || response.status >= 500) return undefined;
    const originalUrl: unknown = (await response.json())?.data?.originalUrl;
    return typeof originalUrl === 'string' && originalUrl ? originalUrl : link;
  } catch (error) {
    logger.error('Error expanding URL:', error);
    // A page in place of a record is an answer, too.
    return error instanceof SyntaxError ? link : undefined;
  }
}
