/*
 * Shows a row of small chips, one for each entry of mcqConfig.lifelines, and marks the one whose
 * label equals activeLifeline. Each Chip passes that flag to useLifelineAnimation and paints
 * itself by the phase and scale it gets back.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { Lifeline } from '@/core/services/records/question';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { mcqConfig } from '@/live/rules/mcqConfig';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { useLifelineAnimation } from './useLifelineAnimation';

type Props = {
  /** What this player has used on the question. */
  activeLifeline?: Lifeline;
  /**
   * Scoreboard draws this row twice, so each row needs its own id.
   */
  testID: string;
};

/** Three chips under a score: the one that its player uses swells, and is pale afterwards. */
export const ChallengeLifeLineTopHeader = memo(function ChallengeLifeLineTopHeader(props: Props) {
  // The row is hidden from screen readers. Without an activeLifeline no label matches and no chip
  // is active.
  return (
    <View aria-hidden testID={props.testID} style={styles.row}>
      {mcqConfig.lifelines.map(({ label }) => (
        <Chip key={label} label={label} isActive={label === props.activeLifeline} />
      ))}
    </View>
  );
});

const texts = { fifty_fifty: '50:50', flip_the_question: '', bonus_shot: 'x2' };

/**
 * A label without a text gets the icon instead. Any phase but active and used leaves the plain
 * chip.
 */
function Chip({ label, isActive }: { label: Lifeline; isActive: boolean }) {
  const colors = useColors();
  const { chip, activeChip, usedChip, text } = chipStyles(colors);
  const { phase, scale } = useLifelineAnimation(isActive);
  // One ink serves text and icon, so both stay readable on the faded ground of a used chip.
  const ink = phase === 'used' ? colors.nonAdaptableLightText : colors.nonAdaptableDarkBrown;
  return (
    <Animated.View
      style={[
        chip,
        phase === 'active' && activeChip,
        phase === 'used' && usedChip,
        { transform: [{ scale }] },
      ]}
    >
      {texts[label] ? (
        <AppText style={[text, { color: ink }]}>{texts[label]}</AppText>
      ) : (
        <Icon name="cached" size={13} color={ink} />
      )}
    </Animated.View>
  );
}

/**
 * Three chips of 27 with two gaps of 3 need 87. The maxWidth holds the row to its parent, so that
 * below this width the chips shrink instead of running over.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 3, maxWidth: '100%' } });

/**
 * The zIndex lifts the swelling chip above its neighbours, which are only 3 away.
 */
const chipStyles = stylesFor((colors) =>
  StyleSheet.create({
    chip: {
      // On a narrow phone all three shrink.
      flexShrink: 1,
      width: 27,
      height: 17,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 5,
      backgroundColor: colors.nonAdaptableLightText,
    },
    activeChip: { zIndex: 1, backgroundColor: colors.shadesGoldYellow },
    usedChip: { backgroundColor: colors.nonAdaptableFadedLightBrown },
    text: { fontFamily: 'Urbanist-ExtraBold', fontSize: 8, lineHeight: 13 },
  }),
);
