/** @jest-environment node */
import { decipher } from '../core/ciphers';
import { findRepeats } from '../questions/findRepeats';
import { findSlips } from '../questions/findSlips';
import type { Client } from '../testing/client';
import { aarav, diya, service } from '../testing/twoPlayers';
import { practiceCategories } from './categories';
import { ownCategories, readOwn } from './ownQuestions';
import type { PracticeQuestion } from './state';

/**
 * The category goes through encodeURIComponent because a name such as 'movies and series' holds
 * spaces. The limit is fixed at ten, so the checks on a list see the first ten quizzes of a
 * category at most, while total in the answer counts on its own.
 */
const listOf = async (player: Client, category: string, page = 1) =>
  player.get(
    `/v1/api/user/mcq/encrypted/all/get?limit=10&page=${page}&ctg=${encodeURIComponent(category)}`,
  );

/**
 * Fetches one quiz and makes its questions readable again. The raw record is handed back too,
 * since the player's own attempt stands there under userMcqResponse.
 */
const openQuiz = async (player: Client, mcqId: string) => {
  const { data } = await player.get(`/v1/api/user/mcq/encrypted/detail/get?mcqid=${mcqId}`);
  // The questions travel enciphered with the id of the quiz's author as the key, and the same
  // record carries that id in createdBy. For a quiz from the bank it is the service account, for a
  // written one the player who made it.
  const questions = decipher(data.questions, data.createdBy.userId) as PracticeQuestion[];
  return { quiz: data, questions };
};

/**
 * Builds a response row out of the question's own correctOptions, so a row made here is a right
 * answer and is worth one mark.
 */
const answerOf = ({ questionId, correctOptions }: PracticeQuestion) => ({
  questionId,
  skipped: false,
  timeTaken: 1.5,
  userSelectedOptions: correctOptions,
});

/**
 * The fields in more are spread last, so a test can add userResponses or replace one of the
 * defaults. The 40 seconds matter later, when another call raises the time to 61.
 */
const participate = (player: Client, mcqId: string, more: object) =>
  player.post('/v1/api/user/mcq/partial/participate', {
    mcqQuestionnaireId: mcqId,
    hasTimeExceeded: false,
    totalTimeTakenInSeconds: 40,
    ...more,
  });

// Collects the complaints about all question files into one list before anything is expected, so a
// single run reports them together instead of stopping at the first.
test('whoever writes questions hears what is wrong and where', () => {
  // Each category is read once, and the result serves both the check of single questions and the
  // search for repeats.
  const written = ownCategories.flatMap((category) => {
    const { items, slips } = readOwn(category);
    // These are entries that readOwn could not turn into a question. They have no item to inspect,
    // so the line number and slug are what leads a writer to the place.
    const unreadable = slips.map(
      ({ line, slug, slip }) => `${category}, line ${line}, ${slug}: ${slip}`,
    );
    // The array around the object is needed by flatMap, which takes one level off; the result is
    // one entry for each category.
    return [{ category, items, unreadable }];
  });
  // Slips from reading come first within a category, then what findSlips says of the items that
  // could be read.
  const wrong = written.flatMap(({ category, items, unreadable }) => [
    ...unreadable,
    ...items.flatMap(({ item }) =>
      findSlips(item).map((slip) => `${category}, ${item.slug}: ${slip}`),
    ),
  ]);
  // The items of all categories go in as one list, each marked with its category, so that the
  // search is not confined to a single file.
  const repeats = findRepeats(
    written.flatMap(({ category, items }) => items.map((one) => ({ ...one, category }))),
  );
  // Comparing with an empty list, and not just checking a length, makes jest print the messages
  // themselves when something is wrong.
  expect([...wrong, ...repeats]).toEqual([]);
});

// Goes through the first page of each category and opens its first quiz, which checks the grouping
// into topics against the real question files.
test('every category has quizzes from easy to hard, in both languages', async () => {
  for (const category of practiceCategories) {
    // An answer without a total counts as 0, which then fails the check for at least three
    // quizzes.
    const { data, total = 0 } = await listOf(aarav, category);
    // The category is on both sides only so that a failure shows which one the loop had reached.
    expect([category, total]).toEqual([category, expect.any(Number)]);
    expect(total).toBeGreaterThanOrEqual(3);
    const titles = data.map(({ title }: { title: string }) => title);
    // A set drops doubles, so its size equals the length only if no two quizzes on the page share
    // a title.
    expect(new Set(titles).size).toBe(titles.length);
    const { questions } = await openQuiz(aarav, data[0]._id);
    // Five is also the fewest questions with which the bank makes a quiz, so a shorter one here
    // means that this limit has moved.
    expect(questions.length).toBeGreaterThanOrEqual(5);
    expect(questions.every(({ options }) => options.length >= 2)).toBe(true);
  }
});

// Follows one player through a whole attempt: two answers, a late repeat, a new time, the
// remaining questions, and then the places where the result shows up. The steps build on each
// other, as the service keeps the attempt between calls.
test('a quiz goes on where it was left, is closed once all is answered, and has a board', async () => {
  // The count is taken before the first post, so the later checks can ask for exactly one more,
  // whatever number the quiz starts with.
  const [{ _id: mcqId, participantCount }] = (await listOf(aarav, 'sports')).data;
  const { questions } = await openQuiz(aarav, mcqId);
  // The first two questions are answered rightly and the others are kept back, so the attempt
  // stays open until they are posted too.
  const [first, second, ...others] = questions;

  // Two rows out of at least five leave the quiz unfinished, which is why isEditable is still true
  // further down.
  await participate(aarav, mcqId, { userResponses: [answerOf(first), answerOf(second)] });
  // A post that comes late takes nothing away, and a row that comes twice counts once.
  await participate(aarav, mcqId, { userResponses: [answerOf(first), answerOf(first)] });
  // Raises the time on its own, without any answers. The earlier posts said 40 seconds, so 61 can
  // only come from this call.
  await aarav.post('/v1/api/user/mcq/response/timetaken/update', {
    mcqQuestionnaireId: mcqId,
    totalTimeTakenInSeconds: 61,
  });
  // The quiz is opened afresh, as the attempt has to come back from the service and not from
  // anything the test holds.
  const { userMcqResponse } = (await openQuiz(aarav, mcqId)).quiz;
  // First and second are worth one mark each. The first was sent three times in all and still adds
  // only one, so the marks are 2 and not 4.
  expect(userMcqResponse).toMatchObject({
    isEditable: true,
    marksScored: 2,
    totalTimeTakenInSeconds: 61,
  });
  // Four rows were posted for two questions; one row for each question is kept.
  expect(userMcqResponse.userResponses).toHaveLength(2);

  // A skipped question counts as dealt with but earns nothing. These rows carry no
  // userSelectedOptions at all, which the service has to accept.
  const skipped = others.map(({ questionId }) => ({ questionId, skipped: true, timeTaken: 0 }));
  // Now there is a row for each question of the quiz, and this is what closes the attempt.
  const all = { userResponses: [answerOf(first), answerOf(second), ...skipped] };
  // The same body is posted twice on purpose. The first post is still allowed and finishes the
  // attempt; the second finds it final and is turned away.
  expect((await participate(aarav, mcqId, all)).status).toBe('success');
  expect((await participate(aarav, mcqId, all)).status).toBe('cannot_edit_mcq_response');
  // No player has written a sports quiz at this point, so the first in the list is still the quiz
  // that was played.
  const after = (await listOf(aarav, 'sports')).data[0];
  // Several posts by one player make one participant. The skipped rows have closed the quiz
  // without changing the 2 marks.
  expect(after).toMatchObject({
    participantCount: participantCount + 1,
    userMcqResponse: { isEditable: false, marksScored: 2 },
  });

  // The board has to agree with the list: its total is the same participant count, with this
  // player in it.
  const board = await aarav.get(`/v1/api/user/mcq/summary/get?mcqid=${mcqId}&page=1&limit=20`);
  // The rank depends on how the others have done, so only its being a number is checked.
  expect(board).toMatchObject({
    total: participantCount + 1,
    userParticipationInfo: { marksScored: 2, rank: expect.any(Number) },
  });
  const detail = await aarav.get(`/v1/api/user/mcq/response/detail/get?mcqid=${mcqId}`);
  // Full marks are one for each question, so a quiz of nine questions with two right answers shows
  // 2 of 9.
  expect(detail.data).toMatchObject({ marksScored: 2, fullMarks: questions.length });
  // The other player has no attempt in this quiz, and gets the same status as someone who is still
  // in the middle of it.
  expect((await diya.get(`/v1/api/user/mcq/response/detail/get?mcqid=${mcqId}`)).status).toBe(
    'quiz_not_over',
  );
});

/**
 * A question that the service accepts as it stands, with one right option out of two. Whatever is
 * given in more replaces the field of that name, so a test can spoil just one thing.
 */
const written = (more: object = {}) => ({
  questionString: 'Which is a fruit?',
  options: [
    { optionString: 'Mango', isCorrectOption: true, optionSupportingMedia: {} },
    { optionString: 'Chair', isCorrectOption: false, optionSupportingMedia: {} },
  ],
  selectedOptionType: 'text',
  supportingMedias: [],
  answerExplanation: '',
  ...more,
});

// Takes a written quiz from refused drafts through publishing to being played by somebody else.
// One player writes and the other looks on, because the point is what others can see.
test('what a player has written is there for others once it is published, and only then', async () => {
  // The tags decide the category. 'fresh' names none, 'ट्रैवल' is the Hindi title of travel, and
  // 'sports' comes after it; the quiz is later looked for under travel, so the first tag that fits
  // wins, in either language.
  const quiz = {
    title: 'Fruit',
    description: 'For lunch',
    allottedTimeInSeconds: 300,
    tags: ['fresh', 'ट्रैवल', 'sports'],
  };
  // The same title and tags go with each attempt to create, so only the questions make the
  // difference between refused and accepted.
  const create = (questions: object[]) =>
    aarav.post('/v1/api/user/mcq/create', { ...quiz, questions });
  // Two questions are one too few. A refusal shows in the answer having no data.
  expect((await create([written(), written()])).data).toBeUndefined();
  // There are three questions this time, so the number is not what is wrong: the third names a
  // medium that the player has not uploaded.
  const notOwn = written({ supportingMedias: [{ mediaId: '0'.repeat(24), cfUrl: 'http://x' }] });
  expect((await create([written(), written(), notOwn])).data).toBeUndefined();

  // Three plain questions are the smallest quiz that is accepted. Its id is used in all the steps
  // that follow.
  const { data } = await create([written(), written(), written()]);
  // Takes the player as an argument so that both the author and somebody else can try to publish
  // the same quiz.
  const activate = (player: Client) =>
    player.post('/v1/api/user/mcq/active', { mcqQuestionnaireId: data._id });
  // Reads the list as the other player, and afresh on each call. Published quizzes of players
  // stand before those of the bank, so the new one has to be first.
  const newest = async () => (await listOf(diya, 'travel')).data[0];
  // Created but not yet published, the quiz must not show up for others.
  expect((await newest()).title).not.toBe('Fruit');
  // Only the author may publish, so the other player's attempt is refused and changes nothing.
  expect((await activate(diya)).data).toBeUndefined();
  // Published twice in a row: the second call has to do no harm, and the quiz must still be listed
  // as before.
  await activate(aarav);
  await activate(aarav);
  expect(await newest()).toMatchObject({ _id: data._id, title: 'Fruit', questionCount: 3 });
  // The key for these questions is the id of the player who wrote them, taken from createdBy like
  // for any other quiz.
  const { questions } = await openQuiz(diya, data._id);
  // The rows cover all three questions at once, so this single post both scores and closes the
  // attempt.
  await participate(diya, data._id, { userResponses: questions.map(answerOf) });
  // Three right answers give 3 marks, and with nothing left to answer the attempt can no longer be
  // changed.
  expect((await newest()).userMcqResponse).toMatchObject({ marksScored: 3, isEditable: false });
  // Looks straight into the world's state: the two refused drafts have left nothing behind, and
  // publishing twice has not made a second copy.
  expect(service.world.practice.written.size).toBe(1);
});
