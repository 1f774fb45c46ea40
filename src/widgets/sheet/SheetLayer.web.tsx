/*
 * Draws a sheet for the browser, where animated values move it. `useSheetMotion` supplies the
 * position, the pull handlers and the size; the layout callback gives the measured height back to
 * it, and the first measurement starts the rise. The shade closes by `dismiss`, a pull by the
 * hook's own call of `onClose`. Neither moves the sheet out by itself: that starts when
 * `isLeaving` turns true.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { useDismissal } from '../layers/useDismissal';
import type { SheetLayerProps } from './SheetLayer';
import { SheetShade } from './SheetShade';
import { sheetStyles } from './sheetStyles';
import { useSheetMotion } from './useSheetMotion';

/**
 * Only drawing needs `children` and `scrollsItself`; the rest goes on to the hook, whose type
 * leaves out just these two.
 */
export function SheetLayer({ children, scrollsItself, ...props }: SheetLayerProps) {
  const { isClosable, isLeaving, onClose } = props;
  const { motion, pull, size } = useSheetMotion(props);
  const styles = sheetStyles(useColors());
  // Pads the frame around content that scrolls itself, else the inside of the `ScrollView`, where
  // the room scrolls along with the content.
  const { bottom } = useInsets();
  const { dismiss, frame } = useDismissal(onClose, isClosable && !isLeaving);
  // With `box-none` the layer takes no press itself, but the shade and the sheet in it do; with
  // `none` they do not either.
  return (
    <View style={[StyleSheet.absoluteFill, isLeaving ? own.leaving : own.layer]}>
      <SheetShade opacity={motion.shade} onPress={dismiss} />
      <Animated.View
        {...frame}
        testID="bottomSheet"
        role="dialog"
        aria-modal
        {...pull}
        onLayout={({ nativeEvent }) => motion.measure(nativeEvent.layout.height)}
        style={[own.sheet, size, { transform: [{ translateY: motion.drop }] }]}
      >
        <View style={styles.ground}>
          <View style={styles.frame}>
            <View style={[styles.content, scrollsItself && { paddingBottom: bottom }]}>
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
                  contentContainerStyle={{ paddingBottom: bottom }}
                >
                  {children}
                </ScrollView>
              )}
            </View>
          </View>
        </View>
      </Animated.View>
    </View>
  );
}

const own = StyleSheet.create({
  layer: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  // While the sheet slides away, presses go to the screen below.
  leaving: { justifyContent: 'flex-end', pointerEvents: 'none' },
  // A mouse pulls the sheet; it would also select texts.
  sheet: { flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0, userSelect: 'none' },
});
