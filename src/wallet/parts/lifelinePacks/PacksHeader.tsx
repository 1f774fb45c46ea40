import { View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { lifelinePacksStyles } from './lifelinePacksStyles';

/** What is sold, on its golden band. */
export function PacksHeader() {
  const colors = useColors();
  const styles = lifelinePacksStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.header}>
      <LottieView source={animations.lifeline} style={styles.animation} />
      <View style={styles.headerWords}>
        <AppText style={[text.largeHeadlineExtraBold, styles.onHeader]}>
          {translationFn(textKeys.lifelinePacks)}
        </AppText>
        <AppText style={[text.subHeadlineMedium, styles.onHeader]}>
          {translationFn(textKeys.forPrizedQuizzes)}
        </AppText>
      </View>
    </View>
  );
}
