import { guessTheLogo } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';

export const LevelSelectionController = () => <GameLadderController family={guessTheLogo} />;
export const GtlLogoGridController = () => <QuestionGridController family={guessTheLogo} />;
