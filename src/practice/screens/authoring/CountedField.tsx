import { View } from 'react-native';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { TextField } from '@/widgets/TextField';
import { authoringStyles } from './authoringStyles';

type Props = Parameters<typeof TextField>[0] & { maxLength: number };

/** A field that tells how much room is left in it. */
export function CountedField(props: Props) {
  const colors = useColors();
  const { captionMedium, labelsSecondary } = textStyles(colors);
  return (
    <View>
      <TextField {...props} />
      <AppText style={[captionMedium, labelsSecondary, authoringStyles(colors).counter]}>
        {`${props.value.length}/${props.maxLength}`}
      </AppText>
    </View>
  );
}
