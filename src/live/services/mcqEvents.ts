/*
 * Names and types the events that a live quiz sends unasked, so that a listener gets one record
 * type to tell apart by its `event`. A payload is described once, in `Notices`: `McqNotice` picks
 * it by name, `McqEvent` turns each entry into a record, and `relayedEvents` holds the same names
 * as values for run time.
 */
import { socketEvents } from '@/core/config/socketEvents';
import type { Iso, Person } from '@/core/services/records/common';
import type { Lifeline } from '@/core/services/records/question';

/** What the service says by itself on the connection of a live quiz. */
type Notices = {
  mcq_lobby_new_member_added: { totalUserCount: number; profiles: Person[] };
  mcq_lobby_member_left: { totalUserCount: number; userInfo?: { userId: string } };
  new_sticker_received: { stickerUrl: string };
  vornelle_another_session_active: { activeSocketId: string };
  vornelle_end_active_session: { reason: string };
  arena_mcq_registrants_updated: { registrantCount: number; profiles: Person[] };
  arena_mcq_about_to_start: { startDate: Iso; endDate: Iso };
  arena_registration_slot_increased: { newMaxAllowedRegistrations: number };
  ongoing_mcq_question_participation_metrics_updated: { questionId: string; answeredCount: number };
  duel_opponent_question_answered: {
    userId: string;
    questionId: string;
    /** Absent when their time was up. */
    selectedOptions?: { optionId: string }[];
    redeemedLifeLine?: Lifeline;
    /** The total after this answer. */
    score?: number;
  };
};

export type McqNotice<Name extends keyof Notices> = Notices[Name];

/** One record of the channel that lobby and play listen to. */
export type McqEvent =
  | { event: 'connect' | 'disconnect' }
  | { [Name in keyof Notices]: { event: Name; data: Notices[Name] } }[keyof Notices];

const { arena, duel, prized, prized_arena_common: common } = socketEvents;

/**
 * The compiler checks that each name here has a payload in `Notices`, but not the reverse: a
 * notice that is typed above and left out here still compiles. A new one therefore has to be
 * entered in both places.
 */
export const relayedEvents = [
  prized.mcq_lobby_new_member_added,
  prized.mcq_lobby_member_left,
  common.new_sticker_received,
  prized.vornelle_another_session_active,
  prized.vornelle_end_active_session,
  arena.arena_mcq_registrants_updated,
  arena.arena_mcq_about_to_start,
  arena.arena_registration_slot_increased,
  common.ongoing_mcq_question_participation_metrics_updated,
  duel.duel_opponent_question_answered,
] as const satisfies readonly (keyof Notices)[];
