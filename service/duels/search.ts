import type { Player } from '../accounts/state';
import type { Moment } from '../core/area';
import type { Category } from '../questions/bank';
import { expectAnswer } from './company';
import { byCloseness } from './people';
import { acceptRequest, canBegin, isAvailable, openRequests, sendRequest } from './requests';

const askedAtOnce = 3;

/**
 * Looks for an opponent. Somebody who is looking for the same is matched at once; else some players
 * are asked, and the search stays open for the next one who comes.
 */
export const searchOpponent = (moment: Moment, player: Player, category: Category) => {
  const { world } = moment;
  const searches = openRequests(moment).filter(
    (request) =>
      request.isSearch &&
      request.category === category &&
      request.from !== player._id &&
      canBegin(moment, request.from),
  );
  const senders = searches.map(({ from }) => from);
  const [closest] = byCloseness(world, player.rating, senders);
  const match = searches.find(({ from }) => from === closest);
  if (match) {
    acceptRequest(moment, match, player._id);
    return;
  }
  const available = [...world.duels.online.keys()].filter(
    (id) => id !== player._id && isAvailable(moment, id),
  );
  const to = byCloseness(world, player.rating, available).slice(0, askedAtOnce);
  expectAnswer(moment, sendRequest(moment, player, { to, category, isSearch: true }));
};
