import { antonyms } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';

export const GtaLevelSelectionController = () => <GameLadderController family={antonyms} />;
export const GtaAntonymGridController = () => <QuestionGridController family={antonyms} />;
