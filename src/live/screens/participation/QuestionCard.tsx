import { memo } from 'react';
import { ScrollView } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '../../parts/AudioPlayer';
import { JumbleAnswerSlots } from '../../parts/play/JumbleWords';
import { QuestionPicture } from '../../parts/play/QuestionPicture';
import { RevealedText } from '../../parts/play/RevealedText';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { cardStyles } from './cardStyles';

type Props = {
  /** There is little room. */
  isLow: boolean;
  question: QuestionInPlay;
  resetSelectedJumbleWordSequence: () => void;
};

/** The question itself: text, then its clip or its picture. */
export const QuestionCard = memo(function QuestionCard(props: Props) {
  const { question, isLow } = props;
  const { audio, questionId, questionString, questionTypes, supportingMedias } = question.question;
  const { task, times } = question;
  const styles = cardStyles(useColors());
  const isCrowded = isLow || questionString.length > 90 || Boolean(supportingMedias?.length);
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
        <AudioPlayer id={`play ${questionId}`} path={audio.cfUrl} style={styles.audio} />
      ) : (
        <QuestionPicture question={question} />
      )}
      {task.kind === 'jumble' ? (
        <JumbleAnswerSlots
          question={question}
          task={task}
          isRevealed={false}
          resetSelectedJumbleWordSequence={props.resetSelectedJumbleWordSequence}
        />
      ) : null}
    </ScrollView>
  );
});
