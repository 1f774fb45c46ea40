import { StyleSheet } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { Chip } from '@/widgets/Chip';

/** In place of a balance that the service has not told yet: 0 would be a lie. */
const UNKNOWN = '–';

type Props = {
  onPress: (balance: 'zelk' | 'wallet') => void;
  /** The bar's; each chip adds its own name. */
  testID: string;
};

/** The two balances of the player, for a row that places them. */
export function BalanceChips({ onPress, testID }: Props) {
  const { zelks, rupees } = useSlice(generalSlice, (state) => ({
    zelks: state.isZelkAmountKnown ? String(state.zelkAmount) : UNKNOWN,
    rupees: state.isWalletAmountKnown ? `₹${state.walletAmount}` : UNKNOWN,
  }));
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <Chip
        testID={`${testID}.zelks`}
        picture={<Picture source={generalImages.icZelk} style={styles.zelk} />}
        text={zelks}
        label={`${translationFn(textKeys.zelksBalance)} ${zelks}`}
        onPress={() => onPress('zelk')}
      />
      <Chip
        testID={`${testID}.wallet`}
        picture={<Picture source={generalImages.icWallet} style={styles.wallet} />}
        text={rupees}
        label={`${translationFn(textKeys.walletBalance)} ${rupees}`}
        onPress={() => onPress('wallet')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  zelk: { position: 'absolute', left: -8, width: 34, height: 34 },
  wallet: { position: 'absolute', left: -6, width: 30, height: 30 },
});
