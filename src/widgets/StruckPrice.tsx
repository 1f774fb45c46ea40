import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { AppText } from './AppText';

/**
 * A full price that the player does not have to pay. It is struck through for the eye only: read aloud
 * it would sound like one that is due. Phones leave out whole texts, not a part of one, so it stands
 * beside the price that is due, or in a button with a label.
 */
export const StruckPrice = ({
  rupees,
  style,
}: {
  rupees: number;
  style?: StyleProp<TextStyle>;
}) => (
  <AppText aria-hidden style={[style, styles.struck]}>
    {formatExactRupees(rupees)}
  </AppText>
);

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
