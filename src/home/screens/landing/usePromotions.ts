import { useEffect, useRef } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { appState } from '@/core/services/appState';
import { findIn, withData } from '@/core/services/http';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { startFreshness } from '@/core/services/upToDate';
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
  const isFresh = useRef<() => boolean>(() => false);
  const { phase, value, reload } = useLoaded({
    key: 'promotions',
    load() {
      isFresh.current = startFreshness(PROMOTED_FOR);
      return loadPromotions();
    },
    // Not at each return, but once they have been shown for long enough: see below.
    readOnce: true,
  });
  useOnVisit(() => void (isFresh.current() || reload()));
  const isWithout = useSlice(appState, hadNone);
  const { every } = useLifetime();
  useEffect(() => every(PROMOTED_FOR, reload), [every, reload]);
  return { phase, value: value ?? (isWithout ? none : undefined), reload };
}
