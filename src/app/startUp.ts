import { logger } from '@/core/services/logger';
import type { DeepLinkTarget } from './openings/deepLinkTarget';
import type { UpdateKind } from './update/findUpdate';

export type StartSteps = {
  /** Theme and language as the player left them, and the id of the device. */
  restoreDevice: () => Promise<unknown>;
  findUpdate: () => Promise<UpdateKind | undefined>;
  /** Ends when the player puts the update off; a forced update never ends. */
  offerUpdate: (update: UpdateKind) => Promise<void>;
  signIn: () => Promise<unknown>;
  /** Begins with what the device has kept. The service's answer may come when the app has opened. */
  loadPass: () => Promise<unknown>;
  /** What a link or a notification opened the app for. */
  findTarget: () => Promise<DeepLinkTarget | undefined>;
  openFirstScreen: (target: DeepLinkTarget | undefined) => void;
};

/** How long the player waits for each step at most, in milliseconds. */
export const startLimits = {
  restoreDevice: 1500,
  findUpdate: 2000,
  signIn: 4000,
  loadPass: 50,
  findTarget: 3000,
};

/** Brings the app from the splash to its first screen, whatever fails or never answers. */
export async function startUp(steps: StartSteps, limits = startLimits): Promise<void> {
  await attempt(steps.restoreDevice, limits.restoreDevice);
  const update = await attempt(steps.findUpdate, limits.findUpdate);
  // Only the player ends this step.
  if (update) await attempt(() => steps.offerUpdate(update));
  await attempt(steps.signIn, limits.signIn);
  await attempt(steps.loadPass, limits.loadPass);
  steps.openFirstScreen(await attempt(steps.findTarget, limits.findTarget));
}

/** The step's result, or nothing when it fails or takes longer than the limit. */
function attempt<Result>(step: () => Promise<Result>, limit?: number): Promise<Result | undefined> {
  return new Promise((resolve) => {
    const timer = limit === undefined ? undefined : setTimeout(resolve, limit, undefined);
    // Begun inside a promise, so that a step which throws at once has failed like any other.
    Promise.resolve()
      .then(step)
      .catch((error) => void logger.error('ERROR ::: found in startUp', error))
      .then((result) => {
        clearTimeout(timer);
        resolve(result ?? undefined);
      });
  });
}
