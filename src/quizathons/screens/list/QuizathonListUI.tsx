import { StyleSheet, View } from 'react-native';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { useColors } from '@/core/theme/useColors';
import { PassBanner } from '@/pass/parts/PassBanner';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { TopBar } from '@/widgets/TopBar';
import { QuizathonCard } from './QuizathonCard';

type Props = {
  quizathons: EndlessPages<Quizathon>;
  onQuizathonItemOrButtonPress: (quizathon: Quizathon) => void;
  onBackPress: () => void;
};

export function QuizathonListUI(props: Props) {
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  return (
    <View
      testID="quizathons"
      style={{ flex: 1, backgroundColor: useColors().backgroundThemePrimary }}
    >
      <TopBar title={translationFn(textKeys.quizathons)} onBackPress={props.onBackPress} />
      <EndlessList
        testID="quizathons.list"
        pages={props.quizathons}
        header={
          <View style={[styles.header, { paddingTop: 72 + top }]}>
            <PassBanner />
          </View>
        }
        contentContainerStyle={styles.content}
        renderItem={(quizathon) => (
          <View style={styles.row}>
            <QuizathonCard item={quizathon} onPress={props.onQuizathonItemOrButtonPress} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...column, paddingHorizontal: 16, marginBottom: 8 },
  content: { paddingBottom: 24 },
  row: { alignItems: 'center', paddingTop: 3, paddingBottom: 12 },
});
