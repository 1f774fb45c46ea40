import { useState } from 'react';
import { createSignal } from '@/core/kit/createSignal';
import type { Id } from '@/core/services/records/common';

export type InviteCodeRequest = {
  mcqId: Id;
  onAccepted: (mcqId: Id, code: string) => void;
};

/** What opens and closes the dialog that asks for the invite code of a quiz. */
export function createInviteCodeDialog() {
  const request = createSignal<InviteCodeRequest | null>(null);
  return {
    request,
    showDialog: (mcqId: Id, onAccepted: InviteCodeRequest['onAccepted']) =>
      request.set({ mcqId, onAccepted }),
    closeDialog: () => request.set(null),
  };
}

export type InviteCodeDialog = ReturnType<typeof createInviteCodeDialog>;

export const useInviteCodeDialog = (): InviteCodeDialog => useState(createInviteCodeDialog)[0];
