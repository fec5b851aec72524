import type { Label } from '../../../../platform';
import type { UIBarMask } from '../../../../ui/components/UIBarMask';
import { mgrManicure } from '../mgrManicure';

/** Shows how much of a suit the player has, in a bar and in percent. */
export function showProgress(suitId: string, bar: UIBarMask, value: Label) {
  const { curValue, maxValue } = mgrManicure.getShopSuitProgress(suitId);
  const share = maxValue ? curValue / maxValue : 0;
  bar.progress = share;
  value.text = `${Math.floor(share * 100)}%`;
}
