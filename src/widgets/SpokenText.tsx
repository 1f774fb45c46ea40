import type { ComponentProps } from 'react';
import { AppText } from './AppText';
import { useAnnouncement } from './useAnnouncement';

type Props = Omit<ComponentProps<typeof AppText>, 'children'> & { children: string };

/** A text that comes while the player looks elsewhere: a screen reader says it at once. */
export function SpokenText({ children, ...props }: Props) {
  useAnnouncement(children);
  return <AppText {...props}>{children}</AppText>;
}
