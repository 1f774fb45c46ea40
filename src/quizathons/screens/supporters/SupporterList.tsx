import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Organiser, Sponsor } from '@/core/services/records/quizathon';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { TopBar } from '@/widgets/TopBar';
import { SupporterHead } from '../../parts/SupporterHead';

type Props<Supporter> = {
  title: string;
  supporters: readonly Supporter[];
  /** Under the words about one of them. */
  renderButtons?: (supporter: Supporter) => ReactElement;
  onBackPress: () => void;
  testID: string;
};

/** All organisers or all sponsors of an event, a card for each. */
export function SupporterList<Supporter extends Organiser | Sponsor>(props: Props<Supporter>) {
  const { supporters, renderButtons, testID } = props;
  const colors = useColors();
  const styles = supporterListStyles(colors);
  const { top } = useInsets();
  return (
    <View testID={testID} style={styles.screen}>
      <TopBar title={props.title} onBackPress={props.onBackPress} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingTop: 78 + top }]}
      >
        {supporters.length === 0 ? (
          <AbsentState phase="gone" onRetry={props.onBackPress} style={styles.empty} />
        ) : null}
        {supporters.map((supporter, at) => (
          // Two may bear one name.
          <View key={at} testID={`${testID}.card`} style={styles.card}>
            <SupporterHead supporter={supporter} />
            <AppText style={[textStyles(colors).bodyMedium, styles.text]}>
              {supporter.description}
            </AppText>
            {renderButtons?.(supporter)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const supporterListStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    list: { ...column, flexGrow: 1, gap: 14, paddingHorizontal: 16, paddingBottom: 24 },
    empty: { flexGrow: 1 },
    card: {
      gap: 14,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    text: { lineHeight: 21 },
  }),
);
