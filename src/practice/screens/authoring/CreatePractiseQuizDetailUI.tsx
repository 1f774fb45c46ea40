/*
 * Draws the first step of quiz writing: title, description, tags, duration and banner picture. It
 * keeps no state: values come from the draft, and each edit goes up through onChange as a partial
 * draft holding just the fields that change. The picture is the exception, since adding and
 * removing it have callbacks of their own. Text and slider positions are brought into shape here
 * before they are reported, so the draft receives trimmed starts and whole duration steps.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { SectionTitle } from '@/widgets/SectionTitle';
import { SlideTrack } from '@/widgets/SlideTrack';
import { Tappable } from '@/widgets/Tappable';
import { quizLimits, typeTag, type DetailsError, type QuizDraft } from '../../rules/quizDraft';
import { authoringStyles } from './authoringStyles';
import { CountedField } from './CountedField';
import { FramedPicture } from './FramedPicture';

type Props = {
  draft: QuizDraft;
  /**
   * Names the field whose complaint is shown; the other one gets false in place of a text.
   */
  error: DetailsError;
  /**
   * Takes only the changed fields, to be merged into the draft by the receiver.
   */
  onChange: (change: Partial<QuizDraft>) => void;
  onAddThumbnail: () => void;
  deleteQuizThumbnailImage: () => void;
};

/** What the quiz is called and about, and how long it takes. */
export function CreatePractiseQuizDetailUI(props: Props) {
  const { draft, error, onChange } = props;
  const styles = authoringStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Title and description lose blanks at their start on each keystroke, so a text of blanks alone
  // stays empty and its counter at 0. Blanks at the end are kept, as the player may be between two
  // words.
  return (
    <>
      <View style={styles.group}>
        <CountedField
          testID="createQuiz.title"
          label={`${translationFn(textKeys.quizTitle)} *`}
          value={draft.title}
          maxLength={quizLimits.maxTitleLength}
          error={error === 'title' && translationFn(textKeys.pleaseAddTitleOfTheQuiz)}
          onChangeText={(title) => onChange({ title: title.trimStart() })}
        />
        <CountedField
          testID="createQuiz.description"
          label={`${translationFn(textKeys.quizDescription)} *`}
          multiline
          value={draft.description}
          maxLength={quizLimits.maxDescriptionLength}
          error={error === 'description' && translationFn(textKeys.pleaseAddDescriptionOfTheQuiz)}
          onChangeText={(description) => onChange({ description: description.trimStart() })}
        />
      </View>
      <Tags draft={draft} onChange={onChange} />
      <Duration duration={draft.duration} onChange={(duration) => onChange({ duration })} />
      <View style={styles.group}>
        <SectionTitle text={translationFn(textKeys.bannerImage)} />
        <Thumbnail {...props} />
      </View>
    </>
  );
}

type PartProps = Pick<Props, 'draft' | 'onChange'>;

/**
 * Shows finished tags as chips above the field for the next one. Typed text goes through typeTag
 * together with the draft, and what it returns is reported as the change. The submit key hands
 * over the text with a comma added, as if the player had typed the separator. The field keeps its
 * focus on submit, so several tags can be entered in a row.
 */
function Tags({ draft, onChange }: PartProps) {
  const colors = useColors();
  const styles = detailStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The list holds the finished tags, the single one is the text still in the field.
  const { tags, tag } = draft;
  // A chip's key contains its position, so equal tags still have different keys, and removal goes
  // by position too: of two equal chips only the pressed one disappears.
  return (
    <View style={authoringStyles(colors).group}>
      <SectionTitle text={translationFn(textKeys.tags)} />
      {tags.length > 0 ? (
        <View style={styles.tags}>
          {tags.map((one, at) => (
            <Tappable
              key={`${at} ${one}`}
              testID="createQuiz.tagChip"
              label={`${translationFn(textKeys.remove)} ${one}`}
              onPress={() => onChange({ tags: tags.filter((_, index) => index !== at) })}
              style={styles.tag}
            >
              <AppText style={textStyles(colors).bodySemiBold}>{one}</AppText>
              <Icon name="close" size={16} />
            </Tappable>
          ))}
        </View>
      ) : null}
      <CountedField
        testID="createQuiz.tag"
        label={translationFn(textKeys.tagSeparationText)}
        value={tag}
        room={quizLimits.maxTagLength}
        submitBehavior="submit"
        onSubmitEditing={() => onChange(typeTag(draft, `${tag},`))}
        onChangeText={(text) => onChange(typeTag(draft, text))}
      />
    </View>
  );
}

/**
 * Used for the slider's sums as well as for the drawn thumb, which must agree in size.
 */
const THUMB = 28;
const { minDuration, maxDuration } = quizLimits;
/**
 * The shortest duration is also the size of a step, so the longest must be a multiple of it for
 * the steps to come out whole. With limits of 5 and 60, for instance, this gives 55 / 5 = 11
 * steps.
 */
const STEPS = (maxDuration - minDuration) / minDuration;

function Duration({ duration, onChange }: { duration: number; onChange: (to: number) => void }) {
  const colors = useColors();
  const styles = detailStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Turns a share from 0 to 1 into the nearest step. With the same limits of 5 and 60, a share of
  // 0.5 is 5.5 steps, rounded to 6, which makes 5 * 7 = 35 minutes; 0 gives 5 and 1 gives 60.
  const slide = (share: number) => onChange(minDuration * (1 + Math.round(share * STEPS)));
  // The share given to the track is the reverse of slide: 35 minutes between 5 and 60 stand at 30
  // / 55, about 0.55. The thumb thus rests on the rounded value.
  return (
    <View style={authoringStyles(colors).group}>
      <View style={authoringStyles(colors).spread}>
        <SectionTitle text={translationFn(textKeys.quizDurationInMinutes)} />
        <AppText testID="createQuiz.duration" style={[textStyles(colors).bodyBold, styles.minutes]}>
          {duration}
        </AppText>
      </View>
      <SlideTrack
        testID="createQuiz.slider"
        label={translationFn(textKeys.quizDurationInMinutes)}
        valueText={String(duration)}
        share={(duration - minDuration) / (maxDuration - minDuration)}
        steps={STEPS}
        stepSize={minDuration}
        thumbSize={THUMB}
        isOpen
        onSlide={slide}
        onSlideEnd={slide}
        style={styles.slider}
        track={<View style={styles.track} />}
        thumb={<View style={styles.thumb} />}
      />
    </View>
  );
}

function Thumbnail({ draft, onAddThumbnail, deleteQuizThumbnailImage }: Props) {
  const colors = useColors();
  const { bodyBold, captionMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const address = draft.thumbnail?.cfUrl;
  // A draft without a thumbnail, or with one that has no address, falls through to the button for
  // adding one.
  if (address) {
    return (
      <FramedPicture
        testID="createQuiz.thumbnail"
        address={address}
        onRemove={deleteQuizThumbnailImage}
      />
    );
  }
  return (
    <Tappable
      testID="createQuiz.addThumbnail"
      onPress={onAddThumbnail}
      style={authoringStyles(colors).dashed}
    >
      <Icon name="image" size={40} color={colors.iconsSecondary} />
      <AppText style={bodyBold}>{translationFn(textKeys.bannerImage)}</AppText>
      <AppText style={[captionMedium, labelsSecondary]}>
        {translationFn(textKeys.bannerImageRecommendedSIze)}
      </AppText>
    </Tappable>
  );
}

/**
 * A tag's radius is half its least height, which rounds its ends. The slider is taller than both
 * its track and its thumb.
 */
const detailStyles = stylesFor((colors) =>
  StyleSheet.create({
    tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 44,
      maxWidth: '100%',
      paddingHorizontal: 14,
      borderRadius: 22,
      backgroundColor: colors.fillTertiary,
    },
    minutes: {
      minWidth: 44,
      paddingVertical: 4,
      paddingHorizontal: 8,
      borderRadius: 8,
      overflow: 'hidden',
      textAlign: 'center',
      backgroundColor: colors.fillTertiary,
    },
    slider: { height: 44, marginHorizontal: 8 },
    track: { height: 6, borderRadius: 3, backgroundColor: colors.separatorOpaque },
    thumb: {
      width: THUMB,
      height: THUMB,
      borderRadius: THUMB / 2,
      backgroundColor: colors.labelsLink,
    },
  }),
);
