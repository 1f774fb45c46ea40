/*
 * Lays out the quiz screen for both open and solved questions: a top bar, the card, the order bar
 * and the options. It holds no state of the game. The caller passes the picks and the handlers,
 * and a handler that is absent turns its control off. An option press reports its place, the
 * caller answers with new picks, and these fill the slots and mark the options.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { column } from '@/core/theme/column';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { NamedCount } from '@/widgets/NamedCount';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { Tappable } from '@/widgets/Tappable';
import { getLetter, nameOptions, type FffQuestion } from '../../../rules/fingerQuestion';
import { CloseButton } from '../../CloseButton';

/**
 * The whole set is also spread into OrderBar and Option, so a handler added here reaches them as
 * well.
 */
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

/**
 * The card takes the room that is left and scrolls when its content is longer. A waiting node
 * replaces all the options, and only null or undefined lets them through. The options are keyed by
 * name, so two names in one question must not be equal.
 */
export function FffQuizUI(props: Props) {
  const { quizLevel, question, card, waiting, onClose } = props;
  const { translationFn } = useCustomTranslation();
  // Selects the amount alone, as nothing else of the general slice is needed here.
  const zelks = useSlice(generalSlice, ({ zelkAmount }) => zelkAmount);
  return (
    <Page style={styles.page}>
      <PageBody style={styles.body}>
        <View style={styles.bar}>
          <CloseButton onPress={onClose} />
          <AppText role="heading" style={styles.title}>
            {`${translationFn(textKeys.set)} : ${quizLevel}`}
          </AppText>
          <Picture source={generalImages.icCoin3d} style={styles.coin} />
          <NamedCount name={textKeys.zelks} style={styles.zelks}>
            {zelks}
          </NamedCount>
        </View>
        <ScrollView style={styles.card} contentContainerStyle={styles.content}>
          {card}
        </ScrollView>
        <OrderBar {...props} />
        <View style={styles.options}>
          {waiting ??
            nameOptions(question).map((name, place) => (
              <Option key={name} {...props} place={place} name={name} />
            ))}
        </View>
      </PageBody>
    </Page>
  );
}

/** The letters in the order in which they were pressed. OK sends them once all are there. */
function OrderBar({ question, picks, onClear, onConfirm }: Props) {
  // There is one slot for each option, and slots are filled from the left by turn. With four
  // options and picks [2, 0], the first slot shows the letter of place 2, the second that of place
  // 0, and the last two stay empty. The check against picks.length keeps getLetter from being
  // called with undefined.
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.order}>
      <Key
        title="DEL"
        label={translationFn(textKeys.clear)}
        testID="finger.clear"
        onPress={onClear}
      />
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

/**
 * The title is what is drawn. The label is for a title such as DEL, which is not a word to be read
 * out.
 */
type KeyProps = { title: string; label?: string; testID: string; onPress?: () => void };

/**
 * The missing handler alone decides that the key is disabled and takes the resting colours, so the
 * caller needs no separate flag.
 */
function Key({ title, label, testID, onPress }: KeyProps) {
  return (
    <Tappable
      testID={testID}
      label={label}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.key, !onPress && styles.restingKey]}
    >
      <AppText style={[styles.keyText, !onPress && styles.restingText]}>{title}</AppText>
    </Tappable>
  );
}

/**
 * An option that has been picked is disabled, so a press can't add the same place twice. It can be
 * freed only by new picks from the caller, as when the order is cleared. With no onPick every
 * option is disabled, but those in picks keep their marked look, which is how a solved question is
 * shown. The test ID counts from 1, while the place counts from 0.
 */
function Option({ picks, onPick, place, name }: Props & { place: number; name: string }) {
  const isPicked = picks.includes(place);
  return (
    <Tappable
      role="checkbox"
      testID={`finger.option.${place + 1}`}
      disabled={!onPick || isPicked}
      aria-checked={isPicked}
      onPress={() => onPick?.(place)}
      style={[styles.option, isPicked && styles.picked]}
    >
      <AppText style={[styles.optionText, isPicked && styles.pickedText]}>{name}</AppText>
    </Tappable>
  );
}

/**
 * Shared by the keys, the slots and the picked options, so that the pressed letters and their
 * options look alike.
 */
const GOLD = '#FFD54A';
/**
 * The ink on gold, where the usual white text would be hard to read.
 */
const DARK = '#0B1640';

/**
 * The least height of the options is 4 rows of 50 and 3 gaps of 8, 224 in all. If the row height
 * or the gap changes, that sum has to change with it. Names that wrap can make a row taller, since
 * 50 is only its minimum.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#0A1438' },
  body: { gap: 12 },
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
    minWidth: 56,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: GOLD,
  },
  restingKey: { backgroundColor: '#3B4668' },
  keyText: { fontFamily: 'Urbanist-ExtraBold', fontSize: 17, color: DARK },
  restingText: { color: '#D5DAEA' },
  // On a narrow phone they give way: both keys stay in sight.
  slots: { flexShrink: 1, flexDirection: 'row', gap: 8 },
  slot: {
    flexShrink: 1,
    width: 42,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
    borderColor: GOLD,
  },
  letter: { fontFamily: 'Urbanist-ExtraBold', fontSize: 20, color: '#FFFFFF' },
  // The countdown before them takes the same height: nothing jumps when the options come.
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
