/*
 * Runs the work that belongs to a start of the landing: the player's amounts and bell count, the
 * promotions, and the request for notifications. It waits for `isReady` and then for a paint. The
 * promotions are kept here and returned with `refresh`, so the page can ask again. A refresh that
 * got no answer is remembered and repeated on a visit.
 */
import { startTransition, useEffect, useState } from 'react';
import { statusString } from '@/core/config/statusString';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { isNoAnswer, isUserLoggedIn } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { commonsService } from '@/identity/services/commonsService';
import { localNotifications } from '@/platform/localNotifications';
import { textKeys } from '@/texts/textKeys';
import { refreshWalletAmount } from '@/wallet/services/refreshWalletAmount';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { promotionService, type Promotion } from '../../services/promotionService';

async function getBellNotificationCount() {
  const { status, data } = await commonsService.getNotificationCount();
  // A failed reply leaves the last count standing; a good one without a number sets it to 0.
  if (status !== statusString.success || !data) return;
  generalSlice.updateBellNotificationCount(data.newNotificationsCount ?? 0);
}

function refreshPlayer() {
  // Visitors have neither balances nor a bell, so nothing is asked for them.
  if (!isUserLoggedIn()) return;
  void refreshWalletAmount();
  void refreshZelkAmounts();
  void getBellNotificationCount();
}

/**
 * A rejection is logged here, so the caller can let the promise go.
 */
const handleNotificationPermission = () =>
  localNotifications
    .requestPermission({
      title: translationFn(textKeys.enableNotification),
      message: translationFn(textKeys.enableNotificationMessage),
      buttonNegative: translationFn(textKeys.cancel),
      buttonPositive: translationFn(textKeys.allow),
    })
    .catch((error) =>
      logger.warn(
        'Error Occur Inside handleNotificationPermission in LandingPageController',
        error,
      ),
    );

/**
 * `promotions` is undefined until a first answer, whereas an empty list means that the server
 * answered with none.
 */
type Promotions = { promotions?: readonly Promotion[]; isSilent: boolean };

/** Begins, once `isReady`, with everything that belongs to a start, and keeps the promotions. */
export function useLandingLaunch(isReady: boolean) {
  const { isOver, afterPaint } = useLifetime();
  const [state, setState] = useState<Promotions>({ isSilent: false });
  const [refresh] = useOneAtATime(async () => {
    // Not waited for, so slow balances do not hold up the promotions.
    refreshPlayer();
    const reply = await promotionService.getPromotions();
    if (isOver()) return;
    startTransition(() => {
      // No answer keeps the promotions already shown and only marks the silence; any other reply
      // replaces them and clears the mark.
      if (isNoAnswer(reply)) setState((shown) => ({ ...shown, isSilent: true }));
      else setState({ promotions: reply.data?.features ?? [], isSilent: false });
    });
  });
  useEffect(() => {
    if (!isReady) return;
    return afterPaint(() => {
      void refresh();
      void handleNotificationPermission();
    });
  }, [afterPaint, isReady, refresh]);

  useOnVisit(() => {
    // After an answered refresh, a visit asks for nothing.
    if (state.isSilent) void refresh();
  });
  return { ...state, refresh };
}
