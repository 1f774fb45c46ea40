/*
 * Shows the successful end of a withdrawal, with the amount put into the translated text and, if
 * there is one, the payout link to press. It holds no state: the amount, the link and the close
 * action all come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { openUrlInBrowser } from '@/core/kit/openUrlInBrowser';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { ResultView } from '@/widgets/ResultView';
import { TextLink } from '@/widgets/TextLink';

/**
 * An empty link is allowed: the success text still appears and the whole link block is left out.
 * Otherwise the same string is both the visible title and the address that is opened.
 */
type Props = { rupees: number; link: string; onClose: () => void };

/** The withdrawal has made a link, at which the player names the account to pay into. */
export function PayoutLinkMade({ rupees, link, onClose }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <ResultView
      testID="withdrawMoney"
      isSuccess
      text={formatString(translationFn(textKeys.payoutLinkCreatedSuccessfullyForSomeAmount), {
        walletAmount: formatExactRupees(rupees),
      })}
      onPress={onClose}
    >
      {link ? (
        <View style={styles.link}>
          <AppText style={textStyles(colors).bodyMedium}>
            {`${translationFn(textKeys.clickOnTheLinkToOpenPayout)}:`}
          </AppText>
          <TextLink
            testID="withdrawMoney.link"
            title={link}
            color={colors.labelsLink}
            isUnderlined
            style={styles.address}
            onPress={() => void openUrlInBrowser(link)}
          />
        </View>
      ) : null}
    </ResultView>
  );
}

/**
 * Needs no colours, so it is created once for the module. The maximum width keeps a long link
 * within its container.
 */
const styles = StyleSheet.create({
  link: { alignItems: 'center', gap: 8 },
  address: { maxWidth: '100%' },
});
