/** How a child makes a glass slipper. */
import type { ShoeSuitId } from '../../src/tables/shoes';
import type { Game } from './Game';
import { tapTwice } from './services';

const LIST = 'PanelShoeSelectRole';
export const FITTING = 'PanelShoeSelect';
export const RESULT = 'PanelShoeSelectResult';
const NEWS = 'PanelShoeUnlockRole';
const COLUMNS = 3;

export const canTap = (game: Game, path: string) => game.playtest.canTap(path);
export function tapWhenThere(game: Game, path: string, seconds = 20) {
  game.until(() => canTap(game, path), seconds);
  game.run(0.5);
  tapTwice(game, path);
}

/** The list tells which princesses have come. */
function hearNews(game: Game) {
  game.run(2);
  while (game.panels.includes(NEWS)) {
    tapWhenThere(game, `${NEWS}/cc_buttonOk`);
    game.run(2);
  }
}

/** Scrolls to a princess and chooses her. An ad brings those who need one. */
export function choosePrincess(game: Game, id: ShoeSuitId) {
  game.waitFor(LIST);
  hearNews(game);
  const list = game.find(`${LIST}/cc_scrollView`)!;
  const cell = { width: list.width / COLUMNS, height: 232 };
  const index = game.inside.db.get_shoe_suit_db(id)!.order - 1;
  const middle = { x: ((index % COLUMNS) + 0.5) * cell.width, y: (Math.floor(index / COLUMNS) + 0.5) * cell.height };
  if (middle.y > list.height - 40) {
    const from = list.localToGlobal({ x: 20, y: list.height - 20 });
    game.drag(Array.from({ length: 50 }, (_, step) => ({ x: from.x, y: from.y - 10 * step })));
    game.run(1);
    // The last rows are at the bottom now.
    const rows = Math.ceil(Object.keys(game.inside.db.get_shoe_suit_db_map()).length / COLUMNS);
    middle.y += list.height - rows * cell.height;
  }
  const place = list.localToGlobal(middle);
  game.tapAt(place.x, place.y);
  hearNews(game);
  tapWhenThere(game, `${LIST}/cc_buttonOk`);
}

/** Chooses the item with this picture. */
export function pick(game: Game, picture: string) {
  const shows = () =>
    game
      .find(`${FITTING}/cc_layoutShoe`)!
      .children.find((item) => item.getChildByName('icon')?.texture === game.inside.loader.getRes(picture, 'image'));
  game.until(() => shows() !== undefined);
  game.run(1);
  tapTwice(game, shows()!);
}

/** Makes a shoe with a princess's own vamp and ornament, or with those of `mistake`, pays for the try and watches. */
export function makeShoe(game: Game, id: ShoeSuitId, mistake?: ShoeSuitId) {
  game.waitFor(FITTING);
  const hers = game.inside.db.get_shoe_suit_db(id)!;
  pick(game, hers.soleIcon);
  pick(game, hers.vampIcon);
  if (mistake) pickAnother(game, hers.decorationIcon);
  else pick(game, hers.decorationIcon);
  const pays = [`${FITTING}/cc_buttonAdvTry`, `${FITTING}/cc_buttonTry`];
  game.until(() => pays.some((path) => canTap(game, path)));
  game.run(0.5);
  tapTwice(game, pays.find((path) => canTap(game, path))!);
  const next = mistake ? `${FITTING}/cc_buttonFailConfirm` : RESULT;
  for (let half = 0; half < 60 && !(mistake ? canTap(game, next) : game.panels.includes(RESULT)); half += 1) {
    game.run(0.5);
  }
}
function pickAnother(game: Game, notThis: string) {
  const { children } = game.find(`${FITTING}/cc_layoutShoe`)!;
  const right = () => game.inside.loader.getRes(notThis, 'image');
  const isThere = () => children.some((item) => item.getChildByName('icon')?.texture === right());
  game.until(isThere);
  game.run(1);
  game.tap(children.find((item) => item.getChildByName('icon')?.texture !== right())!);
}
