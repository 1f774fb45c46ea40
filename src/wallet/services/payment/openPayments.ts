import { inOrder } from '@/core/kit/inOrder';
import { appState } from '@/core/services/appState';
import type { By, Id } from '@/core/services/records/common';
import type { PaymentOrder } from '@/core/services/records/money';
import { newRequestKey } from '@/core/services/requestKey';
import { storage } from '@/core/services/storage';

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
  /** The end of something that runs: what is bought follows on it, or begins now where nothing runs. */
  isDate?: boolean;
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

/**
 * Where a payment stands until its player has heard how it ended. A balance pays by one request: `paying`, and
 * `unanswered` when that got no answer. The gateway takes money in its checkout: `open`, and then `paid`, `unpaid` or
 * `lost`. The service says in each case what has come of it.
 */
export type PaymentState =
  /** A balance pays it now. */
  | 'paying'
  /** A balance was to pay it, and the service has not answered. The player is told to wait. */
  | 'unanswered'
  /** The checkout is open, or may be opened again: the gateway lets nobody pay an order twice. */
  | 'open'
  /** The gateway has the money. The player is told to wait until the service has heard of it. */
  | 'paid'
  /** The gateway has taken nothing, and the service is to hear that. */
  | 'unpaid'
  /**
   * The checkout has just gone without a word, at `endedAt`. The player may have paid, perhaps in another
   * app, and is told to wait. If the service has heard of no money a minute later, it is `open` again.
   */
  | 'lost'
  /** The player has got what they paid for, and does not know it yet. */
  | 'bought';

export type OpenPayment = {
  /** The name of this one payment. */
  key: string;
  /** What is bought, or who gets how much. */
  id: string;
  /** The same for the player to read. */
  title: string;
  userId: string;
  /** When it began, by the service's clock. */
  since: number;
  state: PaymentState;
  /** When the checkout did, by the service's clock. */
  endedAt?: number;
  /** By which the service hears of it. */
  report?: PaymentReport;
  /** What the purchase raises, if it raises a number. */
  owned?: OwnedNumber;
  /** What a history shows once it is bought, where no number tells. */
  boughtRow?: Omit<HistoryRow, 'after'>;
  proof?: Proof;
  /** What the gateway is to be paid for, and the terms on which the player has ordered it. */
  order?: PaymentOrder;
  terms?: string;
  /** Nothing was to pay for it. */
  isFree?: boolean;
  /** Rupees of the wallet that are set aside for the order. */
  reserved?: number;
  /** Of the app: see `isLeftOver`. */
  run?: string;
};

type Named = Pick<OpenPayment, 'key'>;

export type Provable = Pick<OpenPayment, 'id' | 'owned' | 'boughtRow'>;

/**
 * Names what will show that something is bought. Two things that raise the same number, or leave the same row in a
 * history, could not be told apart: they are bought one after the other.
 */
export const provedBy = ({ id, owned, boughtRow }: Provable) =>
  owned ? `${owned.url} ${owned.field}` : JSON.stringify(boughtRow ?? id);

const KEY = 'openPayments';

/** Tells payments that began since the app was started from earlier ones. */
const thisRun = newRequestKey();

const one = inOrder();

const read = async () => (await storage.getItem<OpenPayment[]>(KEY)) ?? [];
const write = (payments: OpenPayment[]) => storage.setItem(KEY, payments);

/** Whether the player has been told to wait for its end, and that they need not pay again. */
export const isBeingConfirmed = ({ state }: OpenPayment) =>
  state === 'unanswered' || state === 'paid' || state === 'lost' || state === 'bought';

/** Payments of whose end the player has not heard yet. They outlive the app, which may be closed while paying. */
export const openPayments = {
  of: (userId: Id) =>
    one(async () => (await read()).filter((payment) => payment.userId === userId)),

  /** As it is kept now; nothing once it has been settled. */
  newest: ({ key }: Named) =>
    one(async () => (await read()).find((payment) => payment.key === key)),

  /** The signed-in player's last one for the thing. */
  async find(id: string) {
    const own = await openPayments.of(appState.getUser()?.userId ?? '');
    return own.findLast((payment) => payment.id === id);
  },

  /** Whoever comes later has waited for the others: from now on nothing proves those any more. */
  begin: (payment: OpenPayment) =>
    one(async () => {
      const { key, userId } = payment;
      const others = (await read())
        .filter((other) => other.key !== key)
        .map((other) =>
          other.userId === userId && provedBy(other) === provedBy(payment)
            ? { ...other, proof: undefined }
            : other,
        );
      await write([...others, { run: thisRun, ...payment }]);
    }),

  /** What has been settled meanwhile stays so. */
  change: ({ key }: Named, change: Partial<OpenPayment>) =>
    one(async () =>
      write((await read()).map((other) => (other.key === key ? { ...other, ...change } : other))),
    ),

  /** Whether nobody asks for its end any more: the app was closed, or its player signed out. */
  isLeftOver: (payment: OpenPayment) =>
    isBeingConfirmed(payment) || payment.state === 'unpaid' || payment.run !== thisRun,

  drop: ({ key }: Named) => one(async () => write((await read()).filter((it) => it.key !== key))),

  /** The player knows that they have it. */
  forgetBought: ({ id, userId }: Pick<OpenPayment, 'id' | 'userId'>) =>
    one(async () =>
      write(
        (await read()).filter(
          (other) => other.id !== id || other.userId !== userId || other.state !== 'bought',
        ),
      ),
    ),
};
