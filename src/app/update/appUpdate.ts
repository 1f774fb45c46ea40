import type { ComponentType } from 'react';
import { createSignal } from '@/core/kit/createSignal';
import { doGet, withQuery } from '@/core/services/http';
import { storageService } from '@/core/services/storage';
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

/** The update that the player should hear of now. */
export async function checkForUpdate(): Promise<UpdateKind | undefined> {
  const { data } = await checkAppUpdate();
  const offerAfter = await storageService.getDataFromUserActionBasedInfo('showUpdateModalAfter', 0);
  return findUpdate(data, parseInt(deviceInfo.buildNumber, 10), offerAfter, Date.now());
}

/** Ends when the player puts the update off; a forced one can only be taken. */
export async function offerUpdate(kind: UpdateKind): Promise<void> {
  const { AppUpdateModal } = await import('./AppUpdateModal');
  await new Promise<void>((putOff) => {
    updateOffer.set({
      Modal: AppUpdateModal,
      isRecommendedUpdate: kind === 'recommended',
      onLater: putOff,
    });
  });
  updateOffer.set(null);
  const offerAgain = new Date();
  offerAgain.setDate(offerAgain.getDate() + SNOOZE_DAYS);
  await storageService.setDataInUserActionBasedInfo('showUpdateModalAfter', offerAgain.getTime());
}
