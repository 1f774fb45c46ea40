/** @jest-environment node */
import { clientOf } from '../testing/client';
import { aarav, service } from '../testing/twoPlayers';
import { examLevelsOf } from './examLevels';
import { papers, QUESTIONS } from './examPapers';
import { readSheet } from './readSheet';

const address = '/v1/api/user/ssc/level';
const quizType = 'ssc_cgl_tier_one_general_awareness';
/**
 * `first` is level 1 of this paper, and the requests below send its real ids, so the test follows
 * the sheet when questions are edited.
 */
const [first] = examLevelsOf(quizType);

test.each(papers.map(({ file, type }) => [file, type] as const))(
  'the questions of %s can be answered, explained and told apart',
  (file, type) => {
    const items = readSheet(file);
    // Items that are no choices, and a rest too small to fill a level, get into no level. A sheet
    // of 26 items would give 25 questions here and fail the comparison with its length.
    const questions = examLevelsOf(type).flatMap((level) => level.questions);
    expect(questions).toHaveLength(items.length);
    expect(questions.length % QUESTIONS).toBe(0);
    // An answer is stored and replaced by its `questionId`, so two questions of a level with the
    // same id would overwrite each other's answers.
    expect(new Set(questions.map(({ questionId }) => questionId)).size).toBe(questions.length);
    for (const { questionString, options, correctOptions, answerExplanation } of questions) {
      const texts = new Set(options.map(({ optionString }) => optionString));
      // The question text stands on both sides so that a failure names the question. Two options
      // with the same text would make the set smaller than 4.
      expect([questionString, texts.size, correctOptions.length]).toEqual([questionString, 4, 1]);
      expect(answerExplanation).not.toBe('');
    }
  },
);

test('a test is marked, shows its solutions once it is over, and opens the next level', async () => {
  const about = { quizId: first._id, quizLevel: 1, quizType };
  // Takes the option ids from the level itself; the wrong answer is the first option that is not
  // the right one.
  const answer = (index: number, isRight: boolean) => {
    const { questionId, options, correctOptions } = first.questions[index];
    const right = correctOptions[0].optionId;
    const wrong = options.map(({ optionId }) => optionId).filter((id) => id !== right);
    const userOptionIds = [isRight ? right : wrong[0]];
    return aarav.put(`${address}/participate/answer`, { ...about, questionId, userOptionIds });
  };
  // Reading is not without effect: while the test is open, it also moves the moment from which
  // time is counted.
  const detail = async () =>
    (await aarav.get(`${address}/detail/get?qt=${quizType}&ql=1&qid=${first._id}`)).data.quiz;
  const submit = (totalTimeTaken: number) =>
    aarav.put(`${address}/participate/submit`, { ...about, totalTimeTaken });

  await aarav.post(`${address}/participate/init`, about);
  service.shiftClock(60_000);
  await answer(3, true);
  // The player leaves, and comes back after an hour, on another phone.
  service.shiftClock(60 * 60_000);
  // Called for that effect: the hour away is dropped and the 60 seconds from before stay.
  await detail();
  await aarav.post(`${address}/participate/init`, about);
  service.shiftClock(61 * 60_000);
  // One minute after the return, so 60 + 60 = 120 seconds are expected below, not 61 minutes.
  await answer(4, true);
  const left = (await detail()).userParticipationInfo;
  expect(left.responses).toHaveLength(2);
  expect(Math.round(left.totalTimeTaken / 1000)).toBe(120);
  service.shiftClock(0);
  await answer(0, false);
  // Replaces the wrong answer just given to question 0, so that one counts once, as right.
  await answer(0, true);
  await answer(1, false);
  await answer(2, true);
  const { questionId } = first.questions[2];
  await aarav.put(`${address}/participate/clear`, { ...about, questionId });
  expect((await detail()).questions[0]).not.toHaveProperty('correctOptions');

  // Questions 0, 3 and 4 are right, 1 is wrong and 2 was cleared: 3 * 2 - 1 * 0.5 = 5.5 marks.
  const { data } = await submit(60_000);
  expect(data).toMatchObject({
    status: 'over',
    totalMarksScored: 5.5,
    correctAnswerCount: 3,
    incorrectAnswerCount: 1,
    questionCount: 25,
    sscDetail: { totalMarks: 50 },
  });
  // The line may bring it again, and a late visit changes nothing.
  await aarav.post(`${address}/participate/init`, about);
  // The later time is ignored, so even `totalTimeTaken` is still 60,000 in the second answer.
  expect((await submit(90_000)).data).toEqual(data);
  expect((await detail()).questions[0].correctOptions).toHaveLength(1);
  // Nor does another phone change it, which still has the test open as its time runs out.
  const user = { ...aarav.by, name: aarav.by.userName, token: aarav.token };
  const other = clientOf(service, user, { 'idempotency-key': 'other phone' });
  const late = await other.put(`${address}/participate/submit`, {
    ...about,
    totalTimeTaken: 900_000,
  });
  expect(late.data).toEqual(data);
  // Three submissions of level 1 open one level only, since the player's level is raised just
  // while it equals the submitted one.
  const ladder = (await aarav.get(`${address}/active/all?qt=${quizType}`)).data;
  expect(ladder.userCurrentLevelInfo.quizLevel).toBe(2);
});
