import type { Moment } from '../core/area';
import type { Id } from '../core/records';
import { bankQuestion } from '../questions/bank';
import { entriesOf } from './entries';
import { deckOf, reserve, sheetOf, type Deck } from './questionSheet';
import type { QuestionSheet, Quiz } from './state';

/** Notes what a player was asked. A reserve question counts from the flip that shows it. */
export const remember = ({ world: { quizzes } }: Moment, userId: Id, ids: Id[]) => {
  // Questions that have left the bank are forgotten, so a memory never outgrows it.
  const withNewest = (older: Id[] = []) => [
    ...older.filter((id) => !ids.includes(id) && bankQuestion(id)),
    ...ids,
  ];
  quizzes.dealt.set(userId, withNewest(quizzes.dealt.get(userId)));
  quizzes.asked = withNewest(quizzes.asked);
};

const never = Number.MAX_SAFE_INTEGER;

/** How many questions ago each was asked, in a memory with the newest last. */
const agesIn = (ids: Id[] = []) => {
  const ages = new Map(ids.map((id, index) => [id, ids.length - index]));
  return (id: Id) => ages.get(id) ?? never;
};

/**
 * Draws what these players have not been asked, or longest ago. Among that, what the service has not
 * asked for longest: others may still join them, and it should be new to those too.
 */
export const dealSheet = (
  moment: Moment,
  userIds: Id[],
  { count, ...deck }: Deck & { count: number },
): QuestionSheet => {
  const { people, dealt, asked } = moment.world.quizzes;
  const players = userIds.filter((userId) => !people.includes(userId));
  const memories = players.map((userId) => agesIn(dealt.get(userId)));
  const ageAnywhere = agesIn(asked);
  const drawn = deckOf(deck)
    .map((question) => ({
      question,
      age: Math.min(never, ...memories.map((ageOf) => ageOf(question.id))),
      ageAnywhere: ageAnywhere(question.id),
      place: moment.random(),
    }))
    .sort(
      (one, other) =>
        other.age - one.age || other.ageAnywhere - one.ageAnywhere || one.place - other.place,
    )
    .slice(0, count + reserve)
    .map(({ question }) => question);
  const sheet = sheetOf(drawn);
  for (const userId of players) remember(moment, userId, sheet.questionIds);
  return sheet;
};

/**
 * Settles what a quiz asks, for all who have registered. It comes as late as it can: when the first
 * device takes the questions with it, or else when the quiz begins.
 */
export const dealQuiz = (moment: Moment, quiz: Quiz) => {
  if (!quiz.isUndealt || quiz.isCancelled) return;
  const { category, level, questionIds } = quiz;
  const players = entriesOf(moment.world, quiz._id).map(({ userId }) => userId);
  const count = questionIds.length;
  Object.assign(quiz, dealSheet(moment, players, { count, category, level }));
  quiz.isUndealt = undefined;
};

/** The job at the start. */
export const dealAtStart = (moment: Moment, quizId: Id) => {
  const quiz = moment.world.quizzes.byId.get(quizId);
  if (quiz) dealQuiz(moment, quiz);
};
