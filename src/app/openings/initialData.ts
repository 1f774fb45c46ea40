import { createSlice } from '@/core/store/createSlice';

const first = {
  /** The link that opened the app, until it has been followed; empty when there is none. */
  deepLinkData: '',
};

export const initialDataSlice = createSlice(first, {
  updateDeepLinkData: (state: typeof first, deepLinkData: string) => ({ ...state, deepLinkData }),
});
