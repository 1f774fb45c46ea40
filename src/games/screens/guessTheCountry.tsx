import { guessTheCountry } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';

export const GtcLevelSelectionController = () => <GameLadderController family={guessTheCountry} />;
export const GtcCountryGridController = () => <QuestionGridController family={guessTheCountry} />;
