/*
 * Draws the browser's slide track and turns drags and single steps into shares from 0 to 1. The
 * measured width gives the length the thumb can travel; a drag adds its distance to the share it
 * began at, while a step counts from the share in the props. No place is kept here, so the thumb
 * moves only when the parent passes a new `share`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SlideTrackProps } from './SlideTrack';
import { stepProps } from './stepProps';
import { useDrag } from './useDrag';

export const SIDE_ROOM = 0;

/** A track without steps of its own is as long as so many presses of a key. */
const KEY_STEPS = 20;

const clamp = (share: number) => Math.min(Math.max(share, 0), 1);

/** Something that is slid along a track. Only the thumb's place is drawn here, not its look. */
export function SlideTrack(props: SlideTrackProps) {
  const { share, thumbSize, isOpen, onSlide, onSlideEnd, track, thumb, style, testID } = props;
  const { steps = KEY_STEPS } = props;
  const [width, setWidth] = useState(0);
  // Holds the share from the start of a drag. `share` may change with each `onSlide`, and adding
  // the whole distance to that would count it twice.
  const from = useRef(0);
  // At least 1, so nothing is divided by 0 before the first layout. A width of 340 and a thumb of
  // 40 leave 300: 75 to the right from 0.5 gives 0.75.
  const length = Math.max(1, width - thumbSize);
  const getShare = (distance: number) => clamp(from.current + distance / length);
  const handlers = useDrag({
    mayBegin: ({ dx }) => isOpen && dx !== 0,
    onBegin: () => {
      from.current = share;
    },
    onMove: ({ dx }) => onSlide(getShare(dx)),
    onEnd: ({ dx }) => onSlideEnd(getShare(dx)),
  });
  return (
    <View
      testID={testID}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.place, style]}
    >
      {track}
      <View
        testID={testID && `${testID}.thumb`}
        {...handlers}
        {...stepProps((count) => isOpen && onSlideEnd(clamp(share + count / steps)))}
        aria-label={props.label}
        aria-valuemin={0}
        aria-valuemax={steps}
        aria-valuenow={Math.round(clamp(share) * steps)}
        aria-valuetext={props.valueText}
        aria-disabled={!isOpen}
        hitSlop={12}
        style={[
          styles.thumb,
          { width: thumbSize, transform: [{ translateX: clamp(share) * length }] },
        ]}
      >
        {thumb}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center', userSelect: 'none' },
  thumb: { position: 'absolute', left: 0, touchAction: 'none' } as ViewStyle,
});
