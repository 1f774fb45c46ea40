/*
 * Asks for permission to show notifications once the caller is ready and the screen has been
 * painted, so the question does not hold up the first picture. The answer is not passed on.
 */
import { useEffect } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { logger } from '@/core/services/logger';
import { translationFn } from '@/core/services/translation';
import { localNotifications } from '@/platform/localNotifications';
import { textKeys } from '@/texts/textKeys';

/**
 * A rejection ends in the log, which lets the effect drop the promise.
 */
const ask = () =>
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

/** Asks, where that was not done before, whether the app may show notifications. */
export function useNotificationPermission(isReady: boolean): void {
  const { afterPaint } = useLifetime();
  useEffect(() => {
    // What `afterPaint` returns becomes the effect's cleanup; until `isReady` there is nothing to
    // clean up.
    if (isReady) return afterPaint(() => void ask());
  }, [afterPaint, isReady]);
}
