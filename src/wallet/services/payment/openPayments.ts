import { inOrder } from '@/core/kit/inOrder';
import { appState } from '@/core/services/appState';
import type { Id } from '@/core/services/records/common';
import { storage } from '@/core/services/storage';
import { newMoneyKey } from '../moneyHeaders';

/** A call (PUT) that tells the service how a checkout ended. */
export type PaymentCall = { url: string; body: object };

/**
 * A number in the player's records that rises with the purchase, such as all lifelines that they have
 * ever got. `url` says where it is read, `field` where it stands in the answer's `data`.
 */
export type OwnedNumber = {
  url: string;
  field: string;
  /** By how much this very purchase raises it; else by 1. */
  rise?: number;
};

/** What the history of a balance says of one payment. All of it must fit. */
export type HistoryRow = {
  history: 'wallet' | 'zelks';
  type: 'debit' | 'credit';
  /** The service's word for what was paid, such as "pass_purchase". */
  flow: string;
  amount: number;
  /** The player who got the Zelks. */
  receiverId?: Id;
  /** By the service's clock: rows up to then belong to earlier payments. */
  after: number;
};

/** How to find out whether a payment went through. */
export type PaymentCheck = (
  | ({ by: 'answer' } & PaymentCall)
  /** `before`: the payment's `owned` number without the purchase. `refund`: in place of what was bought. */
  | { by: 'ownedNumber'; before: number; refund?: HistoryRow }
  | ({ by: 'history' } & HistoryRow)
) & {
  /**
   * The gateway has taken the money, or may have: a "no" of the service is not the last word, because the
   * gateway tells it too. Without this it means that nothing was taken.
   */
  isPaidAtGateway?: boolean;
};

export type OpenPayment = {
  /** The name of this one payment. Its order bears it too. */
  key: string;
  /** What is bought, or who gets how much. */
  id: string;
  userId: string;
  /** When it began, by the service's clock. */
  since: number;
  /** Money may have moved. Else the app was closed while the player was paying. */
  isBeingConfirmed: boolean;
  /** What the purchase raises, if it raises a number. */
  owned?: OwnedNumber;
  check: PaymentCheck;
  /** Of the app: see `isOfEarlierRun`. */
  run?: string;
};

const KEY = 'openPayments';

/** Tells payments that began since the app was started from earlier ones. */
const thisRun = newMoneyKey();

const one = inOrder();

const read = async () => (await storage.getItem<OpenPayment[]>(KEY)) ?? [];
const readWithout = async ({ key }: Pick<OpenPayment, 'key'>) =>
  (await read()).filter((other) => other.key !== key);

/** What another purchase has raised proves nothing about this one. */
function allowFor(bought: OwnedNumber, payment: OpenPayment): OpenPayment {
  const { check, owned } = payment;
  const isSameNumber = owned?.url === bought.url && owned.field === bought.field;
  if (check.by !== 'ownedNumber' || !isSameNumber) return payment;
  return { ...payment, check: { ...check, before: check.before + (bought.rise ?? 1) } };
}

/** Payments whose end is not known yet. They outlive the app, which may be closed while paying. */
export const openPayments = {
  of: (userId: string) =>
    one(async () => (await read()).filter((payment) => payment.userId === userId)),

  /** The payment as it is kept now: another purchase may have changed what proves it. */
  newest: (payment: OpenPayment) =>
    one(async () => (await read()).find(({ key }) => key === payment.key) ?? payment),

  /** The signed-in player's last one for the thing. */
  find: (id: string) =>
    one(async () => {
      const userId = appState.getUser()?.userId;
      return (await read()).findLast((payment) => payment.id === id && payment.userId === userId);
    }),

  keep: (payment: OpenPayment) =>
    one(async () =>
      storage.setItem(KEY, [...(await readWithout(payment)), { run: thisRun, ...payment }]),
    ),

  /** Whether the app was closed, or its player signed out, before the end of it was known. */
  isOfEarlierRun: ({ isBeingConfirmed, run }: OpenPayment) => isBeingConfirmed || run !== thisRun,

  drop: (payment: Pick<OpenPayment, 'key'>) =>
    one(async () => storage.setItem(KEY, await readWithout(payment))),

  /** The same for one by which the player has got what they paid for. */
  dropPaid: ({ key, userId, owned }: Pick<OpenPayment, 'key' | 'userId' | 'owned'>) =>
    one(async () => {
      const others = await readWithout({ key });
      const next = others.map((other) =>
        owned && other.userId === userId ? allowFor(owned, other) : other,
      );
      return storage.setItem(KEY, next);
    }),
};
