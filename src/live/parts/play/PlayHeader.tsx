/*
 * Draws the top row of a play: two chips with the player's counts, a stretch of free room for the
 * caller's children, and the mute button at the end. All values come in as props. A press on the
 * button only calls back, and its icon and label turn when isMute changes.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { NamedCount } from '@/widgets/NamedCount';

type Props = {
  /**
   * While it is undefined the chip shows 0, just as for a balance that is used up; the lifeline
   * count does the same.
   */
  zelkBalance?: number;
  lifelineCount?: number;
  isMute: boolean;
  muteUnmuteBackgroundSound: () => void;
  /** Before the button. */
  children?: ReactNode;
};

/** What the player has left to spend, and the sound. */
export const PlayHeader = memo(function PlayHeader(props: Props) {
  // The memo compares children as well: elements that the caller writes inline are new on each of
  // its renders, and the header is then drawn again.
  const { zelkBalance = 0, lifelineCount = 0, isMute, muteUnmuteBackgroundSound } = props;
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // The label names what a press will do, while the icon shows how things stand: when muted, the
  // button reads unmute and shows volumeOff.
  return (
    <View style={styles.row}>
      <Chip
        testID="play.zelks"
        picture={generalImages.icZelk}
        name={textKeys.zelks}
        count={zelkBalance}
      />
      <Chip
        testID="play.lifelineCount"
        picture={generalImages.icLifeline}
        name={textKeys.lifelines}
        count={lifelineCount}
      />
      <View style={styles.gap}>{props.children}</View>
      <ImageButton
        testID="play.mute"
        label={translationFn(isMute ? textKeys.unmute : textKeys.mute)}
        buttonSize={38}
        borderRadius={14}
        iconSizePercent={60}
        imageSource={<Icon name={isMute ? 'volumeOff' : 'volumeUp'} />}
        tintColor={colors.nonAdaptableLightText}
        backgroundColor={colors.nonAdaptableMidnightBlue}
        onPress={muteUnmuteBackgroundSound}
      />
    </View>
  );
});

type ChipProps = { picture: ImageSourcePropType; name: TextKey; count: number; testID: string };

function Chip({ picture, name, count, testID }: ChipProps) {
  // The style is renamed to text because count is already the number to show.
  const { pill, count: text } = chipStyles(useColors());
  return (
    <View testID={testID} style={pill}>
      <Picture source={picture} resizeMode="contain" style={styles.picture} />
      <NamedCount name={name} style={text}>
        {count}
      </NamedCount>
    </View>
  );
}

/**
 * The gap cell takes the free width even without children and so keeps the button at the right
 * edge. What it holds is aligned to the right, next to the button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  gap: { flex: 1, alignItems: 'flex-end' },
  picture: { width: 26, height: 26 },
});

/**
 * The pill is as high as the mute button, 38, so the row lines up; a radius of half that, 19,
 * rounds its ends fully.
 */
const chipStyles = stylesFor((colors) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      height: 38,
      paddingLeft: 6,
      paddingRight: 12,
      borderRadius: 19,
      backgroundColor: colors.nonAdaptableMidnightBlue,
    },
    count: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: colors.nonAdaptableLightText },
  }),
);
