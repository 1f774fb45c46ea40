import { icons, type IconName } from './icons';

/** The outlines of the icons that are there. A phone has them all; the browser has a twin of this file. */
export const outlines: Partial<Record<IconName, string>> = icons;

/** For everything but the first screens, whose icons are there from the start. */
export const loadAllIcons = async (): Promise<void> => undefined;
