/*
 * Fills a new world with players: first the demo players, who have numbers and passwords, then the
 * people who appear beside them. The order matters, because the first demo player is looked up to
 * be the referrer of some of the others.
 */
import type { Moment } from '../core/area';
import { day, iso } from '../core/times';
import { avatarPhoto } from '../profile/avatars';
import { demoPlayers } from './demoPlayers';
import { hashPasswordNow } from './passwords';
import { addPlayer, noPhoto, playerWithNumber } from './players';
import type { Player } from './state';

const photos = (avatar: string) => {
  const photo = avatarPhoto(avatar) ?? noPhoto;
  return { profilePhoto: photo, profileThumbnailPhoto: photo };
};

/** People to meet on boards, in duels and in lists. Nobody can sign in as them. */
const people = [
  { name: 'Ananya', rating: 1480, avatar: 'vn_avatar_female_2' },
  { name: 'Vihaan', rating: 1310, avatar: 'vn_avatar_male_2' },
  { name: 'Ishaan', rating: 1225, avatar: 'vn_avatar_male_3' },
  { name: 'Meera', rating: 1190, avatar: 'vn_avatar_female_3' },
  { name: 'Gurpreet', rating: 1105, avatar: 'vn_avatar_male_4' },
  { name: 'Kavya', rating: 1040, avatar: 'vn_avatar_female_4' },
  { name: 'Arjun', rating: 985, avatar: 'vn_avatar_male_5' },
  { name: 'Sara', rating: 960, avatar: 'vn_avatar_female_5' },
  { name: 'Rohan', rating: 930, avatar: 'vn_avatar_male_6' },
  { name: 'Priya', rating: 905, avatar: 'vn_avatar_female_6' },
  { name: 'Kabir', rating: 870, avatar: 'vn_avatar_male_7' },
  { name: 'Nisha', rating: 820, avatar: 'vn_avatar_female_7' },
];

/**
 * Matched to demoPlayers by position, so both lists have to keep the same order.
 */
const known: Partial<Player>[] = [
  {
    email: 'aarav@example.com',
    emailVerified: true,
    gender: 'male',
    dob: '2001-08-15T00:00:00.000Z',
    interest: 'cricket,history,films',
    rating: 1150,
    ...photos('vn_avatar_male_1'),
  },
  { gender: 'female', ...photos('vn_avatar_female_1') },
];

/** Hashing is slow on purpose, and tests begin anew often, so each password is hashed once. */
const hashes = new Map<string, string>();
/**
 * The hash is reused together with its salt. Both demo players have the same password, so only one
 * hash is worked out.
 */
const hashOf = (password: string) => {
  const hash = hashes.get(password) ?? hashPasswordNow(password);
  hashes.set(password, hash);
  return hash;
};

/**
 * Looks the player up by number, and so throws in a world where seedPlayers has not added the demo
 * players.
 */
export const demoPlayer = (moment: Moment, index: number): Player => {
  const player = playerWithNumber(moment.world, demoPlayers[index].mobileNumber);
  if (!player) throw new Error('The demo players come first');
  return player;
};

export const seedPlayers = (moment: Moment) => {
  // The first joined 60 - 0 * 50 = 60 days ago, the second 60 - 50 = 10; a third would get -40, a
  // date in the future. `known` is spread last, so its rating of 1150 wins over the starting 900.
  demoPlayers.forEach(({ name, mobileNumber, password }, index) => {
    addPlayer(moment, {
      name,
      mobileNumber,
      passwordHash: hashOf(password),
      joinedAt: iso(moment.now - (60 - index * 50) * day),
      ...known[index],
    });
  });
  const aarav = demoPlayer(moment, 0);
  people.forEach(({ name, rating, avatar }, index) => {
    // The first three count as friends of the first demo player. The field is set directly, so no
    // friendReferred is told for them.
    const referredBy = index < 3 ? aarav._id : undefined;
    addPlayer(moment, { name, rating, referredBy, ...photos(avatar) });
  });
};
