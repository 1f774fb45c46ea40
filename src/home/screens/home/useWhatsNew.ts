/*
 * Picks the feature to introduce from the flags kept in storage and lets the player close it. The
 * flags are read once on mount; closing writes to storage and to local state, so the next feature
 * is chosen at once.
 */
import { startTransition, useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { storageService, type UserActions } from '@/core/services/storage';
import { findNewFeature, newFeatures, type NewFeature } from '../../rules/whatsNew';

/** The feature to introduce now: none until it is known which the player has closed. */
export function useWhatsNew() {
  const { isOver } = useLifetime();
  // Undefined means not read yet, while an empty object means read and nothing closed. That
  // difference is what isKnown reports.
  const [seen, setSeen] = useState<Partial<UserActions>>();
  useEffect(() => {
    void storageService
      .getUserActionBasedInfo()
      .then((stored) => isOver() || startTransition(() => setSeen(stored ?? {})));
  }, [isOver]);
  const close = (feature: NewFeature) => {
    const flag = newFeatures[feature];
    // Not awaited: the card changes without waiting for the disk.
    void storageService.setDataInUserActionBasedInfo(flag, true);
    setSeen((before) => ({ ...before, [flag]: true }));
  };
  return { feature: seen && findNewFeature(seen), isKnown: seen !== undefined, close };
}
