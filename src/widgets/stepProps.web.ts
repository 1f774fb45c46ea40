import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { TakeSteps } from './stepProps';

const steps: Readonly<Record<string, number>> = {
  ArrowUp: 1,
  ArrowRight: 1,
  ArrowDown: -1,
  ArrowLeft: -1,
  PageUp: 10,
  PageDown: -10,
  Home: -Infinity,
  End: Infinity,
};

/** Screen readers hand the arrow keys on to whatever is a slider. */
export const stepProps = (takeSteps: TakeSteps) =>
  ({
    role: 'slider',
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      const count = steps[event.key];
      if (!count || event.altKey || event.ctrlKey || event.metaKey) return;
      // The page does not scroll.
      event.preventDefault();
      takeSteps(count);
    },
  }) as ViewProps;
