/*
 * Chooses what the lobby screen shows, purely from its props. Until isLobbyOpen accepts the quiz,
 * Nothing stands in for loading, a lost connection or a cancelled quiz. An open lobby shows the
 * arena or the prized face with stickers and overlays, or PreparingView once an arena has been
 * started. OtherSession is added to the open page whenever the session is not alone.
 */
import { Platform, View } from 'react-native';
import { socketEvents } from '@/core/config/socketEvents';
import { serverClock } from '@/core/kit/serverClock';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FailedState } from '@/widgets/FailedState';
import { LoaderScreen } from '@/widgets/LoaderScreen';
import { Page } from '@/widgets/page/Page';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { PrizedQuizSingleDeviceParticipationInfoBottomSheet } from '../../parts/PrizedQuizSingleDeviceParticipationInfoBottomSheet';
import type { LiveQuiz } from '../../rules/quizRecord';
import { ArenaLobby } from './arena/ArenaLobby';
import { StartButton } from './arena/StartButton';
import { areStickersOpen, isLobbyOpen } from './changeLobby';
import { LobbyOverlays } from './LobbyOverlays';
import type { LobbyProps, OpenLobbyProps } from './lobbyProps';
import { lobbyUIStyles } from './lobbyUIStyles';
import { PreparingView } from './PreparingView';
import { PrizedLobby } from './PrizedLobby';
import { FloatingStickers } from './stickers/FloatingStickers';
import { LobbyStickerPicker } from './stickers/LobbyStickerPicker';

export function LobbyUI(props: LobbyProps) {
  const { quiz } = props.lobby;
  const styles = lobbyUIStyles(useColors());
  // From here on quiz is known to be there. It is passed again after the spread props, so the
  // parts below receive an open quiz and need not check for a missing one.
  if (!isLobbyOpen(quiz)) return <Nothing {...props} />;
  const isArena = quiz.mcqType === 'arena';
  // When this turns true, the start button, the stickers and the overlays go together, so an arena
  // question still open disappears with them.
  const isAboutToStart = isArena && quiz.hasArenaQuizStarted;
  const Face = isArena ? ArenaLobby : PrizedLobby;
  return (
    <Page
      testID="lobby"
      foot={isArena && !isAboutToStart ? <StartButton {...props} quiz={quiz} /> : null}
    >
      {isAboutToStart ? (
        <PreparingView startDate={quiz.startDate} />
      ) : (
        <View style={styles.content}>
          <Face {...props} quiz={quiz} />
          <Stickers {...props} quiz={quiz} />
          <LobbyOverlays {...props} quiz={quiz} />
        </View>
      )}
      <OtherSession {...props} />
    </Page>
  );
}

/** iPhones show no stickers. */
const hasStickers = Platform.OS !== 'ios';

function Stickers({ quiz, lobby, ...props }: OpenLobbyProps) {
  if (!hasStickers) return null;
  return (
    <>
      <FloatingStickers stickers={lobby.animatedStickers} onGone={props.onStickerGone} />
      <LobbyStickerPicker
        stickers={quiz.stickersUrls?.lobby}
        proStickers={quiz.stickersUrls?.passLobby}
        isStickersExpanded={areStickersOpen(lobby)}
        usedStickers={lobby.usedStickers}
        onPressHandler={props.onStickerHandler}
        onStickerExpand={props.onStickerExpand}
      />
    </>
  );
}

const { vornelle_another_session_active, vornelle_end_active_session } = socketEvents.prized;

/** Lies over everything: the quiz does not start before the player has chosen a device. */
function OtherSession({ lobby, ...props }: LobbyProps) {
  // An ended session gets the event for that, and a phase other than 'alone' and 'ended' gets the
  // one for another active session. The phase is also the key, so a change from one to the other
  // mounts a fresh sheet.
  const { phase } = lobby.session;
  if (phase === 'alone') return null;
  return (
    <PrizedQuizSingleDeviceParticipationInfoBottomSheet
      key={phase}
      event={phase === 'ended' ? vornelle_end_active_session : vornelle_another_session_active}
      closeBottomSheetCallback={props.discontinueParticipationOnDevice}
      participateOnNewDeviceCallback={props.continueParticipationOnNewDevice}
    />
  );
}

/** Loading, out of reach, or over. */
function Nothing(props: LobbyProps) {
  const { isLoading, isCutOff, retry, navigateToPreviousScreen, lobby, isHost } = props;
  const colors = useColors();
  const styles = lobbyUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Only a cancelled quiz has something to tell; its text then takes the place of the loader's
  // default one.
  const cancelled = lobby.quiz?.status === 'cancelled' ? lobby.quiz : undefined;
  // Used by both returns below, so there is a way back from the failed page as well as from the
  // loader.
  const goBack = (
    <PrimaryButton
      testID="lobby.goBack"
      look="outlined"
      title={translationFn(textKeys.goBack)}
      onPress={navigateToPreviousScreen}
      style={styles.goBack}
    />
  );
  // The failed page is for having no quiz at all. A cancelled quiz that was loaded before still
  // shows its reason while the connection is gone.
  if (isCutOff && !lobby.quiz) {
    return (
      <Page style={styles.failed}>
        <FailedState text={translationFn(textKeys.noConnection)} onRetry={retry} />
        {goBack}
      </Page>
    );
  }
  return (
    <Page>
      <LoaderScreen
        isLoading={isLoading}
        onLeave={navigateToPreviousScreen}
        isDefaultTextToShow={!cancelled}
      >
        {cancelled ? <Cancelled quiz={cancelled} isHost={isHost} /> : null}
        {goBack}
      </LoaderScreen>
    </Page>
  );
}

/** Its host let it begin, and is not to blame. */
const isUnanswered = (quiz: LiveQuiz) => quiz.hasArenaQuizStarted === true;

/**
 * The order matters: a started quiz gets the unanswered reason first, for host and guest alike.
 * Take an arena cancelled without a start, due at 12:00. A guest gets the general reason at any
 * time, while the host gets none at 11:58 and the one for hosts from 12:00 on.
 */
function findReason(quiz: LiveQuiz, isHost: boolean): TextKey | undefined {
  if (isUnanswered(quiz)) return textKeys.nobodyAnsweredInArena;
  if (quiz.mcqType !== 'arena') return undefined;
  if (!isHost) return textKeys.arenaAutoCancelledInfo;
  // Before that they have called it off themselves, on another phone.
  const isOverdue = Date.parse(quiz.startDate) <= serverClock.now();
  return isOverdue ? textKeys.arenaAutoCancelledInfoToHost : undefined;
}

/** For whoever was away when it was called off. */
function Cancelled({ quiz, isHost }: { quiz: LiveQuiz; isHost: boolean }) {
  const colors = useColors();
  const styles = lobbyUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Without a reason the heading stands alone. For an unanswered quiz the heading is just the
  // title, without the word for cancelled, and the reason below explains the rest.
  const reason = findReason(quiz, isHost);
  return (
    <>
      <AppText style={[text.subHeadlineBold, styles.cancelled]}>
        {isUnanswered(quiz) ? quiz.title : `${quiz.title}: ${translationFn(textKeys.cancelled)}`}
      </AppText>
      {reason ? (
        <AppText style={[text.bodyMedium, styles.cancelled]}>{translationFn(reason)}</AppText>
      ) : null}
    </>
  );
}
