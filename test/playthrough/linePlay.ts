/** How a child returns the things of the three children in the line-up. */
import type { Game } from './Game';

export const LINE = 'PanelGameLine';

/** Gives the children their things: the first, second and third child get the thing of the child that `order` names. */
export function lineUp(game: Game, order: readonly number[]) {
  const rows = Object.values(game.inside.db.get_game_line_item_db_map());
  const roles = game.inside.db.get_game_find_role_db_map();
  const owners = [1, 2, 3].map((place) =>
    rows.find(({ roleID }) => roles[roleID]!.textureUrl === game.pictureOf(`${LINE}/cc_imageRole${place}`)),
  );
  for (const [place, owner] of order.entries()) {
    const url = owners[owner]!.itemUrl;
    const item = [1, 2, 3].find((number) => game.pictureOf(`${LINE}/cc_imageItem${number}`) === url);
    const from = game.placeOf(game.find(`${LINE}/cc_imageItem${item}`)!)!;
    const to = game.placeOf(game.find(`${LINE}/cc_imageCell${place + 1}`)!)!;
    game.drag([from, { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 }, to]);
  }
}
