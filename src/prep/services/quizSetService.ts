/*
 * Lists the question sets on sale for a game and places an order for one. Buying returns a
 * `PaymentOrder` for the chosen payment platform.
 */
import { author, doGet, doPost, withQuery } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import type { PaymentOrder } from '@/core/services/records/money';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { QuizSet } from '../rules/setOffers';
import type { SetType } from './families';

const sets = `${environment.VORNELLE_URL_V1}user/set/`;

export const quizSetService = {
  // Without a type it asks for the sets of the show.
  getPrepareSetList: (qt: SetType = 'kaun_banega_crorepati') =>
    doGet<{ quizSets?: QuizSet[] }>(withQuery(`${sets}all/get`, { qt })),

  // The caller's key goes into the headers, apart from the order.
  buyNewSet: (order: { quizSetId: Id; paymentPlatform: string }, key: string) =>
    doPost<PaymentOrder>(`${sets}new/buy`, { ...order, createdBy: author() }, keyHeaders(key)),
};
