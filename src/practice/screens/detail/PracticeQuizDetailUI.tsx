/*
 * Lays out one practice quiz: picture, title, facts and description in a scrolling body, with the
 * action buttons in a fixed foot. The presence of the quiz decides what is drawn, and the phase is
 * consulted only when there is none. Presses are handed up through the props, and nothing here
 * loads or navigates by itself.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/icons';
import { practiceQuizzesImages } from '@/assets/images/practiceQuizzes';
import type { LoadedPhase } from '@/core/kit/createPages';
import { formatDuration } from '@/core/kit/dates';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PracticeQuizButtons } from '../../parts/PracticeQuizButtons';
import type { PracticeAction } from '../../rules/practiceQuiz';

type Props = {
  /**
   * Title, share button, foot and body all hang on this one value. While it is undefined, there is
   * nothing to share and no action to press.
   */
  mcqInfo?: PracticeQuiz;
  /**
   * Passed to the absent state alone, so a quiz that is already here stays visible whatever the
   * phase says.
   */
  phase: LoadedPhase;
  onRetry: () => void;
  onBackPress: () => void;
  onShare: () => void;
  onQuizActionButtonPress: (action: PracticeAction) => void;
};

export function PracticeQuizDetailUI(props: Props) {
  const { mcqInfo, phase, onBackPress, onShare, onQuizActionButtonPress } = props;
  return (
    <Page
      testID="practiceDetail"
      bar={{
        title: mcqInfo?.title,
        hasShareButton: mcqInfo !== undefined,
        onBackPress,
        onSharePress: onShare,
      }}
      foot={
        mcqInfo ? (
          <PageFoot>
            <PracticeQuizButtons size="large" quiz={mcqInfo} onPress={onQuizActionButtonPress} />
          </PageFoot>
        ) : null
      }
    >
      {mcqInfo ? (
        <Body mcqInfo={mcqInfo} />
      ) : (
        <AbsentState phase={phase} onRetry={props.onRetry} style={{ flex: 1 }} />
      )}
    </Page>
  );
}

function Body({ mcqInfo }: { mcqInfo: PracticeQuiz }) {
  const colors = useColors();
  const styles = detailStyles(colors);
  const { title, description, thumbnailImage } = mcqInfo;
  // Stays undefined for a quiz without a thumbnail; the default picture is given as the fallback
  // for that case.
  const picture = thumbnailImage?.cfUrl;
  // An empty description is treated like a missing one: no text element is made, so the column's
  // gap of 16 does not appear twice below the panel.
  return (
    <PageScroll contentContainerStyle={styles.body}>
      <Picture
        source={{ uri: picture }}
        fallback={practiceQuizzesImages.defaultPracticeQuiz}
        style={styles.picture}
      />
      <AppText role="heading" style={textStyles(colors).largeHeadlineBold}>
        {title}
      </AppText>
      <PracticeQuizInfoPanel quiz={mcqInfo} />
      {description ? (
        <AppText style={[textStyles(colors).subHeadlineMedium, styles.description]}>
          {description}
        </AppText>
      ) : null}
    </PageScroll>
  );
}

function PracticeQuizInfoPanel({ quiz }: { quiz: PracticeQuiz }) {
  const styles = detailStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // A missing question count still shows, as 0, while a participant count of 0 removes its fact. A
  // quiz with 10 questions and no participants thus has two facts, and one with 3 participants has
  // three. The duration has no default here and reaches the formatter as it is.
  const { questionCount = 0, allottedTimeInSeconds: seconds, participantCount = 0 } = quiz;
  return (
    <View testID="practiceDetail.facts" style={styles.panel}>
      <Fact icon="quiz" text={`${questionCount} ${translationFn(textKeys.questions)}`} />
      <Fact icon="schedule" text={formatDuration(seconds)} />
      {participantCount > 0 ? (
        <Fact icon="people" text={`${participantCount} ${translationFn(textKeys.participants)}`} />
      ) : null}
    </View>
  );
}

/**
 * Each fact takes an equal share of the row through flex, so two facts fill the panel just as
 * three do, and a long text wraps within its own share.
 */
function Fact({ icon, text }: { icon: IconName; text: string }) {
  const colors = useColors();
  const styles = detailStyles(colors);
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={22} color={colors.iconsSecondary} />
      <AppText style={[textStyles(colors).bodySemiBold, styles.factText]}>{text}</AppText>
    </View>
  );
}

/**
 * The picture's height follows from its width by the ratio of 1.4: at 350 wide it is 250 high.
 * Changing the width therefore changes the height as well.
 */
const detailStyles = stylesFor((colors) =>
  StyleSheet.create({
    body: { gap: 16 },
    // Without `auto` the file's own height counts.
    picture: { width: '100%', height: 'auto', aspectRatio: 1.4, borderRadius: 20 },
    panel: {
      flexDirection: 'row',
      gap: 8,
      paddingVertical: 14,
      paddingHorizontal: 8,
      borderRadius: 16,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    fact: { flex: 1, alignItems: 'center', gap: 6 },
    factText: { textAlign: 'center' },
    description: { lineHeight: 24 },
  }),
);
