/*
 * Draws a small square with a number in it, coloured after a status by statusLooks. It takes no
 * presses itself, so a caller wraps it where it should react.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import type { AnswerStatus } from '../../../rules/answerSheet';
import { statusLooks, twoDigits } from './statusLooks';

type Props = { status: AnswerStatus; number: number; size: number; isCurrent?: boolean };

/** A number in the colours of a state, with a bookmark for what is marked. */
export function StatusCell({ status, number, size, isCurrent }: Props) {
  const { fill, border, hasBadge } = statusLooks[status];
  const box = { width: size, height: size, backgroundColor: fill, borderColor: border };
  // The order of the styles counts: current comes after box, so the thick black border wins over
  // the border colour of the status. A size of 40 gives text of 15 and a bookmark of 16.8, while a
  // size of 26 gives 12 and 10.92.
  return (
    <View style={[styles.cell, box, isCurrent && styles.current]}>
      <AppText style={[styles.number, { fontSize: size > 30 ? 15 : 12 }]}>
        {twoDigits(number)}
      </AppText>
      {hasBadge ? (
        <View style={styles.badge}>
          <Icon name="bookmark" size={size * 0.42} color="#EB1E1E" />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 8 },
  current: { borderWidth: 3, borderColor: '#000000' },
  number: { fontFamily: 'Urbanist-Bold', color: '#1C1C1E' },
  badge: { position: 'absolute', top: -6, right: -5 },
});
