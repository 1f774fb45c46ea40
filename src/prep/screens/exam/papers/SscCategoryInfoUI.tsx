/*
 * Shows the instructions of a test as a printed sheet with a start button. Everything hangs on the
 * detail: until it is there the page shows the loading or failed phase with a retry, and neither
 * the white ground nor the button appears, so a test cannot be started before its rules are on
 * screen. Names, description and topics come from the detail in the chosen language, the fixed
 * sentences from the app's translations.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { GamePage } from '@/quiz/parts/ladder/GamePage';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { ExamDetail } from '../../../rules/examRecords';

type Props = {
  detail?: ExamDetail;
  language: 'en' | 'hi';
  /**
   * Matters only while there is no detail; once there is one, the sheet is shown whatever the
   * phase says.
   */
  phase: LoadedPhase;
  onRetry: () => void;
  onStart: () => void;
};

export function SscCategoryInfoUI(props: Props) {
  const { detail, phase, onRetry, onStart } = props;
  const { translationFn } = useCustomTranslation();
  return (
    <GamePage
      header={{ gameName: translationFn(textKeys.instructions) }}
      foot={
        detail ? (
          <PageFoot isClear>
            <PrimaryButton
              testID="exam.start"
              color="#FF9500"
              title={translationFn(textKeys.startTest)}
              onPress={onStart}
            />
          </PageFoot>
        ) : null
      }
      style={detail && styles.paper}
    >
      {detail ? (
        <PageScroll contentContainerStyle={styles.content}>
          <Instructions {...props} detail={detail} />
        </PageScroll>
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
    </GamePage>
  );
}

/**
 * Narrows the props to a detail that is present, which the page has checked before rendering this.
 */
function Instructions({ detail, language }: Props & { detail: ExamDetail }) {
  const { translationFn } = useCustomTranslation();
  // Not rounded: 1200 seconds give 20, but 90 would give 1.5.
  const minutes = `${detail.durationInSeconds / 60} ${translationFn(textKeys.mins)}`;
  // No topics in this language leave an empty list, and the point then shows its title alone.
  const topics = detail.topics?.values?.[language] ?? [];
  return (
    <>
      <AppText role="heading" style={styles.name}>
        {detail.name?.[language]}
      </AppText>
      <AppText style={styles.text}>{detail.description?.[language]}</AppText>
      <Point title={`${detail.questionCount} ${translationFn(textKeys.questions)} : ${minutes}`}>
        {`${translationFn(textKeys.testAutoFinishes)} ${minutes}`}
      </Point>
      <Point title={translationFn(textKeys.scoring)}>
        {`+${detail.marksPerQuestion} ${translationFn(textKeys.correctAttempt)}`}
        {`-${detail.negativeMarking ?? 0} ${translationFn(textKeys.wrongAttempt)}`}
        {translationFn(textKeys.noNegativeUnattempted)}
      </Point>
      <Point title={translationFn(textKeys.topicsCovered)}>
        {topics.map((topic) => `• ${topic}`)}
      </Point>
      <Point title={translationFn(textKeys.navigationReviewSubmit)}>
        {translationFn(textKeys.useNavButtons)}
        {translationFn(textKeys.bookmarkToRevisit)}
        {translationFn(textKeys.submitAnytime)}
      </Point>
    </>
  );
}

/** Each child is a line of its own. */
function Point({ title, children }: { title: string; children: ReactNode }) {
  // React hands over a lone child as it is and several as an array; wrapping and flattening makes
  // a list of lines from either. The mapped topics, being the one child, are an array already and
  // come out as one line each. Just one level is flattened, so a mapped list beside other children
  // would end up inside a single line.
  return (
    <View style={styles.point}>
      <AppText style={[styles.text, styles.bold]}>{`• ${title}`}</AppText>
      {[children].flat().map((line, index) => (
        <AppText key={index} style={[styles.text, styles.line]}>
          {line}
        </AppText>
      ))}
    </View>
  );
}

/**
 * A fixed dark tone, because a theme's text colour could turn light and vanish on the white sheet.
 */
const INK = '#1C1C1E';

const styles = StyleSheet.create({
  // White like a printed exam paper, in both themes.
  paper: { backgroundColor: '#FFFFFF' },
  absent: { flex: 1 },
  content: { gap: 14 },
  name: { fontFamily: 'Urbanist-Bold', fontSize: 24, color: INK },
  text: { fontFamily: 'Urbanist-Medium', fontSize: 16, lineHeight: 23, color: INK },
  bold: { fontFamily: 'Urbanist-Bold' },
  point: { gap: 2 },
  line: { paddingStart: 14 },
});
