/*
 * Lays out the cards of `featureCards` as squares in a wrapping grid and reports the id of the one
 * pressed. The size comes from the width of the page, so the grid has its full height before the
 * pictures are there. Names show at once, while the pictures wait for their turn. The component is
 * memoised, so its parent should pass the same callback from draw to draw.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { ShadowCard } from '@/widgets/ShadowCard';
import { Tappable } from '@/widgets/Tappable';
import { usePageWidth } from '@/widgets/usePageWidth';
import { useHasTurnCome } from '../../parts/firstTurns';
import { NewBadge } from '../../parts/NewBadge';
import { featureCards, type FeatureCardId } from './featureCards';

type Props = { onFeaturesCardPress: (id: FeatureCardId) => void };

/** The ways to play, three in a row. */
export const FeatureCards = memo(function FeatureCards({ onFeaturesCardPress }: Props) {
  // Until then a card is drawn without its picture, and nothing moves later, because the picture
  // is laid out absolutely.
  const hasPictures = useHasTurnCome('pictures');
  const colors = useColors();
  const styles = featureStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Three squares take nine tenths of the inner width and the gaps share the rest. On a page of
  // 360 that is 328 * 0.3 = 98.4, rounded down to 98; the 34 left over make two gaps of 17, the
  // same as rowGap. A fourth card no longer fits and wraps.
  const side = Math.floor((usePageWidth() - 2 * MARGIN) * 0.3);
  // A name is a list of text keys, one for each line. The badge depends on the key `isNew` being
  // there, not on its value: `isNew: false` would show it too.
  return (
    <View style={styles.grid}>
      {featureCards.map(({ id, label, picture, ...card }) => (
        <View key={id}>
          <ShadowCard shadowSize={3} shadowColor={colors.shadowsOverlayShadow}>
            <Tappable
              testID={`home.feature.${id}`}
              onPress={() => onFeaturesCardPress(id)}
              style={[styles.card, { width: side, height: side }]}
            >
              {hasPictures ? <Picture source={picture} style={styles.picture} /> : null}
              <AppText style={[textStyles(colors).subHeadlineExtraBold, styles.label]}>
                {label.map((line) => translationFn(line)).join('\n')}
              </AppText>
            </Tappable>
          </ShadowCard>
          {'isNew' in card ? <NewBadge /> : null}
        </View>
      ))}
    </View>
  );
});

/**
 * Used both for the padding of the grid and for the size of a card, so the two cannot drift apart.
 */
const MARGIN = 16;

/**
 * `overflow: 'hidden'` cuts the picture to the rounded corners. The label comes after the picture
 * in the tree and so lies on top of it.
 */
const featureStyles = stylesFor((colors) =>
  StyleSheet.create({
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: 17,
      paddingHorizontal: MARGIN,
    },
    card: {
      overflow: 'hidden',
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
    picture: { position: 'absolute', width: '100%', height: '100%' },
    // The longest name has just room on a narrow phone.
    label: { padding: 10, paddingEnd: 2, lineHeight: 18, color: colors.nonAdaptableLightText },
  }),
);
