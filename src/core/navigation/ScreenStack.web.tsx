import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLifetime } from '@/core/kit/useLifetime';
import { useColors } from '@/core/theme/useColors';
import { useScreenFocus } from './useScreenFocus';
import { useStack } from './useStack';
import { navigation } from './navigation';
import type { ScreenStackProps } from './ScreenStack';
import type { Route } from './stack';
import { StackHeader } from './StackHeader';

/** The browser's stack: lower screens keep their state but are not laid out. */
export function ScreenStack({ renderScreen, getScreen }: ScreenStackProps) {
  const { routes, preloadedRoutes, index } = useStack(navigation.getState);
  return (
    <View style={[styles.fill, styles.window]}>
      {([...routes, ...preloadedRoutes] as Route[]).map((route, at) => (
        <Layer key={route.key} isTop={at === index} isFirst={at === 0}>
          {getScreen(route.name).headerShown ? <StackHeader route={route} /> : null}
          <View style={styles.fill}>{renderScreen(route, at > index)}</View>
        </Layer>
      ))}
    </View>
  );
}

const ARRIVAL = 160;

function Layer(props: { isTop: boolean; isFirst: boolean; children: ReactNode }) {
  const { isTop, isFirst, children } = props;
  const { backgroundThemePrimary } = useColors();
  const [isArriving, setArriving] = useState(!isFirst);
  const { after } = useLifetime();
  // Without this the screen would slide in again each time the one above it closes.
  useEffect(() => {
    if (isTop) after(ARRIVAL, () => setArriving(false));
  }, [after, isTop]);
  return (
    <View
      ref={useScreenFocus({ isTop, isFirst })}
      tabIndex={-1}
      aria-hidden={!isTop}
      style={[
        StyleSheet.absoluteFill,
        styles.plain,
        { backgroundColor: backgroundThemePrimary },
        // The lowest has no screen to arrive over.
        isArriving && !isFirst && styles.arriving,
        !isTop && styles.hidden,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // A screen arrives from beside it. Phones' browsers would make the whole page wider for that.
  window: { overflow: 'hidden' },
  hidden: { display: 'none' },
  // It takes the keyboard's focus, but nothing can be done with it as a whole.
  plain: { outlineStyle: 'solid', outlineWidth: 0 },
  arriving: {
    animationKeyframes: { from: { opacity: 0, transform: 'translateX(36px)' } },
    animationDuration: `${ARRIVAL}ms`,
    animationTimingFunction: 'ease-out',
  } as ViewStyle,
});
