import { serverClock } from '@/core/kit/serverClock';
import { playerShelf } from '@/core/services/playerShelf';
import { newRequestKey } from '@/core/services/requestKey';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { canBeOpened, canStillBePaid } from './confirmPayment';
import { openPayments, type OpenPayment } from './openPayments';

/** The service may have it, or not. By its key the same one comes again. */
type UnansweredOrder = {
  key: string;
  since: number;
  terms?: string;
  /** How it was to be paid, if the wallet may have set aside its part. */
  shared?: PaymentInfo;
};

const shelf = (userId?: string) =>
  playerShelf<Partial<Record<string, UnansweredOrder>>>('unansweredOrders', userId);

/** By what is bought, or who gets how much; until one is answered, paid in another way, or too old to be paid. */
export const unansweredOrders = {
  async find(id: string): Promise<UnansweredOrder | undefined> {
    const order = (await shelf().get())?.[id];
    return order && canStillBePaid(order) ? order : undefined;
  },

  /** Resolves with its key: on the same terms the one that nobody has answered yet. */
  async begin(id: string, terms?: string, shared?: PaymentInfo): Promise<string> {
    const earlier = await unansweredOrders.find(id);
    if (earlier && earlier.terms === terms) return earlier.key;
    const order = { key: newRequestKey(), since: serverClock.now(), terms, shared };
    await shelf().change((orders) => ({ ...orders, [id]: order }));
    return order.key;
  },

  /** Whoever has sent it may have signed out since. */
  end: ({ id, userId }: Pick<OpenPayment, 'id' | 'userId'>) =>
    shelf(userId).change((orders) => ({ ...orders, [id]: undefined })),
};

/** Rupees of the wallet that are set aside for an order of the thing, or may be; nothing where none is open. */
export async function findReserved(id: string): Promise<number | undefined> {
  const payment = await openPayments.find(id);
  if (payment) return canBeOpened(payment) ? (payment.reserved ?? 0) : undefined;
  return (await unansweredOrders.find(id))?.shared?.walletAmount;
}
