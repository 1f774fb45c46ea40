/*
 * Shows how the player's Zelks divide into promotional and permanent ones, above a paged list of
 * the promotional transactions. The two halves have separate sources: the counts come from the
 * balances prop, while the list is loaded page by page through usePages. The split is passed to
 * the list as its header, so both form one view. Nothing here changes a balance.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { usePages } from '@/core/kit/usePages';
import { withData } from '@/core/services/http';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { RecentTransactionView } from '../../../parts/transactions/RecentTransactionView';
import type { Balances } from '../../../parts/useBalances';
import { zelkService } from '../../../services/zelkService';

/**
 * Asks for ten transactions per page and passes on just the array from the answer's data. Being
 * defined outside the component, the function keeps the same identity between renders, so a hook
 * that depends on it sees no change.
 */
const loadPage = async (page: number) =>
  withData(
    await zelkService.getAllPromotionalZelkTransactions(page, 10),
    ({ transactions }) => transactions,
  );

/** Which Zelks expire, and when. */
export function PromotionalZelksBottomSheetUI({ balances }: { balances: Balances }) {
  const pages = usePages({ key: 'promotional', load: loadPage });
  return (
    <View testID="promotionalZelks" style={styles.sheet}>
      <RecentTransactionView
        testID="promotionalZelks.list"
        flow="zelks"
        pages={pages}
        header={<Split balances={balances} />}
      />
    </View>
  );
}

/**
 * Only the total and the promotional count are given; the permanent count is the difference. A
 * total of 120 with 30 promotional shows 30 and 90, so the two lower cards add up to the upper
 * one.
 */
function Split({ balances: { zelk, promotionalZelk } }: { balances: Balances }) {
  const colors = useColors();
  const styles = splitStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.cards}>
      <View style={[styles.card, styles.total]}>
        <Picture source={generalImages.icZelk} style={styles.largeCoin} />
        <View>
          <AppText
            testID="promotionalZelks.total"
            style={[text.extraLargeHeadlineSemiBold, styles.dark]}
          >
            {zelk}
          </AppText>
          <AppText style={[text.bodyMedium, styles.dark]}>
            {translationFn(textKeys.totalZelks)}
          </AppText>
        </View>
      </View>
      <View style={styles.row}>
        <Part
          title={translationFn(textKeys.promotionalZelks)}
          count={promotionalZelk}
          picture={generalImages.icPromotionalZelk}
          isExpiring
        />
        <Part
          title={translationFn(textKeys.permanentZelks)}
          count={zelk - promotionalZelk}
          picture={generalImages.icZelk}
        />
      </View>
    </View>
  );
}

/**
 * The flag affects the look alone: the caller picks the title, the count and the picture to match
 * it. Leaving it out gives the plain card.
 */
type PartProps = {
  title: string;
  count: number;
  picture: ImageSourcePropType;
  isExpiring?: boolean;
};

function Part({ title, count, picture, isExpiring }: PartProps) {
  const colors = useColors();
  const styles = splitStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Is false or undefined for a card that doesn't expire, and React Native skips such entries in a
  // style array, so the text keeps its normal colour. The expiring card has a yellow background
  // and takes the dark text colour that doesn't adapt to the theme.
  const ink = isExpiring && styles.dark;
  return (
    <View style={[styles.card, styles.part, isExpiring && styles.expiring]}>
      <AppText style={[text.bodySemiBold, ink]}>{title}</AppText>
      <View style={styles.count}>
        <Picture source={picture} style={styles.coin} />
        <AppText style={[text.largeHeadlineBold, ink]}>{count}</AppText>
      </View>
      <AppText style={[text.captionMedium, ink]}>{translationFn(textKeys.zelksLeft)}</AppText>
    </View>
  );
}

/**
 * The sheet asks for 700 points, and flexShrink lets it become smaller when its parent has less
 * room.
 */
const styles = StyleSheet.create({ sheet: { flexShrink: 1, height: 700 } });

/**
 * With flex 1 the two part cards share the row equally. The expiring style comes after part and
 * overrides its border and background. It makes the border transparent and does not remove it, so
 * both cards keep the same inner space.
 */
const splitStyles = stylesFor((colors) =>
  StyleSheet.create({
    cards: { gap: 12, padding: 16 },
    row: { flexDirection: 'row', gap: 12 },
    card: { padding: 14, borderRadius: 16 },
    total: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 14,
      backgroundColor: colors.shadesOrange,
    },
    largeCoin: { width: 50, height: 50 },
    part: {
      flex: 1,
      gap: 6,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundPrimary,
    },
    expiring: { borderColor: 'transparent', backgroundColor: colors.shadesSunnyYellow },
    count: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    coin: { width: 30, height: 30 },
    dark: { color: colors.nonAdaptableDarkText },
  }),
);
