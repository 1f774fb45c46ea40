/*
 * Lays out the player's part of the profile: pass and lifelines first, then statistics, then
 * achievements. The two lists arrive wrapped in their loading state and are judged separately, so
 * one can be absent or retried while the other is shown. A press on an achievement is passed up to
 * the owner.
 */
import { StyleSheet, View } from 'react-native';
import type { Loaded } from '@/core/kit/useLoaded';
import { remoteConfig, useRemoteConfig } from '@/core/services/remoteConfig';
import { useCustomTranslation } from '@/core/services/translation';
import { PassBanner } from '@/pass/parts/PassBanner';
import { ProPassWhatsAppCommunityUI } from '@/pass/parts/ProPassWhatsAppCommunityUI';
import { usePassManager } from '@/pass/services/passManager';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { PagePart } from '@/widgets/page/PageParts';
import { Section } from '@/widgets/Section';
import type { Achievement } from '../../rules/achievements';
import type { StatisticsTab } from '../../rules/statistics';
import { AchievementsUi } from './AchievementsUi';
import { LifelineStrip } from './LifelineStrip';
import { OverviewUi } from './OverviewUi';

type Props = {
  /**
   * Both lists are treated alike: phase 'gone' drops the section with its title, otherwise a value
   * is shown whatever the phase, and without a value AbsentState gets the phase and a way to
   * reload.
   */
  statistics: Loaded<StatisticsTab[]>;
  achievements: Loaded<Achievement[]>;
  onAchievementPress: (achievement: Achievement) => void;
};

export function PlayerProfileUI({ statistics, achievements, onAchievementPress }: Props) {
  const { translationFn } = useCustomTranslation();
  // Trimmed so that a link of mere spaces counts as none; the community card needs both a link and
  // a membership.
  const groupLink = useRemoteConfig(() => remoteConfig.getString('waCommunityInviteLink')).trim();
  const isMember = usePassManager().isUserPassMember();
  return (
    <>
      <PagePart>
        <View style={styles.cards}>
          <PassBanner flow="profile" />
          <LifelineStrip />
          {isMember && groupLink ? <ProPassWhatsAppCommunityUI groupLink={groupLink} /> : null}
        </View>
      </PagePart>
      <PagePart style={styles.section}>
        {statistics.phase === 'gone' ? null : (
          <Section title={translationFn(textKeys.overview)} testID="profile.overview">
            {statistics.value ? (
              <OverviewUi tabs={statistics.value} />
            ) : (
              <AbsentState phase={statistics.phase} onRetry={statistics.reload} />
            )}
          </Section>
        )}
      </PagePart>
      <PagePart style={styles.section}>
        {achievements.phase === 'gone' ? null : (
          <Section title={translationFn(textKeys.achievements)} hideDivider>
            {achievements.value ? (
              <AchievementsUi
                achievements={achievements.value}
                openAchievementBS={onAchievementPress}
              />
            ) : (
              <AbsentState phase={achievements.phase} onRetry={achievements.reload} />
            )}
          </Section>
        )}
      </PagePart>
    </>
  );
}

/**
 * The cards bring their own side padding, while the section style sets just a gap and leaves the
 * sides to its content.
 */
const styles = StyleSheet.create({
  cards: { gap: 16, paddingHorizontal: 16 },
  section: { gap: 24 },
});
