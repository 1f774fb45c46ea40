import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { PrizeAmount } from '@/quiz/parts/card/PrizeAmount';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { LiveQuiz } from './popupState';

type Props = { quiz: LiveQuiz; onJoin: () => void; onClose: () => void };

const banner = require('@/assets/images/home/bg_prized_quiz_card.webp');
const prize = require('@/assets/images/general/ic_prize.png');

export function QuizIsLiveUI({ quiz, onJoin, onClose }: Props) {
  const colors = useColors();
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { mcqOverallPrizePoolInInr: pool = 0 } = quiz;
  const isInZelks = isPaidInZelks(quiz);
  return (
    <>
      <View style={styles.row}>
        <Icon name="quiz" color={colors.shadesPurple} />
        <AppText style={text.subHeadlineBold}>{translationFn(textKeys.prizedQuiz)}</AppText>
      </View>
      <View style={styles.row}>
        <Picture source={banner} style={styles.banner} />
        <View style={styles.about}>
          <AppText style={[text.bodySemiBold, { color: colors.labelsGreen }]}>
            {translationFn(textKeys.isStartingNow)}
          </AppText>
          <AppText numberOfLines={2} style={text.subHeadlineBold}>
            {quiz.mcqTitle}
          </AppText>
          <View style={styles.row}>
            <Picture source={prize} style={styles.prize} />
            <PrizeAmount
              cash={isInZelks ? 0 : pool}
              zelks={isInZelks ? pool : 0}
              isCashShown={!isInZelks}
              style={text.headlineBold}
            />
          </View>
        </View>
      </View>
      <View style={styles.row}>
        <ImageButton
          testID="challengeRequest.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          buttonSize={48}
          borderRadius={24}
          borderColor={colors.separatorNonOpaque}
          onPress={onClose}
        />
        <PrimaryButton
          testID="challengeRequest.join"
          title={translationFn(textKeys.joinNow)}
          color={colors.menuPrimary}
          titleColor={colors.labelsPrimary}
          onPress={onJoin}
          style={styles.join}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  banner: { width: 100, height: 100, borderRadius: 12 },
  about: { flex: 1, gap: 6 },
  prize: { width: 24, height: 24 },
  join: { flex: 1 },
});
