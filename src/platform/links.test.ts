/** @jest-environment jsdom */
import { links } from './links.web';

// An action counts only when it has a value, wherever it stands in the query.
describe('the address of the page', () => {
  it.each([
    ['/', false],
    ['/quiz/7?utm_source=mail', false],
    ['/quiz/7?action=', false],
    ['/quiz/7?a=1&action=mcq-detail', true],
  ])('%s is a link: %s', async (address, isLink) => {
    // Changes the address without loading a page.
    history.replaceState(null, '', address);
    expect(await links.getInitial()).toBe(isLink ? location.href : null);
  });
});
