/*
 * Checks that a player's result is shown under their present name and picture, and that there is
 * no row without a result or a user.
 */
import type { UserInfo } from '@/core/services/appState';
import type { Board } from '@/core/services/records/board';
import { getOwnRow } from './getOwnRow';

const row = { rank: 3, marksScored: 900 } as Board['userParticipationInfo'];
const photo = (imageUrl: string) => ({ imageId: imageUrl, imageUrl });

test.each([
  ['the small picture', photo('small'), 'small'],
  ['the picture where there is no small one', undefined, 'large'],
  ['the picture where the small one is empty', photo(''), 'large'],
])('shows %s', (_, profileThumbnailPhoto, shown) => {
  // Both pictures have different addresses, so that the one shown tells which was chosen. An empty
  // address has to count as no picture.
  const user = { name: 'Asha', profilePhoto: photo('large'), profileThumbnailPhoto } as UserInfo;
  expect(getOwnRow(row, user)).toMatchObject({
    rank: 3,
    userInfo: { name: 'Asha', profileThumbnailPhoto: { imageUrl: shown } },
  });
});

test('is there only for a player who took part', () => {
  expect(getOwnRow(undefined, { name: 'Asha' } as UserInfo)).toBeUndefined();
  // A record without a rank is treated like no record at all, even though the object exists.
  expect(getOwnRow({} as typeof row, { name: 'Asha' } as UserInfo)).toBeUndefined();
  expect(getOwnRow(row, undefined)).toBeUndefined();
});
