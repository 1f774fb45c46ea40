import { ok, refuse } from '../core/answers';
import type { Area } from '../core/area';
import { signedIn } from '../core/calls';
import { id, oneOf, withDefault } from '../core/readers';
import { buy } from '../money/orders';
import { lastOpenLevel, quizSets, quizSetWith, setTypes, showSet } from './sets';

const setType = oneOf(...setTypes);

const allSets = signedIn.get(
  'v1 user/set/all/get',
  { qt: withDefault(setType, 'kaun_banega_crorepati') },
  ({ query, language }) =>
    ok({
      quizSets: quizSets
        .filter(({ type }) => type === query.qt)
        .map((set) => showSet(set, language)),
    }),
);

const buySet = signedIn.post(
  'v1 user/set/new/buy',
  { quizSetId: id, paymentPlatform: oneOf('jx_wallet', 'razorpay') },
  (call) => {
    const { world, user, body } = call;
    const set = quizSetWith(body.quizSetId);
    if (!set) return refuse('not_found');
    const last = lastOpenLevel(world, user._id, set.type);
    // Whoever buys a later set gets the levels before it, too: each comes in its turn, and once.
    if (set.startSet !== last + 1) return refuse('not_available');
    return buy(
      call,
      {
        userId: user._id,
        flow: 'quiz_set',
        item: { setId: set._id },
        title: set.title,
        price: set.price,
        platform: body.paymentPlatform,
      },
      // The app takes the gateway's key from these orders as it stands.
      true,
    );
  },
);

export const setCalls = [allSets, buySet];

export const setDeliveries: Area['deliveries'] = {
  quiz_set: {
    walletFlow: 'quiz_set_purchase',
    isDeliveredByNotice: true,
    detail: ({ item }) => ({
      quizSetId: item.setId,
      otherInfo: { setType: quizSetWith(item.setId)?.type },
    }),
    // Paid twice, through two orders, it is handed over once: the second payment goes to the wallet.
    hand({ world }, { userId, item }) {
      const set = quizSetWith(item.setId);
      const owned = world.prep.boughtSets.get(userId) ?? [];
      if (!set || owned.includes(set._id)) return false;
      world.prep.boughtSets.set(userId, [...owned, set._id]);
      return true;
    },
  },
};
