/*
 * Puts a dialog with the winner card, a close button and a share button above the rest of the app.
 * The exported component draws nothing in its own place and hands Post to a layer instead. In
 * Post, useDismissal governs the leaving, while useCaptureAndShare supplies the ref for the card,
 * the action for the button and the busy state between them. The dialog fades in once when it is
 * mounted.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { useDismissal } from '@/widgets/layers/useDismissal';
import { useLayer } from '@/widgets/layers/useLayer';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PageScroll } from '@/widgets/page/PageScroll';
import { ArrowPill } from './ArrowPill';
import { shareQuizWinnerPostStyles } from './shareQuizWinnerPostStyles';
import { useCaptureAndShare } from './useCaptureAndShare';
import { WinnerCard } from './WinnerCard';

type Props = {
  quiz: Partial<Mcq>;
  playerName?: string;
  isTopTen: boolean;
  onDismiss: () => void;
};

/** The player's result over the whole screen, for as long as it is mounted, to be sent to others. */
export function ShareQuizLeaderboardPost(props: Props) {
  // The props are passed on with each rendering, so the layer's content follows the parent
  // although it is shown elsewhere.
  useLayer(<Post {...props} />);
  return null;
}

/**
 * Taking onDismiss out leaves quiz, playerName and isTopTen, just what WinnerCard needs.
 */
function Post({ onDismiss, ...result }: Props) {
  const colors = useColors();
  const styles = shareQuizWinnerPostStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The close button calls dismiss and not onDismiss directly, so that leaving goes through the
  // hook; frame must be spread on the dialog's view.
  const { dismiss, frame } = useDismissal(onDismiss);
  const { isTopTen, quiz } = result;
  // The card ref has to reach the view that is to become the picture, and captureAndShare works on
  // it. The buttons stand outside that view and so stay out of the picture.
  const { card, captureAndShare, isCapturing } = useCaptureAndShare(isTopTen, quiz.title);
  // The hook useArrival is called inside the style, so no early return may be put above this line:
  // it would change the order of hooks between renderings.
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: useArrival() }]}>
      <View {...frame} testID="winnerPost" role="dialog" aria-modal style={styles.dialog}>
        <Page style={styles.screen}>
          <PageBody scrollsInside>
            <ImageButton
              testID="winnerPost.close"
              label={translationFn(textKeys.close)}
              imageSource={<Icon name="close" />}
              buttonSize={36}
              iconSizePercent={60}
              backgroundColor={colors.nonAdaptableFadedDarkBrown}
              tintColor={colors.nonAdaptableLightText}
              onPress={dismiss}
              style={styles.close}
            />
            <PageScroll style={styles.scroll} contentContainerStyle={styles.content}>
              <View style={styles.glow}>
                <WinnerCard ref={card} {...result} />
              </View>
              <ArrowPill
                testID="winnerPost.share"
                size="large"
                text={translationFn(textKeys.share)}
                isBusy={isCapturing}
                onPress={() => void captureAndShare()}
              />
            </PageScroll>
          </PageBody>
        </Page>
      </View>
    </Animated.View>
  );
}

/**
 * Gives an opacity that runs from 0 to 1 in 200 ms.
 */
function useArrival() {
  // Kept in state so that a new rendering, for instance when isCapturing changes, goes on with the
  // same value and does not fade in again.
  const [opacity] = useState(() => new Animated.Value(0));
  // The value never changes its identity, so the animation starts once per mount.
  useEffect(() => {
    const timing = { toValue: 1, duration: 200, useNativeDriver: nativeDriver };
    Animated.timing(opacity, timing).start();
  }, [opacity]);
  return opacity;
}
