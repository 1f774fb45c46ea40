/*
 * Lays out the duel home as one endless list of played duels. Its header carries the player's
 * panel and the sections for ongoing duels and requests, so that all of it scrolls together. Cards
 * in the header and in the list report through the same callback. The loading overlay and the
 * sheet for choosing a character are siblings of the list inside the page.
 */
import { StyleSheet, View } from 'react-native';
import type { ChallengeRequest, Duel } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import type { RatingBadge } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { BottomSheet } from '@/widgets/BottomSheet';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SectionTitle } from '@/widgets/SectionTitle';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { isRequest, type DuelRecord } from '../../rules/duelCard';
import type { ChallengeAvatar } from '../../services/characters';
import { ChallengeAvatarSelection } from './ChallengeAvatarSelection';
import type { DuelPress } from './duelPress';
import { ChallengesCard } from './ChallengesCard';
import { NoChallenges } from './NoChallenges';
import { PlayerPanel } from './PlayerPanel';

type Props = {
  /**
   * Goes to the list as it is; its `items` also decide whether the title above the previous duels
   * is drawn.
   */
  played: EndlessPages<Duel>;
  /**
   * Like the requests, these are not paged: the header draws them all at once.
   */
  ongoing: readonly Duel[];
  requests: readonly ChallengeRequest[];
  isSignedIn: boolean;
  rating: number;
  ratingBadge: RatingBadge | null;
  isSwitchOn: boolean;
  toggleSwitchOn: (isOn: boolean) => void;
  onStartChallenge: () => void;
  onActionButtonClick: (press: DuelPress) => void;
  /**
   * While true, an overlay covers the page. Leaving the overlay runs the same callback as the back
   * button.
   */
  overlayLoading: boolean;
  userAvatar: ChallengeAvatar;
  setUserAvatar: (avatar: ChallengeAvatar) => void;
  bottomSheetModalRef: BottomSheetRef;
  /** Where another character is chosen. */
  openCharacters: () => void;
  onBackPress: () => void;
};

export function ChallengeHomeUI(props: Props) {
  const { played, bottomSheetModalRef, onActionButtonClick } = props;
  const { translationFn } = useCustomTranslation();
  // The list knows just the played duels and is empty even when the header has cards. With no
  // played duels, 1 ongoing and 0 requests the sum is 1, so a bare View replaces the explanation;
  // with 0 and 0 NoChallenges appears.
  const hasOthers = props.ongoing.length + props.requests.length > 0;
  return (
    <Page
      testID="duelHome"
      bar={{ title: translationFn(textKeys.challenge), onBackPress: props.onBackPress }}
      foot={
        <PageFoot>
          <PrimaryButton
            testID="duelHome.start"
            title={translationFn(textKeys.startAChallenge)}
            onPress={props.onStartChallenge}
          />
        </PageFoot>
      }
    >
      <EndlessList
        testID="duelHome.played"
        pages={played}
        whenEmpty={hasOthers ? <View /> : <NoChallenges />}
        header={
          <View style={styles.header}>
            <PlayerPanel {...props} />
            <Section
              title={translationFn(textKeys.ongoingChallenges)}
              {...props}
              records={props.ongoing}
            />
            <Section
              title={translationFn(textKeys.challengeRequest)}
              {...props}
              records={props.requests}
            />
            {played.items.length > 0 ? (
              <SectionTitle text={translationFn(textKeys.previousChallenges)} />
            ) : null}
          </View>
        }
        renderItem={(duel) => (
          <View style={styles.row}>
            <ChallengesCard challenge={duel} onActionButtonClick={onActionButtonClick} />
          </View>
        )}
      />
      {props.overlayLoading ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} onLeave={props.onBackPress} />
      ) : null}
      <BottomSheet bottomSheetRef={bottomSheetModalRef}>
        <ChallengeAvatarSelection
          current={props.userAvatar}
          bottomSheetModalRef={bottomSheetModalRef}
          setUserAvatar={props.setUserAvatar}
        />
      </BottomSheet>
    </Page>
  );
}

/**
 * Callers spread all their props into a section, but it takes just the handler from them; title
 * and records are set by each call.
 */
type SectionProps = Pick<Props, 'onActionButtonClick'> & {
  title: string;
  records: readonly DuelRecord[];
};

/**
 * Returning null for an empty list removes the title too, and the header's gap leaves no hole for
 * it. Requests are keyed by requestId and duels by _id, as the two kinds of record carry different
 * ids.
 */
function Section({ title, records, onActionButtonClick }: SectionProps) {
  if (records.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle text={title} />
      {records.map((record) => (
        <ChallengesCard
          key={isRequest(record) ? record.requestId : record._id}
          challenge={record}
          onActionButtonClick={onActionButtonClick}
        />
      ))}
    </View>
  );
}

/**
 * `header` and `row` share the side padding of 16, so cards in the sections line up with those in
 * the list. List rows get their spacing of 12 from paddingBottom, which matches the gap inside a
 * section.
 */
const styles = StyleSheet.create({
  header: { ...column, gap: 20, paddingHorizontal: 16, paddingBottom: 12 },
  row: { ...column, paddingHorizontal: 16, paddingBottom: 12 },
  section: { gap: 12 },
});
