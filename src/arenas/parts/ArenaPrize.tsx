/*
 * Shows the current prize pool of an arena beside a trophy, with a caption below the number. The
 * arena decides the currency: rupees come out as one formatted text, Zelks as a coin picture and a
 * counted name. An optional ink is passed down to both texts, so that a caller can recolour them
 * together.
 */
import { View, type StyleProp, type TextStyle } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatPrize } from '@/core/kit/money';
import type { Arena } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { NamedCount } from '@/widgets/NamedCount';
import { arenaCardStyles } from './arenaCardStyles';

type Props = { arena: Arena; ink?: StyleProp<TextStyle> };

/** The prize pool that the fees paid so far make. */
export function ArenaPrize({ arena, ink }: Props) {
  // The colours are read once and feed both the card styles and the text styles, so both follow
  // the same theme.
  const colors = useColors();
  const styles = arenaCardStyles(colors);
  const { headlineExtraBold, caption2Medium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.prize}>
      <Picture source={generalImages.icPrize} style={styles.trophy} />
      <View>
        <Amount
          arena={arena}
          amount={arena.currentPrizePoolInInr}
          style={[headlineExtraBold, ink]}
        />
        <AppText style={[caption2Medium, labelsSecondary, ink]}>
          {translationFn(textKeys.prizePool)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The amount may be absent, and then counts as 0, so a pool without a value still shows a number.
 */
type AmountProps = { arena: Arena; amount?: number; style?: StyleProp<TextStyle> };

/** An amount in rupees or in Zelks, as the arena has it. */
function Amount({ arena, amount = 0, style }: AmountProps) {
  const styles = arenaCardStyles(useColors());
  // Rupees leave early, as their text carries the whole amount. For Zelks the Indian grouping is
  // applied here: 100000 reads 1,00,000.
  if (!isPaidInZelks(arena)) return <AppText style={style}>{formatPrize(amount)}</AppText>;
  return (
    <View style={styles.amount}>
      <Picture source={generalImages.icZelk} style={styles.coin} />
      <NamedCount name={textKeys.zelks} style={style}>
        {amount.toLocaleString('en-IN')}
      </NamedCount>
    </View>
  );
}
