/*
 * Lays out the explaining page of one feature as a scroll of sections parted by thin lines. Most
 * parts get the whole details object, pick the text keys they need and translate them themselves;
 * the list of questions gets only its own share. Colours are read by a hook in each part that
 * needs them, so the theme is not handed down as a prop.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Faqs } from './Faqs';
import type { LearnMoreDetails } from './learnMoreDetails';
import { learnMoreUIStyles } from './learnMoreUIStyles';

type Props = {
  /** Nothing for a feature that has no page. */
  learnMoreData?: LearnMoreDetails;
  /**
   * Decides nothing but the colours of the button in Invitation.
   */
  isForArena: boolean;
  onBackPress: () => void;
  onClickButton: () => void;
};

/**
 * What is left in button is isForArena and onClickButton, spread as a whole into Invitation. A
 * prop that is added to Props and not taken out here goes there too.
 */
export function LearnMoreUI({ learnMoreData, onBackPress, ...button }: Props) {
  const styles = learnMoreUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The page and its bar are drawn with or without details, so that the way back is there in both
  // cases.
  return (
    <Page testID="learnMore" bar={{ title: translationFn(learnMoreData?.header), onBackPress }}>
      {learnMoreData ? (
        <PageScroll>
          <Introduction details={learnMoreData} />
          <View style={styles.line} />
          <HowItWorks details={learnMoreData} />
          <View style={styles.line} />
          <Benefits details={learnMoreData} />
          <View style={styles.line} />
          <Invitation details={learnMoreData} {...button} />
          <View style={styles.line} />
          <Faqs faqs={learnMoreData.faqs} />
        </PageScroll>
      ) : null}
    </Page>
  );
}

type PartProps = { details: LearnMoreDetails };

function Introduction({ details }: PartProps) {
  const colors = useColors();
  const styles = learnMoreUIStyles(colors);
  const { captionExtraBold, headlineBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The name lies on top of the picture: its style is absolute, so it takes no room, and the
  // picture alone gives the left column its size. The words fill the rest of the row.
  return (
    <View style={styles.introduction}>
      <View>
        <Picture source={details.image} style={styles.picture} />
        <AppText style={[captionExtraBold, styles.name]}>{translationFn(details.header)}</AppText>
      </View>
      <View style={styles.words}>
        <AppText role="heading" style={headlineBold}>
          {translationFn(details.title)}
        </AppText>
        <Paragraph text={details.description} />
      </View>
    </View>
  );
}

function HowItWorks({ details: { howItWorks } }: PartProps) {
  const colors = useColors();
  const styles = learnMoreUIStyles(colors);
  const { bodyBold, captionRegular, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The address of the picture is the key of a step, so two steps of one feature must not share a
  // picture.
  return (
    <Section header={howItWorks.header}>
      <View style={styles.steps}>
        {howItWorks.steps.map(({ imageUrl, title, description }) => (
          <View key={imageUrl} style={styles.step}>
            <Picture source={{ uri: imageUrl }} resizeMode="contain" style={styles.stepPicture} />
            <AppText style={[bodyBold, styles.centred]}>{translationFn(title)}</AppText>
            <AppText style={[captionRegular, labelsSecondary, styles.centred]}>
              {translationFn(description)}
            </AppText>
          </View>
        ))}
      </View>
    </Section>
  );
}

function Benefits({ details: { benefits } }: PartProps) {
  const colors = useColors();
  const styles = learnMoreUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A text key is an object, which React cannot use to tell siblings apart; its inner key can, as
  // long as no title comes twice in the list.
  return (
    <Section header={benefits.header}>
      {benefits.steps.map(({ title, description }) => (
        <View key={title.key} style={styles.point}>
          <AppText style={textStyles(colors).subHeadlineBold}>{translationFn(title)}</AppText>
          <Paragraph text={description} />
        </View>
      ))}
    </Section>
  );
}

/**
 * Picked from Props, so that a change of type there reaches this part as well.
 */
type InvitationProps = PartProps & Pick<Props, 'isForArena' | 'onClickButton'>;

function Invitation({ details, isForArena, onClickButton }: InvitationProps) {
  const colors = useColors();
  const styles = learnMoreUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Ground and title colour of the button belong together: light text on blue violet for the
  // arena, dark text on saffron otherwise. Change both conditions together, or one pair gets
  // mixed.
  return (
    <View style={styles.section}>
      <View style={styles.point}>
        <AppText role="heading" style={textStyles(colors).largeHeadlineBold}>
          {translationFn(details.joinText)}
        </AppText>
        <Paragraph text={details.joinTextDescription} />
      </View>
      <PrimaryButton
        testID="learnMore.join"
        title={translationFn(details.buttonText)}
        color={isForArena ? colors.shadesBlueViolet : colors.shadesSaffron}
        titleColor={isForArena ? colors.nonAdaptableLightText : colors.nonAdaptableDarkText}
        onPress={onClickButton}
      />
    </View>
  );
}

/**
 * The section's gap falls between the heading and each direct child. HowItWorks therefore wraps
 * its steps in one View with spacing of its own, while the points of Benefits are direct children
 * and are spaced by the gap.
 */
function Section({ header, children }: { header: TextKey; children: ReactNode }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={learnMoreUIStyles(colors).section}>
      <AppText role="heading" style={textStyles(colors).headlineBold}>
        {translationFn(header)}
      </AppText>
      {children}
    </View>
  );
}

/**
 * The line height stands last in the list of styles and so wins over one that bodyRegular may set.
 */
function Paragraph({ text }: { text: TextKey }) {
  const colors = useColors();
  const { bodyRegular, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <AppText style={[bodyRegular, labelsSecondary, learnMoreUIStyles(colors).text]}>
      {translationFn(text)}
    </AppText>
  );
}
