/** @jest-environment node */
import { decipher } from '../core/ciphers';
import { day, nextMidnight, second } from '../core/times';
import type { Service } from '../startService';
import { send, signIn, startTestService, type Client } from '../testing/client';
import { setClock } from '../testing/quizPlayer';
import { achieved, emptyProgress, streakWith } from './rules/achievements';

// Each row gives the streak so far, the day number of today, and the count and best expected. On
// the next day 99 is followed by 100, so 9 becomes 10 and the best rises with it; after a gap the
// count falls to 1 and the best stays 9.
test.each([
  ['the first day', { count: 0, best: 0, lastDay: -1 }, 100, 1, 1],
  ['the same day again', { count: 3, best: 9, lastDay: 100 }, 100, 3, 9],
  ['the next day', { count: 9, best: 9, lastDay: 99 }, 100, 10, 10],
  ['after a gap', { count: 9, best: 9, lastDay: 98 }, 100, 1, 9],
])('a streak on %s', (_case, streak, today, count, best) => {
  expect(streakWith(streak, today)).toEqual({ count, best, lastDay: today });
});

// Fifty quizzes reach the steps 10 and 50, so both levels are named, not just the higher one. The
// profile is incomplete and there is no practice streak, so neither appears.
test('achievements are named once for each level reached', () => {
  const progress = { ...emptyProgress(), quizzesPlayed: 50, quizzesCreated: 1 };
  const facts = { isEmailVerified: true, isProfileComplete: false, connectionCount: 5 };
  expect(achieved(progress, facts).map(({ name, zelks }) => [name, zelks])).toEqual([
    ['user_email_verified_reward', 10],
    ['user_connections_count_reward', 20],
    ['mcq_creator_milestone 1', 10],
    ['mcq_participated_milestone 1', 10],
    ['mcq_participated_milestone 2', 25],
  ]);
});

describe('over HTTP', () => {
  // The tests below share one service and one player, so what one of them changes is still there
  // for the next.
  let service: Service;
  let aarav: Client;
  beforeAll(async () => {
    service = await startTestService();
    aarav = await signIn(service);
  });
  afterAll(() => service.stop());

  // Builds the multipart body by hand, so that a test decides the exact bytes of the file while
  // the name and type always claim a JPEG.
  const upload = async (bytes: Buffer) => {
    // Each line ends in CRLF. The extra one after the content type makes the blank line that ends
    // the part's headers, and the one before the next boundary belongs to the boundary, not to the
    // file.
    const line = (text: string) => Buffer.from(`${text}\r\n`);
    const body = Buffer.concat([
      line('--edge'),
      line('content-disposition: form-data; name="files"; filename="filename.jpeg"'),
      line('content-type: image/jpeg\r\n'),
      bytes,
      line('\r\n--edge'),
      line(`content-disposition: form-data; name="userId"\r\n\r\n${aarav.by.userId}`),
      line('--edge--'),
    ]);
    const headers = {
      'content-type': 'multipart/form-data; boundary=edge',
      'x-access-token': aarav.token,
      'x-caller-id': aarav.by.userId,
    };
    const url = `${service.url}/v1/api/user/image/single/upload`;
    const { http, text } = await send(url, 'POST', headers, body);
    return { http, ...JSON.parse(text) };
  };

  // The badges are the last reward and the sign-in streak is the first badge. Asking for them is
  // itself a use of the app, so each reading may also move the streak on.
  test('a day on which the app was used counts from midnight in India, without a new sign-in', async () => {
    const streak = async () => {
      const { data } = await aarav.get('/v1/api/user/zelk/hub/rewards/achieved/get');
      const { badges } = data.rewards.at(-1);
      return badges[0].userAllottedBadgeInfo.continuousCount;
    };
    // The clock goes to the last second of today, the first of tomorrow, the last of the day
    // after, and then past two whole days without use. The streak should stay, grow by one, grow
    // by one more, and start again at 1.
    const goTo = (time: number) => setClock(service, time);
    const midnight = nextMidnight(service.clock.now());
    const first = await streak();
    goTo(midnight - second);
    expect(await streak()).toBe(first);
    goTo(midnight + second);
    expect([await streak(), await streak()]).toEqual([first + 1, first + 1]);
    goTo(midnight + 2 * day - second);
    expect(await streak()).toBe(first + 2);
    goTo(midnight + 4 * day);
    expect(await streak()).toBe(1);
    // Later tests use the same service, so the shift is taken back.
    service.shiftClock(0);
  });

  test('an uploaded picture can be seen and worn; anything else is refused', async () => {
    const jpeg = Buffer.from('ffd8ffe000104a46494600', 'hex');
    const { data } = await upload(jpeg);
    const seen = await send(data.imageCfUrl, 'GET', {});
    expect(seen).toMatchObject({
      http: 200,
      headers: { 'access-control-allow-origin': '*', 'x-content-type-options': 'nosniff' },
    });

    const { data: small } = await upload(jpeg);
    // The address sent points elsewhere on purpose: the answer must carry the service's own
    // address for that id.
    const photo = (imageId: string) => ({ imageId, imageUrl: 'http://elsewhere.example/spy.png' });
    const wear = (imageId: string, thumbnailId = imageId) =>
      aarav.put('/v1/api/parent/save-pp', {
        profilePhoto: photo(imageId),
        profileThumbnailPhoto: photo(thumbnailId),
      });
    expect((await wear(data.imageId, small.imageId)).data).toMatchObject({
      profilePhoto: { imageUrl: data.imageCfUrl },
      profileThumbnailPhoto: { imageUrl: small.imageCfUrl },
    });
    // This is the id of a built-in avatar. It is no upload of the player, so this call does not
    // accept it; avatars are chosen by name through the profile info call.
    expect((await wear('6745b68e8f120e9c4b2a66e2')).status).toBe('not_found');
    // The part still claims to be a JPEG, so only its bytes can give it away.
    expect((await upload(Buffer.from('<script>'))).http).toBe(400);
  });

  // Only the list call with hc=true clears the count. It clears all three although a page holds
  // two.
  test('the bell counts what is new until the first page is read', async () => {
    const count = async () =>
      (await aarav.get('/v1/api/user/notification/mcq/unseen/count')).data.newNotificationsCount;
    const list = (hc: boolean) =>
      aarav.get(`/v1/api/user/notification/mcq/all/get?hc=${hc}&page=1&limit=2`);
    expect(await count()).toBe(3);
    expect(await list(false)).toMatchObject({ total: 3, data: { notifications: { length: 2 } } });
    expect(await count()).toBe(3);
    await list(true);
    expect(await count()).toBe(0);
  });

  test('the wheel stops where it was drawn to stop, and pays once', async () => {
    const get = () => aarav.get('/v1/api/user/spinner/info/get');
    const { data } = await get();
    // The key is made of the first eight characters of the player's id and the first eight of the
    // spinner's, so it differs from player to player.
    const key = aarav.by.userId.slice(0, 8) + data.spinnerId.slice(0, 8);
    const { options } = Object(decipher(data.options, key));
    const { option } = Object(decipher(data.selectedOption, key));
    expect(options).toHaveLength(8);
    expect(options).toContainEqual(option);
    // Asking again before the claim must bring the same draw, or the player could reload until a
    // better one came.
    expect((await get()).data.selectedOption).toBe(data.selectedOption);

    const credit = (allottedOption: string) =>
      aarav.post('/v1/api/user/spinner/reward/credit', { allottedOption });
    // A wrong option is refused without using up the spin, since the claims below must still
    // succeed once.
    expect((await credit('00')).status).toBe('invalid_option');
    // Both claims are under way before either is answered. Which of them wins is open, so the
    // statuses are sorted before they are compared.
    const claims = [1, 2].map(() => credit(data.selectedOption));
    const statuses = (await Promise.all(claims)).map(({ status }) => status).sort();
    expect(statuses).toEqual(['already_spun_the_wheel', 'success']);
    expect((await get()).status).toBe('already_spun_the_wheel');
    const balance = (await aarav.get('/v1/api/user/zelk/balance/get')).data;
    // An option may carry no Zelks, which then adds nothing to the 120 held apart from the wheel.
    expect(balance).toBe(120 + (option.zelkCount ?? 0));
  });
});
