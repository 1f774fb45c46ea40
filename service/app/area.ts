/*
 * Joins the app's state and calls into one area.
 */
import type { AreaWith } from '../core/area';
import { appCalls } from './routes';
import { emptyApp } from './state';

export const appArea: AreaWith<typeof emptyApp> = { state: emptyApp, calls: appCalls };
