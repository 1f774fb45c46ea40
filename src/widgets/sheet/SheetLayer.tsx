import { BottomSheet as NativeSheet, type Detent } from '@swmansion/react-native-bottom-sheet';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useColors } from '@/core/theme/useColors';
import { closeKeyboard } from '@/platform/closeKeyboard';
import { useInsets } from '@/platform/Insets';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { revealField } from '@/platform/revealField';
import { useDismissal } from '../layers/useDismissal';
import { noteGone } from '../secondTap';
import { getRests } from './findRest';
import { SheetShade } from './SheetShade';
import { sheetStyles } from './sheetStyles';

export type SheetLayerProps = {
  children: ReactNode;
  isLeaving: boolean;
  /** Whether the player may close it: by pulling, the shade, the back key or Escape. */
  isClosable: boolean;
  snapPoints: readonly (number | string)[];
  /** Whether the content brings its own list, which no other may lie around. */
  scrollsItself: boolean;
  onMove: (index: number) => void;
  onClose: () => void;
  onGone: () => void;
};

/** How long a sheet takes to come to rest, in ms. */
const SETTLING = 300;
const LONGEST_LEAVING = 500;

/** The phone itself moves the sheet, and tells a pull on it from scrolling what is in it. */
export function SheetLayer(props: SheetLayerProps) {
  const { children, isLeaving, isClosable, scrollsItself, onClose } = props;
  const { dismiss, frame } = useDismissal(onClose, isClosable && !isLeaving);
  const places = usePlaces(props);
  const onSettle = useLeaving(props);
  useEffect(() => {
    if (!isLeaving) return;
    // Else it would cover the screen until the sheet has gone, and take the back key from it.
    closeKeyboard();
    // While the sheet slides away, presses go to the screen below: not the second half of the one that closed it.
    noteGone();
  }, [isLeaving]);
  return (
    <View style={[StyleSheet.absoluteFill, own.layer, isLeaving && own.leaving]}>
      <SheetShade opacity={useShade(isLeaving)} onPress={dismiss} />
      <KeyboardRoom>
        <NativeSheet {...places} settleDuration={SETTLING} onSettle={onSettle} surface={ground}>
          <View
            {...frame}
            testID="bottomSheet"
            role="dialog"
            aria-modal
            onLayout={revealField}
            style={own.sheet}
          >
            <Content scrollsItself={scrollsItself}>{children}</Content>
          </View>
        </NativeSheet>
      </KeyboardRoom>
    </View>
  );
}

type ContentProps = Pick<SheetLayerProps, 'children' | 'scrollsItself'>;

/** In the keyboard's room: while somebody types, there is no bar of the phone's to keep clear of. */
function Content({ children, scrollsItself }: ContentProps) {
  const styles = sheetStyles(useColors());
  const { bottom } = useInsets();
  return (
    <View style={[own.content, scrollsItself && { paddingBottom: bottom }]}>
      <View testID="bottomSheet.handle" style={styles.handleArea}>
        <View style={styles.handle} />
      </View>
      {scrollsItself ? (
        children
      ) : (
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={own.scroll}
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          {children}
        </ScrollView>
      )}
    </View>
  );
}

function usePlaces({ isLeaving, isClosable, snapPoints, onMove, onClose }: SheetLayerProps) {
  const window = useWindowDimensions().height;
  const { limit, heights } = getRests(snapPoints, window);
  const [place, setPlace] = useState(1);
  const open: Detent[] = heights.length > 0 ? heights : ['content'];
  return {
    topInset: window - limit,
    // Without a place to rest below the window, it cannot be pulled there.
    detents: [{ value: 0, programmatic: !isClosable }, ...open],
    index: isLeaving ? 0 : Math.min(place, open.length),
    onIndexChange(next: number) {
      if (next === 0) {
        onClose();
        return;
      }
      setPlace(next);
      onMove(next - 1);
    },
  };
}

/** Says that the sheet is gone. One that never came to show does not come to rest either. */
function useLeaving({ isLeaving, onGone }: SheetLayerProps) {
  const { after } = useLifetime();
  const end = useStableCallback(onGone);
  useEffect(() => (isLeaving ? after(LONGEST_LEAVING, end) : undefined), [isLeaving, after, end]);
  return (index: number) => {
    if (isLeaving && index === 0) end();
  };
}

function useShade(isLeaving: boolean) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = isLeaving ? 0 : 1;
    Animated.timing(opacity, { toValue, duration: 160, useNativeDriver: true }).start();
  }, [isLeaving, opacity]);
  return opacity;
}

/** Reaches down to the window's end, however high the content is. */
function Ground() {
  const styles = sheetStyles(useColors());
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={styles.ground}>
        <View style={styles.frame}>
          <View style={styles.content} />
        </View>
      </View>
    </View>
  );
}

const ground = <Ground />;

const own = StyleSheet.create({
  // Holds the sheet in both states: else the phone would take it out and put it back while it leaves.
  layer: { pointerEvents: 'box-none', isolation: 'isolate' },
  leaving: { pointerEvents: 'none' },
  sheet: { flexShrink: 1 },
  // Below the line along the top.
  content: {
    flexShrink: 1,
    marginTop: 4,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  scroll: { flexGrow: 0 },
});
