/*
 * Draws the draft of a quiz as one list: thumbnail and summary in the header, a card for each
 * question, and the button for the next question in the footer. It keeps no copy of the draft;
 * edits and deletions go up through the callbacks with the question's index, and the result comes
 * back as a new `draft`. The cards are memoised, so the callbacks that reach them are made stable
 * first.
 */
import { memo, useDeferredValue } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { GrowingList } from '@/widgets/GrowingList';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SectionTitle } from '@/widgets/SectionTitle';
import type { AuthoredOption, AuthoredQuestion } from '../../rules/authoredQuestion';
import type { QuizDraft } from '../../rules/quizDraft';
import { authoringStyles } from './authoringStyles';
import { FramedPicture } from './FramedPicture';

type Props = {
  draft: QuizDraft;
  onEditDetails: () => void;
  onAddQuestion: () => void;
  onEditQuestion: (index: number) => void;
  onDeleteQuestion: (index: number) => void;
};

/** The quiz so far, and the way to its next question. */
export function AddQuestionsUI(props: Props) {
  const { questions, thumbnail } = props.draft;
  const styles = authoringStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Without a stable identity, a parent that passes inline functions would make the memo of the
  // cards useless, and each change of the draft would redraw them all.
  const onEdit = useStableCallback(props.onEditQuestion);
  const onDelete = useStableCallback(props.onDeleteQuestion);
  // In a browser the list holds all of them: the others are drawn behind the first.
  const isWhole = useDeferredValue(true, false);
  // The first render takes at most ten questions, and the deferred one that follows takes the
  // rest. The cut is made from the start, so the indexes given out below are already those of the
  // full draft. A draft of 12 shows 0 to 9 first, then 0 to 11.
  const shown = isWhole ? questions : questions.slice(0, 10);
  return (
    <GrowingList
      items={shown.map((question, index) => ({ _id: `${index}`, question, index }))}
      rowHeight={330}
      contentContainerStyle={[column, { paddingHorizontal: 16, paddingTop: 12 }]}
      header={
        <View style={[styles.content, { paddingBottom: 20 }]}>
          {thumbnail ? (
            <FramedPicture testID="createQuiz.thumbnail" address={thumbnail.cfUrl} />
          ) : null}
          <Summary {...props} />
          {questions.length > 0 ? <SectionTitle text={translationFn(textKeys.questions)} /> : null}
        </View>
      }
      renderItem={({ question, index }) => (
        <View style={{ paddingBottom: 20 }}>
          <QuestionCard question={question} index={index} onEdit={onEdit} onDelete={onDelete} />
        </View>
      )}
      footer={<NextQuestion {...props} />}
    />
  );
}

/**
 * Gets all the props because the footer spreads them, but needs just the one callback.
 */
function NextQuestion({ onAddQuestion }: Props) {
  const colors = useColors();
  const { bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={authoringStyles(colors).content}>
      <PrimaryButton
        testID="createQuiz.addQuestion"
        look="outlined"
        icon="add"
        title={translationFn(textKeys.addQuestions).toUpperCase()}
        onPress={onAddQuestion}
        style={{ borderStyle: 'dashed' }}
      />
      <AppText style={[bodyMedium, labelsSecondary, { textAlign: 'center' }]}>
        {translationFn(textKeys.quizCreationNote)}
      </AppText>
    </View>
  );
}

function Summary({ draft, onEditDetails }: Props) {
  const colors = useColors();
  const styles = authoringStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Pairs of label and value, drawn in this order. The duration is a number in the draft and
  // becomes a string here so that all values share one type; the label's key also serves as the
  // React key, so a label must not occur twice.
  const facts: [TextKey, string][] = [
    [textKeys.quizTitle, draft.title],
    [textKeys.quizDescription, draft.description],
    [textKeys.quizDurationInMinutes, String(draft.duration)],
  ];
  return (
    <View testID="createQuiz.summary" style={[styles.card, styles.row]}>
      <View style={[styles.share, styles.group]}>
        {facts.map(([name, value]) => (
          <View key={name.key}>
            <AppText style={[text.captionMedium, text.labelsSecondary]}>
              {translationFn(name)}
            </AppText>
            <AppText style={text.bodyBold}>{value}</AppText>
          </View>
        ))}
      </View>
      <EditButton testID="createQuiz.editDetails" onPress={onEditDetails} />
    </View>
  );
}

/**
 * Shared by the summary and the question cards. The picture has no text of its own, so the
 * translated label is what names the button.
 */
function EditButton({ onPress, testID }: { onPress: () => void; testID: string }) {
  const { translationFn } = useCustomTranslation();
  return (
    <ImageButton
      testID={testID}
      label={translationFn(textKeys.edit)}
      imageSource={<Icon name="edit" />}
      buttonSize={44}
      onPress={onPress}
    />
  );
}

type CardProps = {
  question: AuthoredQuestion;
  index: number;
  /** Both should stay the same: the cards are drawn anew with them. */
  onEdit: (index: number) => void;
  onDelete: (index: number) => void;
};

/**
 * Redrawn when one of its props changes identity, so an edit should replace the question's object
 * rather than mutate it. Deleting a question moves the later ones up: they get a new index, and
 * since the list ids are indexes too, a mounted card can be handed another question. The audio
 * players are therefore keyed by their address, which gives a different recording a new player.
 */
const QuestionCard = memo(function Card({ question, index, onEdit, onDelete }: CardProps) {
  // Counted from 1 for the title and the test ids, while the callbacks get the index from 0: the
  // first card reads "Q1." and calls onEdit(0).
  const number = index + 1;
  const colors = useColors();
  const styles = authoringStyles(colors);
  const own = cardStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { questionString, supportingMedias, audio, options, selectedOptionType } = question;
  // A card shows the first of the supporting media and leaves out any others. The audio gets its
  // turn only when there is no such picture.
  const picture = supportingMedias[0]?.cfUrl;
  // Picture options are small squares that wrap in a row; the other kinds are stacked below one
  // another.
  const isOfPictures = selectedOptionType === 'image';
  return (
    <View testID={`createQuiz.question.${number}`} style={styles.card}>
      <AppText style={[textStyles(colors).subHeadlineBold, own.text]}>
        {`Q${number}. ${questionString}`}
      </AppText>
      {picture ? (
        <Picture source={{ uri: picture }} resizeMode="contain" style={own.picture} />
      ) : audio ? (
        <AudioPlayer key={audio.cfUrl} id={`AddQuestionsUI${number}`} path={audio.cfUrl} />
      ) : null}
      <View style={isOfPictures ? own.pictures : styles.group}>
        {options.map((option, at) => (
          <Option key={at} option={option} number={at + 1} id={`${number} ${at}`} />
        ))}
      </View>
      <View style={own.actions}>
        <EditButton testID={`createQuiz.question.${number}.edit`} onPress={() => onEdit(index)} />
        <ImageButton
          testID={`createQuiz.question.${number}.delete`}
          label={translationFn(textKeys.delete)}
          imageSource={<Icon name="delete" />}
          buttonSize={44}
          tintColor={colors.labelsRed}
          onPress={() => onDelete(index)}
        />
      </View>
    </View>
  );
});

/**
 * `number` counts from 1 and is shown before a text option. `id` joins the question's number and
 * the option's position from 0 with a space: the third option of question 2 has "2 2". The space
 * keeps "1 11" and "11 1" apart, and also keeps an option's player id different from that of the
 * question itself.
 */
type OptionProps = { option: AuthoredOption; number: number; id: string };

function Option({ option, number, id }: OptionProps) {
  const colors = useColors();
  const styles = cardStyles(colors);
  const { optionString, optionAudio, optionSupportingMedia, isCorrectOption } = option;
  const picture = optionSupportingMedia.cfUrl;
  // False for a wrong option, which React Native skips in a style array. For a right one it stands
  // last in the array, so its border colour replaces the neutral one.
  const look = isCorrectOption && styles.correct;
  // The option's content decides how it is drawn, not the question's `selectedOptionType`: a
  // picture comes first, then audio, and text is what remains. An option with both a picture and a
  // text shows just the picture.
  if (picture) {
    return (
      <View style={[styles.pictureOption, look]}>
        <Picture source={{ uri: picture }} resizeMode="contain" style={styles.fill} />
        {isCorrectOption ? <RightMark style={styles.corner} /> : null}
      </View>
    );
  }
  return (
    <View style={[styles.option, look]}>
      <View style={styles.optionContent}>
        {optionAudio ? (
          <AudioPlayer
            key={optionAudio.cfUrl}
            id={`AddQuestionsUI${id}`}
            path={optionAudio.cfUrl}
          />
        ) : (
          <AppText style={textStyles(colors).bodySemiBold}>{`${number}. ${optionString}`}</AppText>
        )}
      </View>
      {isCorrectOption ? <RightMark /> : null}
    </View>
  );
}

/**
 * The icon is announced as one image with a translated label, so that the right answer can be told
 * without seeing the green. `style` is there for picture options, which pin the mark to a corner;
 * in a text or audio row it simply follows the content.
 */
function RightMark({ style }: { style?: StyleProp<ViewStyle> }) {
  const { labelsGreen } = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <View accessible role="img" aria-label={translationFn(textKeys.correctOption)} style={style}>
      <Icon name="checkCircle" size={22} color={labelsGreen} />
    </View>
  );
}

/**
 * A picture option is 100 wide including 4 of padding and 2 of border on either side, which leaves
 * 88 for the picture itself. `corner` takes the mark out of the flow, so it lies over the picture
 * without shrinking it, and `end` instead of `right` lets it change sides in right-to-left
 * layouts. In `option`, the flexible content takes the spare width and pushes the mark to the far
 * edge.
 */
const cardStyles = stylesFor((colors) =>
  StyleSheet.create({
    text: { lineHeight: 22 },
    picture: { width: 150, aspectRatio: 16 / 9, borderRadius: 10 },
    pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
    pictureOption: {
      width: 100,
      height: 100,
      padding: 4,
      borderRadius: 12,
      borderWidth: 2,
      borderColor: colors.separatorNonOpaque,
    },
    fill: { width: '100%', height: '100%' },
    corner: { position: 'absolute', top: 4, end: 4 },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      padding: 12,
      borderRadius: 12,
      borderWidth: 1.5,
      borderColor: colors.separatorNonOpaque,
    },
    optionContent: { flex: 1 },
    correct: { borderColor: colors.shadesGreen, backgroundColor: colors.shadowsGreenSmoothShadow },
    actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  }),
);
