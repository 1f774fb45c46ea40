/*
 * Floats a small video card over the screen and, when closed, shrinks it on its way to the top
 * left corner. A single animated value, `flight`, runs from 0 to 1 and drives position and size
 * together. Closing has a fixed order: the flight ends, the video is stopped, and only then does
 * the parent hear of it.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { nativeDriver } from '@/core/kit/nativeDriver';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { ShortVideo, shortVideoStyles, type ShortVideoHandle } from './ShortVideo';

type Props = {
  hintOfTheDayYouTubeVideoId: string;
  /** The player has closed the card, and it has flown away. */
  playerAnimationEnded?: () => void;
};

/**
 * Width and height keep to 9:16, as 155 * 16 / 9 is 275.6. The scale handed to the video is 155 /
 * 620 = 0.25, for which the page lays the player out at 400% of its width and shrinks it to a
 * quarter.
 */
const WIDTH = 155;
const HEIGHT = 276;
/** The video player refuses to run in a frame as small as the card: it is drawn larger and shrunk. */
const PLAYER_WIDTH = 620;

/** The hint of the day as a small card over Home. Closed, it flies into the logo of the top bar. */
export function YouTubeShortsIFramePlayer(props: Props) {
  const { hintOfTheDayYouTubeVideoId, playerAnimationEnded } = props;
  const colors = useColors();
  const styles = shortVideoStyles(colors);
  const { translationFn } = useCustomTranslation();
  const window = useWindowDimensions();
  const video = useRef<ShortVideoHandle>(null);
  // Made once by the state initializer: a new value at each render would throw the card back to
  // its start in the middle of a flight.
  const [flight] = useState(() => new Animated.Value(0));
  const [close] = useOneAtATime(async () => {
    const timing = { toValue: 1, duration: 800, useNativeDriver: nativeDriver };
    // The callback of `start` also comes when an animation is cut short, so the steps below are
    // reached either way.
    await new Promise((resolve) => Animated.timing(flight, timing).start(resolve));
    // Must come before the parent is told, since the parent may then remove the card, and the
    // handle would be gone with it.
    video.current?.stop();
    playerAnimationEnded?.();
  });
  const fly = (from: number, to: number) =>
    flight.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // In a window of 400 by 800 the card rests at x = 400 - 155 - 10 = 235 and y = 800 - 276 - 100 =
  // 424. Halfway through it is at 97.5 and 182 at half its size. The scale stands last, so it does
  // not shrink the distances moved.
  const transform = [
    { translateX: fly(window.width - WIDTH - 10, -40) },
    { translateY: fly(window.height - HEIGHT - 100, -60) },
    { scale: fly(1, 0) },
  ];
  return (
    <Animated.View testID="hintOfTheDay.card" style={[own.card, { transform }]}>
      <View style={[own.title, { backgroundColor: colors.menuTertiary }]}>
        <AppText numberOfLines={1} style={textStyles(colors).bodyBold}>
          {translationFn(textKeys.hintOfTheDay)}
        </AppText>
      </View>
      <View style={[styles.frame, own.frame]}>
        <ShortVideo
          ref={video}
          videoId={hintOfTheDayYouTubeVideoId}
          scale={WIDTH / PLAYER_WIDTH}
          buttonSize={24}
        />
        <Tappable
          testID="hintOfTheDay.close"
          label={translationFn(textKeys.close)}
          hitSlop={12}
          onPress={() => void close()}
          style={[styles.button, own.close]}
        >
          <Icon name="close" size={20} color={colors.nonAdaptableLightText} />
        </Tappable>
      </View>
    </Animated.View>
  );
}

/**
 * The card sits at the corner 0, 0 so that the translations alone place it. The title is out of
 * the flow, 35 above the frame, and adds nothing to the height.
 */
const own = StyleSheet.create({
  card: { position: 'absolute', zIndex: 3, top: 0, left: 0, width: WIDTH },
  title: {
    position: 'absolute',
    top: -35,
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 20,
  },
  frame: { width: WIDTH, height: HEIGHT },
  close: { top: 10, left: 10, width: 24, height: 24 },
});
