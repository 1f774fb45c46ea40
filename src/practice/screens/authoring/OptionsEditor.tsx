/*
 * Draws the options of the question that is being written and hands the author's edits back to its
 * editor. The draft comes in through `editor`, which is passed on to each option; no state is kept
 * here, so a tap calls a method of the editor and the changed draft comes back as props. The
 * selected option type decides which of three forms is drawn, for text, picture or sound. All
 * three share the tick. Indexes given to the editor count from 0, while labels and test ids count
 * from 1.
 */
import { StyleSheet, View } from 'react-native';
import { practiceQuizzesImages } from '@/assets/images/practiceQuizzes';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { getOptionError, questionLimits, type AuthoredOption } from '../../rules/authoredQuestion';
import { authoringStyles } from './authoringStyles';
import { CountedField } from './CountedField';
import { RemoveButton } from './FramedPicture';
import type { QuestionDraft } from './useQuestionDraft';

type Props = { editor: QuestionDraft };

/** The answers to choose from; those with a tick are right. */
export function OptionsEditor({ editor }: Props) {
  const { draft, onAddMoreOption } = editor;
  const colors = useColors();
  const styles = authoringStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { options, selectedOptionType } = draft;
  // Worked out anew from the whole draft at each drawing, so the alert goes away as soon as an
  // edit puts the options right.
  const error = getOptionError(draft);
  // At the minimum no option may be deleted. The rule is passed down as a flag, and the option
  // forms leave out the delete button when it is false.
  const mayRemove = options.length > questionLimits.minOptions;
  // All options of a question have the same type, so the form is chosen once for the list. The
  // three forms are declared at module level and keep their identity between drawings; made inside
  // this function, they would be mounted afresh each time and a text field would lose its focus
  // while the author types.
  const Option = { text: TextOption, image: ImageOption, audio: AudioOption }[selectedOptionType];
  return (
    <View style={styles.group}>
      <View style={selectedOptionType === 'image' ? optionStyles(colors).grid : styles.group}>
        {options.map((option, index) => (
          <Option key={index} {...{ editor, option, index, mayRemove }} />
        ))}
      </View>
      {error ? (
        <AppText role="alert" testID="questionEditor.optionError" style={styles.error}>
          {translationFn(error)}
        </AppText>
      ) : null}
      {options.length < questionLimits.maxOptions ? (
        <PrimaryButton
          testID="questionEditor.addOption"
          size="small"
          look="outlined"
          icon="add"
          title={translationFn(textKeys.addOption)}
          onPress={onAddMoreOption}
        />
      ) : null}
    </View>
  );
}

/**
 * What each form of option gets. The index is the option's place in the draft and its only
 * identity here, so it is valid just until an option before it is removed.
 */
type OptionProps = Props & { option: AuthoredOption; index: number; mayRemove: boolean };

/**
 * A checkbox rather than a radio button, because it toggles one option without a word about the
 * others. The label carries the number, so that a screen reader can tell the ticks apart: index 0
 * is read as 1.
 */
function CorrectMark({ editor, option, index }: OptionProps) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const { isCorrectOption } = option;
  return (
    <Tappable
      role="checkbox"
      aria-checked={isCorrectOption}
      label={`${translationFn(textKeys.correctOption)} ${index + 1}`}
      testID={`questionEditor.correct.${index + 1}`}
      onPress={() => editor.onCorrectOptionChange(index)}
      style={optionStyles(colors).mark}
    >
      <Icon
        name={isCorrectOption ? 'checkCircle' : 'radioButtonUnchecked'}
        size={28}
        color={isCorrectOption ? colors.labelsGreen : colors.iconsSecondary}
      />
    </Tappable>
  );
}

/**
 * Deletes the whole option at once, without a question first. The callers draw it only while more
 * than the minimum of options is left.
 */
function DeleteButton({ editor, index }: Pick<OptionProps, 'editor' | 'index'>) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <ImageButton
      testID={`questionEditor.remove.${index + 1}`}
      label={`${translationFn(textKeys.remove)} ${index + 1}`}
      imageSource={<Icon name="delete" />}
      tintColor={colors.labelsRed}
      buttonSize={44}
      onPress={() => editor.onDeleteOption(index)}
    />
  );
}

function TextOption(props: OptionProps) {
  const { editor, option, index, mayRemove } = props;
  const styles = optionStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.row}>
      <CorrectMark {...props} />
      <View style={styles.field}>
        <CountedField
          testID={`questionEditor.option.${index + 1}`}
          label={`${translationFn(textKeys.addYourOptionHere)} *`}
          value={option.optionString}
          maxLength={questionLimits.maxOptionLength}
          onChangeText={(text) => editor.onOptionTextChanges(index, text)}
        />
      </View>
      {mayRemove ? <DeleteButton editor={editor} index={index} /> : null}
    </View>
  );
}

/**
 * Has two states. Without an address it is a dashed box that opens the upload for this option;
 * with one it shows the picture, and the box can no longer be pressed to choose another until the
 * picture is removed.
 */
function ImageOption(props: OptionProps) {
  const { editor, option, index, mayRemove } = props;
  const colors = useColors();
  const styles = optionStyles(colors);
  const { translationFn } = useCustomTranslation();
  const address = option.optionSupportingMedia.cfUrl;
  // Names the place that the file is for. It is a new object at each drawing, which does no harm
  // because the editor compares targets by their content.
  const target = { flow: 'optionImage', optionIndex: index } as const;
  // The same corner button does two things. With a picture it asks first and then takes away the
  // picture; on an empty box it deletes the option. So the button is drawn for a picture even at
  // the minimum of options, but for an empty box only above it.
  const remove = () =>
    address ? editor.deleteUploadedImage(target) : editor.onDeleteOption(index);
  return (
    <View style={styles.cell}>
      <CorrectMark {...props} />
      <View style={styles.box}>
        {address ? (
          <Picture source={{ uri: address }} resizeMode="contain" style={styles.fill} />
        ) : (
          <Tappable
            testID={`questionEditor.option.${index + 1}`}
            onPress={() => editor.setTarget(target)}
            style={[authoringStyles(colors).dashed, styles.adding]}
          >
            <Picture source={practiceQuizzesImages.imgAddImage} style={styles.addPicture} />
            <AppText style={textStyles(colors).captionBold}>
              {`${translationFn(textKeys.addImage)} *`}
            </AppText>
          </Tappable>
        )}
        {address || mayRemove ? (
          <RemoveButton testID={`questionEditor.remove.${index + 1}`} onPress={remove} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * Here the delete button takes away the option together with its sound, unlike the picture form,
 * whose button first empties the box.
 */
function AudioOption(props: OptionProps) {
  const { editor, option, index, mayRemove } = props;
  const colors = useColors();
  const styles = optionStyles(colors);
  const { translationFn } = useCustomTranslation();
  // An option may have no audio at all, hence the `?.`. The address is also the key of the player
  // below, so a different sound gets a freshly mounted player instead of one that still holds the
  // state of the last.
  const address = option.optionAudio?.cfUrl;
  return (
    <View style={styles.row}>
      <CorrectMark {...props} />
      <View style={styles.field}>
        {address ? (
          <AudioPlayer key={address} id={`CreateQuestionUI${address}`} path={address} />
        ) : (
          <PrimaryButton
            testID={`questionEditor.option.${index + 1}`}
            look="outlined"
            icon="mic"
            title={`${translationFn(textKeys.addAudio)} *`}
            onPress={() => editor.setTarget({ flow: 'optionAudio', optionIndex: index })}
            style={{ borderStyle: 'dashed' }}
          />
        )}
      </View>
      {mayRemove ? <DeleteButton editor={editor} index={index} /> : null}
    </View>
  );
}

/**
 * Two cells of 47.5% fill 95% of the grid, so the third wraps to the next line and the remaining
 * 5% is the gap between the columns. The square box comes from the aspect ratio, and `fill` needs
 * that size for its percentages.
 */
const optionStyles = stylesFor(() =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
    mark: { width: 44, height: 56, alignItems: 'center', justifyContent: 'center' },
    field: { flex: 1 },
    grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 },
    cell: { flexDirection: 'row', alignItems: 'center', width: '47.5%' },
    box: { flex: 1, maxWidth: 120, aspectRatio: 1 },
    adding: { flex: 1, padding: 4 },
    addPicture: { width: 44, height: 44 },
    fill: { width: '100%', height: '100%', borderRadius: 12 },
  }),
);
