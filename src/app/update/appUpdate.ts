import type { ComponentType } from 'react';
import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { doGet, hasAnswered, withQuery } from '@/core/services/http';
import { storage, storageService } from '@/core/services/storage';
import { deviceInfo } from '@/platform/deviceInfo';
import { environment } from '@/platform/environment';
import type { AppUpdateModalProps } from './AppUpdateModal';
import { findUpdate, type UpdateKind, type VersionInfo } from './findUpdate';

const SNOOZE_DAYS = 7;

const checkAppUpdate = () =>
  doGet<VersionInfo>(
    withQuery(`${environment.SVC_URL_V2}jx/app/version/get`, {
      pn: environment.PACKAGE_NAME,
      at: deviceInfo.platformName,
    }),
  );

/** What the splash shows over itself while an update is offered. */
export const updateOffer = createSignal<
  (AppUpdateModalProps & { Modal: ComponentType<AppUpdateModalProps> }) | null
>(null);

/** Where the device keeps what the service has said last of the newest build. */
const NEWEST = 'newestVersion';

async function judge(newest: VersionInfo | undefined): Promise<UpdateKind | undefined> {
  const offerAfter = await storageService.getDataFromUserActionBasedInfo('showUpdateModalAfter', 0);
  return findUpdate(newest, parseInt(deviceInfo.buildNumber, 10), offerAfter, serverClock.now());
}

/** The update that the player should hear of now, if the service has answered. */
export async function checkForUpdate(): Promise<UpdateKind | 'unanswered' | undefined> {
  const reply = await checkAppUpdate();
  if (!hasAnswered(reply)) return 'unanswered';
  void storage.setItem(NEWEST, reply.data ?? null);
  return judge(reply.data);
}

/**
 * A recommended update that an earlier start did not wait for. A forced one has no way past: only the service's
 * newest word opens it.
 */
export async function recallUpdate(): Promise<UpdateKind | undefined> {
  const update = await judge((await storage.getItem<VersionInfo>(NEWEST)) ?? undefined);
  return update === 'recommended' ? update : undefined;
}

export const loadUpdateModal = () => import('./AppUpdateModal').then((part) => part.AppUpdateModal);

/** Ends when the player puts the update off; a forced one can only be taken. */
export async function offerUpdate(kind: UpdateKind): Promise<void> {
  const Modal = await loadUpdateModal();
  await new Promise<void>((putOff) => {
    updateOffer.set({
      Modal,
      isRecommendedUpdate: kind === 'recommended',
      onLater: putOff,
    });
  });
  updateOffer.set(null);
  const offerAgain = new Date(serverClock.now());
  offerAgain.setDate(offerAgain.getDate() + SNOOZE_DAYS);
  await storageService.setDataInUserActionBasedInfo('showUpdateModalAfter', offerAgain.getTime());
}
