/*
 * Draws the stickers that the caller lists, each with an animation of its own that starts on
 * mounting. A sticker whose animation has run to its end reports its id, and stays mounted, faded
 * out, until the caller takes it off the list.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';

/**
 * The id is the React key and must differ between flying stickers; the same picture may fly
 * several times at once.
 */
export type FlyingSticker = { stickerId: number; stickerUrl: string };

type Props = {
  stickers: readonly FlyingSticker[];
  /** A sticker has reached the top. */
  onGone: (stickerId: number) => void;
};

/** Stickers that rise over the screen and fade. They let every press through. */
export const FloatingStickers = memo(function FloatingStickers({ stickers, onGone }: Props) {
  return (
    <View aria-hidden testID="lobby.flying" style={[StyleSheet.absoluteFill, styles.air]}>
      {stickers.map((sticker) => (
        <Sticker key={sticker.stickerId} {...sticker} onGone={onGone} />
      ))}
    </View>
  );
});

const RISE = 4000;

function Sticker({ stickerId, stickerUrl, onGone }: FlyingSticker & Pick<Props, 'onGone'>) {
  const { height } = useWindowDimensions();
  const isStill = useReducedMotion();
  const [way] = useState(() => new Animated.Value(0));
  // A new onGone would stop the rise and start its timing again, so the caller must keep that
  // function stable.
  useEffect(() => {
    const rise = Animated.timing(way, {
      toValue: 1,
      duration: RISE,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    });
    // A stopped animation ends with finished false, so a sticker that is unmounted on its way is
    // not reported.
    rise.start(({ finished }) => finished && onGone(stickerId));
    return () => rise.stop();
  }, [way, stickerId, onGone]);
  // Neighbours sway in turns, so that a crowd of them stays a crowd.
  const sway = stickerId % 2 ? 22 : -22;
  const between = (inputRange: number[], outputRange: number[]) =>
    way.interpolate({ inputRange, outputRange });
  // The picture starts one window height down, swells to 1.25 after 320 ms (0.08 of 4000) and is
  // back at its own size after 560 ms.
  const transform = [
    { translateY: between([0, 1], [height, 0]) },
    { translateX: between([0, 0.25, 0.5, 0.75, 1], [0, sway, 0, -sway, 0]) },
    { scale: between([0, 0.08, 0.14, 1], [0.3, 1.25, 1, 1]) },
  ];
  // After 2 s the opacity is still 0.9, then it falls to 0. With reduced motion only this fade is
  // seen, at half height, and onGone still comes after 4 s.
  const opacity = between([0, 0.5, 1], [1, 0.9, 0]);
  return (
    <Animated.Image
      source={{ uri: stickerUrl }}
      resizeMode="contain"
      style={[styles.sticker, isStill ? { top: height / 2, opacity } : { opacity, transform }]}
    />
  );
}

const styles = StyleSheet.create({
  air: { overflow: 'hidden', pointerEvents: 'none', zIndex: 2 },
  sticker: { position: 'absolute', top: 0, right: 30, width: 80, height: 80 },
});
