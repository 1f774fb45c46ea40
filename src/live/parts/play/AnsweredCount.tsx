/*
 * Shows a short row of overlapping faces with the number of players who have answered. The face
 * addresses are worked out once, when the module loads, and `count` decides how many of them are
 * drawn. With 2 answers there are two faces; above the configured threshold the faces stop growing
 * while the text still gives the full count.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { mcqConfig } from '../../rules/mcqConfig';

const { defaultMaleUserImage, userAnsweredProfileImageDisplayThreshold } = mcqConfig.config;

/** Stock pictures: boys with odd numbers, girls with even ones. */
const faces = Array.from({ length: userAnsweredProfileImageDisplayThreshold }, (_, at) => {
  // Positions start at 0 and pictures at 1: position 0 gives `avatar_1` and stays male, position 1
  // gives `avatar_2` and becomes female.
  const numbered = defaultMaleUserImage.replace('avatar_1', `avatar_${at + 1}`);
  return at % 2 === 0 ? numbered : numbered.replace('vn_male', 'vn_female');
});

/** How many players have answered. Its place is there before the first. */
export const AnsweredCount = memo(function AnsweredCount({ count }: { count: number }) {
  const styles = countStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="play.answeredCount" style={styles.row}>
      {count > 0 ? (
        <>
          <View style={styles.faces}>
            {faces.slice(0, count).map((uri) => (
              <Picture key={uri} source={{ uri }} style={styles.face} />
            ))}
          </View>
          <AppText style={styles.text}>{`${count} ${translationFn(textKeys.answered)}`}</AppText>
        </>
      ) : null}
    </View>
  );
});

/**
 * The fixed height keeps the row's place while it is empty. Faces are 26 wide and overlap by 10,
 * so each further one adds 16; the padding of 10 makes up for the last negative margin. Three
 * faces take 26 + 16 + 16 = 58.
 */
const countStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 34, paddingBottom: 6 },
    faces: { flexDirection: 'row', paddingRight: 10 },
    face: {
      width: 26,
      height: 26,
      marginRight: -10,
      borderRadius: 13,
      borderWidth: 1,
      borderColor: colors.nonAdaptableLightText,
      backgroundColor: colors.nonAdaptiveVividPurple,
    },
    text: { fontFamily: 'Urbanist-SemiBold', fontSize: 13, color: colors.nonAdaptableDarkText },
  }),
);
