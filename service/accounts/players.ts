import { picture } from '../core/addresses';
import type { Moment } from '../core/area';
import { hasPicture } from '../core/media';
import { newId } from '../core/ids';
import type { By, Id, Language, Person, Photo } from '../core/records';
import { iso } from '../core/times';
import type { World } from '../areas';
import type { Player } from './state';

/** The service's own account: it gives rewards and sends notifications. The app knows its id. */
export const serviceAccount: By = {
  userId: '5e1f00d5a11ce0c0ffee0001',
  userName: 'Vornelle',
};

export const noPhoto: Photo = { imageId: '', imageUrl: '' };
const startRating = 900;

const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

const newReferralCode = (moment: Moment): string => {
  const letter = () => letters[Math.floor(moment.random() * letters.length)];
  const code = Array.from({ length: 8 }, letter).join('');
  return playerWithReferralCode(moment.world, code) ? newReferralCode(moment) : code;
};

type NewPlayer = Pick<Player, 'name'> & Partial<Player>;

export const addPlayer = (moment: Moment, known: NewPlayer): Player => {
  const player: Player = {
    _id: newId(moment.random),
    appCredentials: [],
    emailVerified: false,
    interest: '',
    profilePhoto: noPhoto,
    profileThumbnailPhoto: noPhoto,
    referralCode: newReferralCode(moment),
    rating: startRating,
    pushTokens: [],
    joinedAt: iso(moment.now),
    ...known,
  };
  moment.world.accounts.players.set(player._id, player);
  return player;
};

const find = (world: World, matches: (player: Player) => boolean): Player | undefined => {
  for (const player of world.accounts.players.values()) if (matches(player)) return player;
  return undefined;
};

export const playerWithNumber = (world: World, mobileNumber: string) =>
  find(world, (player) => player.mobileNumber === mobileNumber);

/** Only a verified address says whose account it is: anybody can type any address. */
export const playerWithEmail = (world: World, email: string) =>
  find(world, (player) => player.emailVerified && player.email === email.toLowerCase());

export const playerWithReferralCode = (world: World, code: string) =>
  find(world, (player) => player.referralCode === code.toUpperCase());

export const personOf = (player: Player): Person => ({
  _id: player._id,
  id: player._id,
  name: player.name,
  profilePhoto: player.profilePhoto,
  profileThumbnailPhoto: player.profileThumbnailPhoto,
});

/** A player who has gone keeps a place on boards and in lists, without a name or a picture. */
export const personWithId = (world: World, id: Id): Person => {
  const player = world.accounts.players.get(id);
  if (player) return personOf(player);
  return { _id: id, id, name: 'Player', profilePhoto: noPhoto, profileThumbnailPhoto: noPhoto };
};

/** In which the service speaks to somebody who has not asked. */
export const languageOfPlayer = (world: World, userId: Id): Language =>
  world.accounts.players.get(userId)?.language ?? 'en';

export const byOf = (player: Player): By => ({ userId: player._id, userName: player.name });

/** A new account shows the first letter of its name, where there is a picture of that letter. */
export const letterPhoto = (avatarName: string): Photo => {
  const [, letter] = /^avatar_cap_([a-z])$/.exec(avatarName) ?? [];
  const path = `vornelle/avatars/letters/${letter}.png`;
  return letter && hasPicture(path) ? { imageId: avatarName, imageUrl: picture(path) } : noPhoto;
};
