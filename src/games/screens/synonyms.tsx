import { synonyms } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';

export const GtsLevelSelectionController = () => <GameLadderController family={synonyms} />;
export const GtsSynonymGridController = () => <QuestionGridController family={synonyms} />;
