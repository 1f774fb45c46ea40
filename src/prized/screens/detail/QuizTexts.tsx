/*
 * Draws the written part of the detail page, from the range of ratings down to the chips of the
 * publisher and the level. Each piece decides for itself whether it has something to show and
 * returns null if not, so QuizTexts can list them without conditions. Descriptions and terms are
 * shown as the quiz brings them, while headings and the name of the level are translated.
 */
import { ScrollView, View, type ImageSourcePropType } from 'react-native';
import { quizImages } from '@/assets/images/quiz';
import { formatString, sentenceCase } from '@/core/kit/text';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import type { Colors } from '@/core/theme/themes';
import { useColors } from '@/core/theme/useColors';
import { mcqConfig } from '@/live/rules/mcqConfig';
import { Picture } from '@/platform/Picture';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';

/** What the quiz says of itself: whom it is for, its rules, its publisher. */
export function QuizTexts({ quiz }: { quiz: Mcq }) {
  // A fragment and not a View, so that each piece becomes a child of the scrolled column and gets
  // its gap; a piece that returns null leaves no gap behind.
  return (
    <>
      <RatingRange quiz={quiz} />
      <Paragraph text={quiz.description} />
      <Paragraph title={textKeys.prizeInfo} text={quiz.prizeDescription} />
      <Paragraph title={textKeys.termsAndConditions} text={quiz.termsAndConditions} />
      <Chips quiz={quiz} />
    </>
  );
}

function RatingRange({ quiz: { minAllowedVnr, maxAllowedVnr } }: { quiz: Mcq }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // A range needs both ends: if one is missing or 0, the whole line is left out.
  if (!minAllowedVnr || !maxAllowedVnr) return null;
  // The rating inside the translated text is filled with nothing, because the range follows after
  // the colon in its own colour. That can leave two spaces in a row, so 'Rating  required' is
  // drawn as 'Rating required'.
  const name = formatString(translationFn(textKeys.vnrRequired), { rating: '' });
  return (
    <AppText testID="quizDetail.rating" style={textStyles(colors).subHeadlineSemiBold}>
      {`${name.replace(/\s+/g, ' ')}: `}
      <AppText style={{ color: colors.labelsOrange }}>
        {`${minAllowedVnr} - ${maxAllowedVnr}`}
      </AppText>
    </AppText>
  );
}

function Paragraph({ title, text }: { title?: TextKey; text?: string }) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  const { subHeadlineBold, bodyRegular, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A missing or empty text takes its title with it, so no heading stands over nothing.
  if (!text) return null;
  return (
    <View style={styles.paragraph}>
      {title ? (
        <AppText role="heading" style={subHeadlineBold}>
          {translationFn(title)}
        </AppText>
      ) : null}
      <AppText style={[bodyRegular, labelsSecondary, styles.text]}>{text}</AppText>
    </View>
  );
}

/**
 * Each key here needs an entry in mcqConfig.paidQuizLevels too, as Chips reads the name of the
 * level there by the same key. The fill is the name of a colour, looked up in the current theme
 * when the chip is drawn.
 */
const levels: Record<string, { picture: ImageSourcePropType; fill: keyof Colors }> = {
  beginner: { picture: quizImages.imgLevelBeginner, fill: 'shadesGreen' },
  intermediate: { picture: quizImages.imgLevelIntermediate, fill: 'shadesYellow' },
  advance: { picture: quizImages.imgLevelAdvance, fill: 'shadesRed' },
};

function Chips({ quiz: { channelInfo, level } }: { quiz: Mcq }) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A level without an entry above becomes undefined and gets no chip; reading its picture would
  // throw. So 'beginner' passes, and 'expert' does not.
  const known = level && level in levels ? level : undefined;
  // Without this an empty row would still be a child of the scrolled column and take a gap.
  if (!channelInfo && !known) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.chipRow}
      contentContainerStyle={styles.chips}
    >
      {channelInfo ? (
        <Chip picture={{ uri: channelInfo.bannerImage?.cfUrl }} text={channelInfo.title} />
      ) : null}
      {known ? (
        <Chip
          picture={levels[known].picture}
          text={sentenceCase(translationFn(mcqConfig.paidQuizLevels[known].value))}
          fill={colors[levels[known].fill]}
        />
      ) : null}
    </ScrollView>
  );
}

type ChipProps = { picture: ImageSourcePropType; text: string; fill?: string };

function Chip({ picture, text, fill }: ChipProps) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  // Text on a filled chip gets the dark colour that goes with the fill; without a fill the chip
  // keeps the background of its style, and the text its usual colour.
  const ink = fill ? { color: colors.nonAdaptableDarkText } : undefined;
  return (
    <View style={[styles.chip, fill ? { backgroundColor: fill } : undefined]}>
      <Picture source={picture} style={styles.chipPicture} />
      <AppText numberOfLines={1} style={[textStyles(colors).bodySemiBold, ink]}>
        {text}
      </AppText>
    </View>
  );
}
