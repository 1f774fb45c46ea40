/*
 * Shows the facts of an arena on one card, from the prize and the joining code to the seconds
 * left. ArenaInfo builds the plain rows itself and leaves to Prize the choice of currency and to
 * Code the copying. It keeps no state, and the cancel button appears for the host alone and passes
 * its press to onCancelArena.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatPrize } from '@/core/kit/money';
import { sentenceCase } from '@/core/kit/text';
import { snackbarRef } from '@/core/services/snackbarRef';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { clipboard } from '@/platform/clipboard';
import { Picture } from '@/platform/Picture';
import { findCategoryText } from '@/quiz/rules/categoryOptions';
import { getPlaces } from '@/quiz/rules/getPlaces';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { NamedCount } from '@/widgets/NamedCount';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { LiveQuiz } from '../../../rules/quizRecord';
import { SecondsText } from '../LobbyCountdown';

type Props = { arena: LiveQuiz; isHost: boolean; onCancelArena: () => void };

export function ArenaInfo({ arena, isHost, onCancelArena }: Props) {
  const colors = useColors();
  const styles = arenaStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { category, lobbyTime, slots, visibility, cancelArena } = textKeys;
  // A translation that comes out empty gives way to the word itself in sentence case, so a
  // category without a text still gets a name. A missing word counts as an empty one.
  const nameOf = (word = '') => translationFn(findCategoryText(word)) || sentenceCase(word);
  // A plain function called in the render, not a component: a component defined in here would be a
  // new type each time, and React would remount its rows. The value may be an element, as with the
  // lobby time, where SecondsText sits inside the row's text and counts by itself.
  const row = (name: string, value: ReactNode) => (
    <View style={styles.row}>
      <AppText style={[text.bodyMedium, text.labelsSecondary]}>{name}</AppText>
      <AppText style={text.bodyBold}>{value}</AppText>
    </View>
  );
  return (
    <View style={styles.card}>
      <Prize arena={arena} />
      <Code code={arena.lobbyJoiningCode} />
      <AppText style={text.headlineBold}>{arena.title}</AppText>
      {arena.questionCategory ? row(translationFn(category), nameOf(arena.questionCategory)) : null}
      {row(translationFn(slots), getPlaces(arena))}
      {row(translationFn(visibility), nameOf(arena.inviteType))}
      {row(
        translationFn(lobbyTime),
        <SecondsText startDate={arena.startDate} style={text.bodyBold} />,
      )}
      {isHost ? (
        <PrimaryButton
          testID="lobby.cancelArena"
          look="outlined"
          title={translationFn(cancelArena)}
          onPress={onCancelArena}
        />
      ) : null}
    </View>
  );
}

function Prize({ arena }: { arena: LiveQuiz }) {
  const styles = arenaStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Decides how the pool is written: as zelks with a coin, or through formatPrize. Both ways show
  // the same currentPrizePoolInInr. Zelks are grouped the Indian way, so 150000 reads 1,50,000.
  const isInZelks = isPaidInZelks(arena);
  // A missing pool counts as zero and the box stays, unlike the prize in the lobby's header, which
  // is left out at zero.
  const pool = arena.currentPrizePoolInInr ?? 0;
  return (
    <View testID="lobby.prize" style={styles.prize}>
      <Picture source={generalImages.icPrize} resizeMode="contain" style={styles.trophy} />
      <View>
        <View style={styles.pool}>
          {isInZelks ? (
            <>
              <Picture source={generalImages.icZelk} style={styles.coin} />
              <NamedCount name={textKeys.zelks} style={styles.amount}>
                {pool.toLocaleString('en-IN')}
              </NamedCount>
            </>
          ) : (
            <AppText style={styles.amount}>{formatPrize(pool)}</AppText>
          )}
        </View>
        <AppText style={styles.prizeName}>
          {`${translationFn(textKeys.current)} ${translationFn(textKeys.prizePool).toLowerCase()}`}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The joining code with a button to copy it. A missing code becomes an empty one and shows
 * nothing, so the card closes up around it.
 */
function Code({ code = '' }: { code?: string }) {
  const colors = useColors();
  const styles = arenaStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const copy = async () => {
    // Awaited, so the message of success comes only after the copy has gone through; if it
    // rejects, the message is not shown.
    await clipboard.copy(code);
    snackbarRef.showSnackbar(translationFn(textKeys.arenaCodeCopied), 'success');
  };
  // Must stay below the hooks: React needs the same hooks in each render, and a code that arrives
  // later would otherwise change their number.
  if (!code) return null;
  return (
    <View style={styles.code}>
      <View>
        <AppText style={[text.captionMedium, text.labelsSecondary]}>
          {translationFn(textKeys.arenaCode)}
        </AppText>
        <AppText selectable testID="lobby.code" style={[text.largeHeadlineExtraBold, styles.wide]}>
          {code}
        </AppText>
      </View>
      <ImageButton
        testID="lobby.copyCode"
        label={translationFn(textKeys.arenaCode)}
        imageSource={<Icon name="contentCopy" />}
        backgroundColor={colors.fillTertiary}
        borderRadius={20}
        onPress={() => void copy()}
      />
    </View>
  );
}

/**
 * The prize has the fixed dark ink because its yellow ground does not follow the card's. The wide
 * letter spacing keeps the characters of the code apart, which helps when it is read out or typed.
 */
const arenaStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      gap: 12,
      padding: 16,
      borderRadius: 24,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    prize: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 14,
      padding: 14,
      borderRadius: 18,
      backgroundColor: colors.shadesSunnyYellow,
    },
    trophy: { width: 50, height: 50 },
    pool: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    coin: { width: 30, height: 30 },
    amount: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 28,
      color: colors.nonAdaptableDarkText,
    },
    prizeName: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 13,
      color: colors.nonAdaptableDarkText,
    },
    code: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    wide: { letterSpacing: 3 },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  }),
);
