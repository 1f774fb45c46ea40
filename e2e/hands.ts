import type { Page } from '@playwright/test';

export const press = (page: Page, id: string) => page.getByTestId(id).click();
export const fill = (page: Page, id: string, text: string) => page.getByTestId(id).fill(text);
