/*
 * Shows one winner at a time, with photos gliding past in a frame and the name and prize below. A
 * single counter, `turns`, drives it all: useTurning raises it, the remainder by the number of
 * winners picks the person, and useGliding moves an animated position after it. The list must not
 * be empty, since the current winner is read without a check; HomeFeed sees to that.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { formatPrize } from '@/core/kit/money';
import { nativeDriver } from '@/core/kit/nativeDriver';
import type { Winner } from '@/core/services/records/board';
import { useAppProvider } from '@/core/services/useAppProvider';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { GradientText } from '@/widgets/GradientText';
import { Section } from '@/widgets/Section';
import { usePageWidth } from '@/widgets/usePageWidth';
import { useTurning } from '../../parts/useTurning';
import { WinnerFrame } from './WinnerFrame';
import { WinnerPhoto } from './WinnerPhoto';

const INTERVAL = 3000;
const MARGIN = 12;

/** Those who have won most, one after the other in the middle of the frame. */
export function HomeWinnerCarousal({ winners }: { winners: readonly Winner[] }) {
  const { darkMode, translationFn } = useAppProvider();
  const colors = useColors();
  // On a page 360 wide this leaves 336, so each photo is 112 wide and three fit side by side.
  const width = usePageWidth() - 2 * MARGIN;
  const [turns, setTurns] = useState(0);
  const position = useGliding(turns);
  const turning = useTurning({
    since: turns,
    isOn: winners.length > 1,
    interval: INTERVAL,
    // Counts on without wrapping, so the photos keep moving in one direction after the last
    // winner.
    turn: () => setTurns(turns + 1),
  });
  const gold = darkMode
    ? ([colors.shadesDarkOrange, colors.shadesSaffron] as const)
    : ([colors.shadesDarkCoffee, colors.shadesGoldenBrown] as const);
  // With 3 winners, turn 4 shows index 1. For the places below zero, `at` counts from the end: at
  // turn 0, place -1 is the last winner.
  const shown = winners[turns % winners.length];
  // Who is seen, and who is just leaving.
  const places = winners.length > 1 ? [-2, -1, 0, 1].map((place) => turns + place) : [0];
  const title = translationFn(textKeys.previousWinners);
  return (
    <Section testID="winners">
      <View {...turning} style={[styles.box, { width }]}>
        <GradientText text={title} colors={gold} fontFamily="Urbanist-ExtraBold" fontSize={28} />
        <WinnerFrame width={width}>
          {places.map((place) => (
            <WinnerPhoto
              key={place}
              photo={winners.at(place % winners.length)?.userInfo?.profileThumbnailPhoto?.imageUrl}
              place={place}
              position={position}
              size={width / 3}
            />
          ))}
        </WinnerFrame>
        <View>
          <GradientText
            text={shorten(shown.userInfo?.name ?? ' ')}
            colors={gold}
            fontFamily="Urbanist-Bold"
            fontSize={24}
          />
          <GradientText
            text={formatPrize(shown.totalPrizeAmountInInr)}
            colors={gold}
            fontFamily="Urbanist-ExtraBold"
            fontSize={24}
          />
        </View>
      </View>
    </Section>
  );
}

/** Follows the count of turns, each time in half a second. */
function useGliding(turns: number) {
  // Created once and kept, so a glide goes on from where the position stands.
  const [position] = useState(() => new Animated.Value(turns));
  useEffect(() => {
    const glide = Animated.timing(position, {
      toValue: turns,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    glide.start();
    // Stops a running glide before the next one starts, and on unmount.
    return glide.stop;
  }, [position, turns]);
  return position;
}

const LONGEST_NAME = 24;

/**
 * A name of 24 characters stays whole; one of 30 is cut to 23, trimmed, and given the ellipsis, so
 * the result is never longer than 24.
 */
const shorten = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME - 1).trim()}…` : name;

const styles = StyleSheet.create({ box: { alignSelf: 'center', gap: 12 } });
