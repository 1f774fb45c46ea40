import { appState } from '@/core/services/appState';
import { storageService } from '@/core/services/storage';
import { passSlice } from '@/core/store/pass';
import { translationFn } from '@/texts/translation';
import { getPassBannerInfo, getPurchasedPlanInfo, updatePassObject } from '../rules/passRecord';
import { passService } from './passService';

/** Brings the player's pass into the store: the one on the device first, then the service's. */
export async function loadPass(): Promise<void> {
  const playerId = appState.getUser()?.userId;
  const isWanted = () => appState.getUser()?.userId === playerId;

  const asked = passService.getAllActivePasses();
  const stored = await storageService.getPassInfo();
  if (typeof stored === 'object' && stored && isWanted()) passSlice.setPassData(stored);

  const { data } = await asked;
  const pass = data?.passes?.[0];
  if (!pass || !isWanted()) return;
  const passPurchasedInfo = getPurchasedPlanInfo(pass);
  const passInfo = {
    passBannerInfo: getPassBannerInfo(updatePassObject(pass, translationFn)),
    ...(passPurchasedInfo && { passPurchasedInfo }),
  };
  passSlice.setPassData(passInfo);
  passSlice.setHasUserPurchasedPass(Boolean(data.hasUserPurchasedPass));
  await storageService.setPassInfo(passInfo);
}
