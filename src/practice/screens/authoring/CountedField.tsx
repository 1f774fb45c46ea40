import { View } from 'react-native';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { TextField } from '@/widgets/TextField';
import { authoringStyles } from './authoringStyles';

type Props = Parameters<typeof TextField>[0] & {
  /** In place of `maxLength`, where the caller cuts the text by itself. */
  room?: number;
};

/** A field that tells how much room is left in it. */
export function CountedField({ room, ...field }: Props) {
  const colors = useColors();
  const { captionMedium, labelsSecondary } = textStyles(colors);
  return (
    <View>
      <TextField {...field} />
      <AppText style={[captionMedium, labelsSecondary, authoringStyles(colors).counter]}>
        {`${field.value.length}/${room ?? field.maxLength}`}
      </AppText>
    </View>
  );
}
