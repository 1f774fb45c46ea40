import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { SectionTitle } from './SectionTitle';

type Props = {
  title?: string;
  /** At the end of the title's line. */
  link?: ReactNode;
  hideDivider?: boolean;
  children: ReactNode;
  testID?: string;
};

/** A part of a long page: its title, its content and a line under it. */
export function Section({ title, link, hideDivider, children, testID }: Props) {
  const { separatorLessOpaque } = useColors();
  return (
    <View testID={testID} style={styles.section}>
      {title ? (
        <View style={styles.head}>
          <SectionTitle text={title} />
          {link}
        </View>
      ) : null}
      {children}
      {hideDivider ? null : (
        <View style={[styles.line, { backgroundColor: separatorLessOpaque }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
  },
  line: { height: 1, marginTop: 16 },
});
