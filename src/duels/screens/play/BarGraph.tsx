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
  return standing ? <Graph standing={standing} /> : null;
}

function Graph({ standing: { own, other, lead } }: { standing: Standing }) {
  const colors = useColors();
  const styles = graphStyles(colors);
  const { translationFn } = useCustomTranslation();
  const word = lead > 0 ? textKeys.youLeadingByPoints : textKeys.behindByPoints;
  const text = lead === 0 ? '' : formatString(translationFn(word), { points: Math.abs(lead) });
  useAnnouncement(text);
  const inkOf = (isLeading: boolean) =>
    isLeading ? colors.shadesMediumSpringGreen : colors.shadesSalmonRed;
  const draw = colors.nonAdaptableLightOrange;
  return (
    <View testID="duel.graph" style={styles.graph}>
      <View style={[styles.chip, lead < 0 && styles.behindChip, lead === 0 && styles.noChip]}>
        <AppText testID="duel.lead" style={styles.chipText}>
          {text}
        </AppText>
      </View>
      <View style={styles.bars}>
        <Pillar name={textKeys.you} bar={own} color={lead === 0 ? draw : inkOf(lead > 0)} />
        <Pillar name={textKeys.opp} bar={other} color={lead === 0 ? draw : inkOf(lead < 0)} />
      </View>
    </View>
  );
}

function Pillar({ name, bar, color }: { name: TextKey; bar: Bar; color: string }) {
  const styles = graphStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const scaleY = useGrowth(700);
  return (
    <View style={styles.place}>
      <AppText style={styles.name}>{translationFn(name)}</AppText>
      <AppText style={styles.gain}>{`+${bar.gain}`}</AppText>
      <View style={styles.shaft}>
        <View style={{ height: `${bar.share * 100}%`, minHeight: 30 }}>
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              styles.bar,
              { backgroundColor: color, transform: [{ scaleY }] },
            ]}
          />
          <AppText style={styles.total}>{bar.total}</AppText>
        </View>
      </View>
    </View>
  );
}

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
    bars: { flex: 1, flexDirection: 'row', gap: 28 },
    place: { width: 84, alignItems: 'center' },
    name: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.nonAdaptableDarkText },
    gain: { fontFamily: 'Urbanist-ExtraBold', fontSize: 18, color: colors.nonAdaptableDarkBrown },
    shaft: { flex: 1, width: 64, justifyContent: 'flex-end' },
    bar: {
      transformOrigin: 'bottom',
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
    },
    total: {
      paddingTop: 5,
      textAlign: 'center',
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 17,
      color: colors.nonAdaptableDarkText,
    },
  }),
);
