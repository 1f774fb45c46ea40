/*
 * Takes one or two players through a general or knockout quiz, and afterwards holds what their
 * phones showed against the service's entries and the leaderboard. Each player keeps one `Shown`
 * map for the whole quiz, while `enter` makes a new seat whenever they come back or change phones.
 * Acts go round until nobody is loading or playing, or the time is up. The lines have to be mended
 * before the checks, so that late answers can still arrive.
 */
import type { QuestionInPlay } from '@/live/rules/questionInPlay';
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';

/**
 * `get` may give undefined, so that is stripped before the type of one entry is taken from the
 * list.
 */
type Entry = NonNullable<ReturnType<Stage['service']['world']['quizzes']['entries']['get']>>[0];

/** How each question, by its place in the quiz, was shown to the player last. */
type Shown = Map<number, QuestionInPlay>;

const lifelines = ['fifty_fifty', 'flip_the_question', 'bonus_shot'] as const;

/** `seat` is where they look. */
type Player = { phones: Phone[]; shown: Shown; seat: Seat };

/** Play a live quiz or a knockout to its end: answer, use lifelines, leave, come back, take another phone. */
export const live: Road = async (stage) => {
  const { random, service, pass, now } = stage;
  const mcqType = pick(random, ['general', 'knockout']);
  const { mcqId } = service.makeQuiz({
    ...{ mcqType, questionCount: 4, allottedTimeInSeconds: 20, startsInSeconds: 40, bots: 12 },
    lifeLineOptionsPaidAmountInZelks: 5,
    // Else there are three prizes.
    ...(random() < 0.2 && { prizePoolDistributionInfo: { '1': 30, '2-150': 2 } }),
  });
  // A single draw settles the company: below 0.25 the first player has two phones, above 0.75 a
  // second player joins, and in between one player has one phone. Both never happen together.
  const company = random();
  const all = [
    await takePhones(stage, '9000000001', company < 0.25 ? ['phone', 'tablet'] : ['phone']),
  ];
  if (company > 0.75) all.push(await takePhones(stage, '9000000002', ["Diya's phone"]));
  // The place belongs to the player, so registering on the first phone is enough for a tablet as
  // well. It is done before the lines are spoiled.
  for (const [phone] of all) await register(phone, mcqId);
  stage.spoilLines();
  await pass(random() * 25_000);

  const players: Player[] = [];
  for (const phones of all) {
    const shown: Shown = new Map();
    // `enter` returns only after the start, so a second player, who is seated after the first,
    // comes in late.
    players.push({ phones, shown, seat: await enter(stage, phones[0], mcqId, shown) });
  }
  const isPlaying = ({ seat }: Player) => ['loading', 'playing'].includes(seat.play.get().stage);
  // Four questions of 20 seconds take 80 seconds. Counted from when all are seated, which is after
  // the start, 110 seconds leave at least 30 to spare.
  const end = now() + 110_000;
  while (now() < end && players.some(isPlaying)) {
    // `act` replaces the seat inside the same player object, so the next round asks the new play
    // whether it is still going.
    for (const player of players.filter(isPlaying)) await act(stage, player, mcqId);
    await pass(random() * 4_000);
  }
  await stage.mendLines();
  // They may have been asked on which phone they play.
  for (const { seat } of players) touch(stage, seat);
  await pass(20_000);
  for (const player of players) await check(stage, player, mcqId);
};

async function takePhones(stage: Stage, username: string, names: string[]) {
  const phones: Phone[] = [];
  for (const name of names) {
    const phone = await stage.takePhone(name);
    await phone.signIn(username);
    phones.push(phone);
  }
  return phones;
}

async function act(stage: Stage, player: Player, mcqId: string) {
  const { phones, shown, seat } = player;
  // The old seat must look away first, or its play, which may still be running, would overwrite
  // what the new seat shows in the shared map.
  const sitDown = async (phone: Phone) => {
    seat.lookAway();
    player.seat = await enter(stage, phone, mcqId, shown);
  };
  const chance = stage.random();
  if (chance < 0.03) {
    seat.say('leaves the quiz, and comes back');
    seat.leave();
    await sitDown(seat.phone);
  } else if (chance < 0.05) {
    seat.phone.close();
    await seat.phone.open();
    await sitDown(seat.phone);
  } else if (chance < 0.08) {
    // Changing phones does not call `leave`, so the play on the old phone stays open and the two
    // can contest the session. With one phone, or when the same one is drawn, nothing happens.
    const phone = pick(stage.random, phones);
    if (phone !== seat.phone) await sitDown(phone);
  } else touch(stage, seat);
}

async function check(stage: Stage, { phones, shown, seat }: Player, mcqId: string) {
  // All phones of a player are signed in with the same username, so the first can tell whose entry
  // to look for.
  const { userId } = phones[0].player();
  const entries = stage.service.world.quizzes.entries.get(mcqId);
  const entry = entries?.find((one) => one.userId === userId);
  if (!entry) return stage.complain('the place in the quiz is gone');
  checkQuestions(stage, entry, shown, seat.phone.app.isCorrectResponse);
  await checkEnd(stage, entry, seat, mcqId);
}

/** A place that costs nothing. */
async function register({ app, wait }: Phone, mcqId: string) {
  const { prizedQuizService, newRequestKey } = app;
  const request = { mcqId, paymentPlatform: 'jx_wallet' };
  await wait(prizedQuizService.postQuizRegister(request, newRequestKey()));
}

type Seat = Awaited<ReturnType<typeof enter>>;

/** Waits in the lobby, if it is too early, and opens the play as its screen does. */
async function enter({ tell, pass, now }: Stage, phone: Phone, mcqId: string, shown: Shown) {
  const say = (words: string) => tell(`${phone.name}: ${words}`);
  const { createLifetime, createLivePlay, loadLiveQuiz, mcqConnection, serverClock } = phone.app;
  const quiz = await phone.read(() => loadLiveQuiz(mcqId));
  const lifetime = createLifetime();
  mcqConnection.open({ mcqId });
  // Somebody who comes back after the start does not wait at all.
  while (serverClock.now() < Date.parse(quiz.startDate)) await pass(500);
  const play = createLivePlay({ quiz }, lifetime);
  let askedCount = 0;
  let isLookedAt = true;
  // The listener is attached before `play.start()`, so that no change is missed from the start on.
  play.onChange((event, { question, questionIndex, session, stage }) => {
    if (event.event === 'stageReached') {
      say(`is at "${stage}"`);
      // Whoever was thrown out on the way to a question had to answer those before it.
      const passed = (now() + 1_000 - Date.parse(quiz.startDate)) / 20_000;
      // Thrown out 45 seconds after the start gives 46 / 20 = 2.3, so two questions had to be
      // answered. The added second lets 39.5 seconds count as two as well. The 20,000 must match
      // the quiz's `allottedTimeInSeconds`.
      askedCount = stage === 'wasKnockedOut' ? Math.floor(passed) : questionIndex + 1;
    }
    // Later changes replace earlier ones, so the map ends with the last state of each question.
    // Nothing is recorded while another phone contests the session.
    if (question && session.phase === 'alone' && isLookedAt) shown.set(questionIndex, question);
  });
  play.start();
  return {
    phone,
    play,
    say,
    // A function, because the count goes on changing after the seat is returned.
    getAskedCount: () => askedCount,
    lookAway: () => void (isLookedAt = false),
    leave() {
      mcqConnection.close({ mcqId });
      lifetime.end();
    },
  };
}

/** What a player does with the question on the screen. */
function touch({ random }: Stage, { play, say }: Seat) {
  const { question, questionIndex, phase, session } = play.get();
  // This comes before any look at the question, since a contested session must first be claimed
  // for this phone.
  if (session.phase === 'contested') {
    say('goes on here');
    return play.continueParticipationOnNewDevice();
  }
  if (question?.answerPhase !== 'open' || phase !== 'answering') return;
  if (random() < 0.2) {
    const label = pick(random, lifelines);
    say(`presses ${label} at question ${questionIndex + 1}`);
    return play.selectLifeLine(label);
  }
  const { task, options } = question;
  const right = task.kind === 'choice' ? task.correctOptionIds[0] : '';
  // The random pick can hit the right option too: with four options, 0.85 + 0.15 / 4 makes about
  // 89 percent right.
  const optionId = random() < 0.85 ? right : pick(random, options).optionId;
  say(`answers question ${questionIndex + 1} ${optionId === right ? 'rightly' : ''}`);
  play.selectOption(optionId);
}

/** What was shown of an answer and a lifeline is what the service has. */
function checkQuestions(
  { complain }: Stage,
  { answers, lifelines: paid }: Entry,
  shown: Shown,
  isCorrect: (question: QuestionInPlay) => boolean,
) {
  for (const [index, question] of shown) {
    const say = (words: string) => complain(`question ${index + 1}: ${words}`);
    const counted = answers.filter((answer) => answer.index === index);
    // No counted answer is the same as no marks, so an answer shown as right with a score is
    // reported when the service has none.
    const marks = counted[0]?.marks ?? 0;
    if (counted.length > 1) say('two answers count');
    const { answerPhase, isAnswered, selectedLifeline, answeredScore } = question;
    if (answerPhase === 'counted' && isCorrect(question) && marks !== answeredScore)
      say(`the answer brings ${marks} points, and ${answeredScore} were shown`);
    // A refused answer may still be in the entry, as long as it brings nothing.
    if (answerPhase === 'refused' && isAnswered && marks > 0)
      say('an answer counts that was called lost');
    // The lifeline paid for at this index must be the one last shown with the question.
    const used = paid.find((one) => one.index === index);
    if (used && used.name !== selectedLifeline) say(`${used.name} is paid, and does nothing`);
  }
}

/** The quiz comes to an end, and to the one that the service says. */
async function checkEnd({ complain }: Stage, entry: Entry, seat: Seat, mcqId: string) {
  const { phone, play } = seat;
  const { stage, outcome, knockoutResult } = play.get();
  // By now the play has had its full time and 20 seconds on mended lines, so it must have reached
  // some end.
  if (stage === 'loading' || stage === 'playing') return complain(`no end: ${stage}`);
  const { prizedQuizService } = phone.app;
  const board = await phone.read(() =>
    prizedQuizService.getKnockoutPrizedMcqV2Leaderboard({ mcqId, limit: 100 }),
  );
  const own = board.userParticipationInfo;
  if (stage === 'knockedOut' || stage === 'wasKnockedOut') {
    // Right answers alone do not keep a player in. Two right answers with three questions asked
    // mean one was missed, and being thrown out is fair; three of three is a complaint. An empty
    // list passes `every`, so the count decides there.
    const isIn = entry.answers.every(({ isRight }) => isRight);
    if (isIn && entry.answers.length >= seat.getAskedCount())
      complain('thrown out, and each answer was right');
    return;
  }
  if (stage !== 'ended') return;
  if (!outcome) return complain('nobody says what has come of the quiz');
  // An entry without an outcome has no rank and a prize of 0, and the phone must then say the
  // same.
  const { rank, prize = 0 } = entry.outcome ?? {};
  const told = outcome.prize?.totalPrize ?? 0;
  if (outcome.rank !== rank) complain(`reads rank ${outcome.rank}, and has ${rank}`);
  if (told !== prize) complain(`reads a prize of ${told}, and has ${prize}`);
  // The score is held against the player's own line from the leaderboard, while rank and prize
  // come from the entry.
  if (outcome.score !== own?.marksScored)
    complain(`reads ${outcome.score} points, and has ${own?.marksScored}`);
  if (knockoutResult === 'won' && !prize) complain('is called a winner, and has won nothing');
}
