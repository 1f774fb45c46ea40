import { levelsOf } from '../../service/games/library';
import { practiceQuizzesIn } from '../../service/practice/quizzes';
import { examLevelsOf } from '../../service/prep/examLevels';
import { fingerLevels } from '../../service/prep/fingerLevels';
import { journey } from './journey';
import { findDiya, goTo, signIn } from './steps';

// Played with a screen reader: once the player is at Home, nothing is found by its id.

journey('who cannot see the screen wins a quiz all the same', async (phone, service) => {
  const diya = findDiya(service);
  const title = 'By Ear';
  const kinds = ['choice', 'slider'];
  const wish = { title, startsInSeconds: 250, questionCount: kinds.length, kinds };
  const { mcqId, questions } = service.makeQuiz(wish);
  await signIn(phone, diya);

  // The card itself leads to the quiz, and its button into it.
  await phone.choose('button', title);
  await phone.hear('heading', title);
  await phone.choose('button', 'Go Back');
  await phone.choose('button', 'Register for FREE', title);
  await phone.hearSaid('Registered Successfully!');
  await phone.choose('button', 'Close');
  await phone.choose('button', 'Join lobby', title);
  await phone.hear('heading', 'Waiting Lobby');
  const [choice, slider] = questions;
  goTo(phone, service, mcqId, 3);
  await phone.hearSaid(choice.questionString);
  await phone.choose('button', '50:50');
  // Which options are left: the right one is.
  await phone.hearSaid(choice.right[0]);
  await phone.choose('radio', choice.right[0]);
  goTo(phone, service, mcqId, 22);
  await phone.hearSaid('Correct Answer');

  goTo(phone, service, mcqId, 33);
  await phone.hearSaid(slider.questionString);
  const [wanted] = slider.right[0].split('-').map(Number);
  const read = () => Number(phone.valueOf('slider', 'Answer'));
  for (let at = read(); at !== wanted; at = read()) {
    await phone.act('slider', 'Answer', wanted - at < 10 ? 'increment' : '+10');
    await phone.until('the slider to move', () => read() !== at);
  }
  await phone.choose('button', 'Submit');
  goTo(phone, service, mcqId, 61);
  await phone.hearSaid('You Won ₹50');
});

const [{ questions: words }] = levelsOf('guess_the_synonym');
const [
  {
    questions: [finger],
  },
] = fingerLevels;
const [exam] = examLevelsOf('ssc_cgl_tier_one_general_awareness');

journey('what others see by colours, or by looking up, is said', async (phone, service) => {
  const quiz = practiceQuizzesIn(service.world, 'sports')[1];
  const saidOf = () =>
    quiz.questionsIn('en').filter(({ questionString }) => phone.hasSaid(questionString));
  await signIn(phone, findDiya(service));

  await phone.choose('tab', 'Practice');
  await phone.choose('button', 'Sports, Select');
  await phone.choose('button', 'Play', quiz.textsIn('en').title);
  await phone.until('a question to be said', () => saidOf().length === 1);
  const [{ options, correctOptions }] = saidOf();
  const isRight = ({ optionId }: { optionId: string }) => optionId === correctOptions[0].optionId;
  const right = options.find(isRight)?.optionString;
  const wrong = options.find((option) => !isRight(option))?.optionString ?? '';
  await phone.choose('radio', wrong);
  await phone.hearSaid(`Wrong Answer. Correct Answer: ${right}`);
  await phone.choose('button', 'Next');
  await phone.until('the next question to be said', () => saidOf().length === 2);

  phone.removeFromRecent();
  phone.open();
  await phone.choose('tab', 'Practice');
  await phone.choose('button', 'Synonyms');
  await phone.choose('button', 'Level 1, 0/10');
  await phone.choose('button', `1 ${words[0].questionString}`);
  await phone.choose('button', 'Next');
  await phone.hearSaid(words[1].questionString);
  for (const letter of [...words[1].answer].reverse()) await phone.choose('button', letter);
  await phone.hearSaid('Incorrect Answer');
  await phone.choose('button', 'Clear');
  if (phone.hasSaid('Wrong Answer')) throw new Error('A wrong word is called wrong twice.');

  phone.removeFromRecent();
  phone.open();
  await phone.choose('tab', 'Prepare');
  await phone.choose('button', 'New, SSC-CGL');
  await phone.choose('button', 'General Awareness, 20 Set');
  await phone.choose('button', 'Close');
  await phone.choose('button', 'Level 1, 0/25');
  await phone.choose('button', 'Start Test');
  await phone.hearSaid(exam.questions[0].questionString);
  await phone.choose('button', 'Next');
  await phone.hearSaid(exam.questions[1].questionString);

  phone.removeFromRecent();
  phone.open();
  await phone.choose('tab', 'Prepare');
  await phone.choose('button', 'Fastest Finger First', 'kbc preparation');
  await phone.choose('button', 'Close');
  await phone.choose('button', 'Level 1, 0/4');
  await phone.choose('button', `Q1. ${finger.questionString}`);
  await phone.hearSaid(finger.questionString);
  await phone.hearSaid(`60 sec, A) ${finger.options[0].optionString}`);
});
