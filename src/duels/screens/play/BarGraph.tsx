/*
 * Draws two bars side by side, the player's own and the opponent's, under a chip that says in
 * words who leads. Graph reads the sign of lead to pick the wording, the colour of the chip and
 * the colours of both bars, then hands each Pillar its bar with a fill and an ink. Pillar turns
 * share into a height within its shaft and lets the bar grow through useGrowth.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useGrowth } from '@/widgets/useGrowth';
import type { Bar, Standing } from '../../rules/standing';

/** Between two questions: who leads, and by how much. */
export function BarGraph({ standing }: { standing?: Standing }) {
  // The check stands outside Graph so that the hooks in there run on each render of it, whatever
  // the standing is.
  return standing ? <Graph standing={standing} /> : null;
}

/**
 * With lead at -40 the text is behindByPoints with 40 points, the chip is red, the own bar is red
 * and the other one green.
 */
function Graph({ standing: { own, other, lead } }: { standing: Standing }) {
  const colors = useColors();
  const styles = graphStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Zero falls to the second wording too, which does no harm: the next line passes over the word
  // when the scores are level.
  const word = lead > 0 ? textKeys.youLeadingByPoints : textKeys.behindByPoints;
  // The wording already carries the direction, so the number goes in without its sign.
  const text = lead === 0 ? '' : formatString(translationFn(word), { points: Math.abs(lead) });
  useAnnouncement(text);
  // Words on the card are a shade deeper than the bars.
  const ahead = { fill: colors.shadesMediumSpringGreen, ink: colors.shadesGreen };
  const behind = { fill: colors.shadesSalmonRed, ink: colors.shadesRed };
  // On a level score both bars share this look, so neither seems to win.
  const even = { fill: colors.nonAdaptableLightOrange, ink: colors.nonAdaptableDarkBrown };
  const [ownLook, otherLook] =
    lead === 0 ? [even, even] : lead > 0 ? [ahead, behind] : [behind, ahead];
  return (
    <View testID="duel.graph" style={styles.graph}>
      <View style={[styles.chip, lead < 0 && styles.behindChip, lead === 0 && styles.noChip]}>
        <AppText testID="duel.lead" style={styles.chipText}>
          {text}
        </AppText>
      </View>
      <View style={styles.bars}>
        <Pillar name={textKeys.you} bar={own} {...ownLook} />
        <Pillar name={textKeys.opp} bar={other} {...otherLook} />
      </View>
    </View>
  );
}

/** A lower bar has no room for a number that reads upwards. */
const READS_UPWARDS_FROM = 0.25;

/**
 * The share is a fraction of the shaft, not a percentage: 0.5 becomes a height of 50%.
 */
type PillarProps = { name: TextKey; bar: Bar; fill: string; ink: string };

/**
 * A full shaft is 150 high, so a share of 0.5 gives 75; a share of 0 still leaves a stub of 20.
 * The total is turned only above the limit: at exactly 0.25 it stays level.
 */
function Pillar({ name, bar: { total, gain, share }, fill, ink }: PillarProps) {
  const styles = graphStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Only the coloured layer is scaled. Name, gain and total lie outside it, or they would be
  // squashed while the bar grows.
  const scaleY = useGrowth(700);
  return (
    <View style={styles.shaft}>
      <View style={{ height: `${share * 100}%`, minHeight: 20 }}>
        <Animated.View style={[styles.bar, { backgroundColor: fill, transform: [{ scaleY }] }]} />
        <View style={styles.words}>
          <AppText style={styles.name}>{translationFn(name)}</AppText>
          <AppText style={[styles.gain, { color: ink }]}>{`+${gain}`}</AppText>
        </View>
        <View style={styles.inside}>
          <AppText style={[styles.total, share > READS_UPWARDS_FROM && styles.upwards]}>
            {total}
          </AppText>
        </View>
      </View>
    </View>
  );
}

/**
 * The chip of a level score turns transparent but keeps its room, so the bars don't jump. The
 * words are 84 wide over a shaft of 36, hence left is -24, half the difference, to centre them.
 */
const graphStyles = stylesFor((colors) =>
  StyleSheet.create({
    graph: { flex: 1, alignItems: 'center', gap: 6, paddingTop: 12 },
    chip: {
      paddingHorizontal: 16,
      paddingVertical: 7,
      borderRadius: 16,
      backgroundColor: colors.shadesMediumSpringGreen,
    },
    behindChip: { backgroundColor: colors.shadesSalmonRed },
    noChip: { opacity: 0 },
    chipText: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.nonAdaptableDarkText },
    // Above the higher bar its words need room.
    bars: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 25, paddingTop: 42 },
    shaft: { width: 36, height: '100%', maxHeight: 150, justifyContent: 'flex-end' },
    bar: {
      ...StyleSheet.absoluteFill,
      transformOrigin: 'bottom',
      borderTopLeftRadius: 10,
      borderTopRightRadius: 10,
    },
    words: { position: 'absolute', bottom: '100%', left: -24, width: 84, alignItems: 'center' },
    name: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.nonAdaptableDarkText },
    gain: { fontFamily: 'Urbanist-ExtraBold', fontSize: 18 },
    inside: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    total: {
      width: 60,
      textAlign: 'center',
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 14,
      color: colors.nonAdaptableDarkText,
    },
    upwards: { fontSize: 18, transform: [{ rotate: '-90deg' }] },
  }),
);
