/*
 * Shows the current question as a picture or a word, with arrows to its neighbours, and puts Win
 * in its place once the question is won or play is over. The picture's size is found in steps: the
 * question area reports its layout, arrange chooses where the arrows go and what room is left, and
 * fit shapes the picture to that room. Until the first layout there is no room to fit, so the
 * picture gets no size from here.
 */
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
import { SpokenText } from '@/widgets/SpokenText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import type { GameQuestion } from '../../services/gameService';
import type { LetterQuizProps } from './LetterQuizUI';
import { Win } from './Win';

/**
 * Both the size of the button and the space that arrange keeps free for it.
 */
const ARROW = 44;
const GAP = 8;
/** Width to height. */
const USUAL_RATIO = 4 / 3;

/**
 * Serves for the space on offer as well as for the size of the picture put into it.
 */
type Room = { width: number; height: number };

/** The largest picture of that shape. */
const fit = ({ width, height }: Room, ratio: number): Room => {
  // The width is held back by the room's width or by its height times the ratio, whichever is
  // less. A room of 300 by 180 at 4 / 3 gives min(300, 240), so 240 by 180.
  const size = Math.min(width, height * ratio);
  return { width: size, height: size / ratio };
};

/** Places the arrows where the picture can be larger: beside it on a small phone, below it on others. */
function arrange({ width, height }: Room) {
  // An area of 300 by 180 leaves 196 by 180 between the arrows, a picture 196 wide, against 300 by
  // 128 above them, about 171 wide: the arrows go beside. At 300 by 300 it is 196 against 300, and
  // they go below, as they do on a tie. The usual ratio is compared, not the picture's own, so the
  // arrows do not jump when a picture loads.
  const beside = { width: width - 2 * (ARROW + GAP), height };
  const above = { width, height: height - ARROW - GAP };
  return fit(beside, USUAL_RATIO).width > fit(above, USUAL_RATIO).width
    ? {
        picture: beside,
        question: { paddingHorizontal: ARROW + GAP },
        arrow: { top: (height - ARROW) / 2 },
      }
    : { picture: above, question: { paddingBottom: ARROW + GAP }, arrow: { bottom: 0 } };
}

export function QuestionCard(props: LetterQuizProps) {
  const { family, play, question, questionCount, quiz } = props;
  const { translationFn } = useCustomTranslation();
  const [places, setPlaces] = useState<ReturnType<typeof arrange>>();
  // The padding that arrange asks for lies inside the measured view, whose size comes from flex,
  // so applying it does not change the measurement and set off another round.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setPlaces(arrange(nativeEvent.layout));
  // This return must stay below the hooks, which have to run in the same order whatever the phase.
  if (play.phase === 'won' || play.phase === 'over') {
    return (
      <View style={styles.card}>
        <Win isRevealed={play.board.used.includes('reveal_answer')} />
      </View>
    );
  }
  // play.index counts from 0 and is shown from 1. Of 5 questions the first has no arrow back and
  // the last, index 4, none forward, so the arrows cannot ask for a question outside the list. The
  // picture is keyed by its question, so the ratio of the last one is not carried over. The arrows
  // sit at start and end, which follow the writing direction.
  return (
    <View style={styles.card}>
      <AppText testID="letters.place" style={styles.place}>
        {`${play.index + 1} / ${questionCount}`}
      </AppText>
      <View onLayout={measure} style={[styles.question, places?.question]}>
        {family.hasPictures ? (
          <QuestionPicture key={question.questionId} question={question} room={places?.picture} />
        ) : (
          <Word
            title={translationFn(family.title)}
            word={question.questionString || translationFn(textKeys.loadingQuestion)}
          />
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
    <SpokenText style={[styles.word, word.length > 10 && styles.longWord]}>{word}</SpokenText>
  </>
);

function QuestionPicture({ question, room }: { question: GameQuestion; room?: Room }) {
  // Holds the usual shape until the picture has loaded. A size of 0 by 0 gives NaN and a width of
  // 0 gives 0; both fall back to 4 / 3, since fit divides by the ratio.
  const [ratio, setRatio] = useState(USUAL_RATIO);
  useAnnouncement(question.questionString);
  return (
    <Picture
      role="img"
      aria-label={question.questionString}
      source={{ uri: question.supportingMedias?.[0]?.cfUrl }}
      resizeMode="contain"
      onLoad={({ width, height }) => setRatio(width / height || USUAL_RATIO)}
      style={[styles.picture, room && fit(room, ratio)]}
    />
  );
}

type ArrowProps = {
  name: 'arrowBack' | 'arrowForward';
  testID: string;
  label: string;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/**
 * The size and colours come after the spread, so they hold whatever the caller passes on.
 */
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
