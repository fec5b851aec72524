/** Icons that fly to the counters on the screen. */
import type { ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { mgrSound } from '../../core/sound/mgrSound';
import { iconOf } from '../../data/tables/items';
import type { Sprite, XY } from '../../platform';
import { CURRENCY } from '../../tables/items';
import { CoinCount } from '../../ui/widgets/CoinCount';
import { CurrencyCounts } from '../../ui/widgets/CurrencyCounts';
import { DropIcon } from '../../ui/widgets/DropIcon';

const COINS_FLY = 'zlvsd_21';

type Place = XY | null;

/** The place of the counter for each kind of thing; null until a screen has set it. */
export const displays: Record<'coin' | 'diamond' | 'experience' | 'crystal', Place> = {
  coin: null,
  diamond: null,
  experience: null,
  crystal: null,
};
const LANDINGS: Partial<Record<ItemId, { readonly display: keyof typeof displays; readonly scale: number }>> = {
  [CURRENCY.diamond]: { display: 'diamond', scale: 0.42 },
  [CURRENCY.coin]: { display: 'coin', scale: 0.42 },
  [CURRENCY.experience]: { display: 'experience', scale: 0.42 },
  [CURRENCY.crystal]: { display: 'crystal', scale: 0.5 },
};

/** The current place of this counter. */
export function placeOf(kind: keyof typeof displays): Place {
  CurrencyCounts.tellPlaces();
  return displays[kind];
}
/** Currency bars set the places of their counters for coins, diamonds and experience here. */
export function initCurrencyIconPosition(coin: Place, diamond: Place, experience: Place) {
  Object.assign(displays, { coin, diamond, experience });
}

/** Makes this many icons fly to a target, and returns the last of them. */
export function playIconTo(
  start: XY,
  count = 2,
  icon: string,
  target: Place | undefined,
  scale = 0.5,
  _randomDelay = false,
  done?: Done,
): Sprite | null {
  if (!target) return null;
  let last: DropIcon | null = null;
  for (let flown = 0; flown < count; flown++) {
    last = _G.poolManager.get(DropIcon);
    mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(last);
    last.setIcon(icon);
    last.burstOutAndJumpTo(start, target, scale, done);
  }
  return last;
}
/** Makes icons fly to the counter of the item. Nothing flies if the item has no counter. */
export function playItemToCurrency(itemId: ItemId, start: XY, count: number) {
  const landing = LANDINGS[itemId];
  const icon = iconOf(itemId);
  if (!landing || !icon) return null;
  mgrSound.playSound(COINS_FLY);
  return playIconTo(start, count, icon, placeOf(landing.display), landing.scale);
}

/** Shows a number such as "+5" where something was won. @public For a label that counts up. */
export function playCoinCount(point: XY, count: number) {
  const label = _G.poolManager.get(CoinCount);
  mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(label);
  label.setCount(count).play(point);
}
