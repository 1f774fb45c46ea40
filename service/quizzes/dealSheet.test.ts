/** @jest-environment node */
import { areas } from '../areas';
import { seededRandom } from '../core/ids';
import { emptyWorld } from '../core/seeding';
import { day } from '../core/times';
import { momentIn } from '../testing/momentIn';
import { dealQuiz, dealSheet } from './dealSheet';
import { deckOf } from './questionSheet';
import { enrol } from './registration/enrolment';
import { keepTimetable } from './timetable/timetable';

const wish = { count: 5, category: 'sports' as const, isQuick: true };

test('a question comes back only when its player has had all others', () => {
  const moment = momentIn(emptyWorld(areas), 0);
  const size = deckOf(wish).length;
  const asked: string[] = [];
  // Whoever plays with her has had other questions, and reserves that nobody saw are still new.
  for (let round = 0; round < size / 5 + 20; round += 1) {
    asked.push(...dealSheet(moment, ['ann', `guest ${round % 3}`], wish).questionIds);
  }
  const firstRepeat = asked.findIndex((id, index) => asked.indexOf(id) < index);
  // If the deck is no multiple of five, one round mixes the last new questions with old ones, in
  // whatever order the sheet has. With 203 questions that round begins at index 200, still above
  // 198.
  expect(firstRepeat).toBeGreaterThan(size - 5);
  // However long she plays, her memory holds each question once.
  expect(moment.world.quizzes.dealt.get('ann')).toHaveLength(size);
});

const players = Array.from({ length: 30 }, (_, index) => `player ${index}`);
const monday = Date.parse('2026-05-04T00:00:00.000Z');

// Both cases give each player 70 quizzes: ten a day for seven days, or half of twenty a day.
test.each([
  ['all have registered when the first device takes the questions', 20, false],
  ['a stranger takes the questions before anybody else has registered', 10, true],
])('ten live quizzes a day bring no question twice in a week: %s', (_, perDay, isStrangerFirst) => {
  const random = seededRandom('a week of quizzes');
  const world = emptyWorld(areas);
  world.quizzes.timetable = { from: 0, till: 0 };
  const asked = new Map(players.map((userId) => [userId, [] as string[]]));
  for (let round = 0; round < 7 * perDay; round += 1) {
    // Each round falls at a random moment of its own slot, which is 2.4 hours long with ten a day.
    const now = monday + ((round + random()) * day) / perDay;
    const moment = momentIn(world, now, { random });
    keepTimetable(moment);
    const [quiz] = [...world.quizzes.byId.values()]
      .filter(({ kind, fee, ratings }) => kind === 'general' && !fee && !ratings)
      .filter(({ startsAt }) => startsAt > now)
      .sort((one, other) => one.startsAt - other.startsAt);
    const register = (userId: string) => enrol(moment, quiz, { userId, paid: 0, saved: 0 });
    if (isStrangerFirst) {
      register(`stranger ${round}`);
      // Settles the questions with only the stranger registered. The later `dealQuiz` then returns
      // at once, so what is new to the players must come from the service-wide `asked`, not from
      // their own memories.
      dealQuiz(moment, quiz);
    }
    // Of twenty, each plays every other one, by turns with other people.
    const present = players.filter(
      (_name, index) => perDay === 10 || (round + (index >> (round % 5))) % 2 === 0,
    );
    present.forEach(register);
    dealQuiz(moment, quiz);
    // Read after the dealing, which replaces the array.
    for (const userId of present) asked.get(userId)?.push(...quiz.questionIds);
  }
  for (const ids of asked.values()) {
    // Guards the next check, which would also hold for players who were asked next to nothing.
    expect(ids.length).toBeGreaterThan(300);
    expect(ids.length - new Set(ids).size).toBe(0);
  }
});
