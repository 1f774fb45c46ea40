import { within } from '@/core/kit/within';
import { logger } from '@/core/services/logger';

/** How long a player waits for what may lower a price: long enough to ask a second time. */
const PATIENCE = 4_000;

/** For what helps a payment but must not keep anybody from it: nothing when it fails or takes too long. */
export const ifItComes = <Help>(step: string, work: Promise<Help>): Promise<Help | undefined> =>
  within(PATIENCE, work).catch((error) => {
    logger.logAPI(`ERROR in ${step}`, error);
    return undefined;
  });
