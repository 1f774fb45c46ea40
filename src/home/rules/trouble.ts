/** Why something has not come: nobody answers at all, or the service cannot at the moment. */
export type Trouble = 'noConnection' | 'broken';
