import type { World } from '../areas';
import type { Moment } from '../core/area';
import { fingerprint, newSecret } from '../core/ids';
import { iso } from '../core/times';
import type { Player, Session } from './state';

/** The app signs in at every start and never says goodbye, so the oldest tokens go by themselves. */
const sessionsKept = 20;

export const openSession = ({ world, now, settings }: Moment, player: Player): string => {
  const { sessions } = world.accounts;
  const theirs = [...sessions].filter(([, session]) => session.userId === player._id);
  for (const [key] of theirs.slice(0, Math.max(0, theirs.length + 1 - sessionsKept))) {
    sessions.delete(key);
  }
  // A service may give a player the same token at each sign-in.
  const token = settings.isTerse ? fingerprint(player._id) : newSecret();
  sessions.set(fingerprint(token), { userId: player._id, since: iso(now) });
  return token;
};

type Credentials = { token: unknown; userId: unknown; deviceId?: string };

export const identify = (
  world: World,
  { token, userId, deviceId }: Credentials,
): { user: Player; session: Session } | undefined => {
  if (typeof token !== 'string') return undefined;
  const session = world.accounts.sessions.get(fingerprint(token));
  const user = session && world.accounts.players.get(session.userId);
  if (!user || user._id !== userId) return undefined;
  // Signing in does not name the device; the first call with the new token does.
  session.deviceId ??= deviceId;
  return { user, session };
};

export const closeSessions = (world: World, isClosed: (session: Session) => boolean) => {
  for (const [key, session] of world.accounts.sessions) {
    if (isClosed(session)) world.accounts.sessions.delete(key);
  }
};
