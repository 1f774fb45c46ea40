import { useEffect } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { useNewest } from '@/core/kit/useNewest';
import { navigation } from '@/core/navigation/navigation';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useRoute } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { findIn, withData } from '@/core/services/http';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { useSlice } from '@/core/store/useSlice';
import type { Landing } from '../../parts/landing';
import { promotionService, type Promotion } from '../../services/promotionService';

/** Quizzes start every few minutes. */
const PROMOTED_FOR = 2 * 60 * 1000;

const none: readonly Promotion[] = [];
const hadNone = ({ userDeviceMetaInfo }: ReturnType<typeof appState.get>) =>
  userDeviceMetaInfo?.hasNoPromotions === true;

async function loadPromotions() {
  const reply = withData(await promotionService.getPromotions(), ({ features }) => features);
  const { phase } = findIn(reply);
  const hasNoPromotions = phase === 'gone';
  if (phase !== 'failed' && hasNoPromotions !== hadNone(appState.get())) {
    void saveDeviceMetaInfo({ hasNoPromotions });
  }
  return reply;
}

/** The banners of the landing. Where there were none the last time, there are none until the service names some. */
export function usePromotions(): Landing['promotions'] {
  const route = useRoute();
  const { phase, value, reload } = useLoaded({ key: 'promotions', load: loadPromotions });
  const isWithout = useSlice(appState, hadNone);
  // A quiz that was promoted has begun, the wheel has been spun.
  const renew = useNewest(() => {
    const isHere = navigation.getCurrentRoute().key === route.key;
    if (isHere && phase !== 'loading') void reload();
  });
  useOnVisit(renew);
  const { every } = useLifetime();
  useEffect(() => every(PROMOTED_FOR, renew), [every, renew]);
  return { phase, value: value ?? (isWithout ? none : undefined), reload };
}
