/*
 * Draws one reviewed question as a card: its text, its picture or sound, the player's answer and,
 * where they exist, an explanation and the lifeline figures. The card keeps no state of its own; a
 * press on the chip or on the picture goes up through a callback, so the parent holds the dialog
 * and the image viewer. The whole reviewed record is handed on to the media and answer parts,
 * while the card reads its texts from the plain question nested inside it.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { conditionalString } from '@/core/config/conditionalString';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { hasSeveralAnswers } from '../../rules/optionMark';
import type { ReviewedQuestion } from '../../rules/responseQuiz';
import { LifelineAnalytics } from './LifelineAnalytics';
import { QuestionAnswerResponse } from './QuestionAnswerResponse';
import { questionResponseStyles } from './questionResponseStyles';

type Props = {
  question: ReviewedQuestion;
  /** From 1. */
  number: number;
  /** How all players fared: "<question id>:answeredCorrectlyCount" … */
  analytics?: Readonly<Record<string, number>>;
  /**
   * Takes no question, so one explanation can serve whichever card was pressed.
   */
  onShowModal: () => void;
  /**
   * Receives the same address that the small picture is drawn from.
   */
  openImageViewerModal: (address: string) => void;
};

/** One question with the player's answer beside the right one. */
export const QuestionResponseCard = memo(function QuestionCard(props: Props) {
  // Two levels share a name here: `reviewed` is the record that the rules and the answer part
  // expect, and the inner `question` holds the texts and media. Passing the inner one to
  // `hasSeveralAnswers` would be the wrong shape.
  const { question: reviewed, number, analytics, openImageViewerModal } = props;
  const { question } = reviewed;
  const colors = useColors();
  const styles = questionResponseStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A missing or empty type counts as basic, so a question is marked as flipped when it names some
  // other type. The same flag also keeps the lifeline figures off such a card, even when analytics
  // were passed.
  const isFlip =
    (question.classificationType || conditionalString.basic) !== conditionalString.basic;
  return (
    <View testID={`response.question.${number}`} style={styles.card}>
      {isFlip ? (
        <AppText style={styles.flip}>
          {`${translationFn(textKeys.flip)} ${translationFn(textKeys.question)}`}
        </AppText>
      ) : null}
      <AppText style={[text.subHeadlineBold, styles.text]}>
        {`Q${number}. ${question.questionString}`}
      </AppText>
      {hasSeveralAnswers(reviewed) ? <SeveralAnswers onPress={props.onShowModal} /> : null}
      <QuestionMedia question={reviewed} openImageViewerModal={openImageViewerModal} />
      <QuestionAnswerResponse question={reviewed} openImageViewerModal={openImageViewerModal} />
      {question.answerExplanation ? (
        <View style={styles.explanation}>
          <AppText style={text.bodyBold}>{translationFn(textKeys.answerExplanation)}</AppText>
          <AppText style={[text.bodyRegular, text.labelsSecondary, styles.text]}>
            {question.answerExplanation}
          </AppText>
        </View>
      ) : null}
      {analytics && !isFlip ? (
        <LifelineAnalytics analytics={analytics} questionId={question.questionId} />
      ) : null}
    </View>
  );
});

/**
 * A chip that explains itself on a press. The hit slop widens the touch area by 10 on every side
 * without changing the layout.
 */
function SeveralAnswers({ onPress }: { onPress: () => void }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <Tappable
      testID="response.severalAnswers"
      hitSlop={10}
      onPress={onPress}
      style={questionResponseStyles(colors).chip}
    >
      <AppText style={textStyles(colors).captionSemiBold}>
        {translationFn(textKeys.multipleAnswers)}
      </AppText>
      <Icon name="info" size={16} />
    </Tappable>
  );
}

type MediaProps = Pick<Props, 'question' | 'openImageViewerModal'>;

/** A question shows a picture or plays a sound, never both. */
function QuestionMedia({ question: { question }, openImageViewerModal }: MediaProps) {
  // Hooks run before the early return below, so their order is the same whether or not there is a
  // picture.
  const styles = questionResponseStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Looks at the first media entry alone. A missing list, an empty list and an entry without an
  // address all end as undefined, and then the sound gets its turn.
  const picture = question.supportingMedias?.[0]?.cfUrl;
  const { questionId, audio } = question;
  // The picture goes first: where a question carries both, its sound is not rendered.
  if (picture) {
    return (
      <Tappable
        testID="response.picture"
        label={translationFn(textKeys.image)}
        onPress={() => openImageViewerModal(picture)}
        style={styles.picture}
      >
        <Picture source={{ uri: picture }} resizeMode="contain" style={styles.fill} />
      </Tappable>
    );
  }
  // The id doubles as the React key, so another question mounts a new player instead of reusing
  // one that may hold the former sound. Question 7 gives "QuestionResponseUI7".
  const id = `QuestionResponseUI${questionId}`;
  return audio?.cfUrl ? <AudioPlayer key={id} id={id} path={audio.cfUrl} /> : null;
}
