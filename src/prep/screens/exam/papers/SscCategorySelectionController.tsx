import { routes } from '@/core/config/routes';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { papers, type Flow } from '../../../services/exam/papers';
import { hasPartIn, useLevelInfo } from '../../../services/levelInfo';
import { loadLevels } from '../../../services/levels';
import { SscCategorySelectionUI } from './SscCategorySelectionUI';

/** The papers of the exam. One that is still to come stays open for those who have something in it. */
export function SscCategorySelectionController() {
  const { navigateWithLoginCheck } = navigateWithLoginCheckService;
  const { type } = papers.QA;
  useOnVisit(() => void loadLevels(type));
  return (
    <SscCategorySelectionUI
      hasAptitude={hasPartIn(useLevelInfo(type))}
      onPaperPress={(flow: Flow) => navigateWithLoginCheck(routes.sscLevelSelection, { flow })}
    />
  );
}
