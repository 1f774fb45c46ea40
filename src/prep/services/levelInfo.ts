import { doGet, type ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { samePlayer } from '@/core/services/samePlayer';
import { generalSlice, type LevelInfo } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { getLastOpenLevel } from '@/quiz/rules/levelSets';
import { families, type SetType } from './families';

export type PrepareLevel = {
  _id: Id;
  /** As the service numbers it. How far the player has come is counted by places in the list instead. */
  quizLevel: number;
  questionCount: number;
  participantCount?: number;
};

/** What the service says of a ladder; every family of games has the same. */
export type PrepareLadder = {
  quizzes?: PrepareLevel[];
  quizSetOrderDetails?: { endSet: number }[];
  userCurrentLevelInfo?: LevelInfo['userCurrentLevelInfo'];
};

export const getLevelInfo = (type: SetType): LevelInfo =>
  generalSlice.get()[families[type].infoName];

export const useLevelInfo = (type: SetType): LevelInfo =>
  useSlice(generalSlice, (general) => general[families[type].infoName]);

/** Whether the player has bought sets of it, or has played. */
export const hasPartIn = ({ lastSetAllowedToParticipate, ...info }: LevelInfo): boolean =>
  lastSetAllowedToParticipate > getLastOpenLevel() ||
  info.currentQuizLevel > 1 ||
  (info.userCurrentLevelInfo.responseLength ?? 0) > 0;

export const changeLevelInfo = (type: SetType, changes: Partial<LevelInfo>) =>
  families[type].updateInfo({ ...getLevelInfo(type), ...changes });

/** Sets are bought for good: a list that was loaded before the last purchase must not lock them again. */
const openLevelsUpTo = (type: SetType, endSet: number) =>
  changeLevelInfo(type, {
    lastSetAllowedToParticipate: Math.max(endSet, getLevelInfo(type).lastSetAllowedToParticipate),
  });

/** The levels of a game. What the player has bought is in the store when it resolves. */
export async function loadPrepareLadder(type: SetType): Promise<ApiResponse<PrepareLadder>> {
  const isSamePlayer = samePlayer();
  const reply = await doGet<PrepareLadder>(families[type].ladderUrl);
  const { quizSetOrderDetails } = reply.data ?? {};
  if (quizSetOrderDetails && isSamePlayer()) {
    openLevelsUpTo(type, getLastOpenLevel(quizSetOrderDetails));
  }
  return reply;
}
