/*
 * Draws a thin bar whose filled part is the share of places taken.
 */
import { StyleSheet, View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { useColors } from '@/core/theme/useColors';

/** How much of a quiz's places is taken. */
export function SlotBar({ quiz }: { quiz: Mcq }) {
  const { fillPrimary, labelsPrimary } = useColors();
  const { registrationCount = 0, maxAllowedRegistrations = 0 } = quiz;
  // A limit that is missing or 0 counts as full, which also avoids dividing by 0.
  const share = maxAllowedRegistrations ? registrationCount / maxAllowedRegistrations : 1;
  // Capped at the bar's end: 60 registrations for 50 places give 1.2, drawn as 100%.
  const width = `${Math.min(share, 1) * 100}%` as const;
  return (
    <View style={[styles.bar, { backgroundColor: fillPrimary }]}>
      <View style={[styles.taken, { width, backgroundColor: labelsPrimary }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 6, borderRadius: 10, overflow: 'hidden' },
  taken: { height: '100%', borderRadius: 10 },
});
