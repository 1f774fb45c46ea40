import { Animated, Easing, StyleSheet, View } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useGrowth } from '@/widgets/useGrowth';
import type { GameQuestion } from '../../services/gameService';
import type { LetterQuizProps } from './LetterQuizUI';
import type { LetterLook } from './looks';

export function QuestionCard(props: LetterQuizProps) {
  const { title, play, question, questionCount, look, quiz } = props;
  const { translationFn } = useCustomTranslation();
  if (play.phase === 'won' || play.phase === 'over') {
    return (
      <View style={styles.card}>
        <Win isRevealed={play.board.used.includes('reveal_answer')} />
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <AppText testID="letters.place" style={styles.place}>
        {`${play.index + 1} / ${questionCount}`}
      </AppText>
      <View style={styles.row}>
        <Arrow
          name="arrowBack"
          testID="letters.previous"
          label={translationFn(textKeys.previous)}
          isThere={play.index > 0}
          onPress={quiz.goToPreviousQuestion}
        />
        <View testID="letters.question" style={styles.question}>
          {look.picture === 'none' ? (
            <Word title={translationFn(title)} word={question.questionString} />
          ) : (
            <QuestionPicture key={question.questionId} question={question} shape={look.picture} />
          )}
        </View>
        <Arrow
          name="arrowForward"
          testID="letters.next"
          label={translationFn(textKeys.next)}
          isThere={play.index + 1 < questionCount}
          onPress={quiz.goToNextQuestion}
        />
      </View>
    </View>
  );
}

/** Longer words are written smaller, to stay in one piece. */
const Word = ({ title, word }: { title: string; word: string }) => (
  <>
    <AppText style={styles.title}>{title}</AppText>
    <AppText style={[styles.word, word.length > 10 && styles.longWord]}>{word}</AppText>
  </>
);

type PictureProps = { question: GameQuestion; shape: Exclude<LetterLook['picture'], 'none'> };

const QuestionPicture = ({ question, shape }: PictureProps) => (
  <Picture
    role="img"
    aria-label={question.questionString}
    source={{ uri: question.supportingMedias?.[0]?.cfUrl }}
    resizeMode="contain"
    style={[styles.picture, styles[shape]]}
  />
);

type ArrowProps = {
  name: 'arrowBack' | 'arrowForward';
  testID: string;
  label: string;
  /** One that leads nowhere keeps its place. */
  isThere: boolean;
  onPress: () => void;
};

function Arrow({ name, isThere, ...props }: ArrowProps) {
  if (!isThere) return <View style={styles.noArrow} />;
  return (
    <ImageButton
      {...props}
      imageSource={<Icon name={name} />}
      buttonSize={44}
      tintColor="#0D0D0D"
      backgroundColor="#80808033"
    />
  );
}

/** The coin that was won grows; an answer that was revealed wins none. */
function Win({ isRevealed }: { isRevealed: boolean }) {
  const { translationFn } = useCustomTranslation();
  const scale = useGrowth(300, Easing.out(Easing.back(1.6)));
  const text = isRevealed
    ? `${translationFn(textKeys.gtlCongratsMessage)}!`
    : translationFn(textKeys.gtlCoinWonMessage);
  useAnnouncement(text);
  return (
    <View testID="letters.won" style={styles.win}>
      <Animated.View style={{ transform: [{ scale }] }}>
        {isRevealed ? (
          <Icon name="checkCircle" size={110} color="#1F7A3A" />
        ) : (
          <Picture
            source={practiceGamesImages.imgWonCoin}
            resizeMode="contain"
            style={styles.coin}
          />
        )}
      </Animated.View>
      <AppText style={styles.winText}>{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, padding: 12, borderRadius: 30, backgroundColor: '#FFFFFF' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  question: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: 'Urbanist-SemiBold', fontSize: 16, color: '#5A5A60' },
  word: {
    fontFamily: 'Urbanist-SemiBold',
    fontSize: 36,
    color: '#000000',
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  longWord: { fontSize: 26 },
  picture: { width: '100%', height: '100%' },
  whole: { maxWidth: 200, maxHeight: 200 },
  framed: { maxWidth: 250, maxHeight: 180 },
  wide: { maxWidth: 280, maxHeight: 260 },
  noArrow: { width: 44, height: 44 },
  place: { marginStart: 12, fontFamily: 'Urbanist-Bold', fontSize: 14, color: '#0D0D0D' },
  win: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  coin: { width: 200, height: 145 },
  winText: { fontFamily: 'Urbanist-Bold', fontSize: 24, color: '#0D0D0D' },
});
