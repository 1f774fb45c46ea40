/*
 * Lets the player pick one of several values with radio buttons and hands the pick over on Save.
 * Until then the pick lives in this component, so closing the sheet without saving changes nothing
 * outside. The sheet does not close itself; that is up to whoever passes onSave.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/icons';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { RadioButton } from '@/widgets/RadioButton';
import { SheetHead } from './SheetHead';

type Props<Value> = {
  title: string;
  /**
   * The values must differ from each other: each one is the React key, part of the test id and
   * what decides which button is selected.
   */
  options: readonly { value: Value; title: string; icon?: IconName }[];
  /** The value that is set now. */
  current: Value;
  /** Called when the player presses Save, not at each choice. */
  onSave: (value: Value) => void;
};

/** Offers a few values for one setting; Save takes the chosen one over. */
export function ChoiceSheet<Value extends string>(props: Props<Value>) {
  const { title, options, current, onSave } = props;
  const colors = useColors();
  // Takes current at mount and ignores later changes of it. Save passes on whatever is chosen,
  // even if it still equals current.
  const [chosen, setChosen] = useState(current);
  return (
    <View style={styles.content}>
      <SheetHead title={title} onSave={() => onSave(chosen)} />
      <View role="radiogroup">
        {options.map((option) => (
          <RadioButton
            key={option.value}
            testID={`settings.choice.${option.value}`}
            selected={option.value === chosen}
            onPress={() => setChosen(option.value)}
            contentPosition="start"
            color={colors.labelsSecondary}
            selectedColor={colors.shadesViolet}
            content={
              <View style={styles.option}>
                {option.icon ? <Icon name={option.icon} /> : null}
                <AppText style={textStyles(colors).subHeadlineSemiBold}>{option.title}</AppText>
              </View>
            }
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20 },
  option: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
});
