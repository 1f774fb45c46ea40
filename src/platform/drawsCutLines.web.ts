/** Browsers lay out every line, and hide what reaches out of the box. */
export const drawsCutLines: boolean = true;
