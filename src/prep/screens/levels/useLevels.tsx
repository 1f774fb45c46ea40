import { useState } from 'react';
import { useLoaded } from '@/core/kit/useLoaded';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { PrepareSetPurchaseBottomSheet } from '../../parts/PrepareSetPurchaseBottomSheet';
import type { SetType } from '../../services/families';
import { useLevelInfo, type PrepareLevel } from '../../services/levelInfo';
import { loadLevels } from '../../services/levels';

/** The levels of a game, and the shop for more of them. A press on a level that is open goes on to `open`. */
export function useLevels(type: SetType, open: (level: PrepareLevel, place: number) => void) {
  const [isShopOpen, setIsShopOpen] = useState(false);
  const info = useLevelInfo(type);
  const { phase, value, reload } = useLoaded({ key: type, load: () => loadLevels(type) });
  useOnVisit(() => {
    if (phase !== 'loading') void reload();
  });
  return {
    levels: {
      setType: type,
      levels: value,
      phase,
      info,
      onRetry: () => void reload(),
      onBuyPress: () => setIsShopOpen(true),
      onLevelPress(level: PrepareLevel, place: number) {
        if (place > info.lastSetAllowedToParticipate) setIsShopOpen(true);
        else if (place <= info.currentQuizLevel) open(level, place);
      },
    },
    shop: isShopOpen ? (
      <PrepareSetPurchaseBottomSheet
        type={type}
        onPurchaseBottomSheetClose={(index) => {
          if (index !== 0) setIsShopOpen(false);
        }}
      />
    ) : null,
  };
}
