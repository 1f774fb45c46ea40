import { LobbyBasicInfo } from './LobbyBasicInfo';
import { LobbyInstructions } from './LobbyInstructions';
import type { OpenLobbyProps } from './lobbyProps';
import { LobbyInfoMedia } from './videos/LobbyInfoMedia';

/** What there is to read and watch while waiting. */
export const LobbyDetails = ({ quiz, onShare, ...props }: OpenLobbyProps) => (
  <>
    <LobbyBasicInfo title={quiz.title} mcqType={quiz.mcqType} onShare={onShare} />
    <LobbyInfoMedia
      type="lifeline"
      lobbyInfoVideoData={props.lobbyAnalytics}
      onActionTaken={props.openLifelinePacks}
    />
    <LobbyInfoMedia type="question" lobbyInfoVideoData={props.questionTypeVideos} />
    <LobbyInstructions />
  </>
);
