import { useEffect, useState, type ReactNode } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';

/**
 * Its content follows one frame after everything else, for what has to be fetched before it can show
 * anyway. Whoever uses it keeps the place free, so that nothing moves.
 */
export function NextFrame({ children }: { children: ReactNode }) {
  const { afterPaint } = useLifetime();
  const [isThere, setIsThere] = useState(false);
  useEffect(() => afterPaint(() => setIsThere(true)), [afterPaint]);
  return isThere ? children : null;
}
