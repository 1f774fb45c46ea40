/*
 * Shows the birthday in a box that opens and closes a date picker when pressed. Whether the picker
 * is open is kept here, while the date belongs to the parent and changes through onChange.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import { serverClock } from '@/core/kit/serverClock';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { DatePicker } from '@/widgets/DatePicker';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { editFieldStyles } from './editFieldStyles';

type Props = { dob: string | undefined; onChange: (dob: string) => void };

export function BirthdayField({ dob, onChange }: Props) {
  const colors = useColors();
  const styles = editFieldStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // Read from serverClock once, at mount, so that the latest date allowed does not shift between
  // renders. It is also where the picker starts when there is no birthday yet.
  const [today] = useState(() => new Date(serverClock.now()));
  return (
    <View style={styles.field}>
      <AppText style={text.bodyBold}>{translationFn(textKeys.birthday)}</AppText>
      <Tappable
        testID="settings.editSheet.birthday"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.box}
      >
        <AppText style={text.subHeadlineSemiBold}>
          {dob ? formatDateTime(dob, 'DD/MM/YYYY').date : '--/--/----'}
        </AppText>
        <Icon name="calendarMonth" />
      </Tappable>
      {isOpen ? (
        <DatePicker
          date={dob ? new Date(dob) : today}
          maxDate={today}
          onChange={(date) => {
            // Choosing a date closes the picker; the box shows the new date once the parent passes
            // it back as dob, in the ISO form that is sent here.
            setIsOpen(false);
            onChange(date.toISOString());
          }}
        />
      ) : null}
    </View>
  );
}
