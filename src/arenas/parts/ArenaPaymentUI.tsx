/*
 * Draws the payment screen for a place in an arena from the `ArenaPayment` state, keeping none of
 * its own. The phase decides what is on it: the options with the pay button while choosing, a
 * loading overlay over them while ordering, and a notice in place of both while confirming. An
 * overlap with another quiz opens a dialog, which goes on through the same `proceedToPay` as the
 * button. Once `isRegistered` is true, `SettingUpArena` replaces the whole page.
 */
import { StyleSheet, View } from 'react-native';
import { arenasImages } from '@/assets/images/arenas';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { QuizRegisterTimeOverlapDialog } from '@/quiz/parts/registration/QuizRegisterTimeOverlapDialog';
import { textKeys } from '@/texts/textKeys';
import { BeingConfirmed } from '@/wallet/parts/BeingConfirmed';
import { PayButton } from '@/wallet/parts/PayButton';
import { AppText } from '@/widgets/AppText';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { formatFee } from '@/quiz/rules/formatFee';
import { ArenaPaymentOptions } from './ArenaPaymentOptions';
import { BalanceTopBar } from './BalanceTopBar';
import { SettingUpArena } from './SettingUpArena';
import type { ArenaPayment } from './useArenaPayment';

/**
 * `onBackPress` serves the bar and the loading overlay alike, so leaving during an order takes the
 * same way out as going back.
 */
type Props = ArenaPayment & { onBackPress: () => void; hasBalanceBar?: boolean };

/** What a place in an arena costs, and how to pay it. */
export function ArenaPaymentUI(props: Props) {
  const { fee, isInZelks, payment, hasBalanceBar = false } = props;
  const styles = arenaPaymentStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Stands after the hooks, which React needs on every render, and before the phase is looked at,
  // so a registered player sees the next screen whatever phase the payment is still in.
  if (props.isRegistered) return <SettingUpArena />;
  // Formatted once for the bar, the ticket and the pay button, so the three cannot differ. The
  // selected option formats its own amount with the same function.
  const price = formatFee(fee, isInZelks, translationFn);
  return (
    <Page
      testID="arenaPayment"
      bar={{
        title: `${translationFn(textKeys.registrationFee)}: ${price}`,
        onBackPress: props.onBackPress,
        customBottomComponent: hasBalanceBar ? <BalanceTopBar /> : undefined,
      }}
      foot={payment.phase === 'confirming' ? null : <PayFoot {...props} price={price} />}
    >
      <PageScroll contentContainerStyle={styles.content}>
        <Ticket {...props} price={price} />
        {payment.phase === 'confirming' ? (
          <View style={styles.card}>
            <BeingConfirmed />
          </View>
        ) : (
          <ArenaPaymentOptions {...props} />
        )}
      </PageScroll>
      {payment.phase === 'ordering' ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} onLeave={props.onBackPress} />
      ) : null}
      <QuizRegisterTimeOverlapDialog
        overlapDialogVisible={props.overlappingMcq !== undefined}
        overlappingMcq={props.overlappingMcq}
        handleRegisterOverlapQuiz={props.proceedToPay}
        handleCancelOverlapQuizRegister={props.cancelOverlap}
      />
    </Page>
  );
}

/**
 * Carries the fee twice: `fee` as the number to reckon with, and `price` as the text to show.
 */
type PricedProps = Props & { price: string };

/** The arena's name, its fee and its size. */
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

/**
 * The page leaves this foot out while a payment is being confirmed, so a second one cannot be
 * started from here in the meantime. In the other phases it stays, and `canPay` decides whether
 * the button takes a press.
 */
function PayFoot({ payment, canPay, isInZelks, proceedToPay, price }: PricedProps) {
  const styles = arenaPaymentStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The wallet icon stands for both ways of paying in rupees, the gateway included; only Zelks
  // change it.
  const icon = isInZelks ? generalImages.icZelk : generalImages.icWallet;
  return (
    <PageFoot>
      <PayButton
        payment={payment}
        disabled={!canPay}
        icon={<Picture source={icon} style={styles.icon} />}
        title={`${sentenceCase(translationFn(textKeys.proceedToPay))} ${price}`}
        onPress={proceedToPay}
      />
    </PageFoot>
  );
}

/**
 * `card` frames both the ticket and the notice of confirmation, and `ticket` adds the row layout
 * to it. `words` takes the width that the picture leaves, so a long title wraps instead of pushing
 * the picture out.
 */
const arenaPaymentStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 20 },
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
  }),
);
