import { mgrLevel } from '../../hub/game/mgrLevel';
import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

export default {
  PanelItemChipGet: { context: { itemId: '26003' } },
  // With all that it can show: a hint, and coins for an ad.
  PanelItemGet: { context: { item: { itemId: 'whpSpe4', count: 1 }, bAdv: true } },
  // The last client waits below those who have been served.
  PanelPhone: { prepare: () => mgrLevel.setLastLevel(0, mgrLevel.getMaxLevelIndex()) },
  PanelAccompanyPartAdv: { context: { itemInfo: { itemId: '12051', count: 1 } } },
  PanelRoleLvup: { context: { itemId: CURRENCY.diamond, count: 10 } },
} satisfies Samples;
