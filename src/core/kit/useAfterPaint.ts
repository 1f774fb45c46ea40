import { useEffect, useState } from 'react';
import { useLifetime } from './useLifetime';

/** A value that follows one frame behind, so that what matters more is on the screen first. */
export function useAfterPaint<Value>(value: Value): Value {
  const { afterPaint } = useLifetime();
  const [shown, setShown] = useState({ value });
  useEffect(() => afterPaint(() => setShown({ value })), [afterPaint, value]);
  return shown.value;
}
