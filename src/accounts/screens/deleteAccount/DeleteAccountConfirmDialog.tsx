/*
 * Asks the player to confirm the deletion and reports the answer as one boolean. The popup's
 * visibility belongs to the parent, so nothing here closes it: the parent has to do that after
 * either answer. The question is a component of its own inside the popup.
 */
import { StyleSheet, View } from 'react-native';
import { parseBoldText } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Popup } from '@/widgets/Popup';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = {
  visible: boolean;
  /** True: delete the account. False: keep it. */
  onActionTaken: (isConfirmed: boolean) => void;
};

/**
 * Going back counts as an answer too: it reports false, just as the keep button does, so the
 * parent is not left with a dialog it believes to be open.
 */
export const DeleteAccountConfirmDialog = ({ visible, onActionTaken }: Props) => (
  <Popup testID="deleteAccount.dialog" isVisible={visible} onBack={() => onActionTaken(false)}>
    <Question onActionTaken={onActionTaken} />
  </Popup>
);

/**
 * Keeping the account is the filled button and comes first; deleting is outlined in red below it.
 * Both go through the same callback and differ in the boolean alone.
 */
function Question({ onActionTaken }: Pick<Props, 'onActionTaken'>) {
  const colors = useColors();
  const styles = dialogStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Splits the translated sentence into runs of text, each with its own style, with bodyBold given
  // for the bold parts. The runs are drawn as nested texts so that they flow as one paragraph.
  // Their position serves as key, since they have no identity or state of their own.
  const question = parseBoldText(translationFn(textKeys.deleteAccountConfirmation), text.bodyBold);
  return (
    <View style={styles.content}>
      <View style={styles.badge}>
        <Icon name="help" size={40} color={colors.nonAdaptableDarkText} />
      </View>
      <AppText style={[text.largeHeadlineBold, styles.title]}>
        {translationFn(textKeys.areYouSure)}
      </AppText>
      <AppText style={[text.bodyMedium, styles.question]}>
        {question.map((run, at) => (
          <AppText key={at} style={run.style}>
            {run.text}
          </AppText>
        ))}
      </AppText>
      <PrimaryButton
        testID="deleteAccount.dialog.keep"
        title={translationFn(textKeys.keepAccount)}
        onPress={() => onActionTaken(false)}
        style={styles.button}
      />
      <PrimaryButton
        testID="deleteAccount.dialog.delete"
        look="outlined"
        color={colors.labelsRed}
        title={translationFn(textKeys.delete)}
        onPress={() => onActionTaken(true)}
        style={styles.button}
      />
    </View>
  );
}

const dialogStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: 16 },
    badge: { padding: 12, borderRadius: 40, backgroundColor: colors.shadesSaffron },
    title: { textAlign: 'center' },
    question: { lineHeight: 21, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  }),
);
