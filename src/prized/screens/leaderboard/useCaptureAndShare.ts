/*
 * Turns a view into a PNG and opens the share sheet with it, a translated message and the link to
 * the quiz list. The caller puts `card` on the view and runs `captureAndShare`, which takes the
 * picture at that moment.
 */
import { useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';
import { appConfig } from '@/core/config/appConfig';
import { formatString } from '@/core/kit/text';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { logger } from '@/core/services/logger';
import { translationFn } from '@/core/services/translation';
import { captureView } from '@/platform/captureView';
import { shareSheet } from '@/platform/shareSheet';
import { textKeys } from '@/texts/textKeys';

const { quizTopInLeaderboardShareMessage, quizParticipatedShareMessage } = textKeys;

/** Sends what `card` shows as a picture, with a few words and the way to the quizzes. */
export function useCaptureAndShare(isTopTen: boolean, title = '') {
  // Null until the caller has put it on a mounted view.
  const card = useRef<ComponentRef<typeof View>>(null);
  const [captureAndShare, isCapturing] = useOneAtATime(async () => {
    const text = isTopTen ? quizTopInLeaderboardShareMessage : quizParticipatedShareMessage;
    const message = formatString(translationFn(text), { title });
    try {
      // The capture is awaited while these options are built, so the sheet opens only once there
      // is a picture. A failed capture ends in the `catch` below, and no sheet opens.
      await shareSheet.open({
        title: translationFn(textKeys.shareImage),
        message: `${message}\n${appConfig.quizzesListLink}`,
        url: await captureView(card, 'achievement'),
        type: 'image/png',
      });
    } catch (error) {
      // Closing the sheet without sharing ends here too.
      logger.log('Error ::: inside in captureAndShare inside ShareQuizLeaderboardPost: ', error);
    }
  });
  return { card, captureAndShare, isCapturing };
}
