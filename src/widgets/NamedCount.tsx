import type { ComponentProps } from 'react';
import { useCustomTranslation } from '@/core/services/translation';
import type { TextKey } from '@/texts/textKeys';
import { AppText } from './AppText';

type Props = Omit<ComponentProps<typeof AppText>, 'children'> & {
  children: string | number;
  /** What is counted. */
  name: TextKey;
};

/** A count beside a picture of what is counted. A screen reader, which sees no picture, says its name. */
export function NamedCount({ children, name, ...props }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <AppText aria-label={`${children} ${translationFn(name)}`} {...props}>
      {children}
    </AppText>
  );
}
