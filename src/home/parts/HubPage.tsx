import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PagePart, PageParts } from '@/widgets/page/PageParts';
import { HubPromotions, type HubPromotionsProps } from './HubPromotions';

type Props = HubPromotionsProps & { testID: string; children: ReactNode };

/** A page of the landing that leads to games: banners, and sections below them. */
export function HubPage({ testID, promotions, children }: Props) {
  return (
    <PageParts testID={testID} contentContainerStyle={styles.page}>
      <PagePart style={styles.promotions}>
        <HubPromotions promotions={promotions} />
      </PagePart>
      {Children.map(children, (section) => (
        <PagePart style={styles.section}>{section}</PagePart>
      ))}
    </PageParts>
  );
}

const styles = StyleSheet.create({
  // Rows of cards are scrolled from edge to edge.
  page: { paddingHorizontal: 0 },
  // Closer to them than to each other.
  promotions: { marginBottom: -12 },
  section: { gap: 28 },
});
