import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';

const PAPER = 'ssc_cgl_tier_one_general_awareness';
const PLAYER = '9000000001';
const FRIEND = '9000000002';

/** The option that stands as saved, by question. */
type Answers = ReadonlyMap<string, string | undefined>;

/** Sits a test: answers, takes back, leaves, is thrown out, lends the phone, hands in, and looks in again. */
export const exam: Road = async (stage) => {
  const { random, pass, service, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn(PLAYER);
  const { userId } = phone.player();
  stage.spoilLines();

  const player = await sitDown(stage, phone);
  const { answer, clear, jump, leave, close, lend, handIn } = player;
  const usual = [answer, answer, answer, answer, clear, jump];
  const acts = [...usual, ...usual, ...usual, leave, close, handIn, pick(random, [lend, leave])];
  for (let act = 0; act < 25 && !player.isDone(); act += 1) {
    await pick(random, acts)();
    await pass(random() * 6_000);
  }
  // Some think until the time is up.
  if (random() < 0.2) await pass(900_000);
  else handIn();
  await pass(random() * 20_000);
  await stage.mendLines();
  // Whoever reads that it could not be handed in presses again.
  handIn();
  await pass(30_000);
  if (!player.isDone()) complain('the test cannot be handed in');

  const run = service.world.prep.progress.get(`${userId} ${PAPER}`)?.runs[1];
  const booked = run?.answers.map(
    ({ questionId, optionIds }) => [questionId, optionIds[0]] as const,
  );
  player.expect(new Map(booked), 'in the books');
  // Whoever has not seen the result finds it first.
  if (!(await player.sitAgain()) && !(await player.sitAgain()))
    complain('a test that was handed in cannot be sat again');
};

/** The hands of a player at the first test of a paper, and what they have seen of it. */
async function sitDown({ random, tell, complain }: Stage, phone: Phone) {
  const level = await findLevel(phone);
  if (!level) throw new Error('The paper has been begun.');
  let test = await open(phone, level);
  let seen: Answers = new Map();
  /** Questions with an act of which the player has not seen that it was done: maybe it was. */
  const doubts = new Set<string>();
  /** The test was handed in before the player came back to it. */
  let isPassed = false;

  const exam = () => test.run.exam.get();
  const optionOf = (id: string) => exam().sheet[id]?.optionId;
  const look = (): Answers =>
    new Map(test.questions.map(({ questionId: id }) => [id, optionOf(id)]));

  /** Whether what was seen last is still so. */
  const compare = (found: Answers, where: string) =>
    test.questions.forEach(({ questionId: id }, index) => {
      const [given, stands] = [seen.get(id), found.get(id)];
      if (given === stands || doubts.has(id)) return;
      const fault = !given ? 'was not given' : stands ? 'is another one' : 'is lost';
      complain(`the answer to question ${index + 1} ${fault} ${where}`);
    });

  async function comeBack(ladder: Level | undefined) {
    if (ladder) test = await open(phone, ladder);
    isPassed = !ladder || exam().phase === 'over';
    if (isPassed) return;
    compare(look(), 'in the next sitting');
    doubts.clear();
  }

  /** Answers the question on show; without an option, takes the answer back. */
  async function change(optionId?: string) {
    const { run, questions, lifetime } = test;
    const { index, phase, busy } = exam();
    const { questionId: id } = questions[index];
    if (phase !== 'open' || busy.includes(id)) return;
    // What is saved must be cleared before it is answered anew.
    if (optionId && optionOf(id)) return run.goOn();
    tell(`${optionId ? 'answers' : 'clears'} question ${index + 1} (${id.slice(0, 4)})`);
    if (optionId) run.pick(optionId);
    const press = optionId ? run.goOn : run.clear;
    doubts.add(id);
    // Some press twice.
    await Promise.all([press(), random() < 0.2 && press()]);
    // What has failed stays picked.
    const isDone = optionOf(id) === optionId && !exam().picks[id];
    if (isDone && !lifetime.isOver()) doubts.delete(id);
  }

  return {
    isDone: () => isPassed || exam().phase === 'over',

    /** They waver between two options. */
    answer() {
      const { options } = test.questions[exam().index];
      void change(pick(random, options.slice(0, 2)).optionId);
    },

    clear: () => void change(),

    jump: () => test.run.jump(Math.floor(random() * test.questions.length)),

    async leave() {
      tell('leaves the test');
      seen = look();
      test.lifetime.end();
      // The ladder below may not know yet that the test was handed in.
      await comeBack(level);
    },

    async close() {
      seen = look();
      phone.close();
      await phone.open();
      await comeBack(await findLevel(phone));
    },

    /** Somebody else looks at the same test meanwhile. */
    async lend() {
      seen = look();
      test.lifetime.end();
      await phone.signIn(FRIEND);
      const { run, lifetime } = await open(phone, level);
      if (Object.values(run.exam.get().sheet).some(({ optionId }) => optionId))
        complain('a friend finds answers that are not theirs');
      lifetime.end();
      await phone.signIn(PLAYER);
      await comeBack(await findLevel(phone));
    },

    handIn() {
      tell('hands the test in');
      void test.run.submit();
      if (random() < 0.3) void test.run.submit();
    },

    /** Whether the test opens with its questions. */
    async sitAgain() {
      test = await open(phone, level);
      return exam().phase === 'open';
    },

    /** What the player has seen last is so. */
    expect(found: Answers, where: string) {
      if (!isPassed) {
        seen = look();
        doubts.clear();
      }
      compare(found, where);
    },
  };
}

type Level = { quizId: string; quizLevel: number; quizType: string };

/** The first level, as the ladder shows it now; nothing once it has been passed. */
async function findLevel({ app, read }: Phone): Promise<Level | undefined> {
  const [{ _id: quizId, quizLevel }] = await read(() => app.loadLevels(PAPER));
  const { currentQuizLevel } = app.generalSlice.get().sscInfoGA;
  return currentQuizLevel > 1 ? undefined : { quizId, quizLevel, quizType: PAPER };
}

async function open({ app, read }: Phone, level: Level) {
  const test = await read(() => app.loadTest(level));
  const lifetime = app.createLifetime();
  const run = app.createExamRun({ ...test, level, lifetime });
  run.start();
  return { run, lifetime, questions: test.questions };
}
