import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { countOf, countUp } from '../../core/save/marks';
import { summedUp } from '../../data/models/mItem';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import type { InnerCdkRow } from '../../tables/ads';
import { SAVED } from '../saved';
import { mgrSdk } from './mgrSdk';

type Row = Readonly<InnerCdkRow>;

/** The values of a code's statistics event. */
const OUTCOME = { redeemed: 0, usedUp: 1 };

/** Redeems the gift codes of the table `inner_cdk_db`, and passes all others on to the channel. */
export class mgrInnerCdk extends _mgrBase {
  /** A code with a `copKey` works here only while that online parameter is 1. */
  static isInnerCdk(code: string) {
    const rows = db.get_inner_cdk_db_map();
    if (!Object.hasOwn(rows, code)) return false;
    const { copKey } = rows[code]!;
    if (copKey && Reflect.get(db.cop, copKey) !== 1) return false;
    Logger.log('获取到内置cdk数据');
    return true;
  }

  static receiveInnerCdk(code: string) {
    Logger.log('领取Cdk');
    if (!this.isInnerCdk(code)) {
      Logger.log('没有此cdk');
      mgrSdk.sendCDK(code);
      return;
    }
    const row = db.get_inner_cdk_db(code)!;
    const timesBefore = countOf(SAVED.innerCdkData, code);
    // The first time is never refused.
    if (timesBefore > 0 && timesBefore >= (row.receiveCount ?? Infinity)) {
      tell(row, '你已经领过了哦~', OUTCOME.usedUp);
      return;
    }
    // The count is saved first, so that an error in the rewards does not leave the code unused.
    countUp(SAVED.innerCdkData, code);
    tell(row, '领取成功', OUTCOME.redeemed);
    giveRewards(row);
  }
}

function tell({ statisticsId }: Row, text: string, outcome: number) {
  registry.mgrAlert.alertDialog(text);
  if (statisticsId) GameStatistics.statisCommonEvent(statisticsId, outcome);
}

function giveRewards({ rewards, count }: Row) {
  const items = rewards.map((itemId, index) => ({ itemId, amount: count[index] ?? 0 }));
  const gains = items.flatMap(({ itemId, amount }) =>
    models.mItem.addWrapItemToList(itemId, amount, ITEM_REASON.builtInGiftCode),
  );
  for (const gain of summedUp(gains)) registry.mgrAlert.alertItems(gain);
  _G.sendMsg('MSG_SDK_USE_CDK_SUCCESSFUL', { items });
}

registry.mgrInnerCdk = mgrInnerCdk;
declare module '../../core/registry' {
  interface Registry {
    mgrInnerCdk: typeof mgrInnerCdk;
  }
}
