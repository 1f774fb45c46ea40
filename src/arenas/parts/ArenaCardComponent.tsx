/*
 * Lays out one arena as a card, with picture, title, prize, time and places above, and the facts
 * and the button below. The card decides once whether the arena is faded and hands `isPale` down,
 * so that picture, places and facts turn pale together. `ArenaTime` and `ArenaButton` judge the
 * arena for themselves instead. `arenaCode` is not read here but passes straight through to the
 * button.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { formatDuration } from '@/core/kit/dates';
import { serverClock } from '@/core/kit/serverClock';
import { sentenceCase } from '@/core/kit/text';
import type { Arena } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { getLegible } from '@/core/theme/legible';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { SlotBar } from '@/quiz/parts/card/SlotBar';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { getPlaces } from '@/quiz/rules/getPlaces';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { NamedCount } from '@/widgets/NamedCount';
import { ShadowCard } from '@/widgets/ShadowCard';
import { TimeLeftText } from '@/widgets/TimeLeftText';
import { hasArenaEnded, isFaded } from '../rules/arenaCard';
import { quizCategoriesColors } from '../rules/quizCategoriesColors';
import { ArenaButton } from './ArenaButton';
import { arenaCardStyles } from './arenaCardStyles';
import { ArenaPicture } from './ArenaPicture';
import { ArenaPrize } from './ArenaPrize';

/**
 * `memo` compares these props by identity, so a change made inside the same arena object does not
 * make the card render again; it has to arrive as a new object.
 */
type Props = {
  arena: Arena;
  /** The code by which the player has found the arena. Private arenas cannot be entered without it. */
  arenaCode?: string;
};

/** A quiz that a player has set up for others, and the way into it. */
export const ArenaCardComponent = memo(function ArenaCard({ arena, arenaCode = '' }: Props) {
  const colors = useColors();
  const styles = arenaCardStyles(colors);
  const { subHeadlineBold, labelsTertiary } = textStyles(colors);
  useQuizMoments(arena);
  const isPale = isFaded(arena, serverClock.now());
  // This is `false` for a card that is not faded. React Native skips `false` in a style array, so
  // the text then keeps the colour of its own style.
  const ink = isPale && labelsTertiary;
  return (
    <ShadowCard shadowSize={3} shadowColor={colors.shadowsOverlayShadow}>
      <View testID={`arena.${arena._id}`} style={styles.card}>
        <View style={styles.row}>
          <ArenaPicture category={arena.questionCategory} isPale={isPale} />
          <View style={styles.lines}>
            <AppText numberOfLines={2} style={[subHeadlineBold, ink]}>
              {arena.title}
            </AppText>
            <View style={styles.spread}>
              <ArenaPrize arena={arena} ink={ink} />
              <ArenaTime arena={arena} />
            </View>
            <Places arena={arena} isPale={isPale} />
          </View>
        </View>
        <View style={styles.foot}>
          <Facts arena={arena} isPale={isPale} />
          <ArenaButton arena={arena} arenaCode={arenaCode} />
        </View>
      </View>
    </ShadowCard>
  );
});

/**
 * Shows a countdown to `endDate`, or only the word that the arena has ended. A cancelled arena
 * counts as ended whatever its end date says, so no time runs on for it.
 */
function ArenaTime({ arena }: { arena: Arena }) {
  const colors = useColors();
  const { caption2Medium, captionBold, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const hasEnded = hasArenaEnded(arena, serverClock.now()) || arena.status === 'cancelled';
  return (
    <View style={arenaCardStyles(colors).time}>
      <AppText style={[caption2Medium, labelsSecondary]}>
        {translationFn(hasEnded ? textKeys.arenaEnded : textKeys.arenaTime)}
      </AppText>
      {hasEnded ? null : <TimeLeftText targetDate={arena.endDate} timerStyles={captionBold} />}
    </View>
  );
}

/**
 * Both parts are told whether to be pale rather than working it out, which keeps them in step with
 * the rest of the card even if the clock passes a deadline during the render.
 */
type PartProps = { arena: Arena; isPale: boolean };

/**
 * While the arena is not faded, this is the slot bar with the places taken and joined. Once faded,
 * the bar and the capacity go and only the number of participants remains; a missing count reads
 * as 0.
 */
function Places({ arena, isPale }: PartProps) {
  const { captionMedium, labelsTertiary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const name = (text: typeof textKeys.joined) => sentenceCase(translationFn(text));
  if (isPale) {
    return (
      <AppText style={[captionMedium, labelsTertiary]}>
        {`${name(textKeys.participants)}: ${arena.registrationCount ?? 0}`}
      </AppText>
    );
  }
  return (
    <>
      <SlotBar quiz={arena} />
      <AppText style={captionMedium}>
        {`${getPlaces(arena, ' / ')} ${name(textKeys.joined)}`}
      </AppText>
    </>
  );
}

/**
 * Shows the number of questions, the time allowed and the category. An arena without a category
 * gets no label, while the other two facts still appear.
 */
function Facts({ arena, isPale }: PartProps) {
  const colors = useColors();
  const styles = arenaCardStyles(colors);
  const { captionSemiBold } = textStyles(colors);
  const nameOf = useCategoryName();
  const { questionCategory: category = '', questionCount, allottedTimeInSeconds } = arena;
  const fill = quizCategoriesColors[category];
  const { nonAdaptableLightText: light, backgroundPrimary: ground } = colors;
  // Stays undefined for a faded card and for a category that has no colour of its own. The label
  // then falls back to `fillPrimary` and to the ink of the other facts. Fill and ink are taken
  // from the same result, since the one is chosen to be readable on the other.
  const chip = fill && !isPale ? getLegible(colors[fill], light, ground) : undefined;
  const ink = isPale ? colors.labelsTertiary : colors.labelsPrimary;
  // Shared by the two upper facts; their icons take the same `ink` directly, so text and icon fade
  // alike.
  const look = [captionSemiBold, { color: ink }];
  return (
    <View style={styles.facts}>
      <View style={styles.factRow}>
        <View style={styles.fact}>
          <Icon name="quiz" size={16} color={ink} />
          <NamedCount name={textKeys.questions} style={look}>
            {questionCount}
          </NamedCount>
        </View>
        <View style={styles.fact}>
          <Icon name="schedule" size={16} color={ink} />
          <AppText style={look}>{formatDuration(allottedTimeInSeconds)}</AppText>
        </View>
      </View>
      {category ? (
        <AppText
          numberOfLines={1}
          style={[
            styles.category,
            { backgroundColor: chip?.fill ?? colors.fillPrimary, color: chip?.ink ?? ink },
          ]}
        >
          {nameOf(category)}
        </AppText>
      ) : null}
    </View>
  );
}
