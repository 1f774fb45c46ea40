/*
 * Checks the developers' screen links through handleDeepLink, in a development build and in a
 * release build.
 */
import { handleDeepLink } from './deepLinks';

const page = 'http://localhost:8081/?action=screen';

beforeEach(() => {
  globalThis.fetch = jest.fn().mockResolvedValue({ json: async () => ({}) });
});
afterEach(() => {
  Object.assign(globalThis, { __DEV__: true });
});

// Names match a route's key or its value in any case. The 24 digits would parse to a rounded
// number that prints differently, so they stay text, while 3 becomes a number.
test.each([
  [
    `${page}&name=LeagueDetail&mcqId=123456789012345678901234`,
    { screenName: 'LeagueDetail', data: { mcqId: '123456789012345678901234' } },
  ],
  [
    'vornelle://?action=screen&name=guessTheLogoGrid&quizLevel=3',
    { screenName: 'GtlLogoGrid', data: { quizLevel: 3 } },
  ],
  [
    `${page}&name=kbcprizelevel&quiz=%7B%22_id%22%3A%22a%22%7D`,
    { screenName: 'KbcPrizeLevel', data: { quiz: { _id: 'a' } } },
  ],
  [`${page}&name=NoSuchScreen`, {}],
])('%s', async (link, target) => expect(await handleDeepLink(link)).toEqual(target));

test('a release build knows nothing of it', async () => {
  Object.assign(globalThis, { __DEV__: false });
  expect(await handleDeepLink(`${page}&name=LeagueDetail&mcqId=1`)).toEqual({});
});
