/** How a child tells a life story. */
import { expect } from 'vitest';
import type { Game } from './Game';
import { tapTwice } from './services';

export const ENTRY = 'PanelZhenZhenLife';
export const GAME = 'PanelZhenZhenLifeGame';
export const CARD = 'PanelZhenZhenLifeEnd';

export function live(game: Game, category: number) {
  choose(game, category);
  game.waitFor(CARD, 20);
}
/** Drags the girl below each choice of this category, whenever one falls. The last one still falls then. */
export function choose(game: Game, category: number) {
  tapTwice(game, `${ENTRY}/cc_buttonStart`);
  game.waitFor(GAME, 30);
  const panel = game.view<{
    readonly leftData: { readonly category: number };
    readonly dropCount: number;
  }>(GAME);
  for (let drop = 1; drop <= 6; drop++) {
    game.until(() => panel.dropCount === drop, 5);
    const from = game.placeOf(game.find(`${GAME}/cc_nodeRole`)!)!;
    const isLeft = panel.leftData.category === category;
    game.drag([from, { x: 288, y: from.y }, { x: isLeft ? 120 : 460, y: from.y + 40 }]);
  }
}
/** Scratches in rows, one touch in each cell of the cover, until the card is open. */
export function scratch(game: Game) {
  const cover = game.find(`${CARD}/cc_spriteMask`)!;
  const isCovered = () => game.find(`${CARD}/cc_touchMask`) !== null;
  const columns = Array.from({ length: 10 }, (_, column) => 20 + column * 40);
  let rows = 0;
  for (; isCovered(); rows++) {
    const row = columns.map((x) => cover.localToGlobal({ x, y: 20 + rows * 40 }));
    game.drag(row, isCovered);
  }
  // The cover has 13 rows, and 60 % of its cells are enough.
  expect(rows).toBe(8);
}
