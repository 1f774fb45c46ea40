/*
 * Draws the questions of a level as a wrapping grid of tiles, with a line of progress above them
 * once the level has begun. Until there are questions, AbsentState takes the place of the grid and
 * gets the phase and the retry handler. A family with pictures gets picture tiles, another gets
 * the words themselves; a solved tile is faded and ticked but can still be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { GamePage } from '@/quiz/parts/ladder/GamePage';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { PageScroll } from '@/widgets/page/PageScroll';
import { Tappable } from '@/widgets/Tappable';
import type { LetterFamily } from '../../services/families';
import { isSolved, type GameQuestion } from '../../services/gameService';
import type { LevelQuestions } from '../../services/openLevel';

type Props = {
  family: LetterFamily;
  level?: LevelQuestions;
  phase: LoadedPhase;
  onRetry: () => void;
  /**
   * The index counts from 0, while the number on a tile counts from 1.
   */
  onQuestionPress: (index: number) => void;
};

export function QuestionGridUI({ family, level, phase, onRetry, onQuestionPress }: Props) {
  const { translationFn } = useCustomTranslation();
  // A missing level and one with an empty list are treated alike: both end in AbsentState.
  const { questions = [], hasBegun } = level ?? {};
  return (
    <GamePage header={{ gameName: translationFn(family.title) }}>
      {questions.length === 0 ? (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      ) : (
        <PageScroll contentContainerStyle={styles.content}>
          {hasBegun ? <ProgressLine questions={questions} /> : null}
          <View style={styles.tiles}>
            {questions.map((question, index) => (
              <QuestionTile
                key={question.questionId}
                hasPicture={family.hasPictures}
                question={question}
                number={index + 1}
                onPress={() => onQuestionPress(index)}
              />
            ))}
          </View>
        </PageScroll>
      )}
    </GamePage>
  );
}

/**
 * Counts anew from the questions on each render: 3 solved out of 10 reads 3/10 and the word for
 * completed.
 */
function ProgressLine({ questions }: { questions: readonly GameQuestion[] }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <AppText
      testID="grid.progress"
      style={[textStyles(colors).subHeadlineBold, { color: colors.nonAdaptableLightText }]}
    >
      {`${questions.filter(isSolved).length}/${questions.length} ${translationFn(textKeys.completed)}`}
    </AppText>
  );
}

type TileProps = {
  hasPicture: boolean;
  question: GameQuestion;
  number: number;
  onPress: () => void;
};

/**
 * The label is built from parts that may be empty lists, which flat() drops without leaving a
 * double space: a solved picture tile 3 becomes 3 and the word for completed. The text of the
 * question is left out of a picture tile's label, so such a tile is known by its number.
 */
function QuestionTile({ hasPicture, question, number, onPress }: TileProps) {
  const { questionString, supportingMedias } = question;
  const isDone = isSolved(question);
  const { translationFn } = useCustomTranslation();
  const state = isDone ? [translationFn(textKeys.completed)] : [];
  return (
    <Tappable
      testID={`grid.question.${number}`}
      label={[number, hasPicture ? [] : questionString, state].flat().join(' ')}
      onPress={onPress}
      style={[styles.tile, hasPicture ? styles.pictureTile : styles.wordTile]}
    >
      {hasPicture ? (
        <Picture
          source={{ uri: supportingMedias?.[0]?.cfUrl }}
          resizeMode="cover"
          style={[styles.picture, isDone && styles.solved]}
        />
      ) : (
        <AppText style={[styles.word, isDone && styles.solvedWord]}>{questionString}</AppText>
      )}
      {isDone ? <Picture source={generalImages.icTick} style={styles.tick} /> : null}
    </Tappable>
  );
}

/**
 * Two tiles of 45% share a row and grow into what is left, since a third would not fit. The
 * maxWidth keeps a lone last tile from stretching over the whole row.
 */
const styles = StyleSheet.create({
  absent: { flex: 1 },
  content: { gap: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    maxWidth: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
  },
  pictureTile: { height: 150, backgroundColor: '#FFFFFF' },
  wordTile: { height: 100, padding: 8, backgroundColor: '#2B3A42' },
  picture: { width: '100%', height: '100%' },
  word: {
    fontFamily: 'Urbanist-Bold',
    fontSize: 20,
    color: '#FFFFFF',
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  solved: { opacity: 0.3 },
  // It can still be read.
  solvedWord: { opacity: 0.6 },
  tick: { position: 'absolute', top: 8, right: 8, width: 35, height: 35 },
});
