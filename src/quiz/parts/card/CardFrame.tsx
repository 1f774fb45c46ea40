import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { ShadowCard } from '@/widgets/ShadowCard';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  width: number;
  height?: number;
  shadowColor?: string;
  shadowSize?: number;
  backgroundColor?: string;
  /** What is read aloud. A title inside is hidden from screen readers, or they would say it twice. */
  label: string | undefined;
  onPress: () => void;
  children: ReactNode;
  testID?: string;
};

/** A card to press, on its own solid shadow. */
export function CardFrame(props: Props) {
  const { width, height, shadowSize = 3, backgroundColor, label, onPress, testID } = props;
  const colors = useColors();
  return (
    <ShadowCard
      shadowSize={shadowSize}
      shadowColor={props.shadowColor ?? colors.shadowsOverlayShadow}
    >
      <Tappable
        // Cards hold buttons of their own, and a button cannot hold another.
        role="group"
        testID={testID}
        label={label}
        onPress={onPress}
        style={[
          cardFrameStyles(colors).card,
          { width, height },
          backgroundColor && { backgroundColor },
        ]}
      >
        {props.children}
      </Tappable>
    </ShadowCard>
  );
}

const cardFrameStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundPrimary,
    },
  }),
);
