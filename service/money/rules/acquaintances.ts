import type { By, Id } from '../../core/records';

type Friend = { _id: Id; referredBy?: Id };
type Contact = { createdBy?: By; createdFor?: By };

/** The people a player has to do with: who sent or got Zelks last, then friends of the referral code. */
export const acquaintances = <P extends Friend>(player: Friend, all: P[], book: Contact[]): P[] => {
  const ids = new Set<Id>();
  for (const { createdBy, createdFor } of [...book].reverse()) {
    if (createdBy) ids.add(createdBy.userId);
    if (createdFor) ids.add(createdFor.userId);
  }
  for (const { _id, referredBy } of all) {
    if (referredBy === player._id || _id === player.referredBy) ids.add(_id);
  }
  ids.delete(player._id);
  const byId = new Map(all.map((one) => [one._id, one]));
  return [...ids].flatMap((id) => byId.get(id) ?? []);
};
