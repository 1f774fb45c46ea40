import type { ComponentRef, Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { column } from '@/core/theme/column';
import { usePageRoom } from './usePageRoom';

type Props = Omit<ScrollViewProps, 'horizontal'> & { ref?: Ref<ComponentRef<typeof ScrollView>> };

/** A page's content when it may be longer than the window: one column, clear of the page's bars. */
export function PageScroll({ contentContainerStyle, ...props }: Props) {
  const { top, bottom } = usePageRoom();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      contentContainerStyle={[
        styles.content,
        { paddingTop: top, paddingBottom: bottom },
        contentContainerStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({ content: { ...column, flexGrow: 1, paddingHorizontal: 16 } });
