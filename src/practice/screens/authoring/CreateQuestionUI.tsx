import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBackKey } from '@/core/navigation/backGuards';
import { useNewest } from '@/core/kit/useNewest';
import type { OptionType } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { ImageUploader } from '@/profile/parts/ImageUploader';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { AudioPlayer } from '@/widgets/audio/AudioPlayer';
import { ConfirmationDialog } from '@/widgets/ConfirmationDialog';
import { Icon } from '@/widgets/Icon';
import { PopupMenu, type MenuItem } from '@/widgets/PopupMenu';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SectionTitle } from '@/widgets/SectionTitle';
import { TopBar } from '@/widgets/TopBar';
import {
  questionLimits,
  type AuthoredQuestion,
  type MediaTarget,
} from '../../rules/authoredQuestion';
import { AudioUploader } from './AudioUploader';
import { authoringStyles } from './authoringStyles';
import { CountedField } from './CountedField';
import { FramedPicture } from './FramedPicture';
import { OptionsEditor } from './OptionsEditor';
import { useQuestionDraft, type QuestionDraft } from './useQuestionDraft';

type Props = {
  /** The one that is edited; nothing for a new one. */
  question?: AuthoredQuestion;
  /** From 1. */
  number: number;
  onSave: (question: AuthoredQuestion) => void;
  onClose: () => void;
};

const { maxQuestionLength } = questionLimits;

/** Covers the screen while one question is written. */
export function CreateQuestionUI(props: Props) {
  const { question, number } = props;
  const desk = useQuestionDraft(props);
  const styles = authoringStyles(useColors());
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  const leave = useNewest(desk.leave);
  useBackKey(
    useCallback(() => {
      leave();
      return true;
    }, [leave]),
  );
  const title = translationFn(question ? textKeys.editQuestion : textKeys.addQuestion);
  return (
    <View testID="questionEditor" style={[StyleSheet.absoluteFill, styles.screen, { zIndex: 2 }]}>
      <TopBar title={`${title} (${number})`} onBackPress={desk.leave} />
      <KeyboardRoom>
        <ScrollView
          // The next question begins at its top.
          key={number}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingTop: 76 + top }]}
        >
          <QuestionFields desk={desk} />
          <OptionTypes desk={desk} />
          <OptionsEditor desk={desk} />
          <Explanation desk={desk} />
        </ScrollView>
        <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
          <View style={styles.buttons}>
            <PrimaryButton
              testID={question ? 'questionEditor.cancel' : 'questionEditor.addMore'}
              look="outlined"
              title={translationFn(question ? textKeys.cancel : textKeys.addMore)}
              onPress={question ? desk.leave : () => desk.save(true)}
              style={styles.share}
            />
            <PrimaryButton
              testID="questionEditor.save"
              title={translationFn(question ? textKeys.save : textKeys.create)}
              onPress={() => desk.save(false)}
              style={styles.share}
            />
          </View>
        </View>
      </KeyboardRoom>
      <Dialogs desk={desk} />
    </View>
  );
}

type DeskProps = { desk: QuestionDraft };

function Dialogs({ desk }: DeskProps) {
  const { target, setTarget, setMediaAfterUpload } = desk;
  const isAudio = target?.flow === 'questionAudio' || target?.flow === 'optionAudio';
  const close = () => setTarget(undefined);
  return (
    <>
      <ImageUploader
        modalVisible={target !== undefined && !isAudio}
        onModalStateChange={close}
        setImageAfterUpload={setMediaAfterUpload}
      />
      <AudioUploader
        modalVisible={isAudio}
        onModalStateChange={close}
        setAudioAfterUpload={setMediaAfterUpload}
      />
      <ConfirmationDialog
        confirmationDialogData={desk.dialog}
        onConfirmationDialogDataChange={desk.onDialogClose}
        onConfirmation={desk.onDialogConfirm}
      />
    </>
  );
}

type MenuProps = { items: readonly MenuItem[]; testID: string };

/** Pictures and sounds that go with a text. */
function MediaMenu({ items, testID }: MenuProps) {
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

function QuestionFields({ desk }: DeskProps) {
  const { draft, setTarget, deleteUploadedImage } = desk;
  const { translationFn } = useCustomTranslation();
  const { questionString, errorState, supportingMedias, audio } = draft;
  const picture = supportingMedias[0]?.cfUrl;
  const open = (flow: 'questionImage' | 'questionAudio') => () => setTarget({ flow });
  return (
    <View>
      <CountedField
        testID="questionEditor.question"
        label={`${translationFn(textKeys.question)} *`}
        multiline
        value={questionString}
        maxLength={maxQuestionLength}
        error={errorState.questionStringEmpty && translationFn(textKeys.pleaseAddQuestion)}
        onChangeText={desk.onQuestionChange}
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

const optionTypes: [OptionType, TextKey][] = [
  ['text', textKeys.text],
  ['image', textKeys.image],
  ['audio', textKeys.audio],
];

function OptionTypes({ desk }: DeskProps) {
  const colors = useColors();
  const styles = authoringStyles(colors);
  const { translationFn } = useCustomTranslation();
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
          const isChosen = type === desk.draft.selectedOptionType;
          return (
            <PrimaryButton
              key={type}
              testID={`questionEditor.type.${type}`}
              size="small"
              look={isChosen ? 'filled' : 'outlined'}
              color={isChosen ? fills[type] : undefined}
              title={translationFn(name)}
              onPress={() => desk.onOptionTypeChanges(type)}
              style={styles.share}
            />
          );
        })}
      </View>
    </View>
  );
}

function Explanation({ desk }: DeskProps) {
  const { draft, setTarget, deleteUploadedImage } = desk;
  const styles = authoringStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const target: MediaTarget = { flow: 'answerExplanationImage' };
  const picture = draft.answerExplanationMedias[0]?.cfUrl;
  return (
    <View style={styles.group}>
      <SectionTitle text={translationFn(textKeys.answerExplanationOptional)} />
      <CountedField
        testID="questionEditor.explanation"
        label={translationFn(textKeys.answerExplanation)}
        multiline
        value={draft.answerExplanation}
        maxLength={maxQuestionLength}
        onChangeText={desk.onExplanationChange}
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
