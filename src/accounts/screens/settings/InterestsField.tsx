/*
 * Edits interests as a list of finished tags and the text still being typed. Both belong to the
 * parent and go through onChange together, so a change to one carries the other along. What is
 * typed goes through typeInterest, which works out the next tags and text from the present ones.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { TextField } from '@/widgets/TextField';
import { LONGEST_INTEREST, typeInterest } from '../../rules/interests';
import { editFieldStyles } from './editFieldStyles';

/**
 * Whoever saves this must count both parts, because text may hold an interest that is not among
 * the tags yet.
 */
export type Interests = { tags: readonly string[]; text: string };
type Props = { interests: Interests; onChange: (interests: Interests) => void };

/** Tags that a comma ends, and the one that is being typed. */
export function InterestsField({ interests, onChange }: Props) {
  const { tags, text } = interests;
  const colors = useColors();
  const styles = editFieldStyles(colors);
  const { bodyBold, bodySemiBold, captionMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Tags are keyed and removed by position, not by their words: pressing the last of ['a', 'b',
  // 'a'] leaves ['a', 'b'], while a filter by word would drop both. The counter at the end
  // measures the text being typed, not the tags.
  return (
    <View style={styles.field}>
      <AppText style={bodyBold}>{translationFn(textKeys.myInterests)}</AppText>
      <View style={styles.tags}>
        {tags.map((tag, at) => (
          <Tappable
            key={at}
            testID={`settings.editSheet.tag.${at}`}
            onPress={() => onChange({ text, tags: tags.filter((_, other) => other !== at) })}
            style={styles.tag}
          >
            <AppText style={[bodySemiBold, styles.tagText]}>{tag}</AppText>
            <Icon name="close" size={16} />
          </Tappable>
        ))}
      </View>
      <TextField
        testID="settings.editSheet.interests"
        multiline
        label={translationFn(textKeys.tagSeparationText)}
        value={text}
        onChangeText={(next) => onChange(typeInterest(interests, next))}
      />
      <AppText style={[captionMedium, labelsSecondary, styles.count]}>
        {text.length}/{LONGEST_INTEREST}
      </AppText>
    </View>
  );
}
