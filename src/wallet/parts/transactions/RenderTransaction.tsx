/*
 * Draws one transaction as a pressable row: a picture, the words and date, the signed amount, and
 * the details when it is open. handleTransactions turns the raw item into a TransactionRow, which
 * FlowCircle, Amount and Details then draw. Whether the row is open is decided by the parent,
 * which hears of a press by the item's id.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatDateTime, getDaysLeft } from '@/core/kit/dates';
import { formatExactRupees } from '@/core/kit/money';
import { formatString } from '@/core/kit/text';
import type { Transaction } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { NamedCount } from '@/widgets/NamedCount';
import { Tappable } from '@/widgets/Tappable';
import {
  handleTransactions,
  type Currency,
  type TransactionRow,
} from '../../rules/handleTransactions';
import type { FlowPicture } from '../../rules/transactionFlows';

type Props = {
  item: Transaction;
  flow: Currency;
  isExpanded: boolean;
  /** Should stay the same: the rows are drawn anew with it. */
  onPress: (id: string) => void;
};

/**
 * memo compares props by identity, so opening one row redraws just the rows whose isExpanded
 * changes, as long as item and onPress stay the same objects. The id is passed on press so that
 * one callback can serve the whole list.
 */
export const RenderTransaction = memo(function Row({ item, flow, isExpanded, onPress }: Props) {
  const colors = useColors();
  const styles = transactionStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Undefined while there is no user; handleTransactions is then called without an id.
  const userId = useUser()?.userId;
  // Opening or closing the row reuses this result. It is worked out anew when the item, the flow,
  // the user or the translation changes.
  const row = useMemo(
    () => handleTransactions(item, flow, userId, translationFn),
    [item, flow, userId, translationFn],
  );
  // Both can be missing: without createdAt a dash stands for the date, without validUpto the red
  // expiry line is left out. The days left are counted while drawing, so a row that is not redrawn
  // keeps its number.
  const { createdAt, validUpto } = item;
  return (
    <Tappable
      testID={`transaction.${item._id}`}
      aria-expanded={isExpanded}
      onPress={() => onPress(item._id)}
      style={styles.row}
    >
      <View style={styles.head}>
        <FlowCircle picture={row.displayImage} />
        <View style={styles.words}>
          <AppText style={text.bodyBold}>{row.displayText}</AppText>
          <AppText style={[text.captionMedium, text.labelsSecondary]}>
            {createdAt ? formatDateTime(createdAt).date : '- '}
          </AppText>
          {validUpto ? (
            <AppText style={[text.captionSemiBold, { color: colors.labelsRed }]}>
              {formatString(translationFn(textKeys.expiringInSomeDays), {
                days: getDaysLeft(validUpto),
              })}
            </AppText>
          ) : null}
        </View>
        <View style={styles.end}>
          <Amount row={row} flow={flow} />
          <Icon name={isExpanded ? 'expandLess' : 'expandMore'} size={20} />
        </View>
      </View>
      {isExpanded ? <Details row={row} /> : null}
    </Tappable>
  );
});

function FlowCircle({ picture }: { picture?: FlowPicture }) {
  const styles = transactionStyles(useColors());
  // Without a picture the grey circle stays empty. With a ground the drawing is 32 wide and leaves
  // a rim of 9 on each side of the 50 circle; without one it fills the circle, which clips its
  // corners.
  const { source, ground } = picture ?? {};
  return (
    <View aria-hidden style={[styles.circle, ground === 'yellow' && styles.yellow]}>
      {source ? (
        <Picture
          source={source}
          resizeMode="contain"
          style={ground ? styles.drawing : styles.whole}
        />
      ) : null}
    </View>
  );
}

/** Green and + for what the player got, red and - for what they spent. */
function useSign({ isCredit }: TransactionRow) {
  // This reads the theme through a hook, so useSign must itself be called unconditionally, ahead
  // of any early return.
  const { labelsGreen, labelsRed } = useColors();
  return { sign: isCredit ? '+' : '-', color: isCredit ? labelsGreen : labelsRed };
}

function Amount({ row, flow }: { row: TransactionRow; flow: Currency }) {
  const colors = useColors();
  const styles = transactionStyles(colors);
  // Called before the branch on flow, to keep the order of hooks the same for both currencies.
  const { sign, color } = useSign(row);
  const look = [textStyles(colors).subHeadlineBold, { color }];
  if (flow === 'wallet') {
    return <AppText style={look}>{`${sign} ${formatExactRupees(row.amount)}`}</AppText>;
  }
  // For Zelks the coin stands between the sign and the number, so they are three elements in a row
  // instead of one text.
  return (
    <View style={styles.zelks}>
      <AppText style={look}>{sign}</AppText>
      <Picture source={generalImages.icCoinTopView} style={styles.coin} />
      <NamedCount name={textKeys.zelks} style={look}>
        {row.amount}
      </NamedCount>
    </View>
  );
}

function Details({ row }: { row: TransactionRow }) {
  const colors = useColors();
  const { captionMedium, captionSemiBold, labelsSecondary } = textStyles(colors);
  // The sign belongs to the whole transaction, so each rupee option below gets the same sign and
  // colour. Options without rupees show their value as it is.
  const { sign, color } = useSign(row);
  return (
    <View style={transactionStyles(colors).details}>
      {row.options.map((option, at) => (
        <AppText key={at} style={[captionMedium, labelsSecondary]}>
          {`${option.label} : `}
          {'rupees' in option ? (
            <AppText style={[captionSemiBold, { color }]}>
              {`${sign} ${formatExactRupees(option.rupees)}`}
            </AppText>
          ) : (
            <AppText style={captionSemiBold}>{option.value}</AppText>
          )}
        </AppText>
      ))}
    </View>
  );
}

/**
 * details starts at 62, which is the circle's 50 plus the head's gap of 12, so the details line up
 * with the words above. Change these numbers together.
 */
const transactionStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: {
      ...column,
      gap: 10,
      paddingVertical: 12,
      paddingHorizontal: 16,
      borderBottomWidth: 1,
      borderColor: colors.fillSecondary,
    },
    head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    words: { flex: 1, gap: 3 },
    end: { alignItems: 'flex-end', gap: 2 },

    circle: {
      width: 50,
      height: 50,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: 25,
      backgroundColor: colors.fillTertiary,
    },
    yellow: { backgroundColor: colors.shadesGoldYellow },
    drawing: { width: 32, height: 32 },
    whole: { width: 50, height: 50 },

    zelks: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    coin: { width: 20, height: 20 },
    details: { gap: 4, paddingStart: 62 },
  }),
);
