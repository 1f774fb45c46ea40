import { useState, type ReactNode } from 'react';
import { Animated, Image, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { useCustomTranslation } from '@/texts/translation';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import type { TierChangeResult } from '../../rules/tierChange';
import type { RatingBadge } from '../../rules/vnrBadges';
import { BadgeShine } from './BadgeShine';
import { Pedestal, TierGround } from './drawings';
import { useTierSlide } from './useTierSlide';
import { vnrTierChangeUIStyles } from './vnrTierChangeUIStyles';

type Props = { data: TierChangeResult; goBack: () => void };

/** The old badge with its name and colours makes way for the new one. */
export function VNRTierChangeUI({ data, goBack }: Props) {
  const { lastSeenBadge, latestBadge } = data;
  const isPromotion = data.action === 'promoted';
  const colors = useColors();
  const styles = vnrTierChangeUIStyles(colors);
  const { oldX, newX, isOver } = useTierSlide(isPromotion, useWindowDimensions().width);
  const [hasPicture, setHasPicture] = useState(false);
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="tierChange" style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <TierGround badge={lastSeenBadge} />
      <Slide x={newX}>
        <TierGround badge={latestBadge} />
      </Slide>
      <View style={styles.column}>
        <Heading isPromotion={isPromotion} />
        <View style={styles.stage}>
          <View style={styles.place}>
            <Slide x={oldX}>
              <Picture badge={lastSeenBadge} />
            </Slide>
            <Slide x={newX}>
              <Picture badge={latestBadge} onLoad={() => setHasPicture(true)} />
            </Slide>
            {isOver && hasPicture ? <BadgeShine badge={latestBadge} /> : null}
          </View>
          <Pedestal />
        </View>
        <View style={styles.names}>
          <View style={styles.name}>
            <Slide x={oldX}>
              <TierName badge={lastSeenBadge} />
            </Slide>
            <Slide x={newX}>
              <TierName badge={latestBadge} />
            </Slide>
          </View>
          <Rating vnr={data.vnr} isPromotion={isPromotion} isShown={isOver} />
        </View>
      </View>
      {isOver ? (
        <ImageButton
          testID="tierChange.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          backgroundColor={colors.fillPrimary}
          tintColor={colors.nonAdaptableLightText}
          borderRadius={12}
          onPress={goBack}
          style={styles.close}
        />
      ) : null}
    </View>
  );
}

/** Fills its place and moves sideways out of it. */
function Slide({ x, children }: { x: Animated.Value; children: ReactNode }) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: x }] }]}>
      {children}
    </Animated.View>
  );
}

/** As large as the mask of the light that runs over it. */
function Picture({ badge, onLoad }: { badge: RatingBadge; onLoad?: () => void }) {
  const { imageUrlWithoutShimmer: uri, maskSize } = badge;
  const size = { width: maskSize, height: maskSize };
  return (
    <View style={vnrTierChangeUIStyles(useColors()).picture}>
      <Image source={{ uri }} onLoad={onLoad} style={size} />
    </View>
  );
}

function Heading({ isPromotion }: { isPromotion: boolean }) {
  const colors = useColors();
  const styles = vnrTierChangeUIStyles(colors);
  const { paytoneSmall, largeHeadlineMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { congratulations_withoutEmoji, oops, youArePromotedTo, youAreDemotedTo } = textKeys;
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

function TierName({ badge }: { badge: RatingBadge }) {
  const colors = useColors();
  const styles = vnrTierChangeUIStyles(colors);
  const { width } = useWindowDimensions();
  const name = useCustomTranslation().translationFn(badge.name);
  // The longest names would not fit into one line. Hindi vowel signs take no room of their own.
  const letters = name.replace(/[\u0900-\u0903\u093A-\u094F]/g, '').length;
  const fontSize = Math.min(50, (width - 32) / (letters * 0.72));
  return (
    <AppText
      numberOfLines={1}
      style={[textStyles(colors).paytoneLarge, styles.text, styles.capitals, { fontSize }]}
    >
      {name}
    </AppText>
  );
}

type RatingProps = { vnr: number; isPromotion: boolean; isShown: boolean };

function Rating({ vnr, isPromotion, isShown }: RatingProps) {
  const colors = useColors();
  const styles = vnrTierChangeUIStyles(colors);
  const { extraLargeHeadlineMedium, headlineRegular } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={[styles.rating, { opacity: isShown ? 1 : 0 }]}>
      <AppText style={[extraLargeHeadlineMedium, styles.text, styles.capitals]}>
        {translationFn(textKeys.vnrTier)}
      </AppText>
      <View style={styles.row}>
        <View style={{ transform: [{ rotate: isPromotion ? '270deg' : '90deg' }] }}>
          <Icon
            name="arrowForward"
            size={18}
            color={isPromotion ? colors.shadesMediumSpringGreen : colors.nonAdaptableLightText}
          />
        </View>
        <AppText style={[headlineRegular, styles.text]}>
          {`${vnr} ${translationFn(textKeys.vnr)}`}
        </AppText>
      </View>
    </View>
  );
}
