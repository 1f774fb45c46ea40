import { useState } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import type { LetterQuizProps } from './LetterQuizUI';
import { Win } from './Win';

const ARROW = 44;
const GAP = 8;

/** Of pictures: four to three. */
const fit = (width: number, height: number) => Math.min(width, (height * 4) / 3);

/** The arrows stand where they leave the picture more room: beside it on a small phone, else below. */
function arrange({ width, height }: { width: number; height: number }) {
  const beside = fit(width - 2 * (ARROW + GAP), height);
  const above = fit(width, height - ARROW - GAP);
  const isBeside = beside > above;
  const size = Math.max(beside, above);
  return {
    picture: { width: size, height: (size * 3) / 4 },
    question: isBeside ? { paddingHorizontal: ARROW + GAP } : { paddingBottom: ARROW + GAP },
    arrow: isBeside ? { top: (height - ARROW) / 2 } : { bottom: 0 },
  };
}

export function QuestionCard(props: LetterQuizProps) {
  const { title, play, question, questionCount, look, quiz } = props;
  const { translationFn } = useCustomTranslation();
  const [places, setPlaces] = useState<ReturnType<typeof arrange>>();
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setPlaces(arrange(nativeEvent.layout));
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
      <View onLayout={measure} style={[styles.question, places?.question]}>
        {look.hasPictures ? (
          <Picture
            key={question.questionId}
            role="img"
            aria-label={question.questionString}
            source={{ uri: question.supportingMedias?.[0]?.cfUrl }}
            resizeMode="contain"
            style={[styles.picture, places?.picture]}
          />
        ) : (
          <Word title={translationFn(title)} word={question.questionString} />
        )}
        {play.index > 0 ? (
          <Arrow
            name="arrowBack"
            testID="letters.previous"
            label={translationFn(textKeys.previous)}
            onPress={quiz.goToPreviousQuestion}
            style={[styles.arrow, { start: 0 }, places?.arrow]}
          />
        ) : null}
        {play.index + 1 < questionCount ? (
          <Arrow
            name="arrowForward"
            testID="letters.next"
            label={translationFn(textKeys.next)}
            onPress={quiz.goToNextQuestion}
            style={[styles.arrow, { end: 0 }, places?.arrow]}
          />
        ) : null}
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

type ArrowProps = {
  name: 'arrowBack' | 'arrowForward';
  testID: string;
  label: string;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

const Arrow = ({ name, ...props }: ArrowProps) => (
  <ImageButton
    {...props}
    imageSource={<Icon name={name} />}
    buttonSize={ARROW}
    tintColor="#0D0D0D"
    backgroundColor="#80808033"
  />
);

const styles = StyleSheet.create({
  card: { flex: 1, padding: 12, gap: 4, borderRadius: 30, backgroundColor: '#FFFFFF' },
  place: { marginStart: 12, fontFamily: 'Urbanist-Bold', fontSize: 14, color: '#0D0D0D' },
  question: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: 'Urbanist-SemiBold', fontSize: 16, color: '#5A5A60' },
  word: {
    fontFamily: 'Urbanist-SemiBold',
    fontSize: 36,
    color: '#000000',
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  longWord: { fontSize: 26 },
  picture: { borderRadius: 15 },
  arrow: { position: 'absolute' },
});
