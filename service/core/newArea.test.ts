/** @jest-environment node */
import { areas, type World } from '../areas';
import { buy } from '../money/orders';
import { plainKind } from '../quizzes/kinds';
import type { Service } from '../startService';
import { signIn, startTestService, type Client } from '../testing/client';
import { quizPlayer, setClock } from '../testing/quizPlayer';
import { ok } from './answers';
import type { Area, AreaWith } from './area';
import { signedIn } from './calls';
import { newId } from './ids';
import { id } from './readers';
import type { Id } from './records';
import { hour, minute } from './times';

// What somebody would write who brings a new kind of quiz, and nothing anywhere else.

declare module '../money/state' {
  // Interfaces of the same name merge, so these flows become known to the types of the money area
  // without a change there.
  interface WalletFlows {
    riddles: 'riddle_prize' | 'riddle_book_purchase';
  }
  interface ZelkFlows {
    riddles: 'riddle_prize';
  }
}

/**
 * A function rather than a value, so that each world gets a map of its own.
 */
const emptyRiddles = () => ({ books: new Map<Id, { title: string; owner?: Id }>() });
type Remembered = { riddles: ReturnType<typeof emptyRiddles> };
/**
 * `World` does not list this area, hence the cast. The key must be the one under which the area is
 * handed to `startTestService`.
 */
const booksOf = (world: World) => (world as World & Remembered).riddles.books;

const riddles: AreaWith<typeof emptyRiddles> = {
  state: emptyRiddles,
  seed: ({ world, random }) => {
    booksOf(world).set(newId(random), { title: 'Old riddles' });
  },
  calls: [
    signedIn.get('v1 user/feed/details/get', { poid: id }, ({ world, query }) => {
      // For an id that is no book this gives `undefined`, and the area of the quizzes gets its
      // turn at the same address.
      const book = booksOf(world).get(query.poid);
      return book && ok(book);
    }),
    signedIn.post('v1 user/riddle/book/buy', { bookId: id }, (call) =>
      buy(call, {
        userId: call.user._id,
        flow: 'riddle_book',
        item: { bookId: call.body.bookId },
        title: 'Old riddles',
        price: 30,
        platform: 'jx_wallet',
      }),
    ),
  ],
  deliveries: {
    riddle_book: {
      walletFlow: 'riddle_book_purchase',
      // What is returned here stands beside `postTitle` in the detail of the wallet's transaction.
      detail: ({ item }) => ({ bookId: item.bookId }),
      hand: ({ world }, { item, userId }) => {
        const book = booksOf(world).get(item.bookId ?? '');
        if (book) book.owner = userId;
        // Tells whether there was a book to hand over; with an unknown id nothing changes and the
        // result is false.
        return book !== undefined;
      },
    },
  },
  quizKinds: {
    riddle: {
      ...plainKind,
      list: 'riddle',
      prizeFlow: 'riddle_prize',
      fields: () => ({ isRiddle: true }),
      // The index counts from 0, so the first question is riddle 1.
      inReply: (_room, index) => ({ riddle: index + 1 }),
    },
  },
  series: [
    {
      name: 'riddle',
      every: hour,
      offset: 0,
      announced: 2 * hour,
      kept: hour,
      questions: 3,
      // The kind must be a key of `quizKinds`, here the `riddle` above.
      plan: () => ({ kind: 'riddle', level: 'beginner' }),
    },
  ],
  // Place 15 puts it third among the features, after the spinner and before the pass, as the
  // second test expects.
  promotions: () => [{ flowType: 'riddle', banner: 'quiz', place: 15 }],
};

let service: Service;
let aarav: Client;
beforeAll(async () => {
  // The spread leaves `areas` itself as it was, so the check of names at the end does not see the
  // riddles. All tests here share this service, its clock and one player's wallet.
  service = await startTestService({ areas: { ...areas, riddles } });
  aarav = await signIn(service);
});
afterAll(() => service.stop());

/**
 * A page of one entry: the tests count on the newest coming first, so each calls this right after
 * what it wants to see.
 */
const latest = async () => {
  const { data } = await aarav.get('/v1/api/wallet/transaction/history/all?page=1&limit=1');
  return data[0];
};

test('a new kind of quiz comes by itself, is played like the others and pays its prize', async () => {
  const list = '/v1/api/user/mcq/prized/all/get?st=active&sort=startDate&page=1&limit=20';
  const { data } = await aarav.get(`${list}&mtyp=riddle`);
  expect(data[0]).toMatchObject({ mcqType: 'riddle', isRiddle: true, questionCount: 3 });
  const everybodys = (await aarav.get(list)).data as { mcqType: string }[];
  // Without `mtyp` the riddles stay out, because their kind names a list of its own.
  expect(everybodys.map(({ mcqType }) => mcqType)).not.toContain('riddle');

  const [{ _id: mcqId, startDate, endDate }] = data;
  const wish = { mcqId, paymentPlatform: 'jx_zelk' };
  expect((await aarav.post('/v1/api/user/mcq/register', wish)).status).toBe('success');
  // Two seconds after the start a question is open to be answered.
  setClock(service, Date.parse(startDate) + 2000);
  const player = quizPlayer(service, aarav, mcqId);
  const { ongoingQuestion, riddle } = (await player.ask()).data;
  expect(riddle).toBe(1);
  await player.answer(ongoingQuestion, { pick: 'right' });
  // The prize is looked for only once the quiz is over, so the clock goes a minute past its end.
  setClock(service, Date.parse(endDate) + minute);
  expect(await latest()).toMatchObject({ transactionFlow: 'riddle_prize', transactionAmount: 50 });
});

test('it sells what is its own, and answers at addresses that others use too', async () => {
  // Takes the key of the first entry in the map, which is the seeded book.
  const [[bookId]] = booksOf(service.world);
  const detail = (poid: string) => aarav.get(`/v1/api/user/feed/details/get?ft=mcq&poid=${poid}`);
  await aarav.post('/v1/api/user/riddle/book/buy', { bookId });
  // The owner is there because `hand` wrote the buyer into the same record that the call returns.
  expect((await detail(bookId)).data).toEqual({ title: 'Old riddles', owner: aarav.by.userId });
  expect(await latest()).toMatchObject({
    transactionFlow: 'riddle_book_purchase',
    transactionDetail: { postTitle: 'Old riddles', bookId },
  });
  const [quizId] = service.world.quizzes.byId.keys();
  expect((await detail(quizId)).data._id).toBe(quizId);
  // As long as an id from `newId`, but it belongs to nothing: each area passes, and the server
  // itself answers `not_found`.
  expect((await detail('0'.repeat(24))).status).toBe('not_found');
  const { features } = (await aarav.get('/v2/api/user/feature/trait/all')).data;
  expect(features.map(({ flowType }: { flowType: string }) => flowType)).toEqual([
    'mcq',
    'spinner',
    'riddle',
    'pass',
    'refer',
  ]);
});

test.each(['jobs', 'deliveries', 'quizKinds'] as const)(
  'no two areas share a name of %s',
  (part) => {
    // Gathers the names across the areas. A set drops repeats and keeps the order, so a, b, a
    // would be compared with a, b and fail.
    const names = Object.values<Area>(areas).flatMap((area) => Object.keys(area[part] ?? {}));
    expect(names).toEqual([...new Set(names)]);
  },
);
