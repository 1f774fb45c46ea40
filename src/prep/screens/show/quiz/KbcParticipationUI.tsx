/*
 * Lays out one question of the show: a bar and the card in the body, lifelines and options in the
 * foot. It holds no game state; the reading view and the open question both feed it through
 * ShowProps. The face chooses what the card and the upper part of the foot show, while the board
 * settles how each option looks. Presses travel back through the optional callbacks, and a missing
 * selectOption is what locks the options.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useWhatIsLeft } from '@/quiz/parts/useWhatIsLeft';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { getOptionLook } from '../../../rules/showQuestion';
import { CloseButton } from '../../CloseButton';
import { OptionTile } from './OptionTile';
import type { QuestionInput } from './questionInput';
import { ShowCard } from './ShowCard';

/**
 * One name for each thing the card can show. The foot treats 'explained' alone differently from
 * the rest.
 */
export type CardFace =
  'question' | 'answered' | 'correct' | 'wrong' | 'explained' | 'timeUp' | 'unsent';

/**
 * Shared by the foot and the card, which both receive the props whole. The optional ones are left
 * out by the reading view, so code that uses them has to cope with undefined.
 */
export type ShowProps = {
  input: QuestionInput;
  face: CardFace;
  /** Whether the answer was right, once there is one. */
  isWon?: boolean;
  /**
   * Takes its type from getOptionLook, so that the board passed in here fits that rule without a
   * second declaration.
   */
  board: Parameters<typeof getOptionLook>[0];
  /** Another question has come in place of the first. */
  isFlipped?: boolean;
  /** The answer is on its way, and nobody knows yet whether it is right. */
  isSending?: boolean;
  /**
   * A finished element, because the open question needs a ticking clock and the reading view a
   * still one.
   */
  clock: ReactNode;
  lifelines?: ReactNode;
  onBackPress: () => void;
  /** Absent while nothing can be picked. */
  selectOption?: (id: Id) => void;
  onSendAgain?: () => void;
  onGoOn?: () => void;
};

export function KbcParticipationUI(props: ShowProps) {
  // The heading below counts from 1 while questionIndex counts from 0: index 4 is shown as 5.
  const { input, onBackPress } = props;
  const colors = useColors();
  const styles = participationStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <Page foot={<AnswerFoot {...props} />} style={styles.page}>
      <PageBody style={styles.body}>
        <View style={styles.bar}>
          <CloseButton onPress={onBackPress} />
          <AppText role="heading" style={[text.headlineBold, styles.title]}>
            {`${translationFn(textKeys.question)}: ${input.questionIndex + 1}`}
          </AppText>
          <AppText style={[text.headlineBold, styles.prize]}>{input.prizeAmount}</AppText>
        </View>
        <ShowCard {...props} />
      </PageBody>
    </Page>
  );
}

/** The options, under the lifelines; once the answer is explained, the way on takes the place of these. */
function AnswerFoot(props: ShowProps) {
  // The options stay mounted under every face, so the player can still compare them with the
  // explanation. In the reading view lifelines is undefined and nothing stands above them. Each
  // tile gets an onPress only if selectOption exists; wrapping it in a function regardless would
  // make locked tiles pressable.
  const { face, board, isSending = false, lifelines, selectOption, onGoOn } = props;
  const colors = useColors();
  const styles = participationStyles(colors);
  const { translationFn } = useCustomTranslation();
  useWhatIsLeft(board.question.options, board.hidden);
  return (
    <PageFoot isClear style={styles.foot}>
      <View style={styles.column}>
        {face === 'explained' ? (
          <View style={styles.wayOn}>
            <PrimaryButton
              testID="show.goOn"
              size="small"
              title={translationFn(textKeys.next)}
              color={colors.shadesNonAdaptablePumpkinOrange}
              onPress={() => onGoOn?.()}
              style={styles.goOn}
            />
          </View>
        ) : (
          lifelines
        )}
        <View role="radiogroup" style={styles.options}>
          {board.question.options.map(({ optionId, optionString }, place) => (
            <OptionTile
              key={optionId}
              place={place + 1}
              text={optionString}
              look={getOptionLook(board, optionId)}
              isPicked={board.picks.includes(optionId)}
              isWaiting={isSending}
              onPress={selectOption && (() => selectOption(optionId))}
            />
          ))}
        </View>
      </View>
    </PageFoot>
  );
}

/**
 * The height of 50 for wayOn matches the minHeight of the lifeline row. If the two differ, the
 * options shift when the button takes the place of that row.
 */
const participationStyles = stylesFor((colors) =>
  StyleSheet.create({
    page: { backgroundColor: colors.shadesNonAdaptableDeepNavy },
    body: { gap: 12, paddingBottom: 0 },
    bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
    title: { flex: 1, color: colors.nonAdaptableLightText },
    prize: { fontSize: 20, color: colors.shadesGoldYellow },
    // On a phone the lines beside the options reach the edges of the screen.
    foot: { paddingHorizontal: 0 },
    column: { gap: 12 },
    // As high as the lifelines.
    wayOn: { height: 50, alignItems: 'center', justifyContent: 'center' },
    goOn: { minWidth: 180 },
    options: { gap: 8 },
  }),
);
