import Slider from '@react-native-community/slider';
import { useRef, useState, type ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { stepProps } from './stepProps';

export type SlideTrackProps = {
  /** How far along the thumb stands, 0 to 1. */
  share: number;
  /** How many steps there are from one end to the other. */
  steps?: number;
  /** By how much a step changes the number that is told: 1, unless it is said. */
  stepSize?: number;
  /** What a screen reader calls it, and how it tells the place of the thumb. */
  label: string;
  valueText: string;
  thumbSize: number;
  isOpen: boolean;
  /** While the finger moves the thumb. */
  onSlide: (share: number) => void;
  onSlideEnd: (share: number) => void;
  track: ReactNode;
  thumb: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** To be left free at both sides of a page: there a finger begins to go back to the last screen. */
export const SIDE_ROOM = 24;

/** A track without steps of its own is as long as so many steps of a screen reader. */
const SPOKEN_STEPS = 20;

const clamp = (share: number) => Math.min(Math.max(share, 0), 1);

/**
 * The phone's own slider follows the finger and cannot be seen; what is seen stands below it. A screen reader would
 * move that one by a tenth of the way or more, past most places, so it has steps of ours.
 */
export function SlideTrack(props: SlideTrackProps) {
  const { steps = 1000, thumbSize, isOpen, onSlide, onSlideEnd, style, testID } = props;
  const share = clamp(props.share);
  const spoken = props.steps ?? SPOKEN_STEPS;
  const [width, setWidth] = useState(0);
  const isHeld = useRef(false);
  const end = (place: number) => {
    isHeld.current = false;
    onSlideEnd(place / steps);
  };
  return (
    <View
      {...stepProps(
        (count) => isOpen && onSlideEnd(clamp(share + count / spoken)),
        [10, 100, 1000].filter((count) => count < (props.steps ?? 0)),
        props.stepSize,
      )}
      aria-label={props.label}
      aria-valuetext={props.valueText}
      aria-disabled={!isOpen}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.place, style]}
    >
      {props.track}
      <View
        style={[
          styles.thumb,
          { width: thumbSize, transform: [{ translateX: share * Math.max(0, width - thumbSize) }] },
        ]}
      >
        {props.thumb}
      </View>
      <Slider
        testID={testID}
        importantForAccessibility="no-hide-descendants"
        // In whole steps: Android knows only 128 places between 0 and 1.
        maximumValue={steps}
        step={1}
        value={share * steps}
        disabled={!isOpen}
        tapToSeek
        onSlidingStart={() => void (isHeld.current = true)}
        // A keyboard moves it without a finger.
        onValueChange={(place) => (isHeld.current ? onSlide(place / steps) : end(place))}
        onSlidingComplete={end}
        thumbSize={thumbSize}
        thumbTintColor="transparent"
        minimumTrackTintColor="transparent"
        maximumTrackTintColor="transparent"
        style={styles.slider}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center' },
  thumb: { position: 'absolute', left: 0, pointerEvents: 'none' },
  slider: {
    ...{ position: 'absolute', left: 0, right: 0, height: '100%' },
    // There it would be as high as its thumb only.
    ...(Platform.OS === 'android' && { flexDirection: 'row' }),
  },
});
