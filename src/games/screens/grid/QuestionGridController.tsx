/*
 * Loads the questions of the level named in the route's input and draws them from the open level
 * slice of the store. The value that useLoaded returns is not used: what is shown comes from the
 * slice, and a level held there under another name counts as absent. Pressing a tile opens the
 * family's quiz at that question.
 */
import { useLoaded } from '@/core/kit/useLoaded';
import { useScreenData } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useSlice } from '@/core/store/useSlice';
import type { LetterFamily } from '../../services/families';
import { loadLevel } from '../../services/levels';
import { nameLevel, openLevelSlice, shelfOfLevel } from '../../services/openLevel';
import { QuestionGridUI } from './QuestionGridUI';

/** The questions of a level at a glance: which are solved, and which comes next. */
export function QuestionGridController({ family }: { family: LetterFamily }) {
  // Without input, the level number falls back to 1.
  const { quiz = { quizLevel: 1, _id: '' } } = useScreenData(family.grid);
  const name = () => nameLevel(family, quiz._id);
  // Family and level are both in the key, so equal level ids in two families do not share one.
  const { phase, reload } = useLoaded({
    key: `${family.id} ${quiz._id}`,
    load: () => loadLevel(family, quiz),
    shelf: shelfOfLevel(name),
  });
  return (
    <QuestionGridUI
      family={family}
      level={useSlice(openLevelSlice, (level) => (level.name === name() ? level : undefined))}
      phase={phase}
      onRetry={reload}
      onQuestionPress={(questionIndex) =>
        navigateToComponent(family.quiz, {
          questionIndex,
          qlevel: quiz.quizLevel,
          qid: quiz._id,
        })
      }
    />
  );
}
