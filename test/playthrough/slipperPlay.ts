/** How a child makes a glass slipper. */
import type { Sprite } from '../../src/platform';
import type { ShoeSuitId } from '../../src/tables/shoes';
import type { Game } from './Game';
import { pressTwice, tapIn } from './presses';
import { tapTwice } from './services';

const LIST = 'PanelShoeSelectRole';
export const FITTING = 'PanelShoeSelect';
export const RESULT = 'PanelShoeSelectResult';
const NEWS = 'PanelShoeUnlockRole';
const COLUMNS = 3;

/** The list tells which princesses have come. */
function hearNews(game: Game) {
  game.run(2);
  while (game.panels.includes(NEWS)) {
    pressTwice(game, `${NEWS}/cc_buttonOk`);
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
  tapIn(game, `${LIST}/cc_scrollView`, middle);
  hearNews(game);
  pressTwice(game, `${LIST}/cc_buttonOk`);
}

export const shows = (item: Sprite, picture: string) => item.getChildByName('icon')?.texture?.url === picture;
/** Waits until one of the items shows this picture. */
function waitForItem(game: Game, picture: string) {
  const items = () => game.find(`${FITTING}/cc_layoutShoe`)!.children;
  game.until(() => items().some((item) => shows(item, picture)));
  game.run(1);
  return {
    item: items().find((item) => shows(item, picture))!,
    others: items().filter((item) => !shows(item, picture)),
  };
}
export const pick = (game: Game, picture: string) => tapTwice(game, waitForItem(game, picture).item);

/** Puts a princess's own shoe together, or one with a wrong ornament. */
export function assembleShoe(game: Game, id: ShoeSuitId, isRight = true) {
  game.waitFor(FITTING);
  const { soleIcon, vampIcon, decorationIcon } = game.inside.db.get_shoe_suit_db(id)!;
  pick(game, soleIcon);
  pick(game, vampIcon);
  if (isRight) pick(game, decorationIcon);
  else game.tap(waitForItem(game, decorationIcon).others[0]!);
}
/** Makes a shoe, pays for the try and watches. */
export function makeShoe(game: Game, id: ShoeSuitId, isRight = true) {
  assembleShoe(game, id, isRight);
  pressTwice(game, [`${FITTING}/cc_buttonAdvTry`, `${FITTING}/cc_buttonTry`]);
  const isOver = () =>
    isRight ? game.panels.includes(RESULT) : game.playtest.canTap(`${FITTING}/cc_buttonFailConfirm`);
  game.until(isOver, 30);
}
