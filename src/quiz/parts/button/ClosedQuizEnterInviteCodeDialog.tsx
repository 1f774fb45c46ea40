import { useSyncExternalStore } from 'react';
import { LatePart } from '@/widgets/LatePart';
import type { InviteCodeDialog } from './inviteCodeDialog';

/** Asks for the invite code of a quiz. A screen draws it once and opens it through its handle. */
export function ClosedQuizEnterInviteCodeDialog({ dialog }: { dialog: InviteCodeDialog }) {
  const { subscribe, get } = dialog.request;
  const isOpen = useSyncExternalStore(subscribe, get, get) !== null;
  return <LatePart name="invite code" load={loadPopup} isNeeded={isOpen} given={{ dialog }} />;
}

const loadPopup = () => import('./InviteCodePopup').then((part) => part.InviteCodePopup);
