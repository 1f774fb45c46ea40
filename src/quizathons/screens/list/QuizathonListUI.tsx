/*
 * Lays out the events as an endless list of cards below the bar, with the pass banner as the
 * list's header. Pages and press handler come from outside; nothing is loaded or kept here.
 */
import { StyleSheet, View } from 'react-native';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { PassBanner } from '@/pass/parts/PassBanner';
import { textKeys } from '@/texts/textKeys';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';
import { QuizathonCard } from './QuizathonCard';

type Props = {
  quizathons: EndlessPages<Quizathon>;
  onQuizathonItemOrButtonPress: (quizathon: Quizathon) => void;
  onBackPress: () => void;
};

export function QuizathonListUI(props: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="quizathons"
      bar={{ title: translationFn(textKeys.quizathons), onBackPress: props.onBackPress }}
    >
      <EndlessList
        testID="quizathons.list"
        pages={props.quizathons}
        header={
          <View style={styles.header}>
            <PassBanner />
          </View>
        }
        renderItem={(quizathon) => (
          <View style={styles.row}>
            <QuizathonCard item={quizathon} onPress={props.onQuizathonItemOrButtonPress} />
          </View>
        )}
      />
    </Page>
  );
}

/**
 * The card is 32 narrower than the page, so centring it leaves 16 on both sides, in line with the
 * header's padding of 16. Whoever changes one of these has to change the other.
 */
const styles = StyleSheet.create({
  header: { ...column, paddingHorizontal: 16, marginBottom: 8 },
  row: { alignItems: 'center', paddingTop: 3, paddingBottom: 12 },
});
