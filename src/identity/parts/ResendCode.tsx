import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { TextLink } from '@/widgets/TextLink';

const PAUSE = 30;

type Props = {
  /** When the last code went out, by `serverClock.elapsed`. */
  sentAt: number;
  resend: () => Promise<unknown>;
  getWaitingText: (seconds: number) => string;
  title: string;
  testID: string;
};

/** Counts down to the moment at which the player may ask for another code. */
export function ResendCode({ sentAt, resend, getWaitingText, title, testID }: Props) {
  const colors = useColors();
  const [send, isSending] = useOneAtATime(resend);
  const secondsLeft = useSecondsLeft(sentAt);
  if (isSending) return <ActivityIndicator color={colors.labelsLink} style={styles.place} />;
  return secondsLeft > 0 ? (
    <AppText
      testID={`${testID}.countdown`}
      style={[textStyles(colors).bodyMedium, textStyles(colors).labelsSecondary, styles.place]}
    >
      {getWaitingText(secondsLeft)}
    </AppText>
  ) : (
    <TextLink
      testID={testID}
      title={title}
      color={colors.labelsLink}
      onPress={send}
      style={styles.place}
    />
  );
}

/** Counted by the clock: timers stand still while the player looks for the code in another app. */
function useSecondsLeft(sentAt: number) {
  const [now, setNow] = useState(serverClock.elapsed);
  const { every } = useLifetime();
  useEffect(() => every(1000, () => setNow(serverClock.elapsed())), [every]);
  const secondsPassed = Math.floor(Math.max(0, now - sentAt) / 1000);
  // The first second and the next show the same.
  return Math.min(PAUSE - 1, PAUSE - secondsPassed);
}

const styles = StyleSheet.create({ place: { alignSelf: 'flex-end', minHeight: 20 } });
