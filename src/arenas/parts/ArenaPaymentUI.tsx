import { ScrollView, StyleSheet, View } from 'react-native';
import { arenasImages } from '@/assets/images/arenas';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { Picture } from '@/platform/Picture';
import { QuizRegisterTimeOverlapDialog } from '@/quiz/parts/registration/QuizRegisterTimeOverlapDialog';
import { textKeys } from '@/texts/textKeys';
import { BeingConfirmed } from '@/wallet/parts/BeingConfirmed';
import { PayButton } from '@/wallet/parts/PayButton';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { TopBar } from '@/widgets/TopBar';
import { formatFee } from '../rules/formatFee';
import { ArenaPaymentOptions } from './ArenaPaymentOptions';
import { BALANCE_BAR_HEIGHT, BalanceTopBar } from './BalanceTopBar';
import { SettingUpArena } from './SettingUpArena';
import type { ArenaPayment } from './useArenaPayment';

type Props = ArenaPayment & { onBackPress: () => void; hasBalanceBar?: boolean };

/** What a place in an arena costs, and how to pay it. */
export function ArenaPaymentUI(props: Props) {
  const { fee, isInZelks, payment, hasBalanceBar = false } = props;
  const styles = arenaPaymentStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  if (props.isRegistered) return <SettingUpArena />;
  const price = formatFee(fee, isInZelks, translationFn);
  return (
    <View testID="arenaPayment" style={styles.screen}>
      <TopBar
        title={`${translationFn(textKeys.registrationFee)}: ${price}`}
        onBackPress={props.onBackPress}
        customBottomComponent={hasBalanceBar ? <BalanceTopBar /> : undefined}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          { paddingTop: 76 + top + (hasBalanceBar ? BALANCE_BAR_HEIGHT : 0) },
        ]}
      >
        <Ticket {...props} price={price} />
        {payment.phase === 'confirming' ? (
          <View style={styles.card}>
            <BeingConfirmed />
          </View>
        ) : (
          <ArenaPaymentOptions {...props} />
        )}
      </ScrollView>
      {payment.phase === 'confirming' ? null : <PayFoot {...props} price={price} />}
      {payment.phase === 'ordering' ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} />
      ) : null}
      <QuizRegisterTimeOverlapDialog
        overlapDialogVisible={props.overlappingMcq !== undefined}
        overlappingMcq={props.overlappingMcq}
        handleRegisterOverlapQuiz={props.proceedToPay}
        handleCancelOverlapQuizRegister={props.cancelOverlap}
      />
    </View>
  );
}

type PricedProps = Props & { price: string };

/** Which arena it is, and what it asks for. */
function Ticket({ arena, price }: PricedProps) {
  const colors = useColors();
  const styles = arenaPaymentStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={[styles.card, styles.ticket]}>
      <View style={styles.words}>
        <AppText style={text.subHeadlineSemiBold}>{arena.title}</AppText>
        <AppText testID="arenaPayment.fee" style={text.extraLargeHeadlineExtraBold}>
          {price}
        </AppText>
        <AppText style={[text.bodyMedium, text.labelsSecondary]}>
          {`${translationFn(textKeys.capacity)}: ${arena.maxAllowedRegistrations}`}
        </AppText>
      </View>
      <Picture source={arenasImages.imgFee} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

function PayFoot({ payment, canPay, isInZelks, proceedToPay, price }: PricedProps) {
  const styles = arenaPaymentStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { bottom } = useInsets();
  const icon = isInZelks ? generalImages.icZelk : generalImages.icWallet;
  return (
    <View onLayout={useFoot()} style={[styles.foot, { paddingBottom: Math.max(16, bottom) }]}>
      <PayButton
        payment={payment}
        disabled={!canPay}
        icon={<Picture source={icon} style={styles.icon} />}
        title={`${sentenceCase(translationFn(textKeys.proceedToPay))} ${price}`}
        onPress={proceedToPay}
      />
    </View>
  );
}

const arenaPaymentStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    content: { ...column, gap: 20, paddingHorizontal: 16, paddingBottom: 24 },
    card: {
      padding: 16,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    ticket: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    words: { flex: 1, gap: 4 },
    picture: { width: 72, height: 72 },
    icon: { width: 26, height: 26 },
    foot: {
      ...column,
      paddingTop: 12,
      paddingHorizontal: 16,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
    },
  }),
);
