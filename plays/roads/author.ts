/*
 * Writes a three-question quiz stroke by stroke over spoiled lines, closing the app at random and
 * checking that the desk comes back as it was left. It then presses "Publish" until the player
 * reads of success or the desk is empty, with renames and restarts in between. After the lines are
 * mended, the service must hold the quiz once, published, under its latest title and with its
 * pictures. The desk variable is replaced at each restart, so helpers must read it when they run
 * and not keep an old one.
 */
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';

const HOUR = 3_600_000;

/** Writes a quiz, in as many goes as the phone allows, and publishes it. */
export const author: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000001');
  const { userId } = phone.player();
  stage.spoilLines();

  let desk = await sit(phone);
  // The state of publishing may change over a restart, so it is left out: JSON.stringify drops
  // keys that are undefined. Two desks match only if their keys also come in the same order.
  const lieThere = () => JSON.stringify({ ...desk.get(), publishing: undefined });
  async function closeApp() {
    const left = lieThere();
    phone.close();
    if (random() < 0.1) await pass(random() * HOUR);
    await phone.open();
    desk = await sit(phone);
    if (lieThere() !== left) complain('the quiz is not as it was left');
  }

  desk.changeQuiz({ title: 'Quiz 0', description: 'By hand' });
  while ((desk.get().draft?.questions.length ?? 0) < 3) {
    writeOn(stage, phone, desk, userId);
    await pass(100 + random() * 2_000);
    if (random() < 0.15) await closeApp();
  }

  /** Whether the author has read that the quiz is published. */
  let isPublished = false;
  const press = async () => {
    tell('presses "Publish"');
    const publishing = phone.app.publishQuiz(desk);
    // In about 4 of 10 presses the player does not wait for the outcome. isPublished then stays
    // false even if the quiz gets through, and the loop has to learn it from the emptied title.
    const outcome = random() < 0.6 ? await phone.wait(publishing) : undefined;
    isPublished = outcome !== undefined && 'mcqId' in outcome;
  };
  let title = 'Quiz 0';
  for (let tries = 0; tries < 6 && !isPublished; tries += 1) {
    await press();
    await pass(random() * 3_000);
    if (isPublished || desk.get().draft?.title === '') break;
    // Of the rounds that get here, 20 in 100 rename the quiz, 32 (0.8 × 0.4) close the app and 48
    // just press again. title follows the rename, because the last check looks the quiz up by it.
    if (random() < 0.2) void desk.changeQuiz({ title: (title = `Quiz ${tries + 1}`) });
    else if (random() < 0.4) await closeApp();
  }
  await stage.mendLines();
  if (desk.get().draft?.title) await press();
  await pass(30_000);
  if (desk.get().draft?.title) complain('what is published still lies on the desk');

  const written = [...service.world.practice.written.values()];
  const named = written.map((quiz) => quiz.title);
  // Two quizzes called "Quiz 0" give a set of 1 against a list of 2.
  if (new Set(named).size < named.length) complain('there is a second quiz');
  const last = written.find((quiz) => quiz.title === title);
  if (!last?.publishedAt) complain('the quiz is not published');
  if (last?.questions.some(({ supportingMedias }) => !supportingMedias))
    complain('a picture is lost');
};

/** Waits for the player's sign-in, and for what the phone has kept. */
async function sit(phone: Phone) {
  await phone.untilIn();
  // Taken after untilIn and from the app as it is now, so that a restart yields the desk of the
  // new app.
  const desk = phone.app.quizDesk();
  await phone.read(async () => ({ data: desk.get().draft }));
  return desk;
}

type Desk = Awaited<ReturnType<typeof sit>>;

/** One more stroke of the question that lies open. */
function writeOn({ random, service, tell }: Stage, { app }: Phone, desk: Desk, ownerId: string) {
  const { addOption, setMedia, setOptionString, setQuestionString, toggleCorrect } =
    app.authoredQuestion;
  // One call makes one stroke, and the order of the cases is the order of writing: text, picture,
  // options, then saving. A question that saveQuestion turns down gets its first option toggled as
  // correct, and a later stroke tries again.
  const { writing, draft } = desk.get();
  if (random() < 0.1) return desk.changeQuiz({ description: `${draft?.description}!` });
  if (!writing) return desk.openQuestion(draft?.questions.length ?? 0);
  if (random() < 0.05) return desk.closeQuestion();
  const { questionString, supportingMedias, options } = writing.question;
  const empty = options.findIndex(({ optionString }) => !optionString);
  if (!questionString) {
    desk.changeQuestion((now) => setQuestionString(now, `What is ${writing.index}?`));
  } else if (supportingMedias.length === 0) {
    // A draw of 0.5 gives 500000000, which is filled up with 15 letters to 24 characters. The
    // upload is entered at the service under the same id and owner before the question refers to
    // it.
    const mediaId = `${Math.floor(random() * 1e9)}`.padStart(24, 'a');
    service.world.accounts.uploads.set(mediaId, { _id: mediaId, ownerId, fileName: 'a.png' });
    const media = { mediaId, cfUrl: 'a.png', s3Url: 'a.png' };
    desk.changeQuestion((now) => setMedia(now, { flow: 'questionImage' }, media));
  } else if (empty >= 0) {
    desk.changeQuestion((now) => setOptionString(now, empty, `Answer ${empty}`));
  } else if (random() < 0.3) desk.changeQuestion(addOption);
  else if (!desk.saveQuestion()) desk.changeQuestion((now) => toggleCorrect(now, 0));
  else tell(`has written question ${writing.index + 1}`);
}
