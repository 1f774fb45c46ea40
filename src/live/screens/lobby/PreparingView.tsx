/*
 * Fills the last seconds before a started arena with a looping animation, a heading and the time
 * left. It starts nothing itself: SecondsText counts to the start date and goes blank at zero,
 * while LobbyController moves the player on to the quiz when that date comes.
 */
import { View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { SecondsText } from './LobbyCountdown';
import { lobbyUIStyles } from './lobbyUIStyles';

/** The host has started the arena: a few seconds, and it begins. */
export function PreparingView({ startDate }: { startDate: string }) {
  const colors = useColors();
  const styles = lobbyUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="lobby.preparing" style={styles.preparing}>
      <LottieView source={animations.preparingQuestion} loop style={styles.animation} />
      <AppText style={textStyles(colors).headlineBold}>
        {translationFn(textKeys.preparingQuizQuestions)}
      </AppText>
      <SecondsText startDate={startDate} style={styles.seconds} />
    </View>
  );
}
