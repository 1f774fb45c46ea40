/*
 * Shows the question in a scrolling card, with type that shrinks when room is short. A question of
 * the kind 'text_reveal' hands its text and times to a component of its own; others show the text
 * whole. The memo holds only while each prop is the same object, so children made anew by the
 * parent do draw the card again.
 */
import { memo, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { Question } from '@/core/services/records/question';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '../../parts/AudioPlayer';
import { QuestionPicture } from '../../parts/play/QuestionPicture';
import { RevealedText } from '../../parts/play/RevealedText';
import type { QuestionTimes } from '../../rules/questionTimes';
import { cardStyles } from './cardStyles';

type Props = {
  question: Question;
  times: QuestionTimes;
  /** There is little room. */
  isLow: boolean;
  /** What the player has built so far. */
  children?: ReactNode;
};

/** The question itself: text, then its clip or its picture. Answers do not draw it again. */
export const QuestionCard = memo(function QuestionCard(props: Props) {
  const { question, times, isLow, children } = props;
  const { audio, questionId, questionString, questionTypes, supportingMedias } = question;
  const colors = useColors();
  const styles = cardStyles(colors);
  // Any one reason is enough: 90 characters still get the large type, 91 do not. A missing or
  // empty list of media counts as none.
  const isCrowded = isLow || questionString.length > 90 || Boolean(supportingMedias?.length);
  // The smaller style comes last so that it overrides the first; a false entry is ignored.
  const textStyle = [styles.question, isCrowded && styles.longQuestion];
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {questionTypes?.includes('text_reveal') ? (
        <RevealedText text={questionString} times={times} style={textStyle} />
      ) : (
        <AppText testID="play.question" style={textStyle}>
          {questionString}
        </AppText>
      )}
      {audio ? (
        <AudioPlayer
          id={`play ${questionId}`}
          path={audio.cfUrl}
          ink={colors.nonAdaptableDarkText}
          style={styles.audio}
        />
      ) : (
        <QuestionPicture question={question} times={times} />
      )}
      {children}
    </ScrollView>
  );
});
