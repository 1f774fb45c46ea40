/*
 * Lays out games as a grid of square pictures with names, three to a row. The side of a square is
 * worked out from the page width, and the styles use the same margin and gap, so the sum and the
 * layout must change together. A press gives the caller the id of the card.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { ShadowCard } from '@/widgets/ShadowCard';
import { Tappable } from '@/widgets/Tappable';
import { usePageWidth } from '@/widgets/usePageWidth';
import { NewBadge } from './NewBadge';

/**
 * `Id` is kept as a type parameter so that `onPress` receives the caller's own ids instead of any
 * string. An id must be unique among the cards: it is the key of its card and the end of its
 * `testID`.
 */
export type GameCard<Id extends string> = {
  id: Id;
  name: TextKey;
  picture: ImageSourcePropType;
  isNew?: boolean;
};

type Props<Id extends string> = {
  testID: string;
  cards: readonly GameCard<Id>[];
  onPress: (id: Id) => void;
};

/**
 * Free space at the left and right edge of the grid, and between two neighbours in a row.
 */
const MARGIN = 16;
const GAP = 15;

/** Games to choose from, three in a row, each with its name below. */
export function GameCards<Id extends string>({ testID, cards, onPress }: Props<Id>) {
  const colors = useColors();
  const styles = gameCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A row has two margins and two gaps. On a page 390 wide that leaves 390 - 32 - 30 = 328, a
  // third of which is 109.33, rounded down to 109. Rounding up could make three cards too wide for
  // the row, and the third would wrap.
  const side = Math.floor((usePageWidth() - 2 * MARGIN - 2 * GAP) / 3);
  return (
    <View style={styles.grid}>
      {cards.map(({ id, name, picture, isNew }) => (
        <Tappable
          key={id}
          testID={`${testID}.${id}`}
          onPress={() => onPress(id)}
          style={[styles.place, { width: side }]}
        >
          <ShadowCard shadowSize={3} shadowColor={colors.shadowsOverlayShadow}>
            <View style={[styles.card, { height: side }]}>
              <Picture source={picture} style={styles.picture} />
            </View>
          </ShadowCard>
          {isNew ? <NewBadge /> : null}
          <AppText style={[textStyles(colors).bodySemiBold, styles.name]}>
            {translationFn(name)}
          </AppText>
        </Tappable>
      ))}
    </View>
  );
}

/**
 * The card cuts off what reaches beyond its round corners. The badge is therefore placed beside it
 * in `place`, not inside, or its raised edge would be lost.
 */
const gameCardStyles = stylesFor((colors) =>
  StyleSheet.create({
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: GAP,
      rowGap: 20,
      paddingHorizontal: MARGIN,
    },
    place: { gap: 8 },
    card: {
      overflow: 'hidden',
      borderRadius: 22,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
    picture: { width: '100%', height: '100%' },
    name: { textAlign: 'center' },
  }),
);
