/*
 * Draws the editor for one question: its text and media, the type of its options, the options, and
 * an explanation of the answer. The state and rules sit in useQuestionDraft, whose result is
 * handed to each part as the editor. Parts read the draft from it and report edits through its
 * methods. Picking media takes two moves: a menu sets the target place, which opens that place's
 * uploader, and the uploaded file is then stored under the same place.
 */
import { useRef, type ComponentRef } from 'react';
import { View, type ScrollView } from 'react-native';
import { useBackKey } from '@/core/navigation/backGuards';
import type { OptionType } from '@/core/services/records/question';
import type { Media } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { ImageUploader } from '@/profile/parts/ImageUploader';
import { QUIZ_PICTURE } from '@/profile/services/shrinkPhoto';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { ConfirmationDialog } from '@/widgets/ConfirmationDialog';
import { Icon } from '@/widgets/Icon';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PopupMenu, type MenuItem } from '@/widgets/PopupMenu';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SectionTitle } from '@/widgets/SectionTitle';
import { questionLimits, type MediaTarget } from '../../rules/authoredQuestion';
import type { QuizDesk } from '../../services/quizDesk';
import { AudioUploader } from './AudioUploader';
import { authoringStyles } from './authoringStyles';
import { CountedField } from './CountedField';
import { FramedPicture } from './FramedPicture';
import { OptionsEditor } from './OptionsEditor';
import { useQuestionDraft, type QuestionDraft } from './useQuestionDraft';

const { maxQuestionLength } = questionLimits;

/** Covers the screen while one question is written. */
export function CreateQuestionUI({ desk }: { desk: QuizDesk }) {
  // Called once here and passed down; a second call in a part would not share this one's React
  // state.
  const editor = useQuestionDraft(desk);
  const { isNew, number } = editor;
  const styles = authoringStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The back key leaves in the same way as the arrow in the bar, and true marks the press as
  // handled.
  useBackKey(() => {
    editor.leave();
    return true;
  });
  const title = translationFn(isNew ? textKeys.addQuestion : textKeys.editQuestion);
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  // The flag is true for the button that goes on to another question and false for the one that
  // finishes. A question of blanks alone counts as missing here.
  function save(isFollowed: boolean) {
    // The complaint about a missing question stands at the top.
    if (!editor.draft.questionString.trim()) scrollView.current?.scrollTo({ y: 0 });
    // Called even when the question is missing, since the complaint comes from the editor and not
    // from the scrolling above.
    editor.save(isFollowed);
  }
  // The left button depends on the question: a new one can be saved and followed by another, while
  // an existing one can be left through Cancel.
  return (
    <View style={styles.cover}>
      <Page
        testID="questionEditor"
        bar={{ title: `${title} (${number})`, onBackPress: editor.leave }}
        foot={
          <PageFoot>
            <PrimaryButton
              testID={isNew ? 'questionEditor.addMore' : 'questionEditor.cancel'}
              look="outlined"
              title={translationFn(isNew ? textKeys.addMore : textKeys.cancel)}
              onPress={isNew ? () => save(true) : editor.leave}
            />
            <PrimaryButton
              testID="questionEditor.save"
              title={translationFn(isNew ? textKeys.create : textKeys.save)}
              onPress={() => save(false)}
            />
          </PageFoot>
        }
      >
        <PageScroll
          // The next question begins at its top.
          key={number}
          ref={scrollView}
          contentContainerStyle={styles.content}
        >
          <QuestionFields editor={editor} />
          <OptionTypes editor={editor} />
          <OptionsEditor editor={editor} />
          <Explanation editor={editor} />
        </PageScroll>
      </Page>
      <Dialogs editor={editor} />
    </View>
  );
}

type EditorProps = { editor: QuestionDraft };

/**
 * Mounts an uploader for each place that can hold media, with only the open one visible. As they
 * stay mounted, what an uploader keeps outside its popup belongs to one place and is not mixed
 * with another's.
 */
function Dialogs({ editor }: EditorProps) {
  return (
    <>
      {editor.places.map((place) => {
        const dialog = {
          modalVisible: editor.isOpen(place),
          // The reported value is not needed: the uploaders are opened by setting a target, so a
          // change coming from them means closing.
          onModalStateChange: () => editor.setTarget(undefined),
        };
        // Bound to its own place rather than to the current target, so a file that arrives after
        // the target has changed still lands where it was meant to go.
        const add = (media: Media) => editor.setMediaAfterUpload(place, media);
        // A place is an object, and React needs text for a key. The place of the question's sound,
        // for example, becomes {"flow":"questionAudio"}.
        const key = JSON.stringify(place);
        return place.flow === 'questionAudio' || place.flow === 'optionAudio' ? (
          <AudioUploader key={key} {...dialog} setAudioAfterUpload={add} />
        ) : (
          <ImageUploader
            key={key}
            {...dialog}
            longestSide={QUIZ_PICTURE}
            setImageAfterUpload={add}
          />
        );
      })}
      <ConfirmationDialog
        confirmationDialogData={editor.dialog}
        onConfirmationDialogDataChange={editor.onDialogClose}
        onConfirmation={editor.onDialogConfirm}
      />
    </>
  );
}

type MenuProps = { items: readonly MenuItem[]; testID: string };

/** Pictures and sounds that go with a text. */
function MediaMenu({ items, testID }: MenuProps) {
  // The caption is not taken from the items: one item reads as image, several as image / audio.
  // Callers should therefore pass the picture first and the sound second. The label lists the real
  // titles.
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <PopupMenu
      testID={testID}
      items={items}
      label={items.map(({ title }) => title).join(', ')}
      style={[authoringStyles(colors).row, { alignSelf: 'flex-start', minHeight: 44 }]}
    >
      <Icon name="cloudUpload" size={20} color={colors.labelsLink} />
      <AppText style={[textStyles(colors).bodyBold, { color: colors.labelsLink }]}>
        {`${translationFn(textKeys.image)}${items.length > 1 ? ` / ${translationFn(textKeys.audio)}` : ''}`}
      </AppText>
    </PopupMenu>
  );
}

function QuestionFields({ editor }: EditorProps) {
  const { draft, setTarget, deleteUploadedImage } = editor;
  const { translationFn } = useCustomTranslation();
  const { questionString, errorState, supportingMedias, audio } = draft;
  // Only the first picture is shown; an empty list gives undefined and so no frame.
  const picture = supportingMedias[0]?.cfUrl;
  // Returns a handler instead of acting, so calling open while the menu is drawn does not yet set
  // a target.
  const open = (flow: 'questionImage' | 'questionAudio') => () => setTarget({ flow });
  // Picture and sound share one spot, and the picture comes first: if the draft has both, the
  // player is not drawn.
  return (
    <View>
      <CountedField
        testID="questionEditor.question"
        label={`${translationFn(textKeys.question)} *`}
        multiline
        value={questionString}
        maxLength={maxQuestionLength}
        error={errorState.questionStringEmpty && translationFn(textKeys.pleaseAddQuestion)}
        onChangeText={editor.onQuestionChange}
      />
      <MediaMenu
        testID="questionEditor.media"
        items={[
          {
            title: translationFn(textKeys.uploadImage),
            icon: 'image',
            onPress: open('questionImage'),
          },
          {
            title: translationFn(textKeys.uploadAudio),
            icon: 'mic',
            onPress: open('questionAudio'),
          },
        ]}
      />
      {picture ? (
        <FramedPicture
          testID="questionEditor.picture"
          address={picture}
          onRemove={() => deleteUploadedImage({ flow: 'questionImage' })}
        />
      ) : audio ? (
        <AudioPlayer key={audio.cfUrl} id={`CreateQuestionUI${audio.cfUrl}`} path={audio.cfUrl} />
      ) : null}
    </View>
  );
}

/**
 * The order here is the order of the buttons.
 */
const optionTypes: [OptionType, TextKey][] = [
  ['text', textKeys.text],
  ['image', textKeys.image],
  ['audio', textKeys.audio],
];

function OptionTypes({ editor }: EditorProps) {
  const colors = useColors();
  const styles = authoringStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Has a colour for each option type, used only on the button of the chosen one.
  const fills = {
    text: colors.shadesOrange,
    image: colors.shadesViolet,
    audio: colors.shadesGoldYellow,
  };
  return (
    <View style={styles.group}>
      <SectionTitle text={translationFn(textKeys.options)} />
      <View style={styles.row}>
        {optionTypes.map(([type, name]) => {
          const isChosen = type === editor.draft.selectedOptionType;
          // The chosen button stays pressable, so the editor may be told of a type that is already
          // selected.
          return (
            <PrimaryButton
              key={type}
              testID={`questionEditor.type.${type}`}
              size="small"
              look={isChosen ? 'filled' : 'outlined'}
              color={isChosen ? fills[type] : undefined}
              title={translationFn(name)}
              onPress={() => editor.onOptionTypeChanges(type)}
              style={styles.share}
            />
          );
        })}
      </View>
    </View>
  );
}

function Explanation({ editor }: EditorProps) {
  const { draft, setTarget, deleteUploadedImage } = editor;
  const styles = authoringStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Upload and removal share this target, so both concern the same picture.
  const target: MediaTarget = { flow: 'answerExplanationImage' };
  // As with the question, only the first picture is shown.
  const picture = draft.answerExplanationMedias[0]?.cfUrl;
  // The field has no complaint text because an explanation may be left out. It shares the length
  // limit of the question.
  return (
    <View style={styles.group}>
      <SectionTitle text={translationFn(textKeys.answerExplanationOptional)} />
      <CountedField
        testID="questionEditor.explanation"
        label={translationFn(textKeys.answerExplanation)}
        multiline
        value={draft.answerExplanation}
        maxLength={maxQuestionLength}
        onChangeText={editor.onExplanationChange}
      />
      <MediaMenu
        testID="questionEditor.explanationMedia"
        items={[
          {
            title: translationFn(textKeys.uploadImage),
            icon: 'image',
            onPress: () => setTarget(target),
          },
        ]}
      />
      {picture ? (
        <FramedPicture
          testID="questionEditor.explanationPicture"
          address={picture}
          onRemove={() => deleteUploadedImage(target)}
        />
      ) : null}
    </View>
  );
}
