/*
 * Lists the papers of the exam as cards, those that can be opened first and those still to come
 * after them. One flag decides to which group Quantitative Aptitude belongs. Open cards report
 * their flow through onPaperPress, and the caller does the navigating. Closed ones are plain views
 * marked as disabled, with a badge and no press handler.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { PracticeGamesHeader } from '@/quiz/parts/ladder/PracticeGamesHeader';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { ShadowCard } from '@/widgets/ShadowCard';
import { Tappable } from '@/widgets/Tappable';
import { papers, type Flow } from '../../../services/exam/papers';

/**
 * These have a name but no flow, so there is nothing a press could open. Giving one a flow means
 * moving it to the open papers as well.
 */
const laterPapers = [textKeys.ssc_cgl_tier1_gir, textKeys.ssc_cgl_tier1_fmt];

type Props = {
  /** Whether the player may open Quantitative Aptitude. */
  hasAptitude: boolean;
  /**
   * Called with the flow of an open paper alone.
   */
  onPaperPress: (flow: Flow) => void;
};

export function SscCategorySelectionUI({ hasAptitude, onPaperPress }: Props) {
  const { translationFn } = useCustomTranslation();
  // The aptitude paper is last among the open ones or first among the closed ones, so it is the
  // third card either way and the order of the five never changes.
  const openPapers: readonly Flow[] = hasAptitude ? ['GA', 'EC', 'QA'] : ['GA', 'EC'];
  // The names are translation keys held in objects, whose key field also serves as the React key
  // below.
  const closedPapers = hasAptitude ? laterPapers : [papers.QA.name, ...laterPapers];
  return (
    <Page
      head={
        <PracticeGamesHeader
          gameName={translationFn(textKeys.ssc_cgl_tier1)}
          headerColor="#1E1E1E"
        />
      }
    >
      <PageScroll contentContainerStyle={styles.content}>
        {openPapers.map((flow) => (
          <ShadowCard key={flow} shadowColor="rgba(255, 149, 0, 0.5)" shadowSize={4}>
            <Tappable
              testID={`exam.paper.${flow}`}
              onPress={() => onPaperPress(flow)}
              style={styles.card}
            >
              <View style={styles.texts}>
                <AppText style={styles.name}>{translationFn(papers[flow].name)}</AppText>
                <AppText style={styles.note}>{`20 ${translationFn(textKeys.set)}`}</AppText>
              </View>
              <Icon name="chevronRight" color="#8F5400" />
            </Tappable>
          </ShadowCard>
        ))}
        {closedPapers.map((name) => (
          <ShadowCard key={name.key} shadowColor="rgba(255, 149, 0, 0.05)" shadowSize={4}>
            <View aria-disabled style={[styles.card, styles.laterCard]}>
              <View style={styles.texts}>
                <AppText style={styles.name}>{translationFn(name)}</AppText>
                <AppText style={styles.badge}>{translationFn(textKeys.comingSoon)}</AppText>
              </View>
              <Icon name="chevronRight" color="#5B5B5B" />
            </View>
          </ShadowCard>
        ))}
      </PageScroll>
    </Page>
  );
}

/**
 * The colours are fixed, so the cards look alike in both themes. A closed card makes its border
 * transparent instead of dropping it, which keeps the 1.5 of width and so the same inner space as
 * an open card.
 */
const styles = StyleSheet.create({
  content: { gap: 14 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 84,
    paddingHorizontal: 18,
    paddingVertical: 12,
    borderRadius: 16,
    borderWidth: 1.5,
    borderColor: '#FF9500',
    backgroundColor: '#FFFFFF',
  },
  laterCard: { borderColor: 'transparent', backgroundColor: '#E0E0E0' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 6 },
  name: { fontFamily: 'Urbanist-Bold', fontSize: 18, color: '#1C1C1E' },
  note: { fontFamily: 'Urbanist-SemiBold', fontSize: 14, color: '#5B5B5B' },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 8,
    overflow: 'hidden',
    fontFamily: 'Urbanist-Bold',
    fontSize: 12,
    color: '#1C1C1E',
    backgroundColor: '#FFB340',
  },
});
