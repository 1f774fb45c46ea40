/*
 * Draws a full page saying that the pass was already claimed, with a single button in the foot. It
 * keeps no state of its own: the texts come from the translation hook, the colours from the theme,
 * and a press goes straight to the callback from the controller. The same emblem is drawn twice,
 * once faintly over the gradient and once solid above the heading.
 */
import { StyleSheet } from 'react-native';
import { proPassImages } from '@/assets/images/proPass';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ShadowCard } from '@/widgets/ShadowCard';

/**
 * The faint emblem carries aria-hidden because it is decoration, while the heading role lets a
 * screen reader announce the title as one. The gradient is filled absolutely and comes before the
 * body, so the words are painted over it.
 */
export function PassAlreadyClaimedUI({ onOkayGotItPress }: { onOkayGotItPress: () => void }) {
  const colors = useColors();
  const styles = passAlreadyClaimedUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="passAlreadyClaimed"
      foot={
        <PageFoot isClear>
          <ShadowCard shadowSize={3} shadowColor={colors.shadesDarkOrange}>
            <PrimaryButton
              testID="passAlreadyClaimed.okay"
              title={translationFn(textKeys.okayGotIt)}
              onPress={onOkayGotItPress}
              style={styles.button}
            />
          </ShadowCard>
        </PageFoot>
      }
    >
      <GradientBackground
        colors={[colors.shadesDarkCoffee, colors.shadesGoldenBrown]}
        direction={260}
        style={StyleSheet.absoluteFill}
      >
        <Picture
          aria-hidden
          source={proPassImages.imgEmblem}
          resizeMode="contain"
          style={styles.watermark}
        />
      </GradientBackground>
      <PageBody style={styles.content}>
        <Picture source={proPassImages.imgEmblem} style={styles.emblem} />
        <AppText role="heading" style={styles.title}>
          {translationFn(textKeys.proPassAlreadyClaimed)}
        </AppText>
        <AppText style={styles.message}>
          {translationFn(textKeys.proPassAlreadyClaimedMessage)}
        </AppText>
      </PageBody>
    </Page>
  );
}

/**
 * The watermark starts at 6% of its parent's height and is 46% high, so it ends at 52%. The
 * content is pushed to the bottom end of the body, which sets the words near the button. Order
 * matters in content: paddingHorizontal comes after the column spread, so 24 wins over a value
 * that column may carry for the same key.
 */
const passAlreadyClaimedUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    watermark: { position: 'absolute', top: '6%', width: '100%', height: '46%', opacity: 0.14 },
    content: {
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 16,
      ...column,
      paddingHorizontal: 24,
    },
    emblem: { width: 120, height: 120 },
    title: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 28,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    message: {
      fontSize: 16,
      lineHeight: 24,
      textAlign: 'center',
      color: colors.nonAdaptableSecondaryDarkText,
    },
    button: { borderRadius: 15 },
  }),
);
