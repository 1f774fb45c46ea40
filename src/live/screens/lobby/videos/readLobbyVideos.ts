import { remoteConfig } from '@/core/services/remoteConfig';
import { secondsTo } from '../secondsTo';
import type { LobbyInfoVideo } from './LobbyInfoMedia';

type Videos = {
  lobbyAnalytics?: readonly LobbyInfoVideo[];
  questionTypeVideos?: readonly LobbyInfoVideo[];
};

/** Operators write these values by hand. */
const listOf = (value: unknown): readonly LobbyInfoVideo[] | undefined =>
  Array.isArray(value) ? value : undefined;

/** What the operators explain to those who wait; nothing when they are about to play. */
export function readLobbyVideos(startDate: string): Videos {
  if (secondsTo(startDate) <= 10) return {};
  const { analytics } = remoteConfig.getObject<{ analytics: unknown }>('lobbyAnalytics');
  const { questionsType } = remoteConfig.getObject<{ questionsType: unknown }>(
    'lobbyQuestionTypes',
  );
  return { lobbyAnalytics: listOf(analytics), questionTypeVideos: listOf(questionsType) };
}
