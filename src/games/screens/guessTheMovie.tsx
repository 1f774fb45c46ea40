import { guessTheMovie } from '../services/families';
import { QuestionGridController } from './grid/QuestionGridController';
import { GameLadderController } from './ladder/GameLadderController';

export const GtmLevelSelectionController = () => <GameLadderController family={guessTheMovie} />;
export const GtmMovieGridController = () => <QuestionGridController family={guessTheMovie} />;
