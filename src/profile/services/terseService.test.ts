/*
 * Checks that the services cope with replies that say very little. The real services run against a
 * faked `fetch`, so what is tested includes the shared handling of replies.
 */
import { appState } from '@/core/services/appState';
import { commonsService } from '@/identity/services/commonsService';
import { bellNotificationService } from './bellNotificationService';
import { luckyWheelService } from './luckyWheelService';

/**
 * Functions and not replies, because the body of a `Response` can be read once and each test
 * fetches more than once.
 */
const replies: [string, () => Response][] = [
  ['204', () => new Response(null, { status: 204 })],
  ['an empty record', () => new Response('{}')],
  ['a word of its own', () => new Response('{"status":"updated"}')],
];

const answerWith = (reply: () => Response) => {
  global.fetch = jest.fn(async () => reply()) as never;
};

beforeEach(() => appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } }));

const photo = { imageId: 'p', imageUrl: 'https://cdn/p' };

test.each(replies)('%s is a yes to whoever claims a prize or wears a photo', async (_, reply) => {
  answerWith(reply);
  const claim = { allottedOption: 'f0', spinnerId: 's' };
  expect((await luckyWheelService.postClaimLuckyWheel(claim, 'key')).status).toBe('success');
  const photos = { profilePhoto: photo, profileThumbnailPhoto: photo };
  expect((await commonsService.saveProfilePicture(photos)).status).toBe('success');
  // The reply carries no photo and the player began without one, so it can only have come from
  // what was sent.
  expect(appState.getUser()?.profilePhoto).toEqual(photo);
});

test('news without a name or an action are told, and known again on the next page', async () => {
  answerWith(() => new Response('{"data":{"notifications":[{"flowType":"mcq"},{"action":"x"}]}}'));
  const [{ data: page = [] }, { data: again = [] }] = await Promise.all([
    bellNotificationService.getAllNotifications(1),
    bellNotificationService.getAllNotifications(2),
  ]);
  expect(page.map(({ action }) => action)).toEqual(['', 'x']);
  // Two pages with the same two notifications make four entries but two ids: the id is made from
  // the content, so equal ones match and different ones stay apart.
  expect(new Set([...page, ...again].map(({ _id }) => _id)).size).toBe(2);
});
