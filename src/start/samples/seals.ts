import type { ItemId } from '../../contracts/rows';
import { FileRecord } from '../../core/save/FileRecord';
import { SAVED } from '../../features/collect/seals/saved';
import { mgrGame } from '../../hub/game/mgrGame';
import { own } from '../own';
import type { Samples } from '../Sample';

/** The player has seen how the characters were sealed away, and has some keys. */
const withKeys = (key: ItemId, count: number) => () => {
  for (const seen of Object.values(SAVED)) FileRecord.setData(seen, true);
  own(key, count);
};

export default {
  PanelUnlockJiaoWei: { prepare: withKeys('lanjiaowei_key', 1) },
  PanelUnlockRuanXiao: { prepare: withKeys('ruanxiao_key', 2) },
  PanelUnlockTanZhenZhen: { prepare: withKeys('tanzhenzhen_key', 2) },
  PanelUnlockZhuoyun: { prepare: withKeys('zhuoyun_key', 5) },
  PanelUnlockJgz: { prepare: withKeys('jgz_gemstone', 3) },
  // The page waits until the character has stepped out of her mirror.
  PanelRuanXiaoContract: { isComplete: 'cc_buttonClose' },
  PanelJiaoWeiContract: { prepare: () => mgrGame.contractUnlock(16) },
} satisfies Samples;
