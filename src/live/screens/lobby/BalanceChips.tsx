import { Animated, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';

export type Balances = {
  lifelineCount?: number;
  zelkBalance?: number;
  /** Draws the eye to the lifelines. */
  lifelineScaleAnimation: Animated.Value;
  openLifelinePacks: () => void;
};

type Props = Balances & { ink: string; ground: string };

/** What the player can still use or spend during the quiz. */
export function BalanceChips(props: Props) {
  const { lifelineCount = 0, zelkBalance = 0, lifelineScaleAnimation, ink, ground } = props;
  const { translationFn } = useCustomTranslation();
  const count = (value: number) => (
    <View style={[styles.pill, { backgroundColor: ground }]}>
      <AppText style={[styles.count, { color: ink }]}>{value}</AppText>
    </View>
  );
  return (
    <View style={styles.row}>
      <Animated.View style={{ transform: [{ scale: lifelineScaleAnimation }] }}>
        <Tappable
          testID="lobby.lifelines"
          label={`${translationFn(textKeys.lifelines)} ${lifelineCount}`}
          hitSlop={8}
          onPress={props.openLifelinePacks}
          style={styles.chip}
        >
          <Picture source={generalImages.icLifeline} resizeMode="contain" style={styles.lifeline} />
          {count(lifelineCount)}
        </Tappable>
      </Animated.View>
      <View testID="lobby.zelks" style={styles.chip}>
        <Picture source={generalImages.icZelk} resizeMode="contain" style={styles.zelk} />
        {count(zelkBalance)}
      </View>
    </View>
  );
}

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
