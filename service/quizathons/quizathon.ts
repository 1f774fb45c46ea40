import type { Id, Text } from '../core/records';
import { day, hour } from '../core/times';
import { topThree, type Series } from '../quizzes/timetable/series';
import { organisers } from './supporters';

/** A series of quizzes under one name. One begins where the last one ends. */
export type Quizathon = {
  _id: Id;
  title: Text;
  /** Names a picture of `vornelle/quizathons`. */
  picture: string;
  startsAt: number;
  endsAt: number;
};

const length = 2 * day;
const quizEvery = 4 * hour;
export const quizCount = length / quizEvery;
/** Six in the morning in India. */
const offset = hour / 2;

const titles: Text[] = [
  { en: 'Bright Sparks Quizathon', hi: 'चमकते दिमाग क्विज़ाथॉन' },
  { en: 'Around the World Quizathon', hi: 'दुनिया की सैर क्विज़ाथॉन' },
  { en: 'Sky Is No Limit Quizathon', hi: 'आसमान से आगे क्विज़ाथॉन' },
];

/** The number of the quizathon stands in its id, so nothing about it has to be kept. */
const idAt = (turn: number): Id => `9a12a704${turn.toString(16).padStart(16, '0')}`;

const quizathonAt = (turn: number): Quizathon => ({
  _id: idAt(turn),
  title: titles[turn % titles.length],
  picture: `quizathon_${(turn % titles.length) + 1}`,
  startsAt: turn * length + offset,
  endsAt: (turn + 1) * length + offset,
});

const finishedShown = 2;
const runningAt = (now: number) => Math.floor((now - offset) / length);

/** The running one first, then the next, then those that are over. */
export const quizathonsAt = (now: number): Quizathon[] => {
  const running = runningAt(now);
  const finished = Array.from({ length: finishedShown }, (_, index) => running - 1 - index);
  return [running, running + 1, ...finished].map(quizathonAt);
};

/** Any that has been announced, however long ago: players come back for their certificates. */
export const quizathonWithId = (id: Id, now: number): Quizathon | undefined => {
  const turn = parseInt(id.slice(-16), 16);
  return id === idAt(turn) && turn <= runningAt(now) + 1 ? quizathonAt(turn) : undefined;
};

const terms = [
  { fee: 10, prizes: topThree(500), rivals: 38 },
  { fee: 0, prizes: topThree(200), rivals: 46 },
  { fee: 25, prizes: topThree(1000), rivals: 30 },
];
const poolOfThree = terms.reduce((sum, { prizes }) => sum + prizes.pool, 0);
export const totalPool = (poolOfThree * quizCount) / terms.length;

/** All of it can be joined from the beginning: that is what registering for everything at once needs. */
export const quizathonSeries: Series = {
  name: 'quizathon',
  every: quizEvery,
  offset: offset + hour,
  announced: 2 * length,
  kept: (finishedShown + 1) * length,
  questions: 6,
  plan: (turn) => {
    const { name, logo } = organisers[turn % organisers.length];
    return {
      level: 'intermediate',
      quizathonId: idAt(Math.floor(turn / quizCount)),
      organiser: { name, logo },
      ...terms[turn % terms.length],
    };
  },
};
