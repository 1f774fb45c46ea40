import { useLayoutEffect, useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { usePageRoom } from '@/widgets/page/usePageRoom';

type Props = {
  /** From the foot of what is to be in sight to the very top, in points. */
  heightAbove: number;
  children: ReactNode;
  contentContainerStyle: StyleProp<ViewStyle>;
  testID: string;
};

/** A list that is read from below: it opens where the player stands, and follows them up. */
export function ClimbingList({ heightAbove, contentContainerStyle, ...list }: Props) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const [height, setHeight] = useState(0);
  const { bottom } = usePageRoom();
  const y = Math.max(0, heightAbove + bottom - height);
  useLayoutEffect(() => {
    if (height > 0) ref.current?.scrollTo({ y, animated: false });
  }, [height, y]);
  return (
    <ScrollView
      {...list}
      ref={ref}
      contentOffset={{ x: 0, y }}
      contentContainerStyle={[{ paddingBottom: bottom }, contentContainerStyle]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    />
  );
}
