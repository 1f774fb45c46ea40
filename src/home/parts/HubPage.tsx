import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageScroll } from '@/widgets/page/PageScroll';
import { HubPromotions, type HubPromotionsProps } from './HubPromotions';

type Props = HubPromotionsProps & { testID: string; children: ReactNode };

/** A page of the landing that leads to games: banners, and sections below them. */
export function HubPage({ testID, promotions, children }: Props) {
  return (
    <PageScroll testID={testID} contentContainerStyle={styles.page}>
      <HubPromotions promotions={promotions} />
      <View style={styles.sections}>{children}</View>
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  // Rows of cards are scrolled from edge to edge.
  page: { paddingHorizontal: 0 },
  sections: { gap: 28, paddingTop: 16 },
});
