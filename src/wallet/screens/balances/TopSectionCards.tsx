/*
 * Shows the cards below the tabs: one for withdrawing money on the wallet tab, and one or two for
 * Zelks on the other. The cards keep no state; their buttons call `openBottomSheet` with a sheet
 * kind, apart from the one that uses promotional Zelks, which calls `onUseZelks`. `CardHead`,
 * `Paragraph` and `Choice` are the shared building blocks, and they read the colours themselves
 * instead of receiving styles from the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { walletImages } from '@/assets/images/wallet';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { defaultTheme } from '@/core/theme/defaultTheme';
import { getTheme } from '@/core/theme/themes';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextLink } from '@/widgets/TextLink';
import type { BalancesProps } from './BalancesAndHistoryUI';

/**
 * One type serves all three cards, since `TopSectionCards` spreads its own props to them and each
 * takes what it uses.
 */
type Props = Pick<BalancesProps, 'balances' | 'flow' | 'openBottomSheet' | 'onUseZelks'>;

/** What the player can do with the balance of the tab. */
export function TopSectionCards(props: Props) {
  if (props.flow === 'wallet') return <WithdrawCard {...props} />;
  // The second card appears only when there are promotional Zelks. The ternary turns a count of 0
  // into `null`; with `&&` the 0 itself would be rendered, and React Native does not accept bare
  // text or numbers outside a text component.
  return (
    <>
      <ZelksCard {...props} />
      {props.balances.promotionalZelk ? <PromotionalZelksCard {...props} /> : null}
    </>
  );
}

function WithdrawCard({ openBottomSheet }: Props) {
  const colors = useColors();
  const styles = zelksCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Both words are translated once and joined in two ways: with a line break for the heading and
  // with a space for the button.
  const [withdrawing, money] = [textKeys.withdrawing, textKeys.money].map(translationFn);
  // `violet` comes after `card` in the array, so its background replaces the cream one and the
  // rest of the card style stays.
  return (
    <View style={[styles.card, styles.violet]}>
      <CardHead
        title={`${withdrawing}\n${money}`}
        color={colors.nonAdaptableIndigoDeep}
        picture={walletImages.imgWithdraw}
      />
      <Paragraph>{translationFn(textKeys.withdrawEarningsText)}</Paragraph>
      <PrimaryButton
        testID="balances.withdrawMoney"
        title={`${withdrawing} ${money}`}
        color={colors.shadesBlueViolet}
        titleColor={colors.nonAdaptableLightText}
        onPress={() => openBottomSheet('withdrawMoney')}
      />
    </View>
  );
}

/**
 * Offers three sheets: the link explains what Zelks are for, and the two buttons transfer or buy
 * them.
 */
function ZelksCard({ openBottomSheet }: Props) {
  const colors = useColors();
  const styles = zelksCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.card}>
      <CardHead
        title={sentenceCase(translationFn(textKeys.zelks))}
        color={colors.shadesGoldenBrown}
        picture={walletImages.imgZelks}
      />
      <Paragraph>{translationFn(textKeys.jorvaxenZelksText)}</Paragraph>
      <TextLink
        testID="balances.knowMoreZelks"
        title={translationFn(textKeys.seeWhatYouCanDoWithZelks)}
        color={colors.nonAdaptableDarkText}
        isUnderlined
        onPress={() => openBottomSheet('knowMoreZelks')}
      />
      <Choice
        lesser={{
          testID: 'balances.transferZelks',
          title: translationFn(textKeys.transferZelks),
          onPress: () => openBottomSheet('transferZelks'),
        }}
        main={{
          testID: 'balances.buyZelks',
          title: translationFn(textKeys.buyZelks),
          onPress: () => openBottomSheet('buyZelks'),
        }}
      />
    </View>
  );
}

/**
 * Drawn below `ZelksCard` and only with a count above nothing, so it needs no empty state of its
 * own. The words take the free width through `flex: 1`, and the column with the coin and the count
 * keeps the width of its content. 'Use' leaves for another screen through the controller, while
 * 'know more' stays here and opens a sheet.
 */
function PromotionalZelksCard({ balances, openBottomSheet, onUseZelks }: Props) {
  const colors = useColors();
  const styles = zelksCardStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="balances.promotional" style={styles.card}>
      <View style={styles.head}>
        <View style={styles.words}>
          <AppText style={[text.headlineBold, { color: colors.shadesGoldenBrown }]}>
            {translationFn(textKeys.youGotPromotionalZelkslLeft)}
          </AppText>
          <Paragraph>{translationFn(textKeys.promotionalZelksExpireText)}</Paragraph>
        </View>
        <View style={styles.count}>
          <View style={styles.coins}>
            <Picture source={generalImages.icPromotionalZelk} style={styles.coin} />
            <AppText style={[text.largeHeadlineExtraBold, styles.dark]}>
              {balances.promotionalZelk}
            </AppText>
          </View>
          <AppText style={[text.captionMedium, styles.dark]}>
            {translationFn(textKeys.zelksLeft)}
          </AppText>
          <AppText style={[text.captionBold, styles.urgent]}>
            {translationFn(textKeys.expiringSoon)}
          </AppText>
        </View>
      </View>
      <Choice
        lesser={{
          testID: 'balances.promotionalZelks',
          title: translationFn(textKeys.knowMore),
          onPress: () => openBottomSheet('promotionalZelks'),
        }}
        main={{
          testID: 'balances.useZelks',
          title: translationFn(textKeys.useZelks),
          onPress: onUseZelks,
        }}
      />
    </View>
  );
}

type HeadProps = { title: string; color: string; picture: ImageSourcePropType };

/**
 * `color` is the last style, so it wins over the colour of the text style. The title has `flex: 1`
 * and takes the width that the picture of 80 by 80 leaves, which makes a long translation wrap
 * instead of pushing the picture out.
 */
function CardHead({ title, color, picture }: HeadProps) {
  const colors = useColors();
  const styles = zelksCardStyles(colors);
  return (
    <View style={styles.head}>
      <AppText
        role="heading"
        style={[textStyles(colors).largeHeadlineExtraBold, styles.words, { color }]}
      >
        {title}
      </AppText>
      <Picture source={picture} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

/**
 * The dark colour has to follow `bodyMedium`. The cards stay light in the dark theme, where a text
 * colour that follows the theme could become unreadable on them.
 */
function Paragraph({ children }: { children: ReactNode }) {
  const colors = useColors();
  return (
    <AppText style={[textStyles(colors).bodyMedium, zelksCardStyles(colors).text]}>
      {children}
    </AppText>
  );
}

/**
 * These fields are spread straight into `PrimaryButton`, so a field added here becomes a prop of
 * that button.
 */
type Button = { testID: string; title: string; onPress: () => void };

/**
 * Puts the lesser action first and the main one second. The two share the width at 1 to 1.2 after
 * the gap of 12: in a row of 342, the remaining 330 is split into 150 and 180.
 */
function Choice({ lesser, main }: { lesser: Button; main: Button }) {
  const colors = useColors();
  const styles = zelksCardStyles(colors);
  // This object only carries the two colours that both buttons share. The `look` prop below is
  // something else: it makes the lesser button outlined.
  const look = { color: colors.shadesOrange, titleColor: colors.nonAdaptableDarkText };
  return (
    <View style={styles.buttons}>
      <PrimaryButton {...lesser} {...look} look="outlined" style={styles.button} />
      <PrimaryButton {...main} {...look} style={styles.mainButton} />
    </View>
  );
}

/** The cards are light in both themes, with dark words. */
const zelksCardStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      gap: 12,
      padding: 16,
      borderRadius: 20,
      backgroundColor: defaultTheme.systemColorLightCreamLight1,
    },
    violet: { backgroundColor: defaultTheme.systemColorLightViolet15 },
    head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    words: { flex: 1, gap: 4 },
    picture: { width: 80, height: 80 },
    text: { lineHeight: 20, color: colors.nonAdaptableDarkText },
    dark: { color: colors.nonAdaptableDarkText },

    count: { alignItems: 'center', gap: 2 },
    coins: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    coin: { width: 35, height: 35 },
    urgent: { color: getTheme(false).labelsRed },

    buttons: { flexDirection: 'row', gap: 12 },
    button: { flex: 1 },
    mainButton: { flex: 1.2 },
  }),
);
