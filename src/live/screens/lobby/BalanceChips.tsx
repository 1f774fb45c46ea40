/*
 * Shows two small chips, one with the player's lifelines and one with their Zelks, each a picture
 * above a coloured pill with the number. The counts, the colours and the animation come from the
 * caller; the chips keep no state. Only the lifeline chip can be tapped, and only it grows and
 * shrinks.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { Picture } from '@/platform/Picture';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { NamedCount } from '@/widgets/NamedCount';
import { Tappable } from '@/widgets/Tappable';

export type Balances = {
  lifelineCount?: number;
  zelkBalance?: number;
  /** Draws the eye to the lifelines. */
  lifelineScaleAnimation: Animated.Value;
  openLifelinePacks: () => void;
};

/**
 * ink colours the number, ground the pill behind it.
 */
type Props = Balances & { ink: string; ground: string };

/** What the player can still use or spend during the quiz. */
export function BalanceChips(props: Props) {
  // A count that is not known yet is shown as 0, so a reader of the screen cannot tell the two
  // apart.
  const { lifelineCount = 0, zelkBalance = 0, lifelineScaleAnimation, ink, ground } = props;
  const count = (value: number, name: TextKey) => (
    <View style={[styles.pill, { backgroundColor: ground }]}>
      <NamedCount name={name} style={[styles.count, { color: ink }]}>
        {value}
      </NamedCount>
    </View>
  );
  return (
    <View style={styles.row}>
      <Animated.View style={{ transform: [{ scale: lifelineScaleAnimation }] }}>
        <Tappable
          testID="lobby.lifelines"
          hitSlop={8}
          onPress={props.openLifelinePacks}
          style={styles.chip}
        >
          <Picture source={generalImages.icLifeline} resizeMode="contain" style={styles.lifeline} />
          {count(lifelineCount, textKeys.lifelines)}
        </Tappable>
      </Animated.View>
      <View testID="lobby.zelks" style={styles.chip}>
        <Picture source={generalImages.icZelk} resizeMode="contain" style={styles.zelk} />
        {count(zelkBalance, textKeys.zelks)}
      </View>
    </View>
  );
}

/**
 * The Zelk picture is 28 wide and high with a margin of 2, so it takes 32 like the lifeline
 * picture and both pills stand at the same height. The pill's negative margin pulls it 4 up over
 * the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14 },
  chip: { alignItems: 'center' },
  lifeline: { width: 32, height: 32 },
  zelk: { width: 28, height: 28, margin: 2 },
  pill: {
    minWidth: 36,
    alignItems: 'center',
    marginTop: -4,
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 10,
  },
  count: { fontFamily: 'Urbanist-Bold', fontSize: 12 },
});
