import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

export default {
  PanelItemChipGet: { context: { itemId: '26003' } },
  PanelItemGet: { context: { item: { itemId: CURRENCY.diamond, count: 20 } } },
  PanelAccompanyPartAdv: { context: { itemInfo: { itemId: '12051', count: 1 } } },
  PanelRoleLvup: { context: { itemId: CURRENCY.diamond, count: 10 } },
} satisfies Samples;
