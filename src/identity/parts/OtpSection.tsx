/*
 * Joins the input of a code with the means to ask for another. Digits pass straight from the boxes
 * to the parent, which decides when the code is complete. The moment of the last sending is the
 * only state here: the countdown is derived from it, and a successful resend renews it.
 */
import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { conditionalString } from '@/core/config/conditionalString';
import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { formatString } from '@/core/kit/text';
import { tellFailure } from '@/core/services/tellFailure';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { accountService } from '../services/accountService';
import { CodeInput } from './CodeInput';
import { ResendCode } from './ResendCode';

type Props = {
  /** Where the code was sent. */
  mobileNumber: string;
  /**
   * Called at each change, so early calls carry gaps, such as `['1', '', '', '']`.
   */
  getOtp: (boxes: readonly string[]) => void;
  /** What the code is for. */
  flow?: 'signup' | 'passwordRecovery';
  style?: StyleProp<ViewStyle>;
};

/**
 * Called later without the service in front, so neither may depend on `this`.
 */
const { checkUserAccount, passwordRecoveryRequest } = accountService;

/** Takes the code that the service has just sent, and asks for another one. */
export function OtpSection({ mobileNumber, getOtp, flow = 'signup', style }: Props) {
  const { translationFn } = useCustomTranslation();
  // Passed as a function, so the clock is read once, at mount: the countdown starts when this
  // section appears.
  const [sentAt, setSentAt] = useState(serverClock.elapsed);
  const request = flow === conditionalString.signup ? checkUserAccount : passwordRecoveryRequest;
  const resend = async () => {
    const reply = await request(mobileNumber);
    // The new moment starts the countdown again. After a failure the old one stays, so the link is
    // still there for another try.
    if (reply.status === statusString.success) setSentAt(serverClock.elapsed());
    else tellFailure(reply, translationFn(textKeys.somethingWentWrong));
  };
  return (
    <View style={[{ gap: 10 }, style]}>
      <AppText style={{ fontSize: 16, color: useColors().labelsSecondary }}>
        {translationFn(textKeys.enterOtp)}
      </AppText>
      <CodeInput onChange={getOtp} />
      <ResendCode
        testID="otp.resend"
        sentAt={sentAt}
        resend={resend}
        getWaitingText={(seconds) =>
          formatString(translationFn(textKeys.resendCodeIn), { seconds })
        }
        title={translationFn(textKeys.resendCode)}
      />
    </View>
  );
}
