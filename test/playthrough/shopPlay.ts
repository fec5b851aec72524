/** How a child plays the games inside the shop. */
import { expect } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { PanelOrder } from '../../src/features/shopfloor/orders/PanelOrder';
import type { Label } from '../../src/platform';
import type { Game } from './Game';
import { isGameOver } from './services';

export const CIRCLE = 'PanelInside/circleNode';

/** Whether the hand with the light in it is the higher one. */
function isRaised(game: Game) {
  const { avatar } = game.view<{ avatar: RoleAvatar }>('PanelInside');
  const heightOf = (hand: string) => avatar.baseBody.findChild(hand)!.transform.position.y;
  const isOnRight = game.find(CIRCLE)!.x > game.stage.width / 2;
  const left = heightOf('Guadian_handl');
  const right = heightOf('Guadian_handr');
  return isOnRight ? left > right : right > left;
}
/** Claps each raised hand a moment after it has stopped. */
export function clapToTheEnd(game: Game) {
  game.until(() => {
    const circle = game.find(CIRCLE);
    if (circle && circle.alpha > 0.999) {
      expect(isRaised(game)).toBe(true);
      game.run(0.2);
      game.tap(circle);
    }
    return isGameOver(game);
  }, 90);
}

/** The visible parts on offer, each with its price. An ad lends some of them. */
export function shownOffers(game: Game) {
  const window = game.find('PanelOrder/cc_partList')!;
  const left = window.localToGlobal({ x: 0, y: 0 }).x;
  return window.children[0]!.children.flatMap((cell) => {
    const place = cell.visible && game.placeOf(cell);
    return place && place.x > left + 20 && place.x < left + window.width - 20
      ? {
          place,
          price: Number((cell.getChildByName('cc_tipText') as Label).text),
          isLent: cell.getChildByName('cc_adv')?.visible === true,
        }
      : [];
  });
}
/** Looks through the list for a part of this price, and if there is none, back again for one that is nearly right. */
function choose(game: Game, price: number) {
  const { partList } = game.view<PanelOrder>('PanelOrder');
  for (const [tolerance, way] of [
    [0, -150],
    [1, 150],
  ] as const) {
    for (let turn = 0; turn < 12; turn++) {
      const found = shownOffers(game).find((offer) => Math.abs(offer.price - price) <= tolerance);
      if (found) {
        game.tapAt(found.place.x, found.place.y);
        game.run(2);
        return;
      }
      const { x, y } = game.placeOf(game.find('PanelOrder/cc_partList')!)!;
      game.swipe({ x: x - way, y }, { x: x + way, y });
      // A tap on a list that still glides only stops it.
      game.until(() => !partList.isAutoScrolling);
    }
  }
  throw new Error(`There is no part for ${price}`);
}
/** Serves the first order of the letter. */
export function serve(game: Game) {
  game.until(() => game.find('PanelOrderList/cc_head') !== null, 20);
  game.run(1);
  game.tap('PanelOrderList/cc_head');
  game.waitToTap('PanelOrder/cc_buttonOk');
  game.run(1);
  const slots = game.find('PanelOrder/cc_layout')!.children;
  for (const [filled, slot] of slots.entries()) {
    game.tap(slot);
    choose(game, Number(game.textOf('PanelOrder/cc_moneyCount')) / (slots.length - filled));
  }
  // If no part has the right price, one heart is missing.
  const hearts = game.find('PanelOrder/cc_hearts')!.children.filter(({ visible }) => visible);
  expect(hearts.length).toBeGreaterThanOrEqual(4);
  game.tap('PanelOrder/cc_buttonOk');
  game.run(1);
}
