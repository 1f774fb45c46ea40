/*
 * Draws one payout link as a card of labelled lines, with a cancel button under them while the
 * status is 'active'. Details that the service left out become a dash, so a half-filled link still
 * gives a whole card. Line does the layout for every detail, and the press on cancel goes through
 * onCancel to the list, which answers by passing a link with another status.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import { formatExactRupees } from '@/core/kit/money';
import { openUrlInBrowser } from '@/core/kit/openUrlInBrowser';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import type { PayoutLink } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextLink } from '@/widgets/TextLink';

/**
 * What onCancel resolves to is not used here; the outcome shows when the parent passes a changed
 * link.
 */
type Props = { link: PayoutLink; onCancel: () => Promise<unknown> };

/**
 * The values are names of theme colours, looked up in the current theme when the row is drawn. A
 * status that is not listed, such as 'processing', gets no colour of its own, and its raw word is
 * shown in capitals.
 */
const statusColors = {
  active: 'labelsLink',
  completed: 'labelsGreen',
  cancelled: 'labelsRed',
} as const;

/**
 * An amount of 5000 is divided by 100 and shows as 50 rupees. A missing amount counts as 0, since
 * dividing undefined would give NaN.
 */
export function PayoutLinkRow({ link, onCancel }: Props) {
  const [cancel, isCancelling] = useOneAtATime(onCancel);
  const colors = useColors();
  const styles = payoutLinkStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The whole contactInfo may be absent; the empty object then leaves all three undefined instead
  // of throwing.
  const { contact, email, name } = link.contactInfo ?? {};
  // An empty date puts a dash on the time line, whatever the time says.
  const { date, time } = formatDateTime(link.createdAt, 'DD-MM-YYYY');
  return (
    <View testID={`payoutLink.${link._id}`} style={styles.card}>
      <Line label={textKeys.link}>
        <TextLink
          testID={`payoutLink.${link._id}.open`}
          title={link.link}
          color={colors.labelsLink}
          style={styles.value}
          onPress={() => void openUrlInBrowser(link.link)}
        />
      </Line>
      {/* The one amount that comes in paise. */}
      <Line label={textKeys.amount}>{formatExactRupees((link.amount || 0) / 100)}</Line>
      <Line label={textKeys.mobileNumber}>{contact || '-'}</Line>
      <Line label={textKeys.email}>{email || '-'}</Line>
      <Line label={textKeys.status}>
        <AppText style={[text.bodyBold, { color: colors[statusColors[link.status]] }]}>
          {translationFn(textKeys[link.status] ?? link.status).toUpperCase()}
        </AppText>
      </Line>
      <Line label={textKeys.createdBy}>{name || '-'}</Line>
      <Line label={textKeys.time}>{date ? `${date}, ${time}` : '-'}</Line>
      {link.status === 'active' ? (
        <PrimaryButton
          testID={`payoutLink.${link._id}.cancel`}
          look="outlined"
          title={translationFn(textKeys.cancelLink)}
          isBusy={isCancelling}
          onPress={() => void cancel()}
        />
      ) : null}
    </View>
  );
}

/**
 * Puts a label beside its value. A string is wrapped in the value style, while an element such as
 * the link or the coloured status is placed as it is and brings its own style. A bare number would
 * land in a View without a text around it, which React Native does not allow, so format numbers
 * first.
 */
function Line({ label, children }: { label: TextKey; children: ReactNode }) {
  const colors = useColors();
  const styles = payoutLinkStyles(colors);
  const { bodyMedium, bodySemiBold, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.line}>
      <AppText style={[bodyMedium, labelsSecondary]}>{`${translationFn(label)}:`}</AppText>
      {typeof children === 'string' ? (
        <AppText style={[bodySemiBold, styles.value]}>{children}</AppText>
      ) : (
        children
      )}
    </View>
  );
}

const payoutLinkStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      ...column,
      gap: 8,
      paddingVertical: 16,
      paddingHorizontal: 16,
      borderBottomWidth: 1,
      borderColor: colors.fillSecondary,
    },
    line: { flexDirection: 'row', gap: 8 },
    value: { flex: 1 },
  }),
);
