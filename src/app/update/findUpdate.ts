/** What the service says about the newest build of the app. */
export type VersionInfo = {
  versionCode: number;
  /** The newest build that made updating mandatory. */
  lastForcedVersionCode?: number;
  updateType?: string;
};

export type UpdateKind = 'forced' | 'recommended';

/**
 * A recommended update is still forced on players whose build is older than the last forced one.
 * `offerAfter` is the time until which the player has put recommended updates off.
 */
export function findUpdate(
  newest: VersionInfo | undefined,
  installedBuild: number,
  offerAfter: number,
  now: number,
): UpdateKind | undefined {
  if (!newest || !(installedBuild < newest.versionCode)) return undefined;
  const isForced =
    newest.updateType !== 'recommended' ||
    installedBuild < (newest.lastForcedVersionCode ?? Infinity);
  if (isForced) return 'forced';
  return offerAfter <= now ? 'recommended' : undefined;
}
