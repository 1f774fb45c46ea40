/*
 * Checks that what holds nothing vanishes at every depth, while 0, '' and lists stay.
 * `toStrictEqual` matters here: a member left behind as undefined would fail.
 */
import { withoutEmpties } from './withoutEmpties';

test('null and an empty record are absent, in records and lists, however deep', () => {
  const answer = {
    list: [null, { otherInfo: null, amount: 0, name: '' }, [null, {}], { audio: {} }],
    savingsInfo: null,
    video: { file: { cfUrl: null } },
    isPaused: false,
  };
  expect(withoutEmpties(answer)).toStrictEqual({
    list: [{ amount: 0, name: '' }, []],
    isPaused: false,
  });
  expect(withoutEmpties({})).toStrictEqual({});
});

test('of a player’s answers none is lost', () => {
  // q1 loses its empty `userResponse`, yet q1 itself stays as {}, like q2.
  const responses = { q1: { userResponse: {} }, q2: null, q3: { userResponse: { timeTaken: 3 } } };
  const answer = { questionIdToResponseInfoObject: responses };
  expect(withoutEmpties(answer)).toStrictEqual({
    questionIdToResponseInfoObject: { q1: {}, q2: {}, q3: { userResponse: { timeTaken: 3 } } },
  });
});
