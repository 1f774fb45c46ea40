import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { column } from '@/core/theme/column';
import { useInsets } from '@/platform/Insets';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { getLetter, type FffQuestion } from '../../../rules/fingerQuestion';
import { CloseButton } from '../../CloseButton';

type Props = {
  quizLevel: number;
  question: FffQuestion;
  /** Places of options, in the order of the player. */
  picks: readonly number[];
  /** What the card says. */
  card: ReactNode;
  /** In place of the options, while they are still to come. */
  waiting?: ReactNode;
  onClose: () => void;
  /** Each is absent while it would do nothing. */
  onPick?: (place: number) => void;
  onClear?: () => void;
  onConfirm?: () => void;
};

export function FffQuizUI(props: Props) {
  const { quizLevel, question, card, waiting, onClose } = props;
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  const zelks = useSlice(generalSlice, ({ zelkAmount }) => zelkAmount);
  return (
    <View style={[styles.screen, { paddingTop: 8 + top, paddingBottom: 12 + bottom }]}>
      <View style={styles.bar}>
        <CloseButton onPress={onClose} />
        <AppText role="heading" style={styles.title}>
          {`${translationFn(textKeys.set)} : ${quizLevel}`}
        </AppText>
        <Picture source={generalImages.icCoin3d} style={styles.coin} />
        <AppText style={styles.zelks}>{zelks}</AppText>
      </View>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        {card}
      </ScrollView>
      <OrderBar {...props} />
      <View style={styles.options}>
        {waiting ??
          question.options.map(({ optionId, optionString }, place) => (
            <Option key={optionId} {...props} place={place} text={optionString} />
          ))}
      </View>
    </View>
  );
}

/** Takes the picks one by one; with all of them there, they can be sent. */
function OrderBar({ question, picks, onClear, onConfirm }: Props) {
  return (
    <View style={styles.order}>
      <Key title="DEL" testID="finger.clear" onPress={onClear} />
      <View testID="finger.order" style={styles.slots}>
        {question.options.map(({ optionId }, turn) => (
          <View key={optionId} style={styles.slot}>
            <AppText style={styles.letter}>
              {turn < picks.length ? getLetter(picks[turn]) : ''}
            </AppText>
          </View>
        ))}
      </View>
      <Key title="OK" testID="finger.ok" onPress={onConfirm} />
    </View>
  );
}

function Key({ title, testID, onPress }: { title: string; testID: string; onPress?: () => void }) {
  return (
    <Tappable
      testID={testID}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.key, !onPress && styles.restingKey]}
    >
      <AppText style={[styles.keyText, !onPress && styles.restingText]}>{title}</AppText>
    </Tappable>
  );
}

function Option({ picks, onPick, place, text }: Props & { place: number; text: string }) {
  const isPicked = picks.includes(place);
  return (
    <Tappable
      testID={`finger.option.${place + 1}`}
      disabled={!onPick || isPicked}
      aria-selected={isPicked}
      onPress={() => onPick?.(place)}
      style={[styles.option, isPicked && styles.picked]}
    >
      <AppText numberOfLines={2} style={[styles.optionText, isPicked && styles.pickedText]}>
        {`${getLetter(place)}) ${text}`}
      </AppText>
    </Tappable>
  );
}

const GOLD = '#FFD54A';
const DARK = '#0B1640';

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, backgroundColor: '#0A1438' },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: {
    flex: 1,
    paddingStart: 4,
    fontFamily: 'Urbanist-Bold',
    fontSize: 18,
    color: '#FFFFFF',
  },
  coin: { width: 26, height: 26 },
  zelks: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: '#FFFFFF' },
  card: {
    ...column,
    flex: 1,
    width: '92%',
    borderRadius: 24,
    borderWidth: 2,
    borderColor: '#3A6FE0',
    backgroundColor: '#12295E',
  },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 14 },
  order: {
    ...column,
    width: '92%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  key: {
    minWidth: 60,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: GOLD,
  },
  restingKey: { backgroundColor: '#3B4668' },
  keyText: { fontFamily: 'Urbanist-ExtraBold', fontSize: 17, color: DARK },
  restingText: { color: '#D5DAEA' },
  slots: { flexDirection: 'row', gap: 8 },
  slot: {
    width: 42,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
    borderColor: GOLD,
  },
  letter: { fontFamily: 'Urbanist-ExtraBold', fontSize: 20, color: '#FFFFFF' },
  // As high with the countdown in it: nothing jumps when the options come.
  options: { ...column, width: '92%', gap: 8, minHeight: 4 * 50 + 3 * 8, justifyContent: 'center' },
  option: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 18,
    paddingVertical: 4,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: '#3A6FE0',
    backgroundColor: '#1B3A86',
  },
  picked: { borderColor: GOLD, backgroundColor: GOLD },
  optionText: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: '#FFFFFF' },
  pickedText: { color: DARK },
});
