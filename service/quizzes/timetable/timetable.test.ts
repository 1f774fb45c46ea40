import { areas } from '../../areas';
import type { Moment } from '../../core/area';
import { seededRandom } from '../../core/ids';
import { hasPicture } from '../../core/media';
import { nobodyOutside } from '../../core/outside';
import { emptyWorld } from '../../core/seeding';
import { day, hour, minute } from '../../core/times';
import { bannerOf } from '../quizRecord';
import type { Quiz } from '../state';
import { keepTimetable } from './timetable';

const worldAt = (times: number[]) => {
  const world = emptyWorld(areas);
  world.quizzes.timetable = { from: 0, till: 0 };
  const settings = {
    oneTimeCode: '1234',
    isSociable: false,
    controls: false,
    log: () => undefined,
    uploads: { save: () => undefined, remove: () => undefined },
  };
  const random = Math.random;
  const all = Object.values(areas);
  for (const now of times) {
    const moment: Moment = { world, now, random, outside: nobodyOutside, settings, areas: all };
    keepTimetable(moment);
  }
  return world.quizzes;
};

const start = Date.parse('2026-05-04T09:00:00.000Z');
const random = seededRandom('moments of a week');
const moments = Array.from({ length: 40 }, () => start + random() * 7 * day);

test('at any moment of the week there is something to play, soon and for everybody', () => {
  for (const now of moments) {
    const quizzes = [...worldAt([now]).byId.values()];
    const startsWithin = (time: number, suits: (quiz: Quiz) => boolean) =>
      quizzes.some(
        (quiz) =>
          quiz.startsAt > now && quiz.startsAt <= now + time && quiz.opensAt <= now && suits(quiz),
      );
    const isForAll = ({ fee, ratings, places }: Quiz) => fee === 0 && !ratings && !places;
    expect(startsWithin(3 * minute, isForAll)).toBe(true);
    expect(startsWithin(9 * minute, ({ fee }) => fee > 0)).toBe(true);
    expect(startsWithin(30 * minute, ({ kind }) => kind === 'knockout')).toBe(true);
    expect(startsWithin(hour, ({ kind, code }) => kind === 'closed' && !!code)).toBe(true);
    expect(startsWithin(2 * hour, ({ kind }) => kind === 'pass_exclusive')).toBe(true);
    expect(quizzes.filter(({ endsAt }) => endsAt < now).length).toBeGreaterThanOrEqual(12);
    expect(quizzes.length).toBeLessThan(200);
  }
});

test('time goes on: quizzes stay as they were announced, new ones come and old ones go', () => {
  const before = new Map(worldAt([start]).byId);
  const { byId } = worldAt([start, start + 10 * minute, start + 40 * minute]);
  const ahead = [...before.values()].filter(({ startsAt }) => startsAt > start + 40 * minute);
  expect(ahead.map(({ _id }) => byId.get(_id))).toEqual(ahead);
  expect(byId.size).toBeLessThan(before.size + 20);
  // A month without the service leaves nothing to catch up with.
  const later = [...worldAt([start, start + 30 * day]).byId.values()];
  expect(later.every(({ endsAt }) => endsAt > start + 15 * day)).toBe(true);
});

test('every quiz can be played: questions of its own, a reserve and a picture that is there', () => {
  for (const quiz of worldAt([start]).byId.values()) {
    const { questionIds, flipIds, title } = quiz;
    const all = [...questionIds, ...flipIds];
    expect(new Set(all).size).toBe(all.length);
    expect(flipIds.length).toBeGreaterThan(0);
    expect([bannerOf(quiz, 'en'), bannerOf(quiz, 'hi')].every(hasPicture)).toBe(true);
    expect(title.hi).toMatch(/[\u0900-\u097f]/);
  }
});
