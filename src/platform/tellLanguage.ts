/** Phones read texts aloud in the language that they are set to. */
export function tellLanguage(_language: string): void {}
