import { useCallback } from 'react';
import { useBackKey } from '@/core/navigation/backGuards';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import type { TierChangeResult } from '@/quiz/rules/tierChange';
import { VNRTierChangeUI } from './VNRTierChangeUI';

/** The change, and how the opener goes on afterwards. */
type TierChangeData = TierChangeResult & { onBadgeClose: () => void };

export function VNRTierChangeController() {
  const { key, params } = useRoute();
  const data = params.data as TierChangeData;
  const goBack = useCallback(() => {
    if (navigation.getCurrentRoute().key === key) {
      // Before the opener goes on: it may close its own screen and open another.
      navigation.pop();
      data.onBadgeClose();
    }
    return true;
  }, [data, key]);
  useBackKey(goBack);
  return <VNRTierChangeUI data={data} goBack={goBack} />;
}
