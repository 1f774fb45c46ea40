/*
 * Greets the buyer by name in a popup, with a sound, an animated emblem and one close button.
 * There are two ways out, and they reach different callbacks: a press beside the popup or the back
 * key goes to onDismiss, while the close button goes to onClose. Visibility belongs to the caller,
 * and nothing here hides the popup by itself. One progress value drives both the emblem's scale
 * and the confetti, so the two stay in step.
 */
import { useEffect } from 'react';
import { Animated, Easing, View } from 'react-native';
import { proPassImages } from '@/assets/images/proPass';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import { useAppProvider } from '@/core/services/useAppProvider';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Popup } from '@/widgets/Popup';
import { useGrowth } from '@/widgets/useGrowth';
import { Confetti } from '../../parts/Confetti';
import { Glow } from '../../parts/Glow';
import { GoldText } from '../../parts/GoldText';
import { passPurchaseUIStyles } from './passPurchaseUIStyles';

type Props = {
  isVisible: boolean;
  /** The player has pressed beside the dialog, or the back key. */
  onDismiss: () => void;
  /** Leads on to the new plan. */
  onClose: () => void;
};

/** Welcomes a new member. */
export function PassPurchaseSuccessDialog({ isVisible, onDismiss, onClose }: Props) {
  const styles = passPurchaseUIStyles(useColors());
  return (
    <Popup isVisible={isVisible} onClose={onDismiss} testID="passBought" style={styles.dialog}>
      <Welcome onClose={onClose} />
    </Popup>
  );
}

function Welcome({ onClose }: Pick<Props, 'onClose'>) {
  const colors = useColors();
  const styles = passPurchaseUIStyles(colors);
  const { userInfo, translationFn } = useAppProvider();
  const { playSound } = useAudioManager();
  // The sound goes with the mounting of this component, since isVisible is not passed down to it.
  // playSound is a dependency, so a new function from the audio manager would play the sound
  // again.
  useEffect(() => playSound(SoundNames.PASS_PURCHASE), [playSound]);
  return (
    <View style={styles.welcome}>
      <ImageButton
        testID="passBought.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" color={colors.nonAdaptableLightText} />}
        iconSizePercent={60}
        onPress={onClose}
        style={styles.close}
      />
      <GoldText text={translationFn(textKeys.welcome)} fontSize={28} />
      <AppText role="heading" numberOfLines={2} style={styles.memberName}>
        {userInfo?.name}
      </AppText>
      <AppText style={styles.youAreA}>{translationFn(textKeys.youAreA)}</AppText>
      <Badge />
      <GoldText text={translationFn(textKeys.pro)} fontSize={40} />
      <GoldText text={translationFn(textKeys.member)} fontSize={40} />
    </View>
  );
}

/** The emblem, which springs up in a burst of confetti. */
function Badge() {
  const styles = passPurchaseUIStyles(useColors());
  const progress = useGrowth(3000, Easing.linear);
  // Overshoots and settles early in the run: at a progress of 0.1 the emblem stands at 1.15 of its
  // size, so its 150 points look like 172.5, at 0.125 it is back to 1.075, and from 0.15 on it
  // rests at 1 while the confetti goes on.
  const scale = progress.interpolate({
    inputRange: [0, 0.1, 0.15, 1],
    outputRange: [0, 1.15, 1, 1],
  });
  return (
    <View aria-hidden style={styles.badge}>
      <Glow size={260} />
      <Animated.Image
        source={proPassImages.imgEmblem}
        style={[styles.badgeEmblem, { transform: [{ scale }] }]}
      />
      <Confetti progress={progress} />
    </View>
  );
}
