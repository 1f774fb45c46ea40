/*
 * Builds the fixed list of avatars that a player can choose from, with their names, picture
 * addresses and ids.
 */
import { environment } from '@/platform/environment';

/**
 * The name and the picture's file order their parts differently: male and 1 give the name
 * vn_avatar_male_1 but the file vn_male_avatar_1.png. The id cannot be derived from them, so each
 * one has to stay in the row of its avatar.
 */
const avatar = (gender: 'male' | 'female', at: number, imageId: string) => ({
  name: `vn_avatar_${gender}_${at}`,
  imageUrl: `${environment.CONTENT_URL}/vornelle/avatars/vn_${gender}_avatar_${at}.png`,
  imageId,
});

/**
 * The ready-made avatars. The service knows them by name; the photo of a player who took one
 * carries its `imageId`.
 */
export const avatarData = [
  avatar('male', 1, '6745b68e8f120e9c4b2a66e2'),
  avatar('male', 2, '6745b6934ba5c0b5491d2a1c'),
  avatar('male', 3, '6745b6986b7790de4750ab6a'),
  avatar('male', 4, '6745b69ceb76f9baafe8322a'),
  avatar('male', 5, '6745b6a1546270e891289756'),
  avatar('male', 6, '6745b6a6a407b676ebe001f0'),
  avatar('male', 7, '6745b6ab8b2db65a6ed1e123'),
  avatar('male', 8, '6745b6afc401c05ba3750e32'),
  avatar('female', 1, '6745b6b6e8551feea37128ef'),
  avatar('female', 2, '6745b6bbcff41053baef9189'),
  avatar('female', 3, '6745b6c12e6decd8675b22d7'),
  avatar('female', 4, '6745b6c6fa5d60ff200de3c4'),
  avatar('female', 5, '6745b6cba08692172a4a2196'),
  avatar('female', 6, '6745b6d21d394b6cbe4a7e3b'),
  avatar('female', 7, '6745b6d8b7858a88cec10d46'),
  avatar('female', 8, '6745b6de42c9fdd84e7417f4'),
] as const;
