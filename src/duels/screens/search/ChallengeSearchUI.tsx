import { ScrollView, StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { Picture } from '@/platform/Picture';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TopBar } from '@/widgets/TopBar';
import { useTimeTo } from '@/widgets/useTimeTo';
import type { ChallengeAvatar } from '../../services/characters';
import { SEARCH_TIME, type Search } from '../../services/opponentSearch';
import { FillingCircle } from './FillingCircle';
import { Ripple } from './Ripple';

const CIRCLE = 280;

type Props = Search & {
  category?: string;
  userAvatar: ChallengeAvatar;
  tryAgain: () => void;
  cancelSearching: () => void;
};

export function ChallengeSearchUI(props: Props) {
  const { phase, startedAt, category = '', userAvatar, tryAgain, cancelSearching } = props;
  const colors = useColors();
  const styles = searchStyles(colors);
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  const isUnmatched = phase === 'unmatched';
  return (
    <View testID="duelSearch" style={styles.screen}>
      <TopBar
        title={`${translationFn(textKeys.challengeIn)} ${nameOf(category)}`}
        onBackPress={cancelSearching}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: 76 + top }]}
      >
        <View aria-live="polite" style={styles.head}>
          <AppText role="heading" style={textStyles(colors).extraLargeHeadlineBold}>
            {isUnmatched
              ? translationFn(textKeys.noMatchFound)
              : `${translationFn(textKeys.searching)}…`}
          </AppText>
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
      </ScrollView>
      <View onLayout={useFoot()} style={[styles.foot, { paddingBottom: 16 + bottom }]}>
        <PrimaryButton
          testID="duelSearch.cancel"
          look="outlined"
          title={translationFn(textKeys.cancel)}
          // The duel is being made: who left now would lose it.
          disabled={phase === 'assigning'}
          onPress={cancelSearching}
          style={styles.button}
        />
        {isUnmatched ? (
          <PrimaryButton
            testID="duelSearch.tryAgain"
            title={translationFn(textKeys.tryAgain)}
            onPress={tryAgain}
            style={styles.button}
          />
        ) : null}
      </View>
    </View>
  );
}

function SecondsLeft({ startedAt }: { startedAt: number }) {
  const styles = searchStyles(useColors());
  const end = startedAt + SEARCH_TIME;
  // The search may begin a moment after the screen is first drawn.
  const left = Math.min(SEARCH_TIME, end - useTimeTo(end));
  const seconds = Math.max(0, Math.ceil(left / 1000));
  return (
    <AppText testID="duelSearch.seconds" style={styles.seconds}>
      {`${seconds}s`}
    </AppText>
  );
}

const searchStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.backgroundThemePrimary },
    content: { ...column, flexGrow: 1, alignItems: 'center', gap: 16, padding: 16 },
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
    foot: { ...column, flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
    button: { flex: 1 },
  }),
);
