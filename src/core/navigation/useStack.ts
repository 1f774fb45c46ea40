import { useEffect, useLayoutEffect, useState } from 'react';
import { backKey } from '@/platform/backKey';
import { navigation } from './navigation';

function goBack() {
  if (!navigation.canGoBack()) return false;
  navigation.pop();
  return true;
}

/** What to draw of the stack. While it is drawn, the back key takes off the top screen. */
export function useStack<Part>(read: () => Part): Part {
  useEffect(() => backKey.on(goBack), []);
  const [part, setPart] = useState(read);
  // Not as an external store: React would run a new screen's effects before it shows the screen.
  useLayoutEffect(() => {
    const follow = () => setPart(read);
    follow();
    return navigation.subscribe(follow);
  }, [read]);
  return part;
}
