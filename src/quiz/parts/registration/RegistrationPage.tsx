import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { PayBar } from '@/wallet/parts/PayBar';
import type { Payment } from '@/wallet/parts/usePayment';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { TopBar } from '@/widgets/TopBar';
import { registrationStyles } from './registrationStyles';

type Props = {
  title: string;
  /** What is registered for, what it costs and what lowers that. */
  children: ReactNode;
  payment: Payment;
  /** Whether there is something to decide: else the foot is empty. */
  canRegister: boolean;
  onPayAndRegisterPress: () => void;
  onBackPress: () => void;
  testID: string;
};

/** The page on which a player pays for a place, or takes one that is free. */
export function RegistrationPage(props: Props) {
  const { title, children, payment, canRegister, testID } = props;
  const styles = registrationStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  const isFree = payment.price <= 0;
  return (
    <View testID={testID} style={styles.screen}>
      <TopBar title={title} onBackPress={props.onBackPress} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.body, { paddingTop: 78 + top }]}
      >
        {children}
      </ScrollView>
      {canRegister && payment.phase !== 'confirming' ? (
        <PayBar
          payment={payment}
          title={translationFn(isFree ? textKeys.register : textKeys.payAndRegister)}
          onPress={props.onPayAndRegisterPress}
        />
      ) : null}
      {payment.phase === 'ordering' ? (
        <LoadingOverlay message={translationFn(textKeys.registering)} />
      ) : null}
    </View>
  );
}
