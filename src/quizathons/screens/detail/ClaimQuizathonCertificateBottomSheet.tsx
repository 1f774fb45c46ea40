/*
 * Lets the player check or change the name for a certificate and hands it on. The text lives here
 * while it is edited, and the parent learns of it only on submit. `isClaiming` comes back from the
 * parent and locks both the field and the button, so the name can't change and no second claim can
 * be sent from here meanwhile.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { LogoLoader } from '@/widgets/LogoLoader';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextField } from '@/widgets/TextField';
import { isPrintableName, LONGEST_NAME } from '../../rules/printedName';
import { certificateStyles } from './certificateStyles';

type Props = { onClaim: (userName: string) => void; isClaiming: boolean };

/** Asks for the name to print on the certificate. */
export function ClaimQuizathonCertificateBottomSheet({ onClaim, isClaiming }: Props) {
  const colors = useColors();
  const styles = certificateStyles(colors);
  const { headlineBold, captionMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const user = useUser();
  // Read on the first render only: a user that arrives later doesn't replace the text. The cut
  // keeps the prefilled name within the limit the field sets for typing; with a limit of 3,
  // "Maria" would start as "Mar".
  const [name, setName] = useState((user?.name ?? '').slice(0, LONGEST_NAME));
  const { getMyCertificate, generatingCertificate } = textKeys;
  // The check for a printable name gets the text as typed, and the spaces at both ends are removed
  // only when it is handed over.
  return (
    <View testID="claimCertificate" style={styles.content}>
      <AppText role="heading" style={headlineBold}>
        {translationFn(textKeys.claimCertificate)}
      </AppText>
      <TextField
        testID="claimCertificate.name"
        label={translationFn(textKeys.enterYourName)}
        value={name}
        maxLength={LONGEST_NAME}
        editable={!isClaiming}
        onChangeText={setName}
      />
      <View style={styles.row}>
        <Icon name="info" size={18} color={colors.labelsSecondary} />
        <AppText style={[captionMedium, styles.side]}>
          {translationFn(textKeys.claimCertificateNameMessage)}
        </AppText>
      </View>
      <PrimaryButton
        testID="claimCertificate.submit"
        title={translationFn(isClaiming ? generatingCertificate : getMyCertificate)}
        icon={isClaiming ? <LogoLoader size={22} /> : null}
        disabled={isClaiming || !isPrintableName(name)}
        onPress={() => onClaim(name.trim())}
      />
    </View>
  );
}
