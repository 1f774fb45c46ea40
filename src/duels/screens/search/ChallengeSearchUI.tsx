/*
 * Shows a running or failed search for an opponent: a heading, the seconds left, and the player's
 * character in a circle that fills with colour. The phase decides between the two looks; an
 * unmatched search loses its countdown and ripple, fades the stage and gains a button to try
 * again. The countdown and the circle both take their length from SEARCH_TIME, so they run out
 * together.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SpokenText } from '@/widgets/SpokenText';
import { useTimeTo } from '@/widgets/useTimeTo';
import type { ChallengeAvatar } from '../../services/characters';
import { SEARCH_TIME, type Search } from '../../services/opponentSearch';
import { FillingCircle } from './FillingCircle';
import { Ripple } from './Ripple';

/**
 * Shared by the ripple, the filling circle and the frame around the character, whose edges must
 * coincide. The stage's least height of 300 leaves 10 above and below it.
 */
const CIRCLE = 280;

type Props = Search & {
  category?: string;
  userAvatar: ChallengeAvatar;
  tryAgain: () => void;
  cancelSearching: () => void;
};

/**
 * The filling circle is keyed by startedAt: a new start mounts a fresh one, which fills from empty
 * again. Without the key a second try would go on with the circle already full. SEARCH_TIME is in
 * milliseconds, and the circle wants seconds.
 */
export function ChallengeSearchUI(props: Props) {
  const { phase, startedAt, category = '', userAvatar, cancelSearching } = props;
  const colors = useColors();
  const styles = searchStyles(colors);
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  // Any other phase counts as still searching.
  const isUnmatched = phase === 'unmatched';
  return (
    <Page
      testID="duelSearch"
      bar={{
        title: `${translationFn(textKeys.challengeIn)} ${nameOf(category)}`,
        onBackPress: cancelSearching,
      }}
      foot={<SearchFoot {...props} />}
    >
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <SpokenText role="heading" style={textStyles(colors).extraLargeHeadlineBold}>
            {isUnmatched
              ? translationFn(textKeys.noMatchFound)
              : `${translationFn(textKeys.searching)}…`}
          </SpokenText>
          {isUnmatched ? null : <SecondsLeft startedAt={startedAt} />}
        </View>
        <View style={[styles.stage, isUnmatched && styles.still]}>
          {isUnmatched ? null : <Ripple size={CIRCLE} />}
          <FillingCircle key={startedAt} time={SEARCH_TIME / 1000} size={CIRCLE} />
          <View style={styles.frame}>
            <Picture
              source={{ uri: userAvatar.url }}
              resizeMode="contain"
              style={styles.character}
            />
          </View>
        </View>
      </PageScroll>
    </Page>
  );
}

/**
 * Cancelling stays possible in both phases and does the same as the bar's back button.
 */
function SearchFoot({ phase, tryAgain, cancelSearching }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <PageFoot isClear>
      <PrimaryButton
        testID="duelSearch.cancel"
        look="outlined"
        title={translationFn(textKeys.cancel)}
        onPress={cancelSearching}
      />
      {phase === 'unmatched' ? (
        <PrimaryButton
          testID="duelSearch.tryAgain"
          title={translationFn(textKeys.tryAgain)}
          onPress={tryAgain}
        />
      ) : null}
    </PageFoot>
  );
}

function SecondsLeft({ startedAt = Infinity }: { startedAt?: number }) {
  const styles = searchStyles(useColors());
  // Without a start this is Infinity, and the smaller value taken below is then the full
  // SEARCH_TIME, so the countdown stands at its highest number until the search begins.
  const end = startedAt + SEARCH_TIME;
  // The search may begin a moment after the screen is first drawn.
  const left = Math.min(SEARCH_TIME, end - useTimeTo(end));
  // Rounded up, so 4200 ms left reads 5s and 0s appears only when the time is up. A time already
  // past gives 0, not a negative number.
  const seconds = Math.max(0, Math.ceil(left / 1000));
  return (
    <AppText testID="duelSearch.seconds" style={styles.seconds}>
      {`${seconds}s`}
    </AppText>
  );
}

/**
 * The head has a fixed height, so the circle does not jump when the seconds vanish, and digits of
 * equal width keep the countdown from trembling. The character is 270 high in a frame of 280 and
 * is pushed 16 below its bottom edge, so it starts 26 below the top and loses its lowest 16 to the
 * frame.
 */
const searchStyles = stylesFor(() =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: 16 },
    head: { height: 92, alignItems: 'center', gap: 4 },
    seconds: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 34,
      lineHeight: 44,
      fontVariant: ['tabular-nums'],
    },
    stage: {
      flex: 1,
      width: '100%',
      minHeight: 300,
      alignItems: 'center',
      justifyContent: 'center',
    },
    still: { opacity: 0.4 },
    // The circle's edge cuts the shoulders.
    frame: {
      width: CIRCLE,
      height: CIRCLE,
      alignItems: 'center',
      justifyContent: 'flex-end',
      overflow: 'hidden',
      borderRadius: CIRCLE / 2,
    },
    // The picture has a little room below the shoulders.
    character: { width: 270, height: 270, marginBottom: -16 },
  }),
);
