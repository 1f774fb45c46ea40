import { loadAllIcons } from '@/assets/outlines';
import { loadAllTexts } from '@/texts/translation';

/**
 * Texts and icons of all that is not there from the start. Whatever is read later waits for them
 * with its own code; what a newcomer sees first makes do with those in the `first…` tables.
 */
export const loadLateTables = () => Promise.all([loadAllTexts(), loadAllIcons()]);
