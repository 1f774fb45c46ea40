/*
 * Turns the name of a built-in avatar into a photo with a fixed id and a picture address, or into
 * undefined for a name it does not know.
 */
import { picture } from '../core/addresses';
import type { Photo } from '../core/records';

/** The ids are those that the app compares to find the avatar in use. */
const avatarIds: Record<string, string> = {
  vn_avatar_male_1: '6745b68e8f120e9c4b2a66e2',
  vn_avatar_male_2: '6745b6934ba5c0b5491d2a1c',
  vn_avatar_male_3: '6745b6986b7790de4750ab6a',
  vn_avatar_male_4: '6745b69ceb76f9baafe8322a',
  vn_avatar_male_5: '6745b6a1546270e891289756',
  vn_avatar_male_6: '6745b6a6a407b676ebe001f0',
  vn_avatar_male_7: '6745b6ab8b2db65a6ed1e123',
  vn_avatar_male_8: '6745b6afc401c05ba3750e32',
  vn_avatar_female_1: '6745b6b6e8551feea37128ef',
  vn_avatar_female_2: '6745b6bbcff41053baef9189',
  vn_avatar_female_3: '6745b6c12e6decd8675b22d7',
  vn_avatar_female_4: '6745b6c6fa5d60ff200de3c4',
  vn_avatar_female_5: '6745b6cba08692172a4a2196',
  vn_avatar_female_6: '6745b6d21d394b6cbe4a7e3b',
  vn_avatar_female_7: '6745b6d8b7858a88cec10d46',
  vn_avatar_female_8: '6745b6de42c9fdd84e7417f4',
};

export const avatarPhoto = (name: string): Photo | undefined => {
  // The file name has its words in another order: vn_avatar_male_3 becomes vn_male_avatar_3.png.
  const [, kind, number] = /^vn_avatar_(male|female)_(\d)$/.exec(name) ?? [];
  const imageId = avatarIds[name];
  // Both checks count. The pattern lets the digits 0 and 9 through, which the table lacks, and it
  // stops names such as toString, which a plain object inherits.
  if (!kind || !imageId) return undefined;
  return { imageId, imageUrl: picture(`vornelle/avatars/vn_${kind}_avatar_${number}.png`) };
};
