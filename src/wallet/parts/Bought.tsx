import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SoundNames, useAudioManager } from '@/core/services/audioManager';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';

type Props = {
  /** The shop's: `lifelinePacks` makes `lifelinePacks.bought` and `lifelinePacks.close`. */
  testID: string;
  picture: ReactNode;
  title: string;
  onClose: () => void;
  /** Buttons that lead on from here. */
  children?: ReactNode;
};

/** Celebrates a purchase: what has been bought, and that it is the player's now. */
export function Bought({ testID, picture, title, onClose, children }: Props) {
  const { extraLargeHeadlineBold, headlineMedium, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { playSound } = useAudioManager();
  useEffect(() => playSound(SoundNames.YOU_WON), [playSound]);
  return (
    <View testID={`${testID}.bought`} style={styles.bought}>
      <ImageButton
        testID={`${testID}.close`}
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        onPress={onClose}
        style={styles.close}
      />
      {picture}
      <AppText role="heading" style={[extraLargeHeadlineBold, styles.title]}>
        {title}
      </AppText>
      <AppText style={[headlineMedium, labelsSecondary]}>
        {translationFn(textKeys.addedSuccessfully)}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bought: { alignItems: 'center', gap: 8, padding: 16, paddingBottom: 36 },
  close: { alignSelf: 'flex-end' },
  title: { textAlign: 'center' },
});
