import type { McqEvent } from './mcqEvents';

/** A quiz is played on one device. */
export type Session =
  /** This is the only one, or the player has chosen it. */
  | { phase: 'alone' }
  /** The player has to choose. */
  | { phase: 'contested'; socketId: string }
  /** The player has gone on elsewhere. */
  | { phase: 'ended' };

export function changeSession(session: Session, news: McqEvent): Session {
  if (news.event === 'vornelle_end_active_session') return { phase: 'ended' };
  if (news.event === 'vornelle_another_session_active') {
    return { phase: 'contested', socketId: news.data.activeSocketId };
  }
  return session;
}
