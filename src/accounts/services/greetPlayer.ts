import { resumePayments } from '@/wallet/services/payment/resumePayments';
import { authManager } from './authManager';
import { nameTypedFriend } from './nameFriend';

/** What the app does by itself for whoever has come in, after a sign-in and at each start. Nobody waits for it. */
export function greetPlayer(): void {
  void authManager.setMixpanelUserIdentity();
  void authManager.claimPromotionZelks();
  void nameTypedFriend();
  void resumePayments();
}
