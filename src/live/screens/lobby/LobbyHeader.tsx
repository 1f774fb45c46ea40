/*
 * Draws the green top of the lobby in two forms around the same Stage. LobbyHeader fills the top
 * of the page and adds the close button and the balances, while LobbyHeaderCard is a rounded card
 * without them. Stage holds the heading, the clock, the prize pool and the strip of joined
 * players. Both forms lay a half-transparent black gradient over the theme's green.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatPrize } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import type { LiveQuiz } from '../../rules/quizRecord';
import { BalanceChips } from './BalanceChips';
import type { JoinedUsersInfo } from './changeLobby';
import { JoinedUsersStrip } from './JoinedUsersStrip';
import { LobbyCountdown } from './LobbyCountdown';
import type { OpenLobbyProps } from './lobbyProps';

type StageProps = { quiz: LiveQuiz; joinedUsersInfo?: JoinedUsersInfo };

/** Light texts need a darker green than the theme's. */
const shade = ['rgba(0, 0, 0, 0.58)', 'rgba(0, 0, 0, 0.3)'];
/**
 * Shared by the close button and the balance chips, so that both stand on the same ground over the
 * gradient.
 */
const veil = 'rgba(0, 0, 0, 0.28)';
/**
 * Used by the full-width header, where the upper corners stay square; the card gives
 * GradientBackground a radius of its own instead.
 */
const roundBottom = { borderBottomLeftRadius: 32, borderBottomRightRadius: 32 };

/** The top of the lobby, with the way out and the player's balances. */
export function LobbyHeader(props: OpenLobbyProps) {
  const colors = useColors();
  const styles = headerStyles(colors);
  // The room at the top is known only at run time, so it is added as padding in the render and not
  // in the style sheet. As padding it moves the bar down while the green still reaches the upper
  // edge.
  const { top } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  const ink = colors.nonAdaptableLightText;
  return (
    <GradientBackground
      colors={shade}
      direction={90}
      style={[styles.green, { ...roundBottom, paddingTop: top }]}
    >
      <FaintCircles />
      <View style={styles.bar}>
        <ImageButton
          testID="lobby.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          iconSizePercent={60}
          tintColor={ink}
          backgroundColor={veil}
          borderRadius={20}
          onPress={props.navigateToPreviousScreen}
        />
        <BalanceChips {...props} ink={ink} ground={veil} />
      </View>
      <Stage quiz={props.quiz} joinedUsersInfo={props.lobby.joinedUsersInfo} />
    </GradientBackground>
  );
}

/** The same as a card, for arenas, which have a bar of their own. */
export function LobbyHeaderCard(props: StageProps) {
  const styles = headerStyles(useColors());
  return (
    <GradientBackground
      colors={shade}
      direction={90}
      borderRadius={24}
      style={[styles.green, styles.card]}
    >
      <FaintCircles />
      <Stage {...props} />
    </GradientBackground>
  );
}

/**
 * The span of a full ring when the quiz names none. The fallback uses || and not ??, so a span of
 * zero is replaced too and LobbyCountdown never divides by zero. With 300, the ring is half empty
 * at 150 seconds.
 */
const LOBBY_SECONDS = 300;

function Stage({ quiz, joinedUsersInfo }: StageProps) {
  const styles = headerStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // A pool of zero or a missing one fails the comparison below, and the prize is left out. Arenas
  // show no prize here even with a pool, because ArenaInfo shows theirs from another field,
  // currentPrizePoolInInr.
  const { startDate, waitingLobbyTimeInSeconds, overallPrizePoolInInr: pool } = quiz;
  return (
    <View style={styles.stage}>
      <AppText role="heading" style={styles.title}>
        {translationFn(textKeys.waitingLobby)}
      </AppText>
      <LobbyCountdown startDate={startDate} from={waitingLobbyTimeInSeconds || LOBBY_SECONDS} />
      {pool > 0 && quiz.mcqType !== 'arena' ? (
        <View testID="lobby.prize" style={styles.prize}>
          <Picture source={generalImages.icPrize} resizeMode="contain" style={styles.trophy} />
          <AppText style={styles.pool}>{formatPrize(pool)}</AppText>
          <AppText style={styles.poolName}>{translationFn(textKeys.prizePool)}</AppText>
        </View>
      ) : null}
      <JoinedUsersStrip joined={joinedUsersInfo} />
    </View>
  );
}

/**
 * The title has the fixed light ink for the green, the prize the fixed dark one for its yellow
 * ground; whoever changes a ground must look at its ink as well.
 */
const headerStyles = stylesFor((colors) =>
  StyleSheet.create({
    green: { backgroundColor: colors.shadesGreen },
    card: { paddingTop: 16 },
    bar: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'flex-start',
      paddingHorizontal: 16,
    },
    stage: { alignItems: 'center', gap: 12, paddingBottom: 16 },
    title: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 18,
      color: colors.nonAdaptableLightText,
    },
    prize: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 16,
      paddingVertical: 6,
      borderRadius: 22,
      backgroundColor: colors.shadesSunnyYellow,
    },
    trophy: { width: 26, height: 26 },
    pool: { fontFamily: 'Urbanist-ExtraBold', fontSize: 20, color: colors.nonAdaptableDarkText },
    poolName: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 13,
      color: colors.nonAdaptableDarkText,
    },
  }),
);
