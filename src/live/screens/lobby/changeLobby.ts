import type { Person } from '@/core/services/records/common';
import {
  withArenaStart,
  withArenaPlaces,
  withReading,
  withRegistrants,
  type LiveQuiz,
} from '../../rules/quizRecord';
import type { McqEvent } from '../../services/mcqEvents';
import { changeSession, type Session } from '../../services/session';
import type { FlyingSticker } from './stickers/FloatingStickers';

export type JoinedUsersInfo = { users: readonly Person[]; usersCount: number };

export type ArenaQuestion =
  'startArena' | 'startNotAllowed' | 'cancelled' | 'cancelNotAllowed' | 'autoCanceller';

export type Lobby = {
  quiz?: LiveQuiz;
  /** Of the socket; absent until it was open once. */
  isConnected?: boolean;
  joinedUsersInfo?: JoinedUsersInfo;
  /** Of an arena. */
  registeredUser: readonly Person[];
  animatedStickers: readonly FlyingSticker[];
  /** How many have flown. */
  stickerCount: number;
  /** Addresses: each may be sent once. */
  usedStickers: readonly string[];
  /** Absent until the player has opened or closed them. */
  isStickersExpanded?: boolean;
  session: Session;
  arenaQuestion?: ArenaQuestion;
};

export const enterLobby = (quiz?: LiveQuiz): Lobby => ({
  quiz,
  registeredUser: [],
  animatedStickers: [],
  stickerCount: 0,
  usedStickers: [],
  session: { phase: 'alone' },
});

/** What the service says by itself, and what the player and the screen do. */
export type LobbyEvent =
  | McqEvent
  | { event: 'quizLoaded'; quiz: LiveQuiz }
  | { event: 'questionsRead'; quiz: LiveQuiz }
  | { event: 'quizGone' }
  | { event: 'registrantsLoaded'; registeredUser: readonly Person[] }
  | { event: 'stickerSent'; stickerUrl: string }
  | { event: 'stickerGone'; stickerId: number }
  | { event: 'stickersFolded' }
  | { event: 'deviceChosen' }
  | { event: 'arenaAsked'; arenaQuestion?: ArenaQuestion };

type Changes = {
  [Name in LobbyEvent['event']]?: (
    lobby: Lobby,
    event: Extract<LobbyEvent, { event: Name }>,
  ) => Lobby;
};

const withQuiz = (lobby: Lobby, change: (quiz: LiveQuiz) => LiveQuiz): Lobby =>
  lobby.quiz ? { ...lobby, quiz: change(lobby.quiz) } : lobby;

/** The host may start the arena while the answer of a moment before is on its way. */
const withKnownStart = (quiz: LiveQuiz, before?: LiveQuiz): LiveQuiz =>
  before?.hasArenaQuizStarted && !quiz.hasArenaQuizStarted ? withArenaStart(quiz, before) : quiz;

/** More at once would take the time that the phone needs for the first question. */
const MOST_FLYING = 8;

const withSticker = (lobby: Lobby, stickerUrl: string): Lobby => ({
  ...lobby,
  stickerCount: lobby.stickerCount + 1,
  animatedStickers: [...lobby.animatedStickers, { stickerId: lobby.stickerCount, stickerUrl }],
});

const withSession = (lobby: Lobby, news: McqEvent): Lobby => ({
  ...lobby,
  session: changeSession(lobby.session, news),
});

const changes: Changes = {
  connect: (lobby) => ({ ...lobby, isConnected: true }),
  disconnect: (lobby) => ({ ...lobby, isConnected: false }),
  mcq_lobby_new_member_added: (lobby, { data: { profiles = [], totalUserCount = 0 } }) => ({
    ...lobby,
    joinedUsersInfo: { users: profiles, usersCount: totalUserCount },
  }),
  mcq_lobby_member_left: (lobby, { data: { userInfo, totalUserCount = 0 } }) => ({
    ...lobby,
    joinedUsersInfo: {
      users: lobby.joinedUsersInfo?.users.filter(({ _id }) => _id !== userInfo?.userId) ?? [],
      usersCount: totalUserCount,
    },
  }),
  arena_mcq_registrants_updated: (lobby, { data: { registrantCount, profiles = [] } }) => ({
    ...withQuiz(lobby, (quiz) => withRegistrants(quiz, registrantCount)),
    registeredUser: profiles,
  }),
  arena_mcq_about_to_start: (lobby, { data }) => ({
    ...withQuiz(lobby, (quiz) => withArenaStart(quiz, data)),
    arenaQuestion: undefined,
  }),
  arena_registration_slot_increased: (lobby, { data }) =>
    withQuiz(lobby, (quiz) => withArenaPlaces(quiz, data.newMaxAllowedRegistrations)),
  new_sticker_received: (lobby, { data }) =>
    lobby.animatedStickers.length < MOST_FLYING ? withSticker(lobby, data.stickerUrl) : lobby,
  vornelle_another_session_active: withSession,
  vornelle_end_active_session: withSession,

  quizLoaded: (lobby, { quiz }) => ({
    ...lobby,
    quiz: withReading(lobby.quiz ?? quiz, withKnownStart(quiz, lobby.quiz)),
    // The news over the socket is newer than the loaded quiz.
    joinedUsersInfo: lobby.joinedUsersInfo ?? {
      users: quiz.lobbyInfo?.profiles ?? [],
      usersCount: quiz.lobbyInfo?.totalUserCount ?? 0,
    },
    // The host has started the arena, and the news of it got lost.
    arenaQuestion: quiz.hasArenaQuizStarted ? undefined : lobby.arenaQuestion,
  }),
  questionsRead: (lobby, { quiz: { decryptedQuestions, decryptedFlipQuestions } }) =>
    withQuiz(lobby, (quiz) => ({ ...quiz, decryptedQuestions, decryptedFlipQuestions })),
  // The service forgets arenas that are called off.
  quizGone: (lobby) =>
    withQuiz(lobby, (quiz) => (quiz.mcqType === 'arena' ? { ...quiz, status: 'cancelled' } : quiz)),
  registrantsLoaded: (lobby, { registeredUser }) => ({ ...lobby, registeredUser }),
  stickerSent: (lobby, { stickerUrl }) => ({
    ...withSticker(lobby, stickerUrl),
    usedStickers: [...lobby.usedStickers, stickerUrl],
  }),
  stickerGone: (lobby, { stickerId }) => ({
    ...lobby,
    animatedStickers: lobby.animatedStickers.filter((one) => one.stickerId !== stickerId),
  }),
  stickersFolded: (lobby) => ({ ...lobby, isStickersExpanded: !areStickersOpen(lobby) }),
  deviceChosen: (lobby) => ({ ...lobby, session: { phase: 'alone' } }),
  arenaAsked: (lobby, { arenaQuestion }) => ({ ...lobby, arenaQuestion }),
};

export function changeLobby(lobby: Lobby, event: LobbyEvent): Lobby {
  const change = changes[event.event] as ((lobby: Lobby, event: LobbyEvent) => Lobby) | undefined;
  return change?.(lobby, event) ?? lobby;
}

/** In an arena they would cover what the host and the players wait for. */
export const areStickersOpen = ({ quiz, isStickersExpanded }: Lobby) =>
  isStickersExpanded ?? quiz?.mcqType !== 'arena';

/** Over, called off or gone: there is nothing left to wait for. */
export const isLobbyOpen = (quiz: LiveQuiz | undefined): quiz is LiveQuiz =>
  quiz !== undefined && quiz.status !== 'completed' && quiz.status !== 'cancelled';
