/*
 * Shows promotions as pages that are swiped by hand or turned by a timer, with a row of marks for
 * the current one. The scroll position is the single source of the current page: a turn merely
 * scrolls, and the scroll events then update the state, just as a swipe does. A press either leads
 * away or sets the type of sets on sale and presents the shop sheet, which is loaded separately.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { SetType } from '@/prep/services/families';
import { mayGlide } from '@/widgets/fingers';
import { LateSheet } from '@/widgets/LateSheet';
import { Tappable } from '@/widgets/Tappable';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { usePageWidth } from '@/widgets/usePageWidth';
import { promotionNames } from '../rules/promotionNames';
import type { Promotion } from '../services/promotionService';
import { usePromotionPress } from './usePromotionPress';
import { useTurning } from './useTurning';

type Props = {
  promotions: readonly Promotion[];
  autoPlay?: boolean;
  /** Milliseconds that a page stays. */
  interval?: number;
};

const MARGIN = 16;

/**
 * The card is 2.5 times as wide as it is high, with a margin on all sides. A page 390 wide gives
 * 358 / 2.5 + 32 = 175.2. Exported so that a placeholder can keep exactly this much room.
 */
export const getPromotionHeight = (pageWidth: number) =>
  (pageWidth - 2 * MARGIN) / 2.5 + 2 * MARGIN;

/** Banners that turn by themselves; each leads somewhere. */
export function PromotionCarousal(props: Props) {
  const { promotions, autoPlay = true, interval = 3000 } = props;
  const styles = promotionStyles(useColors());
  const width = usePageWidth();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const [current, setCurrent] = useState(0);
  // What the shop sheet is to sell. It stays undefined until a banner for sets is pressed.
  const [setsOnSale, setSetsOnSale] = useState<SetType>();
  const shop = useBottomSheetRef();
  const press = usePromotionPress((type) => {
    setSetsOnSale(type);
    shop.present();
  });
  const { translationFn } = useCustomTranslation();
  // The label of a banner, which is otherwise just a picture. It is undefined for a flow type that
  // has no name.
  const nameOf = ({ flowType }: Promotion) => {
    const name = promotionNames[flowType];
    return name && translationFn(name);
  };
  // `since` changes with the page and with the number of banners, for example from "0 of 3" to "1
  // of 3", whoever turned the page. A single banner has nowhere to turn to.
  const turning = useTurning({
    since: `${current} of ${promotions.length}`,
    isOn: autoPlay && promotions.length > 1,
    interval,
    turn() {
      // After the last page comes the first: with three banners, page 2 gives (2 + 1) % 3 = 0.
      const next = (current + 1) % promotions.length;
      list.current?.scrollTo({ x: next * width, animated: mayGlide });
    },
  });
  /** The page of which at least a half is seen, whoever has moved it there. */
  const follow = ({ contentOffset: { x } }: NativeScrollEvent) => setCurrent(Math.round(x / width));
  // Stands below the hooks, because they have to run in every drawing, also while the list is
  // empty.
  if (promotions.length === 0) return null;
  return (
    <View {...turning} style={[styles.box, { width, height: getPromotionHeight(width) }]}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        testID="promotions"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={(event) => follow(event.nativeEvent)}
        contentContainerStyle={styles.pages}
      >
        {promotions.map((promotion, at) => (
          <View key={at} style={[styles.page, { width }]}>
            <Tappable
              testID={`promotions.${at}`}
              label={nameOf(promotion)}
              onPress={() => press(promotion)}
              style={styles.card}
            >
              <Picture
                source={{ uri: promotion.thumbnailImage?.cfUrl }}
                resizeMode="cover"
                style={styles.picture}
              />
            </Tappable>
          </View>
        ))}
      </ScrollView>
      <View style={styles.marks}>
        {promotions.map((_, at) => (
          <View key={at} style={[styles.mark, at === current && styles.currentMark]} />
        ))}
      </View>
      <LateSheet
        name="sets for sale"
        load={loadSetShop}
        sheet={shop}
        given={{ type: setsOnSale, bottomSheetRef: shop }}
      />
    </View>
  );
}

/**
 * The import runs when this is called, so the shop's code is not needed to draw the banners.
 */
const loadSetShop = () =>
  import('@/prep/parts/PrepareSetPurchaseBottomSheet').then(
    (part) => part.PrepareSetPurchaseBottomSheet,
  );

/**
 * Each page has `MARGIN` as padding, which `getPromotionHeight` counts on. The marks lie in the
 * lower padding, from 4 to 8 above the edge and thus below the card, and let touches through. The
 * current mark is twice as wide as the others and filled.
 */
const promotionStyles = stylesFor((colors) =>
  StyleSheet.create({
    box: { alignSelf: 'center' },
    pages: { height: '100%' },
    page: { height: '100%', padding: MARGIN },
    card: {
      flex: 1,
      overflow: 'hidden',
      borderRadius: 28,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.fillTertiary,
    },
    picture: { width: '100%', height: '100%' },
    marks: {
      position: 'absolute',
      bottom: 4,
      width: '100%',
      flexDirection: 'row',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    mark: {
      width: 16,
      height: 4,
      marginHorizontal: 4,
      borderRadius: 4,
      borderWidth: 1,
      borderColor: colors.labelsPrimary,
    },
    currentMark: { width: 32, backgroundColor: colors.labelsPrimary },
  }),
);
