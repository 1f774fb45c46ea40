import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatPrize } from '@/core/kit/money';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { NamedCount } from '@/widgets/NamedCount';

type Props = {
  cash: number;
  zelks: number;
  /** Names the rupees also where there are none. */
  isCashShown?: boolean;
  style?: StyleProp<TextStyle>;
};

/** A prize in rupees, in Zelks or in both; nothing where nothing is won. */
export function PrizeAmount({ cash, zelks, isCashShown = cash > 0, style }: Props) {
  return (
    <View style={styles.row}>
      {isCashShown ? (
        <AppText style={style}>{`${formatPrize(cash)}${zelks > 0 ? ' + ' : ''}`}</AppText>
      ) : null}
      {zelks > 0 ? (
        <View style={styles.zelks}>
          <Picture source={generalImages.icZelk} style={styles.coin} />
          <NamedCount name={textKeys.zelks} style={style}>
            {zelks.toLocaleString('en-IN')}
          </NamedCount>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Where there is little room, the Zelks go below.
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  zelks: { flexDirection: 'row', alignItems: 'center' },
  coin: { width: 16, height: 16, marginEnd: 3 },
});
