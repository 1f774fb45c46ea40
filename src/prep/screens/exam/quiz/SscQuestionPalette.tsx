/*
 * Shows a side panel with a legend that counts the questions in each status, and a grid with one
 * numbered cell per question. The exported component renders nothing where it stands: it hands the
 * panel to useLayer while visible and null otherwise. The panel slides in from the right, and both
 * the close button and a dismissal lead to onClose. A press on a cell only reports the place of
 * its question; closing the panel after that is up to the owner.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { useDismissal } from '@/widgets/layers/useDismissal';
import { useLayer } from '@/widgets/layers/useLayer';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { Tappable } from '@/widgets/Tappable';
import { useGrowth } from '@/widgets/useGrowth';
import { countStatuses, getStatus, statuses, type AnswerSheet } from '../../../rules/answerSheet';
import type { ExamQuestion } from '../../../rules/examRecords';
import { StatusCell } from './StatusCell';
import { statusLooks } from './statusLooks';

type Props = {
  /**
   * The order matters: a question's place in this list gives the number on its cell and the index
   * that is reported for it.
   */
  questions: readonly ExamQuestion[];
  /**
   * Looked up by questionId, not by place.
   */
  sheet: AnswerSheet;
  /** Of the question on show. */
  index: number;
  onClose: () => void;
  /**
   * Gets the place from 0, so the cell numbered 5 reports 4.
   */
  onQuestionPress: (index: number) => void;
};

/** All questions at a glance, in a panel at the side. */
export function SscQuestionPalette({ isVisible, ...panel }: Props & { isVisible: boolean }) {
  // While hidden no Panel element is made, so its counts and cells are not worked out then.
  useLayer(isVisible ? <Panel {...panel} /> : null);
  return null;
}

function Panel(props: Props) {
  const { onClose } = props;
  const styles = paletteStyles(useColors());
  // The frame must be spread on the view that holds the panel, as it is what ties that view to the
  // dismissal.
  const { frame } = useDismissal(onClose);
  const growth = useGrowth(200);
  // A growth of 0 puts the panel 320 to the right of its place and 1 puts it in place; halfway,
  // 0.5 gives 160.
  const translateX = growth.interpolate({ inputRange: [0, 1], outputRange: [320, 0] });
  return (
    <View style={[StyleSheet.absoluteFill, styles.shade]}>
      <Animated.View
        {...frame}
        testID="palette"
        role="dialog"
        aria-modal
        style={[styles.panel, { transform: [{ translateX }] }]}
      >
        <Page head={<Head onClose={onClose} />} style={styles.page}>
          <PageScroll contentContainerStyle={styles.content}>
            <Legend {...props} />
            <Cells {...props} />
          </PageScroll>
        </Page>
      </Animated.View>
    </View>
  );
}

function Head({ onClose }: Pick<Props, 'onClose'>) {
  const colors = useColors();
  // The room at the top is known only while rendering, so it is added as padding beside the shared
  // head style and not inside it.
  const { top } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={[paletteStyles(colors).head, { paddingTop: top }]}>
      <ImageButton
        testID="palette.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        iconSizePercent={60}
        onPress={onClose}
      />
      <AppText role="heading" style={textStyles(colors).headlineBold}>
        {translationFn(textKeys.questionPalette)}
      </AppText>
    </View>
  );
}

/**
 * Keeps the order of the questions, which the cell numbers rely on.
 */
const idsOf = (questions: Props['questions']) => questions.map(({ questionId }) => questionId);

function Legend({ questions, sheet }: Props) {
  const colors = useColors();
  const styles = paletteStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Counted anew from the whole list at each render, so the legend follows the sheet without state
  // of its own. The numbers in the legend are these counts, unlike those in the grid, which are
  // places.
  const counts = countStatuses(sheet, idsOf(questions));
  return (
    <View style={styles.legend}>
      {statuses.map((status) => (
        <View key={status} testID={`palette.${status}`} style={styles.legendItem}>
          <StatusCell status={status} number={counts[status]} size={26} />
          <AppText style={[textStyles(colors).captionSemiBold, styles.label]}>
            {translationFn(statusLooks[status].label)}
          </AppText>
        </View>
      ))}
    </View>
  );
}

function Cells({ questions, sheet, index, onQuestionPress }: Props) {
  const styles = paletteStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.cells}>
      {idsOf(questions).map((questionId, place) => {
        // The status is found by id, while the place gives the rest: place 0 is numbered 1, has
        // the test id palette.question.1 and reports 0 when pressed.
        const status = getStatus(sheet, questionId);
        // The label joins the number and the status in words, because colours and badge tell the
        // status only to the eye. aria-current is set for the question on show and left undefined
        // for the others, which keeps it off them.
        return (
          <Tappable
            key={questionId}
            testID={`palette.question.${place + 1}`}
            label={`${place + 1} ${translationFn(statusLooks[status].label)}`}
            aria-current={place === index ? 'step' : undefined}
            onPress={() => onQuestionPress(place)}
            style={styles.cell}
          >
            <StatusCell status={status} number={place + 1} size={40} isCurrent={place === index} />
          </Tappable>
        );
      })}
    </View>
  );
}

/**
 * Five cells of 20% fill a row, so question 6 starts the second one. Legend items start at 45% and
 * grow, which leaves room for two side by side but not for three. The panel takes 80% of the width
 * up to 360: a width of 400 gives 320, and a width of 600 stops at 360. The shade aligns its child
 * to the end, which puts the panel at the side.
 */
const paletteStyles = stylesFor((colors) =>
  StyleSheet.create({
    shade: { alignItems: 'flex-end', backgroundColor: '#00000088' },
    panel: {
      flex: 1,
      width: '80%',
      maxWidth: 360,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    page: { backgroundColor: colors.backgroundTertiary },
    head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10 },
    content: { gap: 18 },
    legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12 },
    legendItem: {
      flexGrow: 1,
      flexBasis: '45%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
    },
    label: { flexShrink: 1 },
    cells: { flexDirection: 'row', flexWrap: 'wrap' },
    // A finger may press beside the number.
    cell: { width: '20%', height: 50, alignItems: 'center', justifyContent: 'center' },
  }),
);
