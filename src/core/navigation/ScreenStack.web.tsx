import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { navigation } from './navigation';
import { useRoutes } from './useRoutes';
import type { ScreenStackProps } from './ScreenStack';
import type { Route } from './stack';

/** The browser's stack: lower screens keep their state but are not laid out. */
export function ScreenStack({ renderScreen, isHeaderShown }: ScreenStackProps) {
  const routes = useRoutes();
  return (
    <View style={styles.fill}>
      {routes.map((route, at) => (
        <Layer key={route.key} isTop={at === routes.length - 1} isFirst={at === 0}>
          {isHeaderShown(route) ? <Header route={route} /> : null}
          <View style={styles.fill}>{renderScreen(route)}</View>
        </Layer>
      ))}
    </View>
  );
}

const SLIDE = 36;

function Layer(props: { isTop: boolean; isFirst: boolean; children: ReactNode }) {
  const { isTop, isFirst, children } = props;
  const colors = useColors();
  const [arrival] = useState(() => new Animated.Value(isFirst ? 1 : 0));
  const started = useRef(isFirst);
  useEffect(() => {
    if (started.current) return;
    started.current = true;
    Animated.timing(arrival, { toValue: 1, duration: 160, useNativeDriver: false }).start();
  }, [arrival]);
  const translateX = arrival.interpolate({ inputRange: [0, 1], outputRange: [SLIDE, 0] });
  return (
    <Animated.View
      aria-hidden={!isTop}
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: colors.backgroundThemePrimary },
        { opacity: arrival, transform: [{ translateX }] },
        isTop ? null : styles.hidden,
      ]}
    >
      {children}
    </Animated.View>
  );
}

function Header({ route }: { route: Route }) {
  const colors = useColors();
  return (
    <View style={[styles.header, { borderColor: colors.separatorNonOpaque }]}>
      <Pressable
        testID="stack.header.back"
        aria-label="Back"
        role="button"
        onPress={() => navigation.dismiss(route.key)}
        style={styles.headerBack}
      >
        <Text style={[styles.headerText, { color: colors.labelsPrimary }]}>←</Text>
      </Pressable>
      <Text style={[styles.headerText, { color: colors.labelsPrimary }]}>{route.name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  header: { flexDirection: 'row', alignItems: 'center', height: 56, borderBottomWidth: 1 },
  headerBack: { paddingHorizontal: 16, paddingVertical: 12 },
  headerText: { fontFamily: 'Urbanist-SemiBold', fontSize: 18 },
});
