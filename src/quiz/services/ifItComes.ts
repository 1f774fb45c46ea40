import { within } from '@/core/kit/within';
import { logger } from '@/core/services/logger';

/** How long a player waits for what may lower a price: long enough to ask a second time. */
const PATIENCE = 4_000;

/**
 * Waits for what helps a payment but must not keep anybody from it: not for long, nor when it fails. The work goes
 * on, and puts what it brings into its place by itself, however late.
 */
export async function ifItComes(step: string, work: Promise<unknown>): Promise<void> {
  try {
    await within(PATIENCE, work);
  } catch (error) {
    logger.logAPI(`ERROR in ${step}`, error);
  }
}
