/*
 * Ties the shared level ladder to the true-or-false family.
 */
import { trueOrFalse } from '../services/families';
import { GameLadderController } from './ladder/GameLadderController';

export const TfLevelSelectionController = () => <GameLadderController family={trueOrFalse} />;
