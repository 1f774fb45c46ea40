import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { practiceQuizzesImages } from '@/assets/images/practiceQuizzes';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  title: string;
  picture: ImageSourcePropType;
  /** Stands in the picture. */
  mascot?: ImageSourcePropType;
  onPress: () => void;
  children: ReactNode;
  testID: string;
};

/** A card of a practice quiz or category: its picture, and words and buttons beside it. */
export function PracticeCard({ title, picture, mascot, onPress, children, testID }: Props) {
  const colors = useColors();
  const styles = cardStyles(colors);
  return (
    <Tappable
      // It holds buttons of its own, and a button cannot hold another.
      role="group"
      testID={testID}
      label={title}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.picture}>
        <Picture
          source={picture}
          fallback={practiceQuizzesImages.defaultPracticeQuiz}
          style={styles.fill}
        />
        {mascot ? <Picture source={mascot} resizeMode="contain" style={styles.mascot} /> : null}
      </View>
      <View style={styles.words}>
        <AppText aria-hidden numberOfLines={2} style={textStyles(colors).subHeadlineBold}>
          {title}
        </AppText>
        {children}
      </View>
    </Tappable>
  );
}

const cardStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: 14,
      marginBottom: 12,
      padding: 12,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    picture: {
      // Stretched to the height of the words, it would lose its sides.
      alignSelf: 'center',
      width: '31%',
      maxWidth: 150,
      aspectRatio: 1,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: 14,
    },
    fill: { position: 'absolute', width: '100%', height: '100%' },
    mascot: { width: 70, height: 70, maxWidth: '80%' },
    words: { flex: 1, gap: 8, justifyContent: 'center' },
  }),
);
