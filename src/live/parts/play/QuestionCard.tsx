/*
 * Shows one question in a scroll view: its text, plain or revealed over time, then an audio player
 * or else the picture part, then the caller's children. The scroll view stays mounted from one
 * question to the next, whereas the revealed text, the clip and the picture are keyed by the
 * question's id and begin anew. useFreshScrolling belongs to this split, since a lasting view
 * would carry its scroll position over.
 */
import { memo, useLayoutEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type { Question } from '@/core/services/records/question';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { NextFrame } from '@/widgets/NextFrame';
import { useIsLow } from '@/widgets/page/useIsLow';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { QuestionPicture } from './QuestionPicture';
import { RevealedText } from './RevealedText';
import type { QuestionTimes } from '../../rules/questionTimes';
import { cardStyles } from './cardStyles';

type Props = {
  question: Question;
  times: QuestionTimes;
  /** What the player has built so far. */
  children?: ReactNode;
};

/** The question itself: text, then its clip or its picture. Answers do not draw it again. */
export const QuestionCard = memo(function QuestionCard(props: Props) {
  const { question, times, children } = props;
  const { audio, questionId, questionString = '', questionTypes, supportingMedias } = question;
  const colors = useColors();
  const styles = cardStyles(colors);
  const hasMore = Boolean(audio || supportingMedias?.length || children);
  // A text of 90 characters with nothing below it keeps the plain style; 91 characters, or any
  // clip, media or children, make it crowded. A low window alone does not: isLow only picks which
  // of the two crowded styles applies.
  const isCrowded = hasMore || questionString.length > 90;
  const isLow = useIsLow();
  const scrolling = useFreshScrolling(questionId);
  useAnnouncement(questionString);
  const textStyle = [
    styles.question,
    isCrowded && (isLow ? styles.lowQuestion : styles.longQuestion),
  ];
  // Audio takes precedence: with a clip the picture part is not rendered, even if the question has
  // supporting media.
  return (
    <ScrollView
      {...scrolling}
      nestedScrollEnabled
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, isLow && styles.lowContent]}
    >
      {questionTypes?.includes('text_reveal') ? (
        <RevealedText
          key={`text ${questionId}`}
          text={questionString}
          times={times}
          style={textStyle}
        />
      ) : (
        <AppText testID="play.question" style={textStyle}>
          {questionString}
        </AppText>
      )}
      {audio ? (
        <View key={questionId} style={styles.audio}>
          <NextFrame>
            <AudioPlayer
              id={`play ${questionId}`}
              path={audio.cfUrl}
              ink={colors.nonAdaptableDarkText}
            />
          </NextFrame>
        </View>
      ) : (
        <QuestionPicture key={questionId} question={question} times={times} />
      )}
      {children}
    </ScrollView>
  );
});

/** The next question begins at its top, although the view stays and may have been scrolled. */
function useFreshScrolling(questionId: string) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, so that scrolling does not render the card again.
  const hasScrolled = useRef(false);
  // A layout effect runs before the new question is painted, so it is not seen at the old position
  // first. On mount the flag is still false and nothing is scrolled.
  useLayoutEffect(() => {
    if (hasScrolled.current) ref.current?.scrollTo({ y: 0, animated: false });
    // Cleared for the next question. If the jump itself reports a scroll and sets the flag again,
    // that costs no more than a needless jump to 0 later.
    hasScrolled.current = false;
  }, [questionId]);
  const onScroll = () => {
    hasScrolled.current = true;
  };
  // Only the fact of scrolling counts, not the position, so sparse events are enough.
  return { ref, onScroll, scrollEventThrottle: 100 };
}
