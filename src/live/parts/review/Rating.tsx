/*
 * Draws a row of five stars, as radio buttons, for a rating that the parent owns. Both exported
 * components pass their props on to one shared list; they differ in the look and size of the stars
 * and in the box around them. A press only reports a number through `onRate`, and the row changes
 * when the parent hands that back as `rating`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { quizImages } from '@/assets/images/quiz';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  /** 0 to 5. */
  rating: number;
  isReadOnly: boolean;
  onRate: (rating: number) => void;
};

const { imgFace1, imgFace2, imgFace3, imgFace4 } = quizImages;
/**
 * Looked up by rating - 1, and its length also sets the number of stars. Ratings 2 and 3 share a
 * picture. A rating of 0 finds undefined at index -1, which is not drawn, since no star is filled
 * then.
 */
const faces = [imgFace1, imgFace2, imgFace2, imgFace3, imgFace4];

/** Every chosen star wears the face of the whole rating. */
export function FaceRating(props: Props) {
  const colors = useColors();
  return (
    <View style={ratingStyles(colors).box}>
      <Stars
        {...props}
        testID="review.overall"
        filled={<Picture source={faces[props.rating - 1]} style={styles.face} />}
        empty={<Icon name="starBorder" size={34} color={colors.labelsSecondary} />}
      />
    </View>
  );
}

export function StarRating(props: Props & { testID: string }) {
  const { shadesSaffron, labelsSecondary } = useColors();
  return (
    <View style={styles.row}>
      <Stars
        {...props}
        filled={<Icon name="star" size={28} color={shadesSaffron} />}
        empty={<Icon name="starBorder" size={28} color={labelsSecondary} />}
      />
    </View>
  );
}

type StarsProps = Props & { testID: string; filled: ReactNode; empty: ReactNode };

/**
 * `at` counts from 0, stars from 1: a rating of 3 fills the places 0 to 2, but only the third star
 * is checked.
 */
const Stars = ({ rating, isReadOnly, onRate, testID, filled, empty }: StarsProps) =>
  faces.map((_, at) => (
    <Tappable
      key={at}
      testID={`${testID}.${at + 1}`}
      role="radio"
      label={String(at + 1)}
      aria-checked={at + 1 === rating}
      disabled={isReadOnly}
      hitSlop={6}
      onPress={() => onRate(at + 1)}
    >
      {at < rating ? filled : empty}
    </Tappable>
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  face: { width: 34, height: 34 },
});

const ratingStyles = stylesFor((colors) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: 240,
      paddingHorizontal: 14,
      paddingVertical: 12,
      borderRadius: 20,
      backgroundColor: colors.fillTertiary,
    },
  }),
);
