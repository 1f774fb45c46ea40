/*
 * Turns a button into one that opens a menu in a layer of its own. A press measures the button in
 * the window; the measured place is the state that means open, and clearing it closes the menu.
 * From the place the menu works out on which side of the button it goes and how large it may get.
 * A choice, a press outside, a dismissal or a move of the keyboard ends it.
 */
import {
  useEffect,
  useRef,
  useState,
  type ComponentRef,
  type ReactElement,
  type ReactNode,
} from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { useKeyboardTop } from '@/platform/useKeyboardTop';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { useDismissal } from './layers/useDismissal';
import { useLayer } from './layers/useLayer';
import { Tappable, type TappableProps } from './Tappable';

/**
 * Titles have to differ within one menu, because they serve as the rows' keys.
 */
export type MenuItem = {
  title: string;
  /** A second line. */
  description?: string;
  /**
   * A name is drawn at size 20; an element is drawn as it is.
   */
  icon?: IconName | ReactElement;
  isSelected?: boolean;
  onPress: () => void;
};

/**
 * In window coordinates, as they were at the press. The menu does not follow if the button moves
 * later.
 */
type Place = { x: number; y: number; width: number; height: number };

/**
 * `onPress` is left out because the button's press is taken for opening.
 */
type Props = Omit<TappableProps, 'onPress' | 'children'> & {
  items: readonly MenuItem[];
  /** What the button shows. */
  children: ReactNode;
};

/** A button that opens a list of choices beneath it. */
export function PopupMenu({ items, ...button }: Props) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const [place, setPlace] = useState<Place | null>(null);
  // The answer comes through a callback, so the menu opens once the button has been measured and
  // not within the press itself.
  const open = () =>
    box.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
  const close = () => setPlace(null);
  useLayer(place ? <Menu place={place} items={items} onClose={close} /> : null, 'menu');
  // The caller's props come first, so they cannot replace the ref or the press that the menu
  // depends on.
  return <Tappable {...button} ref={box} aria-expanded={place !== null} onPress={open} />;
}

type MenuProps = { place: Place; items: readonly MenuItem[]; onClose: () => void };

function Menu({ items, place, onClose }: MenuProps) {
  const colors = useColors();
  const styles = menuStyles(colors);
  const { dismiss, frame } = useDismissal(onClose);
  useEndOfTyping(onClose);
  const position = usePosition(place);
  return (
    <>
      <Tappable
        isSteady
        role="none"
        aria-hidden
        tabIndex={-1}
        testID="popupMenu.outside"
        style={StyleSheet.absoluteFill}
        onPress={dismiss}
      />
      <View {...frame} role="menu" style={[styles.menu, position]}>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
          {items.map(({ title, description, icon, isSelected, onPress }, at) => (
            <Tappable
              key={title}
              role="menuitem"
              testID={`popupMenu.${at}`}
              aria-selected={isSelected}
              style={styles.item}
              onPress={() => {
                // Closing comes first: should the item's action throw, the menu has still been
                // told to go.
                onClose();
                onPress();
              }}
            >
              {typeof icon === 'string' ? <Icon name={icon} size={20} /> : icon}
              <View style={styles.words}>
                <AppText style={isSelected ? styles.selected : textStyles(colors).bodyMedium}>
                  {title}
                </AppText>
                {description ? (
                  <AppText
                    style={[textStyles(colors).captionMedium, { color: colors.labelsSecondary }]}
                  >
                    {description}
                  </AppText>
                ) : null}
              </View>
            </Tappable>
          ))}
        </ScrollView>
      </View>
    </>
  );
}

/** When the keyboard goes, the page moves, and the button with it. */
function useEndOfTyping(end: () => void) {
  const top = useKeyboardTop();
  // Keeps the keyboard's top as it was when the menu opened, since state ignores later initial
  // values.
  const [first] = useState(top);
  const close = useStableCallback(end);
  // The comparison keeps the first run from closing the menu at once. A change in either direction
  // closes it, so also a keyboard that comes up.
  useEffect(() => {
    if (top !== first) close();
  }, [top, first, close]);
}

const GAP = 4;
const MARGIN = 16;

/** Below the button where there is room, else above, and never beyond the window's edge or the keyboard's. */
function usePosition({ x, y, width, height }: Place): ViewStyle {
  const window = useWindowDimensions();
  const { top, bottom } = useInsets();
  // The lower limit is the keyboard or the inset, whichever is higher up on the screen.
  const below = Math.min(window.height - bottom, useKeyboardTop()) - y - height;
  const above = y - top;
  // Less than 200 below is not enough by itself: the menu stays there unless above has more.
  const isAbove = below < 200 && above > below;
  const isRight = x + width / 2 > window.width / 2;
  // One side each way is set and the size is left to the content, so the menu grows away from the
  // button until a maximum stops it. Past `maxHeight` the items scroll.
  return {
    ...(isRight ? { right: Math.max(MARGIN, window.width - x - width) } : { left: x }),
    ...(isAbove ? { bottom: window.height - y + GAP } : { top: y + height + GAP }),
    maxHeight: (isAbove ? above : below) - MARGIN,
    maxWidth: window.width - 2 * MARGIN,
  };
}

/**
 * `flexShrink` on the words wraps a long title inside the menu's width, and `minHeight` lets such
 * a row grow.
 */
const menuStyles = stylesFor((colors) =>
  StyleSheet.create({
    menu: {
      position: 'absolute',
      minWidth: 160,
      overflow: 'hidden',
      outlineStyle: 'solid',
      outlineWidth: 0,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundTertiary,
      boxShadow: '0 6px 24px rgba(0, 0, 0, 0.25)',
    },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      minHeight: 44,
      paddingHorizontal: 16,
      paddingVertical: 10,
    },
    words: { flexShrink: 1, gap: 2 },
    selected: { ...textStyles(colors).bodyExtraBold, color: colors.labelsViolet },
  }),
);
