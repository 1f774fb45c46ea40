import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { useInsets } from '@/platform/Insets';
import { Picture } from '@/platform/Picture';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { useFoot } from '@/widgets/layers/useFoot';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { isSolved, type GameQuestion } from '../../services/gameService';
import type { HelpPrices } from '../../services/letters/letterHelp';
import type { LetterQuiz } from '../../services/letters/letterQuiz';
import type { LetterPlay } from '../../services/letters/letterRoom';
import { AnswerPanel } from './AnswerPanel';
import { HelpRow } from './HelpRow';
import type { LetterLook } from './looks';
import { QuestionCard } from './QuestionCard';

export type LetterQuizProps = {
  /** Of the game. */
  title: TextKey;
  look: LetterLook;
  play: LetterPlay;
  prices: HelpPrices;
  question: GameQuestion;
  questionCount: number;
  qlevel: number;
  currentCoins: number;
  /** Not while an advert is on its way. */
  loaded: boolean;
  quiz: Pick<
    LetterQuiz,
    | 'help'
    | 'sendAgain'
    | 'goToNextQuestion'
    | 'goToPreviousQuestion'
    | 'handleCharacterSelect'
    | 'handleClearAnswer'
  >;
  onBackPress: () => void;
};

/** Light in both themes, in the colours of its game. */
export function LetterQuizUI(props: LetterQuizProps) {
  const { look, play, question, loaded } = props;
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  // While its win is celebrated, the question stays as it was spelt.
  const isDone = play.phase === 'spelling' && isSolved(question);
  return (
    <View testID="letters" style={[styles.screen, { backgroundColor: look.ground }]}>
      <FaintCircles color={look.panel} style={styles.circles} />
      <View style={[styles.top, { paddingTop: top + 8 }]}>
        <Bar {...props} />
        <QuestionCard {...props} />
        <HelpRow {...props} isDone={isDone} />
      </View>
      <View
        onLayout={useFoot()}
        style={[styles.panel, { backgroundColor: look.panel, paddingBottom: bottom + 12 }]}
      >
        <AnswerPanel {...props} isDone={isDone} />
      </View>
      {loaded ? null : <LoadingOverlay message={translationFn(textKeys.loading)} />}
    </View>
  );
}

function Bar({ qlevel, currentCoins, onBackPress }: LetterQuizProps) {
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.bar}>
      <ImageButton
        testID="letters.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        iconSizePercent={60}
        tintColor={INK}
        backgroundColor="#FFFFFF"
        onPress={onBackPress}
      />
      <AppText role="heading" style={[styles.strong, { color: INK }]}>
        {`${translationFn(textKeys.level)} : ${qlevel}`}
      </AppText>
      <View style={styles.balance}>
        <Picture source={generalImages.icCoin3d} style={styles.coin} />
        <AppText testID="letters.zelks" style={[styles.strong, styles.zelks]}>
          {currentCoins}
        </AppText>
      </View>
    </View>
  );
}

const INK = '#0D0D0D';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  circles: { opacity: 0.9 },
  top: { flex: 1, paddingHorizontal: 10, gap: 10, paddingBottom: 10 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  strong: { fontFamily: 'Urbanist-Bold', fontSize: 18 },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 30,
    marginStart: 10,
    paddingEnd: 12,
    borderRadius: 15,
    backgroundColor: '#5A5A60',
  },
  coin: { width: 30, height: 30, marginStart: -10 },
  zelks: { color: '#FFFFFF' },
  panel: {
    minHeight: '38%',
    paddingTop: 16,
    paddingHorizontal: 10,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
});
