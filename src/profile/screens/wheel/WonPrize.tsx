/*
 * Shows the prize in words, with the pass as a picture or with quizzes to go on to, and celebrates
 * if something was won. Two flags taken from the option decide the parts, and a press on a quiz
 * goes straight to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { PrizedQuizzes, type QuizzesPress } from '@/quiz/parts/PrizedQuizzes';
import { textKeys } from '@/texts/textKeys';
import { Celebration } from '@/widgets/Celebration';
import { SpokenText } from '@/widgets/SpokenText';
import { PageScroll } from '@/widgets/page/PageScroll';
import type { LuckyWheelOption } from '../../services/luckyWheelService';

type Props = {
  won: LuckyWheelOption;
  /**
   * May be empty at first: they are loaded while the wheel turns and can arrive after the prize is
   * shown.
   */
  quizzes: readonly Mcq[];
  onQuizPress: (press: QuizzesPress) => void;
};

/** What the wheel has brought, and what can be done with it. */
export function WonPrize({ won, quizzes, onQuizPress }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // The controller loads no quizzes for a pass, so the picture stands in place of their section.
  // The foot button makes the same test, and the two must agree.
  const isForPass = won.discountOnFlowType === 'pass_plan';
  // Type 'none' shows its title alone, without greeting or celebration, but still offers the
  // quizzes.
  const isPrize = won.type === 'zelk' || won.type === 'discount';
  // Stands on a line above the title, such as "25 Zelks".
  const greeting = translationFn(isForPass ? textKeys.youWon : textKeys.won);
  return (
    <>
      <PageScroll testID="wheel.won" contentContainerStyle={styles.content}>
        <View style={styles.prize}>
          {isForPass ? (
            <Picture source={generalImages.icPass} resizeMode="contain" style={styles.pass} />
          ) : null}
          <SpokenText style={[textStyles(colors).paytoneSmall, styles.text]}>
            {isPrize ? `${greeting}\n${won.title}` : won.title}
          </SpokenText>
        </View>
        {isForPass ? null : (
          <PrizedQuizzes
            sectionTitle={translationFn(textKeys.registerInPrizedQuizzes)}
            quizzes={quizzes}
            flow="activePrizedQuizzes"
            hideDivider
            onQuizzesItemOrButtonPress={onQuizPress}
          />
        )}
      </PageScroll>
      {isPrize ? <Celebration /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  // The cards of the quizzes slide from edge to edge.
  content: { justifyContent: 'center', gap: 24, paddingTop: 16, paddingHorizontal: 0 },
  prize: { alignItems: 'center', gap: 16 },
  text: { textAlign: 'center' },
  pass: { width: 200, height: 200 },
});
