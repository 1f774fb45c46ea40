/*
 * Renders one labelled text field with a submit and a back button, driven by its caller: the
 * value, its check and the sending state come in as props, and edits, submits and back presses go
 * out through callbacks. The only state held here is whether the field has been edited. Text
 * passed as keys is translated here, so callers hand over keys and not finished strings.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextField } from '@/widgets/TextField';

/**
 * Whatever is added to this Pick reaches TextField through the `field` rest in the component,
 * without further code there.
 */
type Props = Pick<
  ComponentProps<typeof TextField>,
  'icon' | 'keyboardType' | 'autoComplete' | 'textContentType'
> & {
  /** Tells what the service does once the form is sent. */
  explanation: TextKey;
  title: TextKey;
  value: string;
  onChange: (value: string) => void;
  isValid: (value: string) => boolean;
  /** Shown as long as the value is not valid. */
  fault: TextKey;
  isSending: boolean;
  onSubmit: () => void;
  backTitle: TextKey;
  onBack: () => void;
  /** Between the field and the buttons. */
  children?: ReactNode;
  testID: string;
};

/** Asks for one thing to verify, or for the code that verifies it. */
export function VerificationForm({
  explanation,
  title,
  value,
  onChange,
  isValid,
  fault,
  isSending,
  onSubmit,
  backTitle,
  onBack,
  children,
  testID,
  ...field
}: Props) {
  const { translationFn } = useCustomTranslation();
  // Holds the fault back until the first edit, so an empty form does not open with an error. It
  // starts at false on each mount, so a form shown again after a failure is quiet as well.
  const [isTouched, setIsTouched] = useState(false);
  // Computed from the current value on every render. It gates the submit button as well as the
  // keyboard's done key, which gets no handler while the value is invalid.
  const isReady = isValid(value);
  return (
    <View style={styles.form}>
      <AppText style={textStyles(useColors()).bodyMedium}>{translationFn(explanation)}:</AppText>
      <TextField
        {...field}
        testID={`${testID}.field`}
        label={translationFn(title)}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        value={value}
        error={isTouched && !isReady && translationFn(fault)}
        onChangeText={(next) => {
          setIsTouched(true);
          onChange(next);
        }}
        onSubmitEditing={isReady ? onSubmit : undefined}
      />
      {children}
      <PrimaryButton
        testID={`${testID}.submit`}
        title={translationFn(textKeys.submit)}
        isBusy={isSending}
        disabled={!isReady}
        onPress={onSubmit}
      />
      <PrimaryButton
        testID={`${testID}.back`}
        look="outlined"
        title={translationFn(backTitle)}
        onPress={onBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
