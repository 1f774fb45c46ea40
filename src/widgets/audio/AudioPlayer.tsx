/*
 * Shows a play button, a slider and a clock for one clip, while `useAudioClip` loads and plays it.
 * As long as a finger slides, the share under it replaces the clip's own position in both slider
 * and clock, and the clip is left alone. Letting go seeks to that place and gives both back to the
 * clip.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { ImageButton } from '../ImageButton';
import { SlideTrack } from '../SlideTrack';
import { useAudioClip } from './useAudioClip';

type Props = {
  /** Of this player: a screen's name and what the clip belongs to. Also its `key`. */
  id: string;
  path: string;
  /** For a ground that is not the theme's. */
  ink?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Both the track and the drawn thumb take their size from this, so they agree.
 */
const THUMB = 16;

/**
 * Drops the fraction and wraps at 60, so it serves minutes and seconds alike: 75.8 seconds give
 * '01' from 75.8 / 60 and '15' from 75.8.
 */
const twoDigits = (count: number) => String(Math.floor(count) % 60).padStart(2, '0');

/** Plays the clip of a question. */
export function AudioPlayer({ id, path, ink, style }: Props) {
  const { isPlaying, position, duration, toggle, seek } = useAudioClip(id, path);
  /** Only while the finger slides. */
  const [slid, setSlid] = useState<number>();
  const colors = useColors();
  const styles = playerStyles(colors);
  const { translationFn } = useCustomTranslation();
  // From 0 to 1. The duration is 0 until the clip has loaded, and dividing by it would give NaN.
  const share = slid ?? (duration > 0 ? position / duration : 0);
  // A `slid` of 0 is a real place, the start, hence the comparison with undefined. At 0.25 of a
  // clip of 40 seconds this is 10, and the clock reads 00:10.
  const shown = slid === undefined ? position : slid * duration;
  const time = `${twoDigits(shown / 60)}:${twoDigits(shown)}`;
  return (
    <View style={[styles.pill, style]}>
      <PlayButton isPlaying={isPlaying} onPress={toggle} />
      <SlideTrack
        label={translationFn(textKeys.audio)}
        valueText={time}
        share={share}
        thumbSize={THUMB}
        isOpen={duration > 0}
        onSlide={setSlid}
        onSlideEnd={(end) => {
          // `seek` also sets `position` at once, so the thumb does not jump back to the old place
          // when `slid` is dropped.
          seek(end * duration);
          setSlid(undefined);
        }}
        style={styles.slider}
        track={<View style={styles.track} />}
        thumb={<View style={styles.thumb} />}
      />
      <AppText style={[styles.time, { color: ink ?? colors.labelsPrimary }]}>{time}</AppText>
    </View>
  );
}

/**
 * Keeps no state: the caller says whether the clip plays, and both label and icon name what a
 * press will do.
 */
export function PlayButton({ isPlaying, onPress }: { isPlaying: boolean; onPress: () => void }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <ImageButton
      testID="audioPlayer.toggle"
      label={translationFn(isPlaying ? textKeys.pause : textKeys.play)}
      buttonSize={44}
      borderRadius={22}
      iconSizePercent={65}
      imageSource={<Icon name={isPlaying ? 'pause' : 'playArrow'} />}
      tintColor={colors.nonAdaptableLightText}
      backgroundColor={colors.labelsLink}
      onPress={onPress}
    />
  );
}

/**
 * The clock has a fixed width, so the slider beside it keeps its length while the digits change.
 */
const playerStyles = stylesFor((colors) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      padding: 6,
      paddingRight: 14,
      borderRadius: 30,
      borderWidth: 2,
      borderColor: colors.labelsLink,
    },
    slider: { flex: 1, height: 32 },
    track: { height: 4, borderRadius: 2, backgroundColor: colors.labelsLink, opacity: 0.4 },
    thumb: {
      width: THUMB,
      height: THUMB,
      borderRadius: THUMB / 2,
      backgroundColor: colors.labelsLink,
    },
    time: { width: 40, fontFamily: 'Urbanist-Bold', fontSize: 14, textAlign: 'right' },
  }),
);
