/*
 * Checks the timetable from outside, by running `keepTimetable` on empty worlds at chosen times
 * and looking at the quizzes that result. Each call of `worldAt` builds a world of its own, and
 * several times given to one call are run on it in order, as if the service had lived through
 * them.
 */
import { areas } from '../../areas';
import { picture } from '../../core/addresses';
import { seededRandom } from '../../core/ids';
import { hasPicture } from '../../core/media';
import type { Language } from '../../core/records';
import { emptyWorld } from '../../core/seeding';
import { day, hour, minute } from '../../core/times';
import { momentIn } from '../../testing/momentIn';
import { quizRecord } from '../quizRecord';
import type { Quiz } from '../state';
import { keepTimetable } from './timetable';

const worldAt = (times: number[]) => {
  const world = emptyWorld(areas);
  // A span of no length contains no moment, so the first call does its work. Without a timetable
  // `keepTimetable` would return at once.
  world.quizzes.timetable = { from: 0, till: 0 };
  for (const now of times) keepTimetable(momentIn(world, now));
  return world;
};
const quizzesAt = (...times: number[]) => worldAt(times).quizzes.byId;

const start = Date.parse('2026-05-04T09:00:00.000Z');
/**
 * The seed makes the forty moments the same in each run, so a failure can be repeated.
 */
const random = seededRandom('moments of a week');
const moments = Array.from({ length: 40 }, () => start + random() * 7 * day);

test('at any moment of the week there is something to play, soon and for everybody', () => {
  for (const now of moments) {
    const quizzes = [...quizzesAt(now).values()];
    // Counts only quizzes that already take registrations. The end of the span is included: when
    // one quiz starts right at `now`, the next is exactly one interval away.
    const startsWithin = (time: number, suits: (quiz: Quiz) => boolean) =>
      quizzes.some(
        (quiz) =>
          quiz.startsAt > now && quiz.startsAt <= now + time && quiz.opensAt <= now && suits(quiz),
      );
    const isForAll = ({ fee, ratings, places }: Quiz) => fee === 0 && !ratings && !places;
    // The spans from here on equal `every` of the free, paid, knockout, closed and members series.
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
  const before = new Map(quizzesAt(start));
  const byId = quizzesAt(start, start + 10 * minute, start + 40 * minute);
  // Only what starts after the last of the three times, since earlier quizzes may have been
  // cleared out by then.
  const ahead = [...before.values()].filter(({ startsAt }) => startsAt > start + 40 * minute);
  // Compares two separate worlds, so it also shows that a quiz comes out the same whenever it is
  // built from the same series and turn.
  expect(ahead.map(({ _id }) => byId.get(_id))).toEqual(ahead);
  expect(byId.size).toBeLessThan(before.size + 20);
  // A month without the service leaves nothing to catch up with.
  const later = [...quizzesAt(start, start + 30 * day).values()];
  expect(later.every(({ endsAt }) => endsAt > start + 15 * day)).toBe(true);
});

test('every quiz can be played: questions of its own, a reserve and a picture that is there', () => {
  const scene = momentIn(worldAt([start]), start);
  // Takes the base address off the banner, which leaves the bare name that `hasPicture` looks up.
  const bannerOf = (quiz: Quiz, language: Language) =>
    quizRecord({ ...scene, language }, quiz).thumbnailImage.cfUrl.replace(picture(''), '');
  for (const quiz of scene.world.quizzes.byId.values()) {
    const { questionIds, flipIds, title } = quiz;
    const all = [...questionIds, ...flipIds];
    // Questions and reserve are checked together: a flip must not bring a question that the quiz
    // already has.
    expect(new Set(all).size).toBe(all.length);
    expect(flipIds.length).toBeGreaterThan(0);
    expect([bannerOf(quiz, 'en'), bannerOf(quiz, 'hi')].every(hasPicture)).toBe(true);
    expect(title.hi).toMatch(/[\u0900-\u097f]/);
  }
});
