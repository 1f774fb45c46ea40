import { useLoaded } from '@/core/kit/useLoaded';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { PrepareSetPurchaseBottomSheet } from '../../parts/PrepareSetPurchaseBottomSheet';
import type { SetType } from '../../services/families';
import { useLevelInfo, type PrepareLevel } from '../../services/levelInfo';
import { loadLevels } from '../../services/levels';

/** The levels of a game, and the shop for more of them. A press on a level that is open goes on to `open`. */
export function useLevels(type: SetType, open: (level: PrepareLevel, place: number) => void) {
  const shop = useBottomSheetRef();
  const info = useLevelInfo(type);
  const { phase, value, reload } = useLoaded({ key: type, load: () => loadLevels(type) });
  return {
    levels: {
      setType: type,
      levels: value,
      phase,
      info,
      onRetry: reload,
      onBuyPress: shop.present,
      onLevelPress(level: PrepareLevel, place: number) {
        if (place > info.lastSetAllowedToParticipate) shop.present();
        else if (place <= info.currentQuizLevel) open(level, place);
      },
    },
    shop: <PrepareSetPurchaseBottomSheet type={type} bottomSheetRef={shop} />,
  };
}
