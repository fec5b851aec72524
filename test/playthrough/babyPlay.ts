/** How a child makes a magic doll. */
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press, pressUntil } from './presses';

export const BABY_ROOM = 'PanelMakeBabyMain';
export const NAMING = 'PanelMakeBabyGetBaby';

/** Taps the words of a character who asks to be chosen and needs no ad, and draws a partner for her. */
export function makeBaby(game: Game) {
  press(game, `${BABY_ROOM}/cc_buttonStart`);
  game.waitToTap(`${BABY_ROOM}/cc_buttonChangeRole`);
  const seat = [1, 2, 3, 4, 5, 6].find((each) => !game.find(`${BABY_ROOM}/cc_nodeSeat${each}/cc_spriteAdFlag`))!;
  const words = `${BABY_ROOM}/cc_nodeSeat${seat}/cc_labelTalk${seat % 2 === 1 ? 'Right' : 'Left'}`;
  game.until(() => game.find(words) !== null);
  game.run(0.5);
  game.tap(game.find(words)!.parent!);
  press(game, 'PanelMakeBabyRandomRole/cc_buttonStart');
  game.run(0.5);
  press(game, 'PanelMakeBabyRandomRole/cc_buttonStop', 'PanelMakeBabyRandomRole/cc_buttonMake');
  game.waitToTap(`${BABY_ROOM}/cc_buttonReduceTime`);
}
/** The machine has made a baby, which needs a name. */
export function finishBaby(game: Game) {
  const [roleId1, roleId2] = Object.keys(game.inside.db.get_make_baby_role_db_map()) as [string, string];
  game.registry.mgrMakeBaby.saveMakingBabyData({ roleId1, roleId2, finishTime: 0 });
}
/** Gives the baby that is ready the name on the label. */
export function nameBaby(game: Game) {
  press(game, `${NAMING}/cc_buttonSelectName`, `${NAMING}/cc_buttonLetterOk`);
  press(game, [`${NAMING}/cc_buttonFinishAd`, `${NAMING}/cc_buttonFinishBuy`]);
  // She may bring a piece of a character.
  const gift = ['PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose'];
  pressUntil(game, () => game.playtest.canTap(`${NAMING}/cc_buttonEat`), gift);
}
/** In the room, feeds the babies. */
export function feed(game: Game) {
  press(game, [`${NAMING}/cc_buttonEat`, `${BABY_ROOM}/cc_buttonEat`]);
  game.until(() => game.find('PanelMakeBabyEat/cc_nodePlate') !== null, 40);
  const meal = ['cc_nodeFood1', 'cc_nodeFood2', 'cc_buttonFinishSelect'].map((node) => `PanelMakeBabyEat/${node}`);
  press(game, ...meal, 'PanelDialog/cc_buttonYes');
}
/** In the room, puts the first thing of the list on a baby. */
export function dress(game: Game) {
  const wardrobe = 'PanelMakeBabyChangePart';
  press(game, `${BABY_ROOM}/cc_buttonWear`);
  game.waitFor(wardrobe, 20);
  game.run(1);
  game.tap(entriesOf(game, `${wardrobe}/cc_listPart`)[0]!);
  press(game, `${wardrobe}/cc_buttonClose`);
}
