import { routes } from '@/core/config/routes';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { Flow } from '../../../services/exam/papers';
import { SscCategorySelectionUI } from './SscCategorySelectionUI';

/** The papers of the exam. */
export function SscCategorySelectionController() {
  const { navigateWithLoginCheck } = navigateWithLoginCheckService;
  return (
    <SscCategorySelectionUI
      onPaperPress={(flow: Flow) => navigateWithLoginCheck(routes.sscLevelSelection, { flow })}
    />
  );
}
