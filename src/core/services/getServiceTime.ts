import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { PERSISTENCE } from './askAgain';
import { measureServerClock } from './measureServerClock';

/** Now, by the service's clock; nothing when the service does not tell. */
export const readServiceTime = async () =>
  serverClock.isMeasured() || (await measureServerClock()) ? serverClock.now() : undefined;

/** The same for whoever cannot wait for long. Until the service has told it, the phone's own may be hours off. */
export const getServiceTime = async () =>
  (await within(PERSISTENCE, readServiceTime())) ?? serverClock.now();
