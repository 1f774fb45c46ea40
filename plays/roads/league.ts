import { playsIn, type LeaguePlay } from '../../service/leagues/league';
import type { League } from '../../src/core/services/records/mcq';
import type { QuestionInPlay } from '../../src/live/rules/questionInPlay';
import type { Play, PlayEvent } from '../../src/live/services/play/play';
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';

const CATEGORIES = ['sports', 'travel', 'tech', 'culture'];
const PLAYS = 3;
const LIFELINES = ['fifty_fifty', 'flip_the_question', 'bonus_shot'] as const;
/** Milliseconds for an answer; nine seconds more are for the result. */
const TIME = 16_000;
/** On the worst line the phone knows the service's time only so well. */
const LEEWAY = 4_000;
const INSTANT = 50;

type Known = {
  mcqId: string;
  /** As the service has them. */
  getPlays: () => LeaguePlay[];
  /** Categories whose play has come to its end, or was left. */
  done: Set<string>;
  /** Until when the player could answer each question. */
  ends: Map<string, number>;
  /** How each place in a play was shown last, by the question that was asked there first. */
  shown: Map<string, { category: string; question: QuestionInPlay }>;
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
    allottedTimeInSeconds: TIME / 1000 + 9,
    allowedLifelineCount: 4,
    lifeLineOptionsPaidAmountInZelks: 5,
    allowedCategories: CATEGORIES,
    maxParticipationPerUserCount: PLAYS,
  });
  const { prizedQuizService, newRequestKey } = phone.app;
  const place = { mcqId, paymentPlatform: 'jx_wallet' };
  await phone.wait(prizedQuizService.postQuizRegister(place, newRequestKey()));
  const getPlays = () => {
    const entries = service.world.quizzes.entries.get(mcqId) ?? [];
    return entries.filter((entry) => entry.userId === userId).flatMap(playsIn);
  };
  const known: Known = { mcqId, getPlays, done: new Set(), ends: new Map(), shown: new Map() };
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
  plays.forEach((play) => checkPlay(stage, phone, play, known));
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

type LivePlay = ReturnType<Phone['app']['createLivePlay']>;
type PlayData = { dailySeriesMcqId: string; questionCategory: string };

/** Answers question by question. */
async function sitThrough(
  stage: Stage,
  phone: Phone,
  known: Known & { league: League },
  { leaves, closes }: Mood,
): Promise<'over' | 'left' | 'closed'> {
  const { random, pass, complain } = stage;
  const { navigation, createLifetime, createLivePlay, mcqConnection } = phone.app;
  const { data } = navigation.getCurrentRoute().params as { data: PlayData };
  const { mcqId, league: quiz } = known;
  const lifetime = createLifetime();
  mcqConnection.open({ mcqId, ...data });
  const play = createLivePlay({ ...data, quiz }, lifetime);
  let changedAt = stage.now();
  play.onChange(({ event }, now) => {
    changedAt = stage.now();
    if (!now.question) return;
    checkTime(stage, known, now.question, now.phase);
    checkLifeline(stage, known, now.question, event);
    const shown = { category: data.questionCategory, question: now.question };
    known.shown.set(placeOf(now.question), shown);
  });
  play.start();
  const isOver = () =>
    play.get().stage === 'ended' && play.get().question?.answerPhase !== 'standing';
  while (!isOver() && random() >= leaves) {
    // Nobody closes it in the instant of a press, or of a new question.
    if (random() < closes && stage.now() - changedAt > INSTANT) {
      await closeApp(stage, phone, known);
      return 'closed';
    }
    touch(stage, play);
    await pass(random() * 6_000);
  }
  const end = isOver() ? 'over' : 'left';
  await pass(random() * 6_000);
  const counted = known.getPlays().find(({ _id }) => _id === data.dailySeriesMcqId);
  if (end === 'over' && !counted?.questionIds.every((id) => known.shown.has(id)))
    complain('a question was never shown');
  const { outcome } = play.get();
  if (outcome && counted && outcome.score !== scoreOf(counted))
    complain(`reads ${outcome.score} points, and has ${scoreOf(counted)}`);
  if (end === 'over' && random() < closes) {
    await closeApp(stage, phone, known);
    await phone.untilIn();
    // Until all its answers have arrived it can be gone back into.
    const { open } = await readPage(phone, mcqId);
    return open.includes(data.questionCategory) ? 'closed' : 'over';
  }
  navigation.pop();
  mcqConnection.close({ mcqId });
  lifetime.end();
  return end;
}

/** What a player does with the question on the screen: sometimes nothing, until its time is up. */
function touch({ random }: Stage, play: LivePlay) {
  const { question, phase } = play.get();
  if (question?.answerPhase !== 'open' || phase !== 'answering' || random() < 0.5) return;
  if (random() < 0.3) return play.selectLifeLine(pick(random, LIFELINES));
  if (question.task.kind === 'choice') play.selectOption(pick(random, question.options).optionId);
  play.submitResponse();
}

/** A question has its time once, and all of it, be the app closed meanwhile or not. */
function checkTime(
  { complain, now }: Stage,
  { ends }: Known,
  { question, isAnswered }: QuestionInPlay,
  phase: Play['phase'],
) {
  const end = ends.get(question.questionId) ?? now() + TIME;
  if (phase === 'answering' && now() > end + LEEWAY) complain('a question has its time again');
  if (phase !== 'answering' && !isAnswered && now() < end - LEEWAY)
    complain('the time of a question is cut short');
  ends.set(question.questionId, isAnswered ? Math.min(now(), end) : end);
}

const placeOf = ({ flippedWithQuestionId, question }: QuestionInPlay) =>
  flippedWithQuestionId ?? question.questionId;

/** It stays with the question for which it is paid. */
function checkLifeline(
  { complain }: Stage,
  { shown }: Known,
  question: QuestionInPlay,
  event: PlayEvent['event'],
) {
  const before = shown.get(placeOf(question))?.question.selectedLifeline;
  if (before && before !== question.selectedLifeline && event !== 'lifelineRefused')
    complain('a lifeline is gone that was used');
}

/** What is still on its way from a play that the player has left is lost then. */
function forget({ shown, done }: Known) {
  for (const [place, { category, question }] of shown)
    if (done.has(category) && question.answerPhase === 'standing') shown.delete(place);
}

async function closeApp({ random, pass }: Stage, phone: Phone, known: Known) {
  forget(known);
  phone.close();
  if (random() < 0.3) await pass(random() * 60_000);
  if (random() < 0.2) phone.setClock(pick(random, [-20, 0, 20]) * 60_000);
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

function checkPlay({ complain }: Stage, phone: Phone, play: LeaguePlay, { done, shown }: Known) {
  if (!done.has(play.category)) complain('a play is lost that the player has not given up');
  play.questionIds.forEach((questionId, index) => {
    const counted = play.answers.filter((answer) => answer.index === index);
    const paid = play.lifelines.filter((lifeline) => lifeline.index === index);
    if (counted.length > 1) complain('an answer counts twice');
    if (paid.length > 1) complain('a lifeline is paid twice');
    const question = shown.get(questionId)?.question;
    if (!question) return;
    const { answerPhase, selectedLifeline } = question;
    const isGiven = answerPhase === 'standing' || answerPhase === 'counted';
    // None, once the time is up.
    const options = phone.app.getAnsweredIds(question).join();
    if (isGiven && counted[0]?.picked.join() !== options)
      complain(`an answer that was shown as given ${counted[0] ? 'is another one' : 'is lost'}`);
    if (paid[0] && paid[0].name !== selectedLifeline) complain('a lifeline is paid for nothing');
    if (shown.has(play.questionIds[index + 1]) && !counted[0]) complain('a miss is not told');
    if (isGiven && selectedLifeline && !paid[0]) complain('a lifeline was used and is not paid');
  });
}
