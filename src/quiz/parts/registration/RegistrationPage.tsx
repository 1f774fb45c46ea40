import type { ReactNode } from 'react';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PayBar } from '@/wallet/parts/PayBar';
import type { Payment } from '@/wallet/parts/usePayment';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';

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
  const { translationFn } = useCustomTranslation();
  const isFree = payment.price <= 0;
  return (
    <Page
      testID={testID}
      bar={{ title, onBackPress: props.onBackPress }}
      foot={
        canRegister && payment.phase !== 'confirming' ? (
          <PayBar
            payment={payment}
            title={translationFn(isFree ? textKeys.register : textKeys.payAndRegister)}
            onPress={props.onPayAndRegisterPress}
          />
        ) : null
      }
    >
      <PageScroll contentContainerStyle={{ gap: 16 }}>{children}</PageScroll>
      {payment.phase === 'ordering' ? (
        <LoadingOverlay message={translationFn(textKeys.registering)} onLeave={props.onBackPress} />
      ) : null}
    </Page>
  );
}
