import type { Shelf } from '@/core/kit/createPages';
import { getAsker } from '@/core/services/asker';
import { isUserLoggedIn, withData, type ApiResponse } from '@/core/services/http';
import { createSlice } from '@/core/store/createSlice';
import { practiceGamesService, type ResumeLevels } from '@/games/services/practiceGamesService';

type Known = { asker?: string; levels?: ResumeLevels };

const nothing: Known = {};

/** The levels to go on with, kept so that the page shows them at once when it is opened again. */
export const resumeLevelsSlice = createSlice(nothing, {
  setLevels: (_, levels: ResumeLevels): Known => ({ asker: getAsker(), levels }),
});

export const getResumeLevels = ({ asker, levels }: Known) =>
  asker === getAsker() ? levels : undefined;

export const resumeLevelsShelf: Shelf<ResumeLevels> = {
  // None is remembered, too: then the page waits for nothing.
  show: ([levels = {}]) => resumeLevelsSlice.setLevels(levels),
  clear: () => undefined,
};

/** A visitor's levels are on the phone, and the service knows nothing of them. */
export const loadResumeLevels = async (): Promise<ApiResponse<ResumeLevels>> =>
  isUserLoggedIn()
    ? withData(await practiceGamesService.getAllResumeLevels(), (data) => data.practiseGamesLevel)
    : { code: 200, status: 'success', data: {} };
