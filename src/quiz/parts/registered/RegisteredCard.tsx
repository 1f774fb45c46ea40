/*
 * Shows the quiz that was just registered for, as a ticket with banner, prize pool, title and
 * start time, and a row of share buttons below. The card holds no state: it draws whatever fields
 * the quiz has, and `ShareRow` passes the chosen platform up through `onSharePress`, leaving the
 * sharing itself to the caller. Card and row take their styles from the sheet that the surrounding
 * page also uses.
 */
import { View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BrandIcon } from '@/widgets/BrandIcon';
import { ImageButton } from '@/widgets/ImageButton';
import type { SharePlatform } from '@/widgets/shareService';
import { QuizActionButton } from '../button/QuizActionButton';
import { CardBanner } from '../card/CardBanner';
import { PrizePool } from '../card/PrizePool';
import { StartTime } from '../card/StartTime';
import { registrationSuccessStyles } from './registrationSuccessStyles';

/** A quiz, or something larger with prizes. */
export type Registered = Partial<
  Pick<Mcq, 'thumbnailImage' | 'title' | 'startDate' | 'overallPrizePoolInInr'>
>;

type Props = { quiz: Registered; onSharePress: (platform: SharePlatform) => void };

/** The quiz as a ticket that comes out of its slot. */
export function RegisteredCard({ quiz, onSharePress }: Props) {
  const colors = useColors();
  const styles = registrationSuccessStyles(colors);
  // The slot comes before the ticket, so the ticket is painted over it. The ticket's top margin of
  // -7 moves it up by half of the slot's 14 points, which makes it seem to come out of the middle.
  return (
    <View>
      <View aria-hidden style={styles.slot} />
      <View testID="registered.quiz" style={styles.ticket}>
        <View style={styles.row}>
          <View style={styles.banner}>
            <CardBanner address={quiz.thumbnailImage?.cfUrl} />
          </View>
          <View style={styles.lines}>
            <PrizePool quiz={quiz} />
            <AppText numberOfLines={2} style={[textStyles(colors).bodySemiBold, styles.quizTitle]}>
              {quiz.title}
            </AppText>
            <StartTime startDate={quiz.startDate} />
          </View>
        </View>
        <ShareRow onSharePress={onSharePress} />
      </View>
    </View>
  );
}

/**
 * The wide button reports 'other', for sharing without a named platform; the two round ones report
 * their own name. That name also serves as key, test id, icon name and the end of the spoken
 * label, so a further platform needs a matching `BrandIcon`.
 */
function ShareRow({ onSharePress }: Pick<Props, 'onSharePress'>) {
  const colors = useColors();
  const styles = registrationSuccessStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.share}>
        <QuizActionButton
          testID="registered.share"
          onPressHandler={() => onSharePress('other')}
          customOptions={{
            btnText: translationFn(textKeys.share),
            btnIcon: 'share',
            defaultColor: colors.labelsPrimary,
            textColor: colors.backgroundPrimary,
          }}
        />
      </View>
      {(['whatsapp', 'telegram'] as const).map((platform) => (
        <ImageButton
          key={platform}
          testID={`registered.share.${platform}`}
          label={`${translationFn(textKeys.share)} ${platform}`}
          imageSource={<BrandIcon name={platform} />}
          borderRadius={20}
          borderColor={colors.separatorNonOpaque}
          iconSizePercent={60}
          onPress={() => onSharePress(platform)}
        />
      ))}
    </View>
  );
}
