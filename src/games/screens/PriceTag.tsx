/*
 * Draws a small white pill with a coin and, if a price is given, the number beside it. The test is
 * for undefined, so a price of 0 is still written out.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { NamedCount } from '@/widgets/NamedCount';

/** What help costs in Zelks. A visitor sees no price: theirs is free. */
export const PriceTag = ({ price }: { price?: number }) => (
  <View style={styles.price}>
    <Picture source={generalImages.icCoinTopView} style={styles.coin} />
    {price === undefined ? null : (
      <NamedCount name={textKeys.zelks} style={styles.zelks}>
        {price}
      </NamedCount>
    )}
  </View>
);

/**
 * The radius is half the height, which makes the ends round; change both together.
 */
const styles = StyleSheet.create({
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
  },
  coin: { width: 14, height: 14 },
  zelks: { fontFamily: 'Urbanist-Bold', fontSize: 13, color: '#0D0D0D' },
});
