import { useRef, type ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useDismissal } from '../layers/useDismissal';
import { useInsets } from '@/platform/Insets';
import { useSheetMotion, type SheetMotionProps } from './useSheetMotion';

type Props = SheetMotionProps & { children: ReactNode };

export function SheetLayer({ children, ...props }: Props) {
  const { isClosable, isLeaving, onClose } = props;
  const { motion, pull, size } = useSheetMotion(props);
  const styles = sheetStyles(useColors());
  const { bottom } = useInsets();
  const box = useRef<View>(null);
  const dismiss = useDismissal(box, onClose, isClosable && !isLeaving);
  return (
    <KeyboardAvoidingView behavior="padding" style={[StyleSheet.absoluteFill, styles.layer]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: motion.shade }]}>
        <Pressable
          aria-hidden
          tabIndex={-1}
          testID="bottomSheet.backdrop"
          style={styles.backdrop}
          onPress={dismiss}
        />
      </Animated.View>
      <Animated.View
        ref={box}
        testID="bottomSheet"
        role="dialog"
        aria-modal
        tabIndex={-1}
        {...pull.sheet}
        onAccessibilityEscape={dismiss}
        onLayout={({ nativeEvent }) => motion.measure(nativeEvent.layout.height)}
        style={[styles.sheet, size, { transform: [{ translateY: motion.drop }] }]}
      >
        <View testID="bottomSheet.handle" style={styles.handleArea} {...pull.handle}>
          <View style={styles.handle} />
        </View>
        <View style={styles.ground}>
          <View style={styles.frame}>
            <View style={styles.content}>
              <ScrollView
                bounces={false}
                showsVerticalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
                scrollEventThrottle={16}
                onScroll={({ nativeEvent }) => motion.scroll(nativeEvent.contentOffset.y)}
                contentContainerStyle={{ paddingBottom: bottom }}
              >
                {children}
              </ScrollView>
            </View>
          </View>
        </View>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const sheetStyles = stylesFor((colors) =>
  StyleSheet.create({
    layer: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
    backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
    // A mouse pulls the sheet; it would also select texts.
    sheet: { flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0, userSelect: 'none' },
    handleArea: { height: 24, alignItems: 'center', justifyContent: 'center' },
    handle: { width: 40, height: 4, borderRadius: 5, backgroundColor: colors.labelsSecondary },
    ground: {
      flexGrow: 1,
      flexShrink: 1,
      overflow: 'hidden',
      borderTopLeftRadius: 22,
      borderTopRightRadius: 22,
      backgroundColor: colors.backgroundThemePrimary,
    },
    // Looks out from behind the content as a line along its top.
    frame: { flexGrow: 1, flexShrink: 1, paddingTop: 4, backgroundColor: colors.labelsSecondary },
    content: {
      flexGrow: 1,
      flexShrink: 1,
      overflow: 'hidden',
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: colors.backgroundPrimary,
    },
  }),
);
