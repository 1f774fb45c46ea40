/*
 * Opens each purchase screen of the app on a played phone and reduces it to one shape, so that a
 * road can look at the payment and press the button without knowing which hook is behind. A shop
 * is called with the stage and may prepare the service there; the visit it returns reads the offer
 * through `phone.read` where it needs one. The app's own payment hook then runs inside `visit`,
 * which sets the route first and gives back the live screen.
 */
import type { RouteName } from '@/core/config/routes';
import type { OfferedSet } from '@/prep/rules/setOffers';
import type { Payment } from '@/wallet/parts/usePayment';
import type { App, Phone } from '../phone';
import type { Stage } from '../play';
import type { Screen } from '../hooks';

/** What a player sees of a screen that sells something. */
export type Counter = {
  payment: Payment;
  pay: () => unknown;
  /** The screen's own word, where it has one. */
  stands?: string;
};

export type Visit = (phone: Phone) => Promise<Screen<Counter>>;

/** Everything that is sold, by its own screen where that is a hook. The result opens that screen, as often as wanted. */
export const shops: Record<string, (stage: Stage) => Visit> = {
  zelks: () => (phone) => {
    const { usePayment, saleIdOfZelks, sellZelks } = phone.app;
    return visit(phone, 'BalancesAndHistory', () => {
      // The sale id, the price and the order in `pay` must all speak of the same 50.
      const payment = usePayment({
        ...{ saleId: saleIdOfZelks(50), price: 50 },
        ...{ sellsOthers: true, startsWithWallet: false },
      });
      return { payment, pay: () => payment.pay(sellZelks(50)) };
    });
  },

  lifelines: () => openPack(0),

  set: () => {
    const type = 'fastest_finger_first';
    // Outlives a single visit: the first one settles which set is meant, and later visits stay
    // with it. If A was first in the list then and only B is offered now, `set` is still A.
    let wanted: OfferedSet | undefined;
    return async (phone) => {
      const { usePayment, saleIdOfSet, sellQuizSet, findOfferedSets } = phone.app;
      const sets = await phone.read(() => findOfferedSets(type));
      const set = (wanted ??= sets[0]);
      const isIn = (offered: readonly OfferedSet[]) => offered.some(({ _id }) => _id === set._id);
      return visit(phone, 'Home', () => {
        const payment = usePayment({
          ...{ saleId: saleIdOfSet(set), price: set.price, canSplit: false },
          // Gives undefined while no list has come, 'gone' once a list comes without this set, and
          // otherwise the price known from the first visit.
          async readPrice() {
            const { data } = await findOfferedSets(type);
            return data && (isIn(data) ? set.price : 'gone');
          },
        });
        const pay = () => payment.pay(sellQuizSet(type, set, payment.info));
        // Judged by the list read before the screen opened, so it does not change while the screen
        // stands.
        return { payment, pay, stands: isIn(sets) ? 'choosing' : 'registered' };
      });
    };
  },

  pass: () => async (phone) => {
    const { findPassOnSale, usePassPurchase } = phone.app;
    const { _id: passId, applicableFlows = [], plansArray } = await phone.read(findPassOnSale);
    // The id and the flows come after the spread, so they win over fields of the same name in the
    // plan.
    const plan = { ...plansArray[0], passId, applicableFlows };
    return visit(phone, 'PassPurchase', () => {
      const { payment, createPassOrder } = usePassPurchase(plan);
      return { payment, pay: createPassOrder };
    });
  },

  quiz: ({ service }) => {
    // Made once, when the shop is asked for, and not at each visit: all visits of one shop lead to
    // the same quiz, which starts two hours later.
    const { mcqId } = service.makeQuiz({ startsInSeconds: 7_200, participationFeeInInr: 50 });
    return (phone) =>
      visit(phone, 'PrizedQuizRegistration', () => {
        const { payment, registering, ...screen } = phone.app.useRegistration({ mcqId });
        return { payment, pay: screen.onPayAndRegisterPress, stands: registering.phase };
      });
  },

  arena: ({ service }) => openArena(service, false),
  arenaForZelks: ({ service }) => openArena(service, true),

  event: () => async (phone) => {
    const { quizathonService, useQuizathonRegistration } = phone.app;
    const { quizathonDetails = [] } = await phone.read(() => quizathonService.getQuizathons());
    return visit(phone, 'quizathonsRegister', () => {
      const { payment, phase, ...screen } = useQuizathonRegistration(quizathonDetails[0]);
      return { payment, pay: screen.onPayAndRegisterPress, stands: phase };
    });
  },
};

/** One of the packs of lifelines. */
export const openPack =
  (at: number): Visit =>
  async (phone) => {
    const { usePayment, saleIdOfPack, sellLifelinePack, lifelinePackService } = phone.app;
    const findPacks = () => lifelinePackService.getLifelinePackList();
    const { lifelinePacks = [] } = await phone.read(findPacks);
    const pack = lifelinePacks[at];
    return visit(phone, 'Home', () => {
      const payment = usePayment({
        ...{ saleId: saleIdOfPack(pack), price: pack.price },
        // Asks for the list anew at each call, by the same position; without an answer or a list
        // the price is undefined.
        readPrice: async () => (await findPacks()).data?.lifelinePacks?.[at].price,
      });
      return { payment, pay: () => payment.pay(sellLifelinePack(pack)) };
    });
  };

function openArena(service: Stage['service'], isPaidInZelks: boolean): Visit {
  const { mcqId } = service.makeQuiz({
    ...{ mcqType: 'arena', startsInSeconds: 7_200, participationFeeInInr: 50 },
  });
  const arena = service.world.quizzes.byId.get(mcqId);
  // Set on the service's own record before a visit can read the quiz, since the app learns of it
  // from the details it loads.
  if (arena) arena.isPaidInZelks = isPaidInZelks;
  return async (phone) => {
    const { prizedQuizService, useArenaPayment } = phone.app;
    const record = await phone.read(() => prizedQuizService.getQuizMinimalDetail(mcqId));
    const options = { showPlace: () => undefined, onGone: () => undefined };
    return visit(phone, 'ArenaRegistration', () => {
      const { payment, proceedToPay, isRegistered } = useArenaPayment(record as never, options);
      return { payment, pay: proceedToPay, stands: isRegistered ? 'registered' : 'choosing' };
    });
  };
}

/** Opens a screen on top, and closes it when the player leaves. */
async function visit<Shown>(phone: Phone, name: RouteName, hook: () => Shown) {
  const { navigation, RouteContext }: App = phone.app;
  // Home has to lie beneath the screen, because `leave` goes back to the top of the stack. The
  // push comes before `look`, which hands the current route to the hook as its context.
  navigation.reset([{ name: 'Home' }]);
  navigation.push(name as 'Home');
  const screen = phone.look(hook, [[RouteContext, navigation.getCurrentRoute()]]);
  return {
    // Read at each access, so a caller that keeps the screen sees its latest state and not the
    // first one.
    get shown() {
      return screen.shown;
    },
    leave() {
      navigation.popToTop();
      screen.leave();
    },
  };
}
