/*
 * Tells who is registered for a quiz, and for which quizzes a player is. Players have stored
 * entries; rivals have none and are worked out for the moment of the scene.
 */
import type { World } from '../areas';
import type { Scene } from '../core/area';
import type { Id } from '../core/records';
import { rivalsOf } from './crowd/rivals';
import type { Entry, Quiz } from './state';

/**
 * The empty list is not stored, so adding to it registers nobody.
 */
export const entriesOf = ({ quizzes }: World, quizId: Id): Entry[] =>
  quizzes.entries.get(quizId) ?? [];

/**
 * A visitor's undefined id matches no entry.
 */
export const entryOf = (world: World, quizId: Id, userId: Id | undefined) =>
  entriesOf(world, quizId).find((entry) => entry.userId === userId);

/** Everybody who has registered by `now`, players first. */
export const registeredIds = (scene: Scene, quiz: Quiz): Id[] =>
  [...entriesOf(scene.world, quiz._id), ...rivalsOf(scene, quiz)].map(({ userId }) => userId);

export type PlayersQuiz = { quiz: Quiz; entry: Entry };

/** The quizzes that a player has registered for. */
export const quizzesOf = ({ quizzes: { byId, entries } }: World, userId: Id): PlayersQuiz[] =>
  [...entries].flatMap(([quizId, all]) => {
    const quiz = byId.get(quizId);
    const entry = all.find((one) => one.userId === userId);
    return quiz && entry ? [{ quiz, entry }] : [];
  });
