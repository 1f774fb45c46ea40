import { ScrollView, View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { PayBar } from '@/wallet/parts/PayBar';
import { PaymentOptions } from '@/wallet/parts/PaymentOptions';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TopBar } from '@/widgets/TopBar';
import { CodeCard } from './CodeCard';
import { OfferCard } from './OfferCard';
import { PassPurchaseSuccessDialog } from './PassPurchaseSuccessDialog';
import { passPurchaseUIStyles } from './passPurchaseUIStyles';
import { PriceCard } from './PriceCard';
import type { PassPurchase } from './usePassPurchase';

export type PassPurchaseProps = PassPurchase & {
  isModelVisible: boolean;
  onPassPurchaseSuccessDialogDismiss: () => void;
  onPlanDetailPress: () => void;
  onBackPress: () => void;
};

export function PassPurchaseUI(props: PassPurchaseProps) {
  const { payment } = props;
  const styles = passPurchaseUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  return (
    <View testID="passPurchase" style={styles.screen}>
      <TopBar title={translationFn(textKeys.purchaseProPass)} onBackPress={props.onBackPress} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.body, { paddingTop: 75 + top }]}
      >
        <PriceCard {...props} />
        <Choices {...props} />
      </ScrollView>
      <Foot {...props} />
      {payment.phase === 'ordering' ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} />
      ) : null}
      <PassPurchaseSuccessDialog
        isVisible={props.isModelVisible}
        onDismiss={props.onPassPurchaseSuccessDialogDismiss}
        onClose={props.onPlanDetailPress}
      />
    </View>
  );
}

/** Once money may have moved, only that counts. */
function Choices(props: PassPurchaseProps) {
  const { payment, isPaid } = props;
  const { options } = passPurchaseUIStyles(useColors());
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

/** For who has waved the welcome away. */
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
  createPassOrder,
  onPlanDetailPress,
}: PassPurchaseProps) {
  const { displayDuration: duration, displayDurationUnit: unit } = planInfo;
  const styles = passPurchaseUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { bottom } = useInsets();
  if (payment.phase === 'confirming') return null;
  if (isPaid) {
    return (
      <View style={[styles.foot, { paddingBottom: 12 + bottom }]}>
        <PrimaryButton
          testID="passPurchase.planDetail"
          title={translationFn(textKeys.planDetail)}
          onPress={onPlanDetailPress}
        />
      </View>
    );
  }
  return (
    <PayBar
      payment={payment}
      label={translationFn(textKeys.proPass)}
      title={formatString(translationFn(textKeys.passPurchaserPlaceholder), { duration, unit })}
      onPress={createPassOrder}
    />
  );
}
