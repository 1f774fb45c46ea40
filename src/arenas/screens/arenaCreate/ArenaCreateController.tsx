import { useState } from 'react';
import type { Arena } from '@/core/services/records/mcq';
import { useUser } from '@/core/services/useUser';
import { changeArenaForm, startArenaForm, type ArenaForm } from '../../rules/arenaForm';
import { ArenaForming } from './ArenaForming';
import { DraftPayment } from './DraftPayment';

/** Sets up an arena for others: first what it is like, then its host pays for the first place. */
export function ArenaCreateController() {
  const userName = useUser()?.name ?? '';
  const [form, setForm] = useState(() => startArenaForm(userName));
  const [draft, setDraft] = useState<Arena>();
  if (draft) {
    return <DraftPayment key={draft._id} draft={draft} onExit={() => setDraft(undefined)} />;
  }
  const change = (part: Partial<ArenaForm>) =>
    setForm((current) => changeArenaForm(current, part, userName));
  return <ArenaForming form={form} change={change} onCreated={setDraft} />;
}
