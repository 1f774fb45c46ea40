import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';

/** What the player has seen as their answer, by question. */
type Given = Map<string, string>;

/** Plays a practice quiz to its end, however often the player leaves it or the app is closed. */
export const practice: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000001');
  const { userId } = phone.player();
  const quizId = await findQuiz(phone);
  const countPlayed = () => service.world.profile.progress.get(userId)?.quizzesPlayed ?? 0;
  const playedBefore = countPlayed();
  const given: Given = new Map();
  const comeBack = async () => {
    const visit = await open(phone, quizId);
    if (visit && isAskedAgain(visit, given))
      complain('a question is asked again that was answered');
    return visit;
  };
  stage.spoilLines();

  let visit = await comeBack();
  const acts = random() * 40;
  for (let act = 0; act < acts && visit && !isOver(visit); act += 1) {
    const chance = random();
    if (chance < 0.85) answerOrGoOn(stage, visit, given);
    else if (chance < 0.9) {
      tell('leaves the quiz');
      visit.lifetime.end();
      visit = await comeBack();
    } else if (chance < 0.96) {
      phone.close();
      await phone.open();
      visit = await comeBack();
    } else if (chance < 0.98) {
      tell('ends the quiz');
      visit.run.endQuiz();
    } else {
      visit.lifetime.end();
      await phone.signIn('9000000002');
      await pass(random() * 30_000);
      await phone.signIn('9000000001');
      visit = await comeBack();
    }
    await pass(200 + random() * 5_000);
  }
  if (random() < 0.5) {
    phone.close();
    await phone.open();
  }

  await stage.mendLines();
  const attempt = () => service.world.practice.attempts.get(`${quizId} ${userId}`);
  for (const [questionId, optionIds] of given) {
    const counted = attempt()?.responses.find((response) => response.questionId === questionId);
    if (!counted || counted.skipped) complain('an answer is lost');
    else if (nameOptions(counted.optionIds) !== optionIds) complain('another answer counts');
  }
  visit?.lifetime.end();
  visit = await comeBack();
  await pass(1_000);
  visit?.run.endQuiz();
  await pass(10_000);
  if (visit && !isOver(visit)) complain(`the quiz has no end: ${visit.run.closing.get()}`);
  if (!attempt()?.isFinal) complain('the quiz is not finished');
  if (service.world.practice.attempts.size > 1) complain('somebody else has played it');
  if (countPlayed() !== playedBefore + 1)
    complain(`it counts ${countPlayed() - playedBefore} times`);
};

async function findQuiz(phone: Phone) {
  const { practiceQuizService } = phone.app;
  const [{ _id }] = await phone.read(() =>
    practiceQuizService.getAllVerifiedPracticeQuizzes({ ctg: 'trivia' }),
  );
  return _id;
}

/** Nothing once the quiz is over. */
async function open(phone: Phone, mcqId: string) {
  const { loadPracticeQuiz, createPracticeRun, createLifetime } = phone.app;
  const playable = await phone.read(() => loadPracticeQuiz({ mcqId }));
  if (playable.quiz.userMcqResponse?.isEditable === false) return undefined;
  const lifetime = createLifetime();
  const run = createPracticeRun(playable, phone.player().userId, lifetime);
  run.start();
  return { run, lifetime };
}

type Visit = NonNullable<Awaited<ReturnType<typeof open>>>;

const isOver = ({ run }: Visit) => run.closing.get() === 'final';
const nameOptions = (ids: readonly string[]) => [...ids].sort().join();

const isAskedAgain = ({ run }: Visit, given: Given) =>
  run.play
    .get()
    .questions.some(({ question, isAnswered }) => !isAnswered && given.has(question.questionId));

function answerOrGoOn({ random, tell }: Stage, { run }: Visit, given: Given) {
  const inPlay = () => run.play.get().questions[run.play.get().index];
  const { question, options, isAnswered } = inPlay();
  if (isAnswered || random() < 0.1) return run.getNextQuestion();
  run.selectOption(pick(random, options).optionId);
  if (random() < 0.5) run.selectOption(pick(random, options).optionId);
  run.submitResponse();
  if (!inPlay().isAnswered) return;
  tell(`answers question ${question.questionId.slice(0, 4)}`);
  given.set(question.questionId, nameOptions(inPlay().selectedOptionIds));
}
