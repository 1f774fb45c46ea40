/*
 * Shows the hint of the day as a page of its own, with the video in a 9:16 frame and one or two
 * buttons below that lead to its comments. A loading overlay covers the frame until the video's
 * page reports its load. The ref to the video serves one purpose: to set it playing again when the
 * app returns to the foreground.
 */
import { useEffect, useRef, useState } from 'react';
import { AppState, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLifetime } from '@/core/kit/useLifetime';
import { logger } from '@/core/services/logger';
import { remoteConfig } from '@/core/services/remoteConfig';
import { snackbarRef } from '@/core/services/snackbarRef';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { links } from '@/platform/links';
import { textKeys } from '@/texts/textKeys';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { CommentButton } from './CommentButton';
import { ShortVideo, shortVideoStyles, type ShortVideoHandle } from './ShortVideo';
import { getEmbedAddress } from './videoPage';

type Props = { hintOfTheDayYouTubeVideoId: string; onClose?: () => void };

/** The hint of the day over the whole window, with ways to comment on it. */
export function YouTubeShortsIFrameFullScreenPlayer(props: Props) {
  const { hintOfTheDayYouTubeVideoId: videoId, onClose } = props;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const { width, height } = useWindowDimensions();
  // Goes to false at the first load and never back, so the overlay does not return when
  // `ShortVideo` builds its page anew.
  const [isLoading, setIsLoading] = useState(true);
  const video = useRef<ShortVideoHandle>(null);
  const { on } = useLifetime();
  // The system may halt a web page while the app is in the background, so playing is ordered again
  // at each return. Without a mounted page the order does nothing.
  useEffect(
    () =>
      on(
        AppState.addEventListener(
          'change',
          (state) => state === 'active' && video.current?.resume(),
        ),
      ),
    [on],
  );
  // The height is the smaller of what the window leaves after 200 and what the width allows at
  // 9:16. A window of 360 by 800 gives min(600, 328 * 16 / 9) = 583, so the frame is 328 wide; at
  // 360 by 700 the height wins with 500, and the frame is 281 wide.
  const videoHeight = Math.min(height - 200, ((width - 2 * MARGIN) * 16) / 9);
  const instaVideoUrl = remoteConfig.getString('instaVideoUrl');
  // Catches its own failure, so the callers can drop the promise with `void` and no rejection is
  // left unhandled. The log gets the error, the player a general message.
  const onClickCommentBtn = async (address: string) => {
    try {
      await links.open(address);
    } catch (error) {
      logger.logAPI('Error ::: found in onClickCommentBtn while opening link', error);
      snackbarRef.showSnackbar(translationFn(textKeys.somethingWentWrongPleaseTryAgain), 'error');
    }
  };
  return (
    <Page
      testID="hintOfTheDay.player"
      bar={{ title: translationFn(textKeys.hintOfTheDay), onBackPress: onClose }}
    >
      <PageScroll contentContainerStyle={styles.content}>
        <View
          style={[
            shortVideoStyles(colors).frame,
            { height: videoHeight, width: (videoHeight * 9) / 16 },
          ]}
        >
          {isLoading ? (
            <LoadingOverlay message={translationFn(textKeys.loadingVideo)} onLeave={null} />
          ) : null}
          <ShortVideo
            ref={video}
            videoId={videoId}
            buttonSize={34}
            onLoad={() => setIsLoading(false)}
          />
        </View>
        <View style={styles.comments}>
          {instaVideoUrl ? (
            <CommentButton mark="instagram" onPress={() => void onClickCommentBtn(instaVideoUrl)} />
          ) : null}
          <CommentButton
            mark="youtube"
            onPress={() => void onClickCommentBtn(getEmbedAddress(videoId))}
          />
        </View>
      </PageScroll>
    </Page>
  );
}

/**
 * Taken off both sides of the width. It may stand below the component because it is read only
 * while rendering, when the module has already run.
 */
const MARGIN = 16;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  comments: { flexDirection: 'row', gap: 12, width: '100%' },
});
