import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { animations } from '@/assets/lottie';
import { formatExactRupees } from '@/core/kit/money';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { prepareAnimation } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { NamedCount } from '@/widgets/NamedCount';

type Props = {
  title: string;
  /** What there is to spend. */
  balance: { zelks: number } | { rupees: number };
  /** Whether the service has said so yet. */
  isKnown: boolean;
  children: ReactNode;
  testID: string;
};

/** In place of a balance that the service has not told yet. */
const UNKNOWN = '–';

/** The frame of a sheet that moves Zelks or rupees. */
export function MoneySheet({ title, balance, isKnown, children, testID }: Props) {
  const colors = useColors();
  const styles = moneySheetStyles(colors);
  const { headlineBold, subHeadlineBold } = textStyles(colors);
  // Loaded ahead: when a payment fails, the network may be gone.
  useEffect(() => void prepareAnimation(animations.wrong), []);
  const amount = { testID: `${testID}.balance`, style: subHeadlineBold };
  return (
    <View testID={testID} style={styles.content}>
      <View style={styles.head}>
        <AppText role="heading" style={[headlineBold, styles.title]}>
          {title}
        </AppText>
        {'zelks' in balance ? (
          <>
            <Picture source={generalImages.icZelk} style={styles.coin} />
            <NamedCount name={textKeys.zelks} {...amount}>
              {isKnown ? balance.zelks : UNKNOWN}
            </NamedCount>
          </>
        ) : (
          <AppText {...amount}>{isKnown ? formatExactRupees(balance.rupees) : UNKNOWN}</AppText>
        )}
      </View>
      {children}
    </View>
  );
}

const moneySheetStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 16, padding: 16 },
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingBottom: 12,
      borderBottomWidth: 1,
      borderColor: colors.separatorLessOpaque,
    },
    title: { flex: 1 },
    coin: { width: 24, height: 24 },
  }),
);
