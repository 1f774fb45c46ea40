// What the hands of a player reach in the app: the services behind its screens, with no screen drawn.
export { start } from '@/app/start';
export { followPlayer } from '@/app/followPlayer';
export { navigation } from '@/core/navigation/navigation';
export { createLifetime } from '@/core/kit/createLifetime';
export { serverClock } from '@/core/kit/serverClock';
export { appState } from '@/core/services/appState';
export { logger } from '@/core/services/logger';
export { snackbarMessage } from '@/core/services/snackbarRef';
export { generalSlice } from '@/core/store/general';

// Accounts
export { completeSignIn } from '@/accounts/services/completeSignIn';
export { signIn } from '@/accounts/services/signIn';
export { authManager } from '@/accounts/services/authManager';

// The exam
export { createExamRun } from '@/prep/services/exam/examRun';
export { loadTest } from '@/prep/services/exam/loadTest';
export { loadLevels } from '@/prep/services/levels';
