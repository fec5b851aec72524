import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

export default {
  PanelItemChipGet: { context: { itemId: '26003' } },
  PanelItemGet: { context: { item: { itemId: CURRENCY.diamond, count: 20 } } },
  PanelRoleLvup: { context: { itemId: CURRENCY.diamond, count: 10 } },
} satisfies Samples;
