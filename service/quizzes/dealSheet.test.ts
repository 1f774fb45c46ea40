import { areas } from '../areas';
import { emptyWorld } from '../core/seeding';
import { momentIn } from '../testing/momentIn';
import { dealQuiz, dealSheet } from './dealSheet';
import { newQuiz } from './newQuiz';
import { deckOf, questionSheet } from './questionSheet';

const wish = { count: 5, category: 'sports' as const, isQuick: true };

test('players meet a question again only when they have had all others', () => {
  const moment = momentIn(emptyWorld(areas), 0);
  const rounds = Math.floor(deckOf(wish).length / 7);
  const deal = (...players: string[]) => {
    const { questionIds, flipIds } = dealSheet(moment, players, wish);
    return [...questionIds, ...flipIds];
  };
  const first = deal('ann');
  // Whoever plays with her gets nothing that she has had.
  const seen = [first, ...Array.from({ length: rounds - 1 }, () => deal('ann', 'bob'))].flat();
  expect(new Set(seen).size).toBe(seen.length);
  const rest = deckOf(wish).length - seen.length;
  expect(deal('ann').filter((id) => first.includes(id)).length).toBe(7 - rest);
});

test('a quiz of the timetable is new to the first who registers, and stays as it is for the next', () => {
  const moment = momentIn(emptyWorld(areas), 0);
  const sheet = questionSheet({ count: 5, category: 'sports', turn: 0 });
  const quizNow = () =>
    newQuiz({
      _id: 'q',
      kind: 'general',
      title: { en: '', hi: '' },
      picture: '',
      startsAt: 0,
      category: 'sports',
      isUndealt: true,
      ...sheet,
    });
  const [one, other] = [quizNow(), quizNow()];
  dealQuiz(moment, one, 'ann');
  dealQuiz(moment, other, 'ann');
  expect(other.questionIds.filter((id) => one.questionIds.includes(id))).toEqual([]);
  const { questionIds } = other;
  dealQuiz(moment, other, 'bob');
  expect(other.questionIds).toBe(questionIds);
});
