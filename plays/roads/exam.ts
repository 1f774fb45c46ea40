import type { Phone } from '../phone';
import type { Road } from '../play';
import { pick } from '../random';

const PAPER = 'ssc_cgl_tier_one_general_awareness';

/** Sits a test: answers, takes back, leaves, is thrown out, and hands it in. */
export const exam: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000001');
  stage.spoilLines();

  let sitting = await sit(phone);
  const exam = () => sitting.run.exam.get();

  for (let act = 0; act < 25 && exam().phase === 'open'; act += 1) {
    const { run, questions } = sitting;
    const chance = random();
    if (chance < 0.6) {
      const { questionId, options } = questions[exam().index];
      run.pick(pick(random, options).optionId);
      tell(`answers question ${exam().index + 1} (${questionId.slice(0, 4)})`);
      void run.goOn();
    } else if (chance < 0.72) {
      tell(`clears question ${exam().index + 1}`);
      void run.clear();
    } else if (chance < 0.85) {
      run.jump(Math.floor(random() * questions.length));
    } else if (chance < 0.92) {
      tell('leaves the test');
      sitting.lifetime.end();
      sitting = await sit(phone);
    } else {
      phone.close();
      await phone.open();
      sitting = await sit(phone);
    }
    await pass(random() * 6_000);
  }

  tell('hands the test in');
  void sitting.run.submit();
  await pass(random() * 20_000);
  await stage.mendLines();
  // Whoever reads that it could not be handed in presses again.
  if (exam().phase === 'open') void sitting.run.submit();
  await pass(30_000);
  if (exam().phase !== 'over') return complain(`the test cannot be handed in: ${exam().phase}`);

  const { userId } = phone.player();
  const known = service.world.prep.progress.get(`${userId} ${PAPER}`)?.runs[1]?.answers ?? [];
  const counted = new Map(known.map(({ questionId, optionIds }) => [questionId, optionIds[0]]));
  sitting.questions.forEach(({ questionId }, index) => {
    const shown = exam().sheet[questionId]?.optionId;
    const counts = counted.get(questionId);
    if (shown !== counts) {
      const words = shown
        ? counts
          ? 'another answer counts'
          : 'the answer is lost'
        : 'an answer counts that was taken back';
      complain(`question ${index + 1}: ${words}`);
    }
  });
};

/** Opens the first level of a paper, as often as that takes. */
async function sit(phone: Phone) {
  const { loadLevels, loadTest, createExamRun, createLifetime } = phone.app;
  const [{ _id: quizId, quizLevel }] = await phone.read(() => loadLevels(PAPER));
  const level = { quizId, quizLevel, quizType: PAPER };
  const test = await phone.read(() => loadTest(level));
  const lifetime = createLifetime();
  const run = createExamRun({ ...test, level, lifetime });
  run.start();
  return { run, lifetime, questions: test.questions };
}
