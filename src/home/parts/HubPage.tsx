import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useInsets } from '@/platform/Insets';
import { usePageWidth } from '@/widgets/usePageWidth';
import { HubPromotions, type HubPromotionsProps } from './HubPromotions';

type Props = HubPromotionsProps & { testID: string; children: ReactNode };

/** A page of the landing that leads to games: banners, and sections below them. */
export function HubPage({ testID, promotions, children }: Props) {
  const { top, bottom } = useInsets();
  return (
    <ScrollView
      testID={testID}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: TOP_BAR + top, paddingBottom: TAB_BAR + bottom }}
    >
      <View style={[styles.page, { width: usePageWidth() }]}>
        <HubPromotions promotions={promotions} />
        <View style={styles.sections}>{children}</View>
      </View>
    </ScrollView>
  );
}

/** What the landing's bars cover at either end, and some air. */
const TOP_BAR = 60;
const TAB_BAR = 110;

const styles = StyleSheet.create({
  page: { alignSelf: 'center' },
  sections: { gap: 28, paddingTop: 16 },
});
