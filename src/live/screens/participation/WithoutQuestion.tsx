/*
 * Fills the screen while no question can be shown: a loader during the stage 'loading', otherwise
 * a message with a button to go back. Both ways out call the same leave function.
 */
import { StyleSheet } from 'react-native';
import { quizImages } from '@/assets/images/quiz';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { EmptyState } from '@/widgets/EmptyState';
import { LoaderScreen } from '@/widgets/LoaderScreen';
import { Page } from '@/widgets/page/Page';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { Stage } from '../../services/play/play';

type Props = { stage: Stage; isKnockout: boolean; leave: () => void };

/** Before the first question, and when there is none to come. */
export const WithoutQuestion = (props: Props) => (
  <Page>
    {props.stage === 'loading' ? (
      <LoaderScreen isLoading onLeave={props.leave} />
    ) : (
      <NothingToPlay {...props} />
    )}
  </Page>
);

function NothingToPlay({ stage, isKnockout, leave }: Props) {
  const { translationFn } = useCustomTranslation();
  const { contentNotFound, knockoutCompletedMessage, youHaveBeenKnockedOutMessage } = textKeys;
  const isOut = stage === 'wasKnockedOut';
  // Matters only in a knockout quiz: whoever was knocked out reads that, and any other stage reads
  // that the knockout is over. Other quizzes get the text for missing content whatever the stage,
  // while the picture depends on the stage alone.
  const knockoutText = isOut ? youHaveBeenKnockedOutMessage : knockoutCompletedMessage;
  return (
    <EmptyState
      testID="play.out"
      text={translationFn(isKnockout ? knockoutText : contentNotFound)}
      picture={isOut ? quizImages.imgFace3 : undefined}
      style={styles.whole}
    >
      <PrimaryButton testID="play.leave" title={translationFn(textKeys.goBack)} onPress={leave} />
    </EmptyState>
  );
}

/**
 * Lets the message take the full height of the page.
 */
const styles = StyleSheet.create({ whole: { flex: 1 } });
