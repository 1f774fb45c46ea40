import { createContext, useContext } from 'react';

/** What a page's bars and the phone's own cover of its ends, with some air; before a `Page`, the phone's alone. */
export type PageRoom = { top: number; bottom: number };

export const noRoom: PageRoom = { top: 0, bottom: 0 };

export const PageRoomContext = createContext(noRoom);

/**
 * For content that neither `PageScroll`, `PageBody` nor a list can place, such as a picture that reaches
 * up behind the bar.
 */
export const usePageRoom = () => useContext(PageRoomContext);
