/*
 * Lays out the purchase page from the state that usePassPurchase returns, and keeps no state of
 * its own. The payment's phase and isPaid decide what is on the page: cards for offers and codes
 * while the player chooses, an overlay while the order is made, the payment alone while it is
 * being confirmed, and a short success line once paid. The foot follows the same state, from a pay
 * bar to a button that opens the plan. Presses go back up through the callbacks in the props.
 */
import { View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PayBar } from '@/wallet/parts/PayBar';
import { PaymentOptions } from '@/wallet/parts/PaymentOptions';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { CodeCard } from './CodeCard';
import { OfferCard } from './OfferCard';
import { PassPurchaseSuccessDialog } from './PassPurchaseSuccessDialog';
import { passPurchaseUIStyles } from './passPurchaseUIStyles';
import { PriceCard } from './PriceCard';
import type { PassPurchase } from './usePassPurchase';

/**
 * The whole result of the hook together with what the page's owner adds. The components below
 * receive all of it by spreading and pick out what they need.
 */
export type PassPurchaseProps = PassPurchase & {
  /**
   * Shows the welcome dialog. It is separate from isPaid, so the dialog can be closed while the
   * page goes on showing the paid state.
   */
  isModelVisible: boolean;
  onPassPurchaseSuccessDialogDismiss: () => void;
  /**
   * Serves two places: the close button of the welcome dialog, and the button in the foot once the
   * plan is paid.
   */
  onPlanDetailPress: () => void;
  onBackPress: () => void;
};

export function PassPurchaseUI(props: PassPurchaseProps) {
  // While the phase is 'confirming' the page gets no foot, so there is no pay button to press a
  // second time.
  const { payment } = props;
  const styles = passPurchaseUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="passPurchase"
      bar={{ title: translationFn(textKeys.purchaseProPass), onBackPress: props.onBackPress }}
      foot={payment.phase === 'confirming' ? null : <Foot {...props} />}
    >
      <PageScroll contentContainerStyle={styles.body}>
        <PriceCard {...props} />
        <Choices {...props} />
      </PageScroll>
      {payment.phase === 'ordering' ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} onLeave={props.onBackPress} />
      ) : null}
      <PassPurchaseSuccessDialog
        isVisible={props.isModelVisible}
        onDismiss={props.onPassPurchaseSuccessDialogDismiss}
        onClose={props.onPlanDetailPress}
      />
    </Page>
  );
}

/** Codes and ways to pay, until the player has paid: then only how that went. */
function Choices(props: PassPurchaseProps) {
  const { payment, isPaid } = props;
  const { options } = passPurchaseUIStyles(useColors());
  // Paid is tested first, so it wins over every phase. While confirming, the cards for offers and
  // codes go away and the payment options stay whatever the price. Before that, a price brought
  // down to 0 hides the options, as there is nothing to choose a way to pay for, yet the pay bar
  // in the foot remains to complete the order.
  if (isPaid) return <Paid />;
  if (payment.phase === 'confirming') return <PaymentOptions payment={payment} style={options} />;
  return (
    <>
      <OfferCard {...props} />
      <CodeCard {...props} />
      {payment.price > 0 ? <PaymentOptions payment={payment} style={options} /> : null}
    </>
  );
}

/** What stays on the page once a new member has closed the welcome. */
function Paid() {
  const colors = useColors();
  const styles = passPurchaseUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={[styles.card, styles.row]}>
      <Icon name="checkCircle" color={colors.shadesGreen} />
      <AppText style={[textStyles(colors).bodySemiBold, styles.words]}>
        {translationFn(textKeys.paymentSuccess)}
      </AppText>
    </View>
  );
}

function Foot({
  payment,
  planInfo,
  isPaid,
  isCheckingVoucher,
  createPassOrder,
  onPlanDetailPress,
}: PassPurchaseProps) {
  const { displayDuration: duration, displayDurationUnit: unit } = planInfo;
  const { translationFn } = useCustomTranslation();
  if (isPaid) {
    return (
      <PageFoot>
        <PrimaryButton
          testID="passPurchase.planDetail"
          title={translationFn(textKeys.planDetail)}
          onPress={onPlanDetailPress}
        />
      </PageFoot>
    );
  }
  // The bar is busy while a voucher is being checked, because its verdict can still change the
  // price. The press goes to createPassOrder, which checks an open voucher field first and pays
  // only when none is open.
  return (
    <PayBar
      payment={payment}
      isBusy={isCheckingVoucher}
      label={translationFn(textKeys.proPass)}
      title={formatString(translationFn(textKeys.passPurchaserPlaceholder), { duration, unit })}
      onPress={createPassOrder}
    />
  );
}
