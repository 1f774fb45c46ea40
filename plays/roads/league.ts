import { playsIn, type LeaguePlay } from '../../service/leagues/league';
import type { League } from '../../src/core/services/records/mcq';
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';

const CATEGORIES = ['sports', 'travel', 'tech', 'culture'];
const PLAYS = 3;

type Known = {
  mcqId: string;
  /** As the service has them. */
  getPlays: () => LeaguePlay[];
  /** Categories whose play has come to its end, or was left. */
  done: Set<string>;
  /** What the player has seen of their answers, by question. */
  answers: Map<string, { options: string; hasArrived: boolean }>;
};

/** Plays a league category by category, however often the player leaves it or the phone closes the app. */
export const league: Road = async (stage) => {
  const { random, service, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000001');
  const { userId } = phone.player();
  const { mcqId } = service.makeQuiz({
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -60,
    allottedTimeInSeconds: 15,
    allowedCategories: CATEGORIES,
    maxParticipationPerUserCount: PLAYS,
  });
  const { prizedQuizService, newMoneyKey } = phone.app;
  const place = { mcqId, paymentPlatform: 'jx_wallet' };
  await phone.wait(prizedQuizService.postQuizRegister(place, newMoneyKey()));
  const getPlays = () => {
    const entries = service.world.quizzes.entries.get(mcqId) ?? [];
    return entries.filter((entry) => entry.userId === userId).flatMap(playsIn);
  };
  const known: Known = { mcqId, getPlays, done: new Set(), answers: new Map() };
  stage.spoilLines();
  for (let visit = 0; visit < 5; visit += 1) {
    await playOne(stage, phone, known, hasty);
    if (random() < 0.1) await lendPhone(stage, phone, known);
  }
  await stage.mendLines();
  // What is left can still be played.
  for (let visit = 0; visit < PLAYS; visit += 1) await playOne(stage, phone, known, calm);

  const plays = getPlays();
  if (plays.length !== PLAYS) complain(`${plays.length} of ${PLAYS} plays were to be had`);
  plays.forEach((play) => checkPlay(stage, play, known));
  const page = await readPage(phone, mcqId);
  if (page.league.mcqParticipatedCount !== plays.length) complain('the page counts other plays');
  const score = plays.reduce((sum, play) => sum + scoreOf(play), 0);
  if (page.league.overallScore !== score) complain('the page shows another score');
};

const scoreOf = ({ answers }: LeaguePlay) => answers.reduce((sum, { marks }) => sum + marks, 0);

/** The page on which a category is chosen, and those that can be. */
async function readPage(phone: Phone, mcqId: string) {
  const { navigation, prizedQuizService, useOpenCategories } = phone.app;
  const params = { data: { mcqId } };
  navigation.reset([{ name: 'Home' }, { name: 'leaguesCategorySelection', params }]);
  const league = await phone.read(() => prizedQuizService.getQuizMinimalDetail<League>(mcqId));
  return { league, open: phone.look(() => useOpenCategories(league)).shown };
}

/** How likely it is that a player leaves, or that the phone closes the app, between two touches. */
type Mood = { leaves: number; closes: number };
const hasty: Mood = { leaves: 0.04, closes: 0.05 };
const calm: Mood = { leaves: 0, closes: 0 };

/** Chooses a category and plays it, as far as the player and the phone let it come. */
async function playOne(stage: Stage, phone: Phone, known: Known, mood: Mood) {
  const { random, tell, complain, pass } = stage;
  const { mcqId, done } = known;
  if (!phone.app.appState.getUser()) return pass(10_000);
  const { league, open } = await readPage(phone, mcqId);
  if (open.some((category) => done.has(category))) complain('a play that is over is offered');
  if (open.length === 0) return;
  const category = pick(random, open);
  tell(`chooses ${category} of ${open.join(', ')}`);
  const { navigation, startLeaguePlay, hasAnswered } = phone.app;
  const starting = startLeaguePlay(league, category, navigation.getCurrentRoute().key);
  if (random() < 2 * mood.leaves) {
    await pass(random() * 6_000);
    // Whoever sees the play begin is in it.
    if (navigation.getCurrentRoute().name === 'leaguesCategorySelection') {
      tell('goes back before the play begins');
      return navigation.pop();
    }
  }
  const refusal = await phone.wait(starting);
  if (refusal && hasAnswered(refusal)) {
    // An opening that the player has left may have come in between: now the page knows.
    const { open: stillOpen } = await readPage(phone, mcqId);
    if (stillOpen.includes(category)) complain(`the page offers what is "${refusal.status}"`);
  }
  if (navigation.getCurrentRoute().name !== 'PrizedQuizParticipation') return;
  const end = await sitThrough(stage, phone, { ...known, league }, mood);
  tell(`${category}: ${end}`);
  if (end !== 'closed') done.add(category);
}

/** Answers question by question. */
async function sitThrough(
  { random, pass, complain }: Stage,
  phone: Phone,
  known: Known & { league: League },
  { leaves, closes }: Mood,
): Promise<'over' | 'left' | 'closed'> {
  const { navigation, createLifetime, createLivePlay, getAnsweredIds, mcqConnection } = phone.app;
  const { data } = navigation.getCurrentRoute().params as { data: { dailySeriesMcqId: string } };
  const { mcqId, league: quiz, answers } = known;
  const lifetime = createLifetime();
  mcqConnection.open({ mcqId, ...data });
  const play = createLivePlay({ ...data, quiz }, lifetime);
  play.onChange((_, { question }) => {
    if (!question?.isAnswered) return;
    const hasArrived = question.answerPhase === 'counted';
    const options = getAnsweredIds(question).join();
    if (hasArrived || question.answerPhase === 'standing')
      answers.set(question.question.questionId, { options, hasArrived });
  });
  play.start();
  const isOver = () =>
    play.get().stage === 'ended' && play.get().question?.answerPhase !== 'standing';
  while (!isOver() && random() >= leaves) {
    if (random() < closes) {
      await closeApp(phone, known);
      return 'closed';
    }
    const { question } = play.get();
    const isChoice = question?.task.kind === 'choice';
    if (isChoice) play.selectOption(pick(random, question.options).optionId);
    if (play.get().question?.answerPhase === 'open') play.submitResponse();
    await pass(random() * 6_000);
  }
  const end = isOver() ? 'over' : 'left';
  await pass(random() * 6_000);
  const { outcome } = play.get();
  const counted = known.getPlays().find(({ _id }) => _id === data.dailySeriesMcqId);
  if (outcome && counted && outcome.score !== scoreOf(counted))
    complain(`reads ${outcome.score} points, and has ${scoreOf(counted)}`);
  if (end === 'over' && random() < closes) await closeApp(phone, known);
  else {
    navigation.pop();
    mcqConnection.close({ mcqId });
    lifetime.end();
  }
  return end;
}

/** Answers that have not arrived are lost then: in a play that is not over they can be given again. */
function forget({ answers }: Known) {
  for (const [questionId, { hasArrived }] of answers) if (!hasArrived) answers.delete(questionId);
}

async function closeApp(phone: Phone, known: Known) {
  forget(known);
  phone.close();
  await phone.open();
}

/** Somebody else signs in for a while, and finds nothing of this player's. */
async function lendPhone({ complain }: Stage, phone: Phone, known: Known) {
  if (!phone.app.appState.getUser()) return;
  forget(known);
  await phone.signIn('9000000002');
  const { league, open } = await readPage(phone, known.mcqId);
  if (league.mcqParticipatedCount || open.length < CATEGORIES.length)
    complain('somebody else is shown plays of this player');
  await phone.signIn('9000000001');
}

function checkPlay({ complain }: Stage, play: LeaguePlay, { done, answers }: Known) {
  if (!done.has(play.category)) complain('a play is lost that the player has not given up');
  for (const questionId of play.questionIds) {
    const shown = answers.get(questionId)?.options;
    const counted = play.answers.filter((answer) => answer.questionId === questionId);
    if (counted.length > 1) complain('an answer counts twice');
    if (shown !== undefined && counted[0]?.picked.join() !== shown)
      complain(`an answer that was shown as given ${counted[0] ? 'is another one' : 'is lost'}`);
  }
}
