import type { Phone } from '../phone';
import type { Road } from '../play';
import { pick } from '../random';
import { checkZelks } from './games';

const SHOW = 'kaun_banega_crorepati';
const FRIEND = 'Diya';

/** Climbs the money ladder of the show: with lifelines, from question to question, and from run to run. */
export const show: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000001');
  stage.spoilLines();

  const who = () => phone.player().userId;
  const getRun = () => service.world.prep.progress.get(`${who()} ${SHOW}`)?.runs[1];
  /** Rungs that the player has seen to be won in this run. */
  let won = 0;
  const countPaid = () =>
    (service.world.money.zelks.get(who()) ?? []).filter(
      ({ flow }) => flow === 'kbc_lifeline_redeemed',
    ).length;
  /** Lifelines that helped, or that the player has left before they could. */
  let given = countPaid();

  const [{ _id: quizId, quizLevel }] = await phone.read(() =>
    phone.app.loadLevels('kaun_banega_crorepati'),
  );
  async function goTo(screen: Entrance) {
    const opened = await openRung(phone, { quizId, quizLevel }, screen);
    const { rung, questionIndex } = opened;
    if (questionIndex < won) complain(`rung ${won} was won, and rung ${questionIndex + 1} is next`);
    tell(`opens rung ${questionIndex + 1}`);
    let last = rung.play.get();
    rung.play.subscribe(() => {
      const next = rung.play.get();
      if (next.lifeline && !last.lifeline) given += 1;
      if (next.phase === 'revealed' && last.phase !== 'revealed') reveal(opened);
      last = next;
    });
    return opened;
  }

  function reveal({ rung, questionIndex }: Rung) {
    const { question, picks, lifeline } = rung.play.get();
    const isWon = phone.app.isRight(question, picks, lifeline);
    tell(isWon ? 'is right' : 'is wrong');
    won = isWon ? questionIndex + 1 : 0;
    const answers = getRun()?.answers ?? [];
    const counted = answers[questionIndex];
    if (answers.length !== questionIndex + 1) complain('the run has not as many answers as shown');
    else if (counted.isRight !== isWon)
      complain('what was shown as right counts as wrong, or the reverse');
  }

  let opened = await goTo('levels');
  function leave() {
    const { phase, picks, question, lifeline } = opened.rung.play.get();
    if (phase === 'asking' || (phase === 'unsent' && picks.length === 0)) given += 1;
    // An answer on its way may end the run, and nobody sees it.
    const isSent = phase === 'sending' || phase === 'unsent';
    if (isSent && !phone.app.isRight(question, picks, lifeline)) won = 0;
    opened.lifetime.end();
  }

  for (let act = 0; act < 60; act += 1) {
    const { rung } = opened;
    const { phase, picks } = rung.play.get();
    const chance = random();
    if (phase === 'over' || phase === 'left' || phase === 'refused') {
      leave();
      const isLost = phase === 'refused' || (phase === 'over' && won === 0);
      opened = await goTo(isLost ? 'levels' : 'ladder');
    } else if (chance < 0.08) {
      tell(`leaves the question while it is ${phase}`);
      leave();
      opened = await goTo(pick<Entrance>(random, ['levels', 'ladder']));
    } else if (chance < 0.1) {
      leave();
      phone.close();
      await phone.open();
      opened = await goTo('levels');
    } else if (chance < 0.11 && phone.player().name !== FRIEND) {
      leave();
      await phone.signIn('9000000002');
      won = 0;
      given = countPaid();
      opened = await goTo('levels');
    } else if (chance < 0.25 && picks.length === 0) {
      const offer = pick(random, rung.lifelineOptions.get());
      if (offer) void rung.selectLifeLine(offer);
    } else if (chance < 0.8) answer(opened, phone, random() < 0.85);
    else rung.sendAgain();
    await pass(random() * 4_000);
  }

  await stage.mendLines();
  await pass(20_000);
  const { phase } = opened.rung.play.get();
  if (/asking|sending|unsent/.test(phase)) complain(`the question stays ${phase}`);
  if (countPaid() > given) complain('a lifeline was paid for, and did not help');
  checkZelks(phone, stage);
};

type Level = { quizId: string; quizLevel: number };
type Entrance = 'levels' | 'ladder';
type Rung = Awaited<ReturnType<typeof openRung>>;

/** The next question, by way of the screens from which it is opened. */
async function openRung(phone: Phone, level: Level, screen: Entrance) {
  await phone.read(async () => ({ data: phone.app.appState.getUser() ?? undefined }));
  const { app } = phone;
  if (screen === 'levels') await phone.read(() => app.loadLevels('kaun_banega_crorepati'));
  const rungs = await phone.read(() => app.loadShowLevel(level));
  const { responseLength: questionIndex = 0 } = app.getLevelInfo(SHOW).userCurrentLevelInfo;
  const { questions, flipQuestion } = app.keepThisRun(rungs, questionIndex);
  const lifetime = app.createLifetime();
  const question = questions[questionIndex];
  const rung = app.createShowQuestion({ level, question, questionIndex, flipQuestion, lifetime });
  rung.start();
  return { rung, questionIndex, lifetime };
}

/** Picks an option, which is mostly the right one. */
function answer({ rung }: Rung, { app }: Phone, knowsIt: boolean) {
  const { question, hidden } = rung.play.get();
  const isWanted = ({ optionId }: { optionId: string }) =>
    app.isCorrectOption(question, optionId) === knowsIt && !hidden.includes(optionId);
  const option = question.options.find(isWanted);
  if (option) rung.selectOption(option.optionId);
}
