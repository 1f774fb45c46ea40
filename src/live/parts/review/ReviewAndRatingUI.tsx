/*
 * Lays out the review form: faces for the whole, a row of stars for each category, a text field
 * and one button at the end. It keeps no state of its own: what is pressed or typed goes up
 * through a handler and comes back as a new `review`. `review.isReadOnly` turns the same layout
 * into a display of an earlier review, with stars and text locked.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { Review } from '../../rules/review';
import { FaceRating, StarRating } from './Rating';

type Props = {
  mcqTitle: string;
  review: Review;
  /**
   * Shows the submit button as busy. It does not lock the stars or the text, which depend on
   * `review.isReadOnly` alone.
   */
  isPosting: boolean;
  /**
   * Gets 1 to 5. 0 means that nothing is rated yet, and no press leads back to it.
   */
  overallRatingHandler: (rating: number) => void;
  categoryRatingHandler: (id: string, rating: number) => void;
  onChangeText: (text: string) => void;
  postReviewAndRating: () => void;
  close: () => void;
};

export function ReviewAndRatingUI(props: Props) {
  // `props` is kept whole beside these names, because `Comment` and `Ending` take the same type
  // and are given all of it.
  const { mcqTitle, review, overallRatingHandler, categoryRatingHandler } = props;
  const { isReadOnly } = review;
  const colors = useColors();
  const styles = reviewAndRatingUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.content}>
      <AppText numberOfLines={1} role="heading" style={text.headlineBold}>
        {`${translationFn(textKeys.feedback)} - ${mcqTitle}`}
      </AppText>
      <View style={styles.divider} />
      <AppText style={text.subHeadlineSemiBold}>
        {translationFn(textKeys.howWasYourExperience)}
      </AppText>
      <FaceRating
        rating={review.overallRating}
        isReadOnly={isReadOnly}
        onRate={overallRatingHandler}
      />
      {review.categories.map(({ _id, title, rating }) => (
        <View key={_id} style={styles.category}>
          <AppText style={[text.bodyMedium, styles.title]}>{title}</AppText>
          <StarRating
            testID={`review.category.${_id}`}
            rating={rating}
            isReadOnly={isReadOnly}
            onRate={(stars) => categoryRatingHandler(_id, stars)}
          />
        </View>
      ))}
      <Comment {...props} />
      <Ending {...props} />
    </View>
  );
}

/**
 * An earlier review without text shows no field at all: its placeholder would ask for feedback
 * that can no longer be typed. A new review keeps the field while its text is empty.
 */
function Comment({ review, onChangeText }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const { isReadOnly, reviewText } = review;
  if (isReadOnly && !reviewText) return null;
  return (
    <TextInput
      testID="review.comment"
      multiline
      numberOfLines={5}
      allowFontScaling={false}
      readOnly={isReadOnly}
      value={reviewText}
      onChangeText={onChangeText}
      placeholder={translationFn(textKeys.addYourQuizFeedbackHere)}
      placeholderTextColor={colors.labelsSecondary}
      style={reviewAndRatingUIStyles(colors).comment}
    />
  );
}

/** A review that was given earlier can only be closed: the sheet may have no other way out. */
function Ending({ review, isPosting, postReviewAndRating, close }: Props) {
  // Only the overall rating is required. At 0 the submit button is disabled, while categories
  // without stars and an empty comment do not hold it back.
  const { translationFn } = useCustomTranslation();
  return review.isReadOnly ? (
    <PrimaryButton testID="review.close" title={translationFn(textKeys.close)} onPress={close} />
  ) : (
    <PrimaryButton
      testID="review.submit"
      title={translationFn(textKeys.submit)}
      disabled={review.overallRating === 0}
      isBusy={isPosting}
      onPress={postReviewAndRating}
    />
  );
}

const reviewAndRatingUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 16, padding: 20 },
    divider: { height: 1, backgroundColor: colors.separatorNonOpaque },
    category: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
    title: { flexGrow: 1 },
    comment: {
      minHeight: 110,
      padding: 14,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.fillQuaternary,
      outlineStyle: 'solid',
      outlineWidth: 0,
      fontFamily: 'Urbanist-Medium',
      fontSize: 14,
      lineHeight: 20,
      textAlignVertical: 'top',
      color: colors.labelsPrimary,
    },
  }),
);
