import { useState } from 'react';
import { FaqList, type Faq } from '@/widgets/FaqList';

/** Questions, of which one shows its answer at a time. */
export function Faqs({ faqs }: { faqs: readonly Faq[] }) {
  const [expand, setExpand] = useState<number>();
  return (
    <FaqList
      faqs={faqs}
      open={expand === undefined ? [] : [expand]}
      onPress={(at) => setExpand(at === expand ? undefined : at)}
    />
  );
}
