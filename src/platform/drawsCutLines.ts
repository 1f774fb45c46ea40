/** Whether a text draws the lines that `numberOfLines` has cut off, where there is room below the last one. */
export const drawsCutLines: boolean = false;
