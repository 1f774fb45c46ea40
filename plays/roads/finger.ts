/*
 * Plays ordering questions one at a time over spoiled lines and checks that whatever is shown as
 * solved or taken is also in the service's books. goOn reads the grid, checks it and starts the
 * first unsolved question; the loop then acts on the phase that question is in. Leaving or
 * restarting leads back to goOn, and an undefined result ends the loop because all are solved.
 */
import type { Phone } from '../phone';
import type { Road } from '../play';

const FINGER = 'fastest_finger_first';

/** Puts options in order against the clock, question after question of the first level. */
export const finger: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000001');
  const { userId } = phone.player();
  stage.spoilLines();

  // Asks the service directly, past the phone and its lines. A player without progress yet gets
  // false.
  const countsFor = (id: string) =>
    service.world.prep.progress
      .get(`${userId} ${FINGER}`)
      ?.runs[1]?.answers.some(({ questionId }) => questionId === id) ?? false;

  /** The first question that is not shown as solved; nothing when all are. */
  async function goOn() {
    const { level, questions } = await openGrid(phone);
    const question = questions.find(({ userResponse }) => !userResponse?.isAnswerCorrect);
    // Checked before the return below, so that a grid with everything solved is examined too.
    for (const { questionId, userResponse } of questions) {
      if (userResponse?.isAnswerCorrect && !countsFor(questionId)) {
        complain('a question is shown as solved, and is not');
      }
    }
    if (!question) return undefined;
    const lifetime = phone.app.createLifetime();
    const play = phone.app.createFingerPlay({ level, question, lifetime });
    // Subscribed before start, so that no change of phase goes unseen. An order must be in the
    // books at the moment it is shown as taken, not some time later.
    play.play.subscribe(() => {
      if (play.play.get().phase === 'taken' && !countsFor(question.questionId)) {
        complain('an order is shown as taken, and is lost');
      }
    });
    play.start();
    return { ...play, question, leave: lifetime.end };
  }

  let open = await goOn();
  for (let act = 0; act < 40 && open; act += 1) {
    const { phase } = open.play.get();
    const chance = random();
    // A finished question is left at once, others in 1 of 10 rounds. Phases without a branch here,
    // such as sending, just let time pass.
    if (phase === 'over' || chance < 0.1) {
      tell(`leaves the question while it is ${phase}`);
      open.leave();
      open = await goOn();
    } else if (chance < 0.15) {
      phone.close();
      await phone.open();
      open = await goOn();
    } else if (phase === 'wrong') open.tryAgain();
    else if (phase === 'unsent') open.sendAgain();
    else if (phase === 'open') {
      // Clears earlier picks, so that they do not mix with the new order. About 3 of 10 orders are
      // given backwards, from a copy, since reverse changes the array it is called on.
      open.clear();
      const order = phone.app.getRightPicks(open.question);
      (random() < 0.7 ? order : [...order].reverse()).forEach(open.pick);
      open.confirm();
    }
    await pass(random() * 6_000);
  }

  await stage.mendLines();
  // Gives a last unsent order one more chance on good lines. If all questions were solved, open is
  // undefined and there is nothing to complain of.
  open?.sendAgain();
  await pass(20_000);
  const phase = open?.play.get().phase;
  if (phase === 'sending' || phase === 'unsent') complain('an order never arrives');
};

/** The level as its grid shows it. */
async function openGrid(phone: Phone) {
  // Only players who are signed in come here.
  await phone.untilIn();
  // Read after untilIn, so that it is the app of the present session when the phone has been
  // reopened.
  const { app } = phone;
  const [{ _id: quizId }] = await phone.read(() => app.loadLevels(FINGER));
  const level = { quizId, quizLevel: 1 };
  const { questions } = await phone.read(() => app.loadFffLevel(level));
  return { level, questions: questions.map(app.markSolved) };
}
