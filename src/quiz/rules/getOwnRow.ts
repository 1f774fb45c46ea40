import type { Photo, UserInfo } from '@/core/services/appState';
import type { Board } from '@/core/services/records/board';

type Participation = NonNullable<Board['userParticipationInfo']>;

/** The signed-in player's place on a leaderboard. */
export type OwnRow = Omit<Participation, '_id' | 'userInfo'> & {
  userInfo: { name?: string; profileThumbnailPhoto?: Photo };
};

/** The player's result under the name and picture that they have now. */
export function getOwnRow(
  row: Participation | undefined,
  user: UserInfo | undefined,
): OwnRow | undefined {
  // Of a player without a place the service may send an empty record.
  if (!row?.rank || !user) return undefined;
  const { name, profilePhoto, profileThumbnailPhoto } = user;
  // Not every sign-in brings the small picture.
  const photo = profileThumbnailPhoto?.imageUrl ? profileThumbnailPhoto : profilePhoto;
  return { ...row, userInfo: { name, profileThumbnailPhoto: photo } };
}
