/*
 * Shows a player's move between tiers as one animation. A single slide from useTierSlide drives
 * what moves: the new badge's ground passes over the old one, and the badge and the name receive
 * the same slide inside the column. The window's size gives the column's scale, and the scale
 * gives the distance of the slide, so it has to be worked out first. Once the slide reports that
 * it is over, two buttons appear, and both call goBack.
 */
import { StatusBar, useWindowDimensions, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { TierChangeResult } from '@/quiz/rules/tierChange';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Page } from '@/widgets/page/Page';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ChangingBadge } from './ChangingBadge';
import { ChangingName } from './ChangingName';
import { Slide } from './Slide';
import { TierGround } from './TierGround';
import { useTierSlide } from './useTierSlide';
import { vnrTierChangeUIStyles } from './vnrTierChangeUIStyles';

type Props = { data: TierChangeResult; goBack: () => void };

/** The old badge with its name and colours makes way for the new one. */
export function VNRTierChangeUI({ data, goBack }: Props) {
  // Any action other than 'promoted' counts as a demotion, for the heading as well as for the
  // direction of the slide.
  const isPromotion = data.action === 'promoted';
  const styles = vnrTierChangeUIStyles(useColors());
  const { width, height } = useWindowDimensions();
  // A window of 360 x 640 gives min(1, 1, 440 / 545), about 0.81, and the new badge then starts
  // about 446 points away instead of 360. The cap of 1 keeps the column from growing in large
  // windows.
  const scale = getScale(width, height);
  // The column is scaled down, so the way out of the window is longer in its own points.
  const slide = useTierSlide(isPromotion, width / scale);
  // Later children lie on top: the new ground covers the old one, and the column covers both. The
  // buttons stay outside the column, so its scale does not shrink them.
  return (
    <Page testID="tierChange" style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <TierGround badge={data.lastSeenBadge} />
      <Slide x={slide.newX}>
        <TierGround badge={data.latestBadge} />
      </Slide>
      <View style={[styles.column, { transform: [{ scale }] }]}>
        <Heading isPromotion={isPromotion} />
        <ChangingBadge data={data} slide={slide} />
        <ChangingName data={data} slide={slide} />
      </View>
      {slide.isOver ? <WaysOut goBack={goBack} /> : null}
    </Page>
  );
}

function WaysOut({ goBack }: Pick<Props, 'goBack'>) {
  const colors = useColors();
  const styles = vnrTierChangeUIStyles(colors);
  // The sheet places both buttons absolutely but leaves out top and bottom, which come from here.
  const { top, bottom } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <ImageButton
        testID="tierChange.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        backgroundColor={colors.fillPrimary}
        tintColor={colors.nonAdaptableLightText}
        borderRadius={12}
        onPress={goBack}
        style={[styles.close, { top }]}
      />
      <PrimaryButton
        testID="tierChange.okay"
        title={translationFn(textKeys.okayGotIt)}
        color={colors.nonAdaptableLightText}
        onPress={goBack}
        style={[styles.okay, { bottom }]}
      />
    </>
  );
}

/** In small windows the column of 360 x 545 shrinks, and leaves the buttons their room above and below. */
const getScale = (width: number, height: number) => Math.min(1, width / 360, (height - 200) / 545);

function Heading({ isPromotion }: { isPromotion: boolean }) {
  const colors = useColors();
  const styles = vnrTierChangeUIStyles(colors);
  const { paytoneSmall, largeHeadlineMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { congratulations_withoutEmoji, oops, youArePromotedTo, youAreDemotedTo } = textKeys;
  // In both arrays styles.text follows the type style, so its colour and centring win.
  return (
    <View>
      <AppText role="heading" style={[paytoneSmall, styles.text, styles.capitals]}>
        {translationFn(isPromotion ? congratulations_withoutEmoji : oops)}
      </AppText>
      <AppText style={[largeHeadlineMedium, styles.text]}>
        {translationFn(isPromotion ? youArePromotedTo : youAreDemotedTo)}
      </AppText>
    </View>
  );
}
