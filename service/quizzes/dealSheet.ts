import type { Moment } from '../core/area';
import type { Id } from '../core/records';
import { deckOf, reserve, sheetOf, type Deck } from './questionSheet';
import type { QuestionSheet, Quiz } from './state';

/** Their newest questions stand last. */
const remember = ({ world }: Moment, userId: Id, { questionIds, flipIds }: QuestionSheet) => {
  const { dealt } = world.quizzes;
  const fresh = [...flipIds, ...questionIds];
  const older = (dealt.get(userId) ?? []).filter((id) => !fresh.includes(id));
  dealt.set(userId, [...older, ...fresh]);
};

/** Draws what none of these players has been given, or what was given to them longest ago. */
export const dealSheet = (
  moment: Moment,
  userIds: Id[],
  { count, ...deck }: Deck & { count: number },
): QuestionSheet => {
  const { people, dealt } = moment.world.quizzes;
  const players = userIds.filter((userId) => !people.includes(userId));
  const ages = players.map((userId) => {
    const ids = dealt.get(userId) ?? [];
    return new Map(ids.map((id, index) => [id, ids.length - index]));
  });
  const drawn = deckOf(deck)
    .map((question) => ({
      question,
      age: Math.min(...ages.map((age) => age.get(question.id) ?? Infinity)),
      place: moment.random(),
    }))
    .sort((one, other) => (one.age === other.age ? one.place - other.place : other.age - one.age))
    .slice(0, count + reserve)
    .map(({ question }) => question);
  const sheet = sheetOf(drawn);
  for (const userId of players) remember(moment, userId, sheet);
  return sheet;
};

/** The first player of a quiz decides what is new in it; the others only remember it. */
export const dealQuiz = (moment: Moment, quiz: Quiz, userId: Id) => {
  if (!quiz.isUndealt) return remember(moment, userId, quiz);
  const { category, level, questionIds } = quiz;
  const count = questionIds.length;
  Object.assign(quiz, dealSheet(moment, [userId], { count, category, level }));
  quiz.isUndealt = undefined;
};
