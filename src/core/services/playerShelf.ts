import { inOrder } from '@/core/kit/inOrder';
import { appState } from './appState';
import { storage } from './storage';

/** What waits on the device for its player. */
const names = [
  'practiceQuizDraft',
  'practiceQuizStrokes',
  'practiceAnswers',
  'paidHelp',
  'accountDeletion',
  'examTimes',
  'isUserOnline',
  'duelWishes',
  'duelBegun',
  'leaguePlays',
  'unansweredOrders',
  'liveMove',
  'trialOffer',
  'friendsCode',
] as const;

type Name = (typeof names)[number];

const keyOf = (name: Name, userId: string) => `${name}.${userId}`;

const inTurn = inOrder();

/**
 * A place on the device for the player who is signed in now, or for the one named. Others neither see nor
 * change what lies there; it outlives a sign-out, and goes with the account.
 */
export function playerShelf<Value>(name: Name, userId = appState.getUser()?.userId ?? '') {
  const key = keyOf(name, userId);
  const get = () => storage.getItem<Value>(key);
  return {
    get: () => inTurn(get),
    set: (value: Value) => inTurn(() => storage.setItem(key, value)),
    change: (change: (value: Value | null) => Value) =>
      inTurn(async () => storage.setItem(key, change(await get()))),
    remove: () => inTurn(() => storage.removeItem(key)),
  };
}

export const clearPlayerShelves = (userId: string) =>
  Promise.all(names.map((name) => playerShelf(name, userId).remove()));
