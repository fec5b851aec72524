import { scaleTo } from '../../core/motion/tween';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import type { UIButton } from '../../ui/components/UIButton';
import { mgrAdv } from './mgrAdv';

interface Ways {
  readonly ad: UIButton;
  readonly price: UIButton;
  readonly refuse: UIButton;
  /** The row of these buttons, and its scale if all three are there. */
  readonly row: Sprite;
  readonly crowded: number;
}

/**
 * Shows the buttons of something that costs an ad or diamonds. Whether diamonds are taken beside an ad is up to the
 * channel. Without an ad they always are, so that the player can go on. Strict channels require a button that refuses
 * the ad. Returns whether all three buttons are there.
 */
export function showWaysToPay(hasAd: boolean, { ad, price, refuse, row, crowded }: Ways): boolean {
  const hasPrice = !hasAd || !!db.cop.b_show_adv_cost;
  const canRefuse = hasAd && mgrAdv.isStrict;
  ad.node.visible = hasAd;
  price.node.visible = hasPrice;
  refuse.node.visible = canRefuse;
  const isCrowded = hasPrice && canRefuse;
  Object.assign(row, scaleTo(isCrowded ? crowded : 1));
  return isCrowded;
}
