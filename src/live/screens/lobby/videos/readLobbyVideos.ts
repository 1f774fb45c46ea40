import { remoteConfig } from '@/core/services/remoteConfig';
import { secondsTo } from '../secondsTo';
import type { LobbyInfoVideo } from './LobbyInfoMedia';

type Videos = {
  lobbyAnalytics?: readonly LobbyInfoVideo[];
  questionTypeVideos?: readonly LobbyInfoVideo[];
};

/** What the operators explain to those who wait; nothing when they are about to play. */
export function readLobbyVideos(startDate: string): Videos {
  if (secondsTo(startDate) <= 10) return {};
  type Analytics = { analytics: LobbyInfoVideo[] };
  type Questions = { questionsType: LobbyInfoVideo[] };
  return {
    lobbyAnalytics: remoteConfig.getObject<Analytics>('lobbyAnalytics').analytics,
    questionTypeVideos: remoteConfig.getObject<Questions>('lobbyQuestionTypes').questionsType,
  };
}
