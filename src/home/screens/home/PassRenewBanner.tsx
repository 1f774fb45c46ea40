/*
 * Draws the banner for renewing the pass and folds it away when it is closed. The phase lives with
 * the caller: the close button calls `close`, the caller is expected to hand back 'closing', and
 * that starts the fold. Only when the height has reached zero is `onClosed` called, so the owner
 * can then remove the banner.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { homeImages } from '@/assets/images/home';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Tappable } from '@/widgets/Tappable';
import type { PassRenewal } from './usePassRenewal';

type Props = { renewal: PassRenewal; onRenewPassBannerPress: (daysLeft: number) => void };

/**
 * HomeUI reserves the same height for the slot; change both together.
 */
const HEIGHT = 90;

/** Says how long the pass still runs, and leads to its renewal. */
export function PassRenewBanner({ renewal, onRenewPassBannerPress }: Props) {
  const { phase, daysLeft, close } = renewal;
  const height = useFoldingHeight(phase === 'closing', renewal.onClosed);
  const colors = useColors();
  const styles = renewStyles(colors);
  const { translationFn } = useCustomTranslation();
  const frame = [colors.shadesRoyalBlue, colors.shadesMint, colors.shadesRoyalBlue];
  return (
    <Animated.View style={[styles.place, { height }]}>
      <GradientBackground colors={frame} borderRadius={34} style={styles.frame}>
        <Tappable
          testID="home.renewPass"
          onPress={() => onRenewPassBannerPress(daysLeft)}
          style={styles.row}
        >
          <Picture source={homeImages.imgRenewPass} style={styles.picture} />
          <Remaining daysLeft={daysLeft} />
          <AppText style={[textStyles(colors).subHeadlineBold, styles.renew]}>
            {translationFn(textKeys.renew)}
          </AppText>
        </Tappable>
      </GradientBackground>
      {phase === 'closing' ? null : (
        <ImageButton
          testID="home.renewPass.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          buttonSize={30}
          iconSizePercent={75}
          borderWidth={0}
          borderRadius={9}
          backgroundColor={colors.groupedBackgroundTertiary}
          onPress={close}
          style={styles.close}
        />
      )}
    </Animated.View>
  );
}

/** Gives the banner's place back to the page, bit by bit. */
function useFoldingHeight(isFolding: boolean, onFolded: () => void) {
  // The value lives as long as the banner and is never set back to full height, so showing the
  // banner again takes a fresh mount.
  const [height] = useState(() => new Animated.Value(HEIGHT));
  // Keeps one identity, so a new `onFolded` on a later render does not restart the effect in the
  // middle of the fold.
  const tell = useStableCallback(onFolded);
  useEffect(() => {
    if (!isFolding) return;
    // Height is a layout property, which the native driver cannot animate.
    const folding = Animated.timing(height, { toValue: 0, duration: 200, useNativeDriver: false });
    // A fold that is stopped reports `finished` as false, so unmounting halfway does not tell the
    // owner that it has closed.
    folding.start(({ finished }) => finished && tell());
    return folding.stop;
  }, [height, isFolding, tell]);
  return height;
}

function Remaining({ daysLeft }: { daysLeft: number }) {
  const colors = useColors();
  const { bodyMedium, subHeadlineBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const alarming = [subHeadlineBold, { color: colors.labelsRed }];
  // Zero already counts as expired. With 3 left, two lines are shown: the "expires in" text, and
  // the number with the word for days in red.
  if (daysLeft <= 0) {
    return <AppText style={alarming}>{translationFn(textKeys.proPassExpired)}</AppText>;
  }
  return (
    <View>
      <AppText style={bodyMedium}>{translationFn(textKeys.proPassExpiresIn)}</AppText>
      <AppText style={alarming}>{`${daysLeft} ${translationFn(textKeys.days)}`}</AppText>
    </View>
  );
}

/**
 * The row of 66 and a frame of 1 on each side make 68, hence the radii 33 and 34. The content sits
 * at the bottom of the 90 and overflow is hidden, so folding cuts it off from the top. The room
 * above lets the close button overlap the banner's upper edge.
 */
const renewStyles = stylesFor((colors) =>
  StyleSheet.create({
    place: { justifyContent: 'flex-end', overflow: 'hidden', paddingHorizontal: 16 },
    frame: { padding: 1 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      height: 66,
      paddingHorizontal: 20,
      borderRadius: 33,
      backgroundColor: colors.backgroundPrimary,
    },
    picture: { width: 36, height: 36 },
    renew: { marginLeft: 'auto', marginRight: 16, textTransform: 'uppercase' },
    close: { position: 'absolute', top: 8, right: 20 },
  }),
);
