/*
 * Lays out a page with a title bar and a scrolling column of cards, for organisers and sponsors
 * alike. A card holds the head, the description and, if the caller gave `renderButtons`, whatever
 * that returns for the supporter. With an empty list an absent state takes the place of the cards,
 * and its retry goes back, as this page loads nothing itself.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Organiser, Sponsor } from '@/core/services/records/quizathon';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { SupporterHead } from '../../parts/SupporterHead';

/**
 * Generic so that `renderButtons` receives the very type the list holds: given sponsors, it gets a
 * `Sponsor` and need not narrow it.
 */
type Props<Supporter> = {
  title: string;
  supporters: readonly Supporter[];
  /** Buttons on the card of each. */
  renderButtons?: (supporter: Supporter) => ReactElement;
  onBackPress: () => void;
  /**
   * Also the start of the cards' id: `sponsors` gives `sponsors.card`, the same on each card.
   */
  testID: string;
};

/** All organisers or all sponsors of an event, a card for each. */
export function SupporterList<Supporter extends Organiser | Sponsor>(props: Props<Supporter>) {
  const { supporters, renderButtons, testID } = props;
  const colors = useColors();
  const styles = supporterListStyles(colors);
  return (
    <Page testID={testID} bar={{ title: props.title, onBackPress: props.onBackPress }}>
      <PageScroll contentContainerStyle={styles.list}>
        {supporters.length === 0 ? (
          <AbsentState phase="gone" onRetry={props.onBackPress} style={styles.empty} />
        ) : null}
        {supporters.map((supporter, at) => (
          // Two of them may have the same name.
          <View key={at} testID={`${testID}.card`} style={styles.card}>
            <SupporterHead supporter={supporter} />
            <AppText style={[textStyles(colors).bodyMedium, styles.text]}>
              {supporter.description}
            </AppText>
            {renderButtons?.(supporter)}
          </View>
        ))}
      </PageScroll>
    </Page>
  );
}

const supporterListStyles = stylesFor((colors) =>
  StyleSheet.create({
    list: { gap: 14 },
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
