/*
 * Runs the SDK bridge, the channel manager and the ad manager together in an ordinary page, from
 * start-up to the reward for one ad. The order matters: the bridge starts before the managers, and
 * the online parameters arrive before an ad is requested. `step` lets pending work finish between
 * the stages.
 */
import { expect, test } from 'vitest';
import type { AdPoint } from '../contracts/ads';
import { partly } from '../core/partly';
import { registry } from '../core/registry';
import { models } from '../data/models/models';
import { db } from '../data/tables/db';
import { items, listen, startData } from '../data/testing';
import { step } from '../platform/testing';
import { SDKBridge } from '../sdk/bridge/SDKBridge';
import { CVConfig } from '../sdk/settings/CVConfig';
import { CURRENCY } from '../tables/items';
import { mgrAdv } from './ads/mgrAdv';
import { mgrSdk } from './channel/mgrSdk';
import { mgrVideoRecorder } from './share/mgrVideoRecorder';

const POINT: AdPoint = 'shop_item';

test('in an ordinary page the game learns its channel, and each ad is watched once', () => {
  CVConfig.init({ i_sdk_debug_mode: 0, s_sdk_cop_game_id: '' });
  const tables = {
    adv_db: { [POINT]: { advName: POINT, advId: '4', advType: 'video', copKey: 'ad_video_ratios', copIndex: 0 } },
    ad_banner_int_ui_db: {},
    sub_cop: {},
    item_db: items({ [CURRENCY.diamond]: {} }),
  };
  registry.UpdaterScript = partly({ VERSION_DATA: null, changeToTestPatchInfo() {}, changeToNormalPatchInfo() {} });
  startData(tables);
  SDKBridge.init();
  mgrSdk.onload();
  step(0);
  expect(mgrSdk.getBaseChannelInfo()?.appName).toBe('vuzirurur');
  mgrSdk.setVersion();
  // The answer to `setVersion` is not there yet; it takes another `step` to set the flag and fill
  // `db.cop`.
  expect(mgrSdk.isChnResult).toBe(false);
  step(0);
  expect([mgrSdk.isChnResult, db.cop.isSupportRecordShare, db.cop.ad_video_ratios[0]]).toEqual([true, true, 100]);

  mgrAdv.onload();
  mgrVideoRecorder.onload();
  // The reward is given by this listener, not by the ad manager, so it must be registered before
  // the ad is dispatched.
  listen({
    ADV_SHOW_SUC: ({ advName }) => {
      if (advName === POINT) models.mItem.addItem(CURRENCY.diamond, 1);
    },
  });
  expect(mgrAdv.checkActive(POINT)).toBe(true);
  mgrAdv.dispatchAdv(POINT, 'diamond', true);
  step(1);
  // A count of exactly 1 shows that one watched ad reported success once.
  expect(models.mItem.getItemCount(CURRENCY.diamond)).toBe(1);
});
