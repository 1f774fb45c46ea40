import { inOrder } from '@/core/kit/inOrder';
import { appState } from '@/core/services/appState';
import type { By, Id } from '@/core/services/records/common';
import type { PaymentOrder } from '@/core/services/records/money';
import { storage } from '@/core/services/storage';
import { newMoneyKey } from '../moneyHeaders';

/** A call (PUT) that tells the service what the gateway has said. */
export type PaymentReport = {
  url: string;
  body: object;
  /** Answers that mean "bought" here, besides those that mean it everywhere. */
  isAlsoBoughtBy?: 'every answer' | readonly string[];
};

/**
 * A number in the player's records that rises with the purchase, such as all lifelines that they have
 * ever got; a date counts in milliseconds. `url` says where it is read, `field` where it stands in the
 * answer's `data`.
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
  receiver?: By;
  /** By the service's clock: rows up to then belong to earlier payments. */
  after: number;
};

/** How the service's records show that the player has got what they paid for. */
export type Proof =
  /** `before`: the payment's `owned` number without the purchase. `refund`: in place of what was bought. */
  { by: 'ownedNumber'; before: number; refund?: HistoryRow } | ({ by: 'history' } & HistoryRow);

export type OpenPayment = {
  /** The name of this one payment. Its order bears it too. */
  key: string;
  /** What is bought, or who gets how much. */
  id: string;
  /** The same for the player to read. */
  title: string;
  userId: string;
  /** When it began, by the service's clock. */
  since: number;
  /** The player has been told that they need not pay again. */
  isBeingConfirmed: boolean;
  /**
   * What the gateway has said of its part; missing where it has none. silent: its checkout was open, and
   * nobody has heard how it ended. The player may have paid, perhaps in another app.
   */
  gateway?: 'paid' | 'unpaid' | 'silent';
  /** When the checkout went without a word, by the service's clock. */
  silentSince?: number;
  /** By which the service hears of it. */
  report?: PaymentReport;
  /** What the purchase raises, if it raises a number. */
  owned?: OwnedNumber;
  proof?: Proof;
  /** What the gateway is to be paid for, and the terms on which the player has ordered it. */
  order?: PaymentOrder;
  terms?: string;
  /** Rupees of the wallet that are set aside for the order. */
  reserved?: number;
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
const write = (payments: OpenPayment[]) => storage.setItem(KEY, payments);

/** What another purchase has raised proves nothing about this one. */
function allowFor(bought: OwnedNumber, payment: OpenPayment): OpenPayment {
  const { proof, owned } = payment;
  const isSameNumber = owned?.url === bought.url && owned.field === bought.field;
  if (proof?.by !== 'ownedNumber' || !isSameNumber) return payment;
  return { ...payment, proof: { ...proof, before: proof.before + (bought.rise ?? 1) } };
}

/** Payments whose end is not known yet. They outlive the app, which may be closed while paying. */
export const openPayments = {
  of: (userId: Id) =>
    one(async () => (await read()).filter((payment) => payment.userId === userId)),

  /**
   * The payment as it is kept now: another purchase may have changed what proves it. Nothing once it has
   * been settled in another way.
   */
  newest: ({ key }: OpenPayment) =>
    one(async () => (await read()).find((payment) => payment.key === key)),

  /** The signed-in player's last one for the thing. */
  find: (id: string) =>
    one(async () => {
      const userId = appState.getUser()?.userId;
      return (await read()).findLast((payment) => payment.id === id && payment.userId === userId);
    }),

  keep: (payment: OpenPayment) =>
    one(async () => write([...(await readWithout(payment)), { run: thisRun, ...payment }])),

  /** The player waits for it no longer: its order may be opened again. */
  letGo: ({ key }: Pick<OpenPayment, 'key'>) =>
    one(async () =>
      write(
        (await read()).map((other) =>
          other.key === key ? { ...other, isBeingConfirmed: false } : other,
        ),
      ),
    ),

  /** Whether the app was closed, or its player signed out, before the end of it was known. */
  isOfEarlierRun: ({ isBeingConfirmed, run }: OpenPayment) => isBeingConfirmed || run !== thisRun,

  drop: (payment: Pick<OpenPayment, 'key'>) => one(async () => write(await readWithout(payment))),

  /** The same for one by which the player has got what they paid for. */
  dropPaid: ({ key, userId, owned }: Pick<OpenPayment, 'key' | 'userId' | 'owned'>) =>
    one(async () => {
      const others = await readWithout({ key });
      return write(
        others.map((other) => (owned && other.userId === userId ? allowFor(owned, other) : other)),
      );
    }),
};
