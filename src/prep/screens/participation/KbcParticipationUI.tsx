/*
 * Lays out one question of the show: a bar with the question's number and prize, the card, the
 * lifelines and the options. It decides nothing about the answer. The caller passes a `face` for
 * the card and a `board` from which each option's look is worked out, and a pick goes back through
 * `selectOption`. ShowCard gets all of the props, so several of them pass through here unread.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { getOptionLook } from '../../rules/showQuestion';
import { CloseButton } from '../CloseButton';
import { OptionTile } from './OptionTile';
import type { QuestionInput } from './questionInput';
import { ShowCard } from './ShowCard';

/**
 * The states that the caller can put the card in, one at a time. The options do not follow this
 * but `board`, so the caller has to change both together.
 */
export type CardFace =
  'question' | 'answered' | 'correct' | 'wrong' | 'explained' | 'timeUp' | 'unsent';

export type ShowProps = {
  input: QuestionInput;
  face: CardFace;
  /**
   * Typed by the first parameter of `getOptionLook`, so that a change to what that rule needs
   * shows up here at compile time.
   */
  board: Parameters<typeof getOptionLook>[0];
  /** Another question has come in place of the first. */
  isFlipped?: boolean;
  /** The answer is locked in, and nobody knows yet. */
  isSending?: boolean;
  /**
   * Not placed by this layout: it goes on to ShowCard with the rest of the props, while
   * `lifelines` is placed here, between the card and the options.
   */
  clock: ReactNode;
  lifelines?: ReactNode;
  onBackPress: () => void;
  /** Absent while nothing can be picked. */
  selectOption?: (id: Id) => void;
  onSendAgain?: () => void;
  onGoOn?: () => void;
};

/**
 * The bar counts from 1 though `questionIndex` counts from 0: index 4 is shown as question 5.
 * Options are numbered the same way, from 1, while a pick is reported by `optionId` and not by
 * place.
 */
export function KbcParticipationUI(props: ShowProps) {
  // With `selectOption` absent, each tile gets undefined for `onPress` rather than a function that
  // does nothing, so a tile can tell that it cannot be pressed.
  const { input, board, isSending = false, lifelines, selectOption, onBackPress } = props;
  const colors = useColors();
  const styles = participationStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The bottom inset is used twice, in the screen's padding and in what `useFoot` is told, both
  // times with 12 added. Change the two together.
  const { top, bottom } = useInsets();
  return (
    <View style={[styles.screen, { paddingTop: 8 + top, paddingBottom: 12 + bottom }]}>
      <View style={styles.bar}>
        <CloseButton onPress={onBackPress} />
        <AppText role="heading" style={[text.headlineBold, styles.title]}>
          {`${translationFn(textKeys.question)}: ${input.questionIndex + 1}`}
        </AppText>
        <AppText style={[text.headlineBold, styles.prize]}>{input.prizeAmount}</AppText>
      </View>
      <ShowCard {...props} />
      {lifelines}
      <View onLayout={useFoot(bottom + 12)} style={styles.options}>
        {board.question.options.map(({ optionId, optionString }, place) => (
          <OptionTile
            key={optionId}
            place={place + 1}
            text={optionString}
            look={getOptionLook(board, optionId)}
            isWaiting={isSending}
            onPress={selectOption && (() => selectOption(optionId))}
          />
        ))}
      </View>
    </View>
  );
}

const participationStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, gap: 12, backgroundColor: colors.shadesNonAdaptableDeepNavy },
    bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
    title: { flex: 1, color: colors.nonAdaptableLightText },
    prize: { fontSize: 20, color: colors.shadesGoldYellow },
    options: { gap: 8 },
  }),
);
