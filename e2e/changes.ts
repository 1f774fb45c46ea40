/*
 * Changes the service's state behind the back of the page under test, so that a test can see how
 * the app catches up. Some helpers go through the API as a signed-in client and pass each reply
 * through `act`; others write straight into `service.world`, which skips the checks of the API and
 * suits results that would take long to play out. Both kinds work on the one service handed in, so
 * its state has to be reset between tests by the caller.
 */
import { demoPlayers } from '../service/accounts/demoPlayers';
import { levelsOf } from '../service/games/library';
import type { GameType } from '../service/games/families';
import { progressOf as gameProgressOf } from '../service/games/progress';
import type { LeagueEntry } from '../service/leagues/league';
import { keepAttempt } from '../service/practice/attempts';
import { practiceQuizzesIn } from '../service/practice/quizzes';
import { progressOf } from '../service/prep/progress';
import type { SetType } from '../service/prep/sets';
import type { QuizWish } from '../service/quizzes/madeQuiz/makeQuiz';
import { pastAnswer } from '../service/quizzes/seeds';
import type { Service } from '../service/startService';
import { signIn, type Client } from '../service/testing/client';
import { expect } from './test';

/** What happens while a player looks elsewhere: at the operators', at friends', on the player's other phone. */

const mcq = '/v1/api/user/mcq';
/**
 * In seconds, as `startsInSeconds` takes it.
 */
const hour = 3600;

/** Somebody does something; and it is done. */
export async function act(reply: ReturnType<Client['post']>) {
  const { status, data } = await reply;
  expect(['success', 'fetched']).toContain(status);
  return data;
}

const fromWallet = { paymentPlatform: 'jx_wallet' };

export const register = (player: Client, mcqId: string) =>
  act(player.post(`${mcq}/register`, { mcqId, ...fromWallet }));
export const joinArena = (player: Client, mcqId: string) =>
  act(player.post(`${mcq}/arena/quiz/register`, { mcqId, ...fromWallet }));
export const joinEvent = (player: Client, quizathonId: string) =>
  act(player.post(`${mcq}/quizathon/prized/register`, { quizathonId, ...fromWallet }));
export const buyLifelines = (player: Client, lifelinePackId: string) =>
  act(player.post(`${mcq}/lifeline_pack/new/buy`, { lifelinePackId, ...fromWallet }));
export const withdraw = (player: Client): Promise<{ link: string; _id: string }> =>
  act(player.post('/v1/api/user/payment/payout/link/create', { amount: 50 }));
export const giveZelks = (player: Client, friend: Client) =>
  act(player.post('/v1/api/user/zelk/transfer', { amount: 10, createdFor: friend.by }));
export const pausePass = (player: Client) =>
  act(player.put('/v1/api/user/pass/membership/pause', { pauseForDays: 3 }));

/** One quiz is brought forward, one called off, the third fills up, and the player is in the fourth. */
export function planQuizzes(service: Service, player: Client) {
  // The wish is spread last, so it can override the title or the start.
  const make = (title: string, hours: number, wish: QuizWish) =>
    service.makeQuiz({ title, startsInSeconds: hours * hour, ...wish }).mcqId;
  const players = [player.by.userId];
  const moved = make('Brought forward', 5, { players });
  const off = make('Called off', 6, { players });
  const full = make('Full', 7, { maxAllowedRegistrations: 1 });
  const joined = make('Joined', 8, { participationFeeInInr: 25 });
  const meanwhile = async () => {
    service.changeQuiz({ mcqId: moved, startsInSeconds: 2 * hour });
    service.changeQuiz({ mcqId: off, isCancelled: true });
    // Another player takes the single place in this quiz, which makes it full for the player under
    // test.
    await register(await signIn(service, demoPlayers[1]), full);
    await register(player, joined);
  };
  return { moved, off, full, joined, meanwhile };
}

/** The result of somebody who has answered all questions of a quiz that is over. */
export function enterResult({ world }: Service, mcqId: string, userId: string) {
  const { byId, entries } = world.quizzes;
  const quiz = byId.get(mcqId);
  const answers = quiz?.questionIds.map((_, index) => pastAnswer(quiz, index, true)) ?? [];
  const registeredAt = quiz?.opensAt ?? 0;
  const entry = { userId, registeredAt, paid: 0, answers, lifelines: [] };
  // Stores a new list in place of the old one, so a list read before this call doesn't contain the
  // entry.
  entries.set(mcqId, [...(entries.get(mcqId) ?? []), entry]);
}

/** A quiz of an hour ago within an event. */
export function addToEvent(service: Service, quizathonId: string, players: string[] = []) {
  const { mcqId } = service.makeQuiz({ title: 'Of the event', startsInSeconds: -hour, players });
  // The event is written onto the stored quiz itself. With an unknown id the assignment would land
  // on a throwaway object and change nothing.
  Object.assign(service.world.quizzes.byId.get(mcqId) ?? {}, { quizathonId });
  return mcqId;
}

/**
 * The league began two hours ago, so it is already open when the test starts. `playsAllowed`
 * limits how often one player can take part.
 */
export function openLeague(service: Service, players: string[] = [], playsAllowed = 3) {
  const wish = { title: 'Open League', startsInSeconds: -2 * hour, participationFeeInInr: 20 };
  const mcqType = 'daily_prized_quiz_series';
  return service.makeQuiz({ mcqType, maxParticipationPerUserCount: playsAllowed, players, ...wish })
    .mcqId;
}

/** A category of a league, from its choice to the last answer. */
export async function playLeague({ world }: Service, player: Client, mcqId: string) {
  // The choice of a category has to succeed first, because the plays filled in below are read from
  // the player's entry after it.
  await act(player.post(`${mcq}/daily_series/create`, { mcqId, questionCategory: 'sports' }));
  const quiz = world.quizzes.byId.get(mcqId);
  const entries: LeagueEntry[] = world.quizzes.entries.get(mcqId) ?? [];
  const entry = entries.find(({ userId }) => userId === player.by.userId);
  for (const play of entry?.leaguePlays ?? []) {
    // Answers are written into every play of the entry, earlier ones included, one for each of its
    // questions.
    if (quiz) play.answers = play.questionIds.map((_, index) => pastAnswer(quiz, index, true));
  }
}

/** The player has come to a level of a game, and has answered its first question. */
export function answerInGame(
  { world }: Service,
  userId: string,
  type: GameType,
  quizLevel: number,
) {
  // Levels count from 1 and the list from 0: level 3 is read from index 2.
  const [{ questionId }] = levelsOf(type)[quizLevel - 1].questions;
  const run = { answered: [questionId], right: [questionId], lifelines: [] };
  // `runs` is replaced as a whole, so runs of other levels are lost and only this one remains.
  Object.assign(gameProgressOf(world, userId, type), { quizLevel, runs: { [quizLevel]: run } });
}

type Level = { questions: { questionId: string; correctOptions: { optionId: string }[] }[] };

/** The player has answered the first question of the first level, which is what there is to prepare for. */
export function answerInPreparation(
  { world }: Service,
  userId: string,
  type: SetType,
  [{ questions }]: Level[],
) {
  // Takes the first question of the first level; a level without questions would throw here.
  const [{ questionId, correctOptions }] = questions;
  const optionIds = correctOptions.map(({ optionId }) => optionId);
  const answers = [{ questionId, optionIds, isRight: true, timeTaken: 5 }];
  // Runs are keyed by level from 1, and whatever was kept for the first level is overwritten.
  progressOf(world, userId, type).runs[1] = { answers, lifelines: [] };
}

export const firstPracticeQuiz = ({ world }: Service) => practiceQuizzesIn(world, 'sports')[0];

/**
 * Keeps a finished attempt in which each question is answered with its correct options. The total
 * of 20 seconds is fixed and isn't summed from the 2 seconds per question.
 */
export function playPractice(service: Service, userId: string) {
  const quiz = firstPracticeQuiz(service);
  const responses = quiz.questionsIn('en').map(({ questionId, correctOptions }) => ({
    questionId,
    optionIds: correctOptions.map(({ optionId }) => optionId),
    skipped: false,
    timeTaken: 2,
  }));
  const attempt = { responses, totalTimeTakenInSeconds: 20, isFinal: true };
  keepAttempt(service.world, quiz._id, userId, attempt);
}
