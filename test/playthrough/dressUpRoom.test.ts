/**
 * The doll's room: the fox's chips lead to it. The player furnishes and saves it, and it is still there the next day.
 */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import type { RoomItem } from '../../src/features/contests/dressUpRoom/RoomItem';
import type { Label, Sprite, XY } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import { ROOM_ITEM } from '../../src/tables/dress-up-room';
import { CURRENCY } from '../../src/tables/items';
import { LOSSES } from '../../tools/ErrorLog';
import { endVideos, holdAds } from './channel';
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press, turnBack } from './presses';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const ROOM = 'PanelDressUpRoomMain';
const WHEEL = 'PanelDressUpRoomLottery';
const CHARACTERS = 'PanelDressUpSwitchRole';
const CHIP_REWARD = 'PanelPetChipGetRewardDNDH';
const FOX = 3;
const CHIP = 'pet_dndh_chip';

/** The entries of a list that can be tapped. */
const withinReach = (game: Game, list: string) =>
  entriesOf(game, `${ROOM}/${list}`).filter((entry) => game.placeOf(entry));
const has = (card: Sprite, mark: string) => card.getChildByName(`cc_${mark}`)!.visible;
const isFree = (card: Sprite) => !['nodeCost', 'nodeAdv', 'spriteUsed'].some((mark) => has(card, mark));
const priceOf = ({ inside }: Game, card: Sprite) => Number((inside.findChild(card, 'cc_costCount') as Label).text);
/** Looks for a part on one shelf after the other. */
function findCard(game: Game, isWanted: (card: Sprite) => boolean): Sprite {
  for (const tab of withinReach(game, 'cc_listType')) {
    game.tap(tab);
    game.run(0.5);
    const card = withinReach(game, 'cc_listPart').find(isWanted);
    if (card) return card;
  }
  throw new Error('No shelf has such a part');
}

/** Whether this picture in the room is a part. */
const isPlaced = ({ zOrder, name }: Sprite) => zOrder > 0 && name !== 'cc_imageLight';
function unlockAll({ registry: { db, mgrDressUpRoom } }: Game) {
  for (const id of Object.keys(db.get_dress_up_room_part_db_map())) mgrDressUpRoom.unlockPart(id);
}
const savedRoom = (game: Game) => game.registry.mgrDressUpRoom.getCurRoomData();
function visit(game: Game) {
  game.goTo(JUMP_PANEL.DRESS_UP_ROOM, ROOM);
  game.run(5);
}
/** Goes from the page of the fox's chips to the doll's room. */
function enterRoom(game: Game) {
  game.registry.mgrCollect.setCollectPetId(FOX);
  game.goTo(JUMP_PANEL.PET_DNDH, 'PanelPetChipGetDNDH');
  game.tap('PanelPetChipGetDNDH/cc_buttonDressUpRoom');
  game.waitFor(ROOM, 20);
  game.run(5);
}
function startEditing(game: Game) {
  tapTwice(game, `${ROOM}/cc_buttonStart`);
  game.run(3);
}
/** Opens the list of characters, and returns the button of one who can be borrowed for an ad. */
function findLentCharacter(game: Game): Sprite {
  game.tap(`${ROOM}/cc_buttonSwitchRole`);
  game.waitFor(CHARACTERS);
  game.run(1);
  return game.targets.find(({ path }) => path.includes('cc_spriteBtnFairy'))!.node;
}
function save(game: Game) {
  game.tap(`${ROOM}/cc_buttonSave`);
  game.waitFor('PanelDressUpRoomSaveTip');
  tapTwice(game, 'PanelDressUpRoomSaveTip/cc_buttonSure');
  game.waitFor(CHIP_REWARD);
  game.run(1);
}

test('the player furnishes the room with parts from the wheel, and the fox comes for it', async () => {
  const game = await enterHub();
  game.setCount(CURRENCY.diamond, 600);
  enterRoom(game);

  // The wheel gives what it shows, once.
  game.tap(`${ROOM}/cc_buttonLottery`);
  game.waitFor(WHEEL);
  game.run(2);
  expect(game.count(ROOM_ITEM.ticket)).toBe(5);
  while (game.count(ROOM_ITEM.coin) < 60) {
    if (game.count(ROOM_ITEM.ticket) === 0) game.give(ROOM_ITEM.ticket, 1);
    tapTwice(game, `${WHEEL}/cc_buttonStart`);
    game.tap(`${WHEEL}/cc_buttonClose`);
    game.waitFor('PanelItemGet', 8);
    clearRewards(game);
  }
  game.tap(`${WHEEL}/cc_buttonClose`);
  game.run(1);

  // The player buys a part, and places one that she already has.
  startEditing(game);
  const coins = game.count(ROOM_ITEM.coin);
  const wanted = findCard(game, (card) => has(card, 'nodeCost') && priceOf(game, card) <= coins);
  const price = priceOf(game, wanted);
  game.tap(wanted);
  game.waitFor('PanelDressUpRoomPartBuyDialog');
  tapTwice(game, 'PanelDressUpRoomPartBuyDialog/cc_buttonYes');
  game.run(1);
  expect([coins - game.count(ROOM_ITEM.coin), isFree(wanted)]).toEqual([price, true]);
  game.tap(wanted);
  game.run(0.5);

  // The player drags the part, turns it and makes it larger.
  const bg = game.find(`${ROOM}/cc_bg`)!;
  const placed = bg.children.find(isPlaced)!;
  const { x } = placed;
  const start = placed.localToGlobal({ x: placed.width / 2, y: placed.height / 4 });
  const path = Array.from({ length: 12 }, (_, i): XY => ({ x: start.x - i * 8, y: start.y - i * 4 }));
  game.drag(path);
  for (const tool of ['Flip', 'ScaleUp']) game.tap(`${ROOM}/cc_button${tool}`);
  game.run(0.5);
  save(game);
  const [part] = savedRoom(game).partDatas;
  expect(part!.scale).toEqual({ x: -1.1, y: 1.1 });
  expect(part!.pos.x).toBeLessThan(x - 60);

  // Each saved room offers a chip, and four of them call the fox.
  for (let chip = 1; chip <= 4; chip++) {
    tapTwice(game, `${CHIP_REWARD}/cc_buttonBuyUnlock`);
    game.run(2);
    expect(game.count(CHIP)).toBe(chip);
    if (chip === 4) break;
    game.tap(`${CHIP_REWARD}/cc_buttonClose`);
    game.waitFor('PanelCollectPetDetail', 20);
    enterRoom(game);
    startEditing(game);
    save(game);
  }
  // Saving the same room again does not push others out of the album.
  expect(game.registry.mgrDressUpRoom.getAllRoomDatas()).toHaveLength(1);

  const nextDay = await enterHub(game, DAY);
  expect(savedRoom(nextDay)).toEqual(savedRoom(game));
  expect(nextDay.registry.mgrDressUpRoom.isPartUnlocked(part!.partId)).toBe(true);
  visit(nextDay);

  // An older room comes back from the album, and stays.
  nextDay.tap(`${ROOM}/cc_buttonAlbum`);
  nextDay.waitFor('PanelDressUpRoomAlbum');
  nextDay.tap('PanelDressUpRoomAlbum/cc_buttonSure');
  nextDay.run(1);
  expect(nextDay.registry.mgrDressUpRoom.getAllRoomDatas()).toContain(savedRoom(nextDay));
});

/** How far the doll's dress reaches from the middle of the room. */
const DRESS = 100;

test('every new part can be seen and grabbed at once, and the first ones stand beside the doll', async () => {
  const game = await enterHub();
  unlockAll(game);
  visit(game);
  startEditing(game);
  const bg = game.find(`${ROOM}/cc_bg`)!;
  const { editor } = game.view<{ editor: { room: { partItems: RoomItem[] }; selected: RoomItem } }>(ROOM);
  for (const tab of withinReach(game, 'cc_listType').slice(0, 2)) {
    game.tap(tab);
    game.run(0.5);
    const before = editor.room.partItems.length;
    for (const card of withinReach(game, 'cc_listPart')) {
      game.tap(card);
      game.run(0.5);
      const part = editor.room.partItems.at(-1)!;
      game.drag([game.lookAt(part)]);
      expect([part.partId, part === editor.selected]).toEqual([part.partId, true]);
    }
    const sides = editor.room.partItems.slice(before, before + 4).map(({ x }) => x - bg.width / 2);
    expect(sides.filter((x) => x > DRESS)).toHaveLength(2);
    expect(sides.filter((x) => x < -DRESS)).toHaveLength(2);
  }
});

test('who stops waiting for the picture of a new part goes on with the room, and saves it later', async () => {
  const game = await enterHub();
  unlockAll(game);
  enterRoom(game);
  startEditing(game);
  game.errors.allow(...LOSSES);
  game.setConnection(() => ({ failure: 0 }));
  game.tap(findCard(game, isFree));
  game.tap(`${ROOM}/cc_buttonSave`);
  turnBack(game);
  game.run(1);
  expect(game.panels.at(-1)).toBe(ROOM);
  game.setConnection(() => ({}));
  game.waitToTap(`${ROOM}/cc_buttonSave`);
  game.run(3);
  save(game);
  expect(savedRoom(game).partDatas).toHaveLength(1);
});

test('a half-furnished room is still there later, until the player saves it or throws it away', async () => {
  let game = await enterHub();
  const isEditing = () => game.playtest.canTap(`${ROOM}/cc_buttonSave`);
  const placed = () => game.find(`${ROOM}/cc_bg`)!.children.filter(isPlaced).length;
  visit(game);
  startEditing(game);
  const before = placed();
  game.tap(findCard(game, isFree));
  game.run(2);
  expect(placed()).toBe(before + 1);

  // The wheel has no tickets, and the quests for them lead into another game.
  game.goTo(JUMP_PANEL.SKINCARE, 'PanelSkincare');
  visit(game);
  game.until(isEditing);
  expect(placed()).toBe(before + 1);

  game = await enterHub(game, 60);
  visit(game);
  game.until(isEditing);
  expect(placed()).toBe(before + 1);
  press(game, `${ROOM}/cc_buttonBack2`, 'PanelDialog/cc_buttonYes');
  game.run(5);
  visit(game);
  game.run(5);
  expect(isEditing()).toBe(false);
});

test('who has only looked at the furniture finds the doll in her room the next time', async () => {
  const game = await enterHub();
  visit(game);
  startEditing(game);
  const later = await enterHub(game, 60);
  visit(later);
  later.waitToTap(`${ROOM}/cc_buttonStart`);
});

test('no ad lends a part that has no room', async () => {
  const game = await enterHub();
  const { db, mgrAdv } = game.registry;
  const ads = vi.spyOn(mgrAdv, 'dispatchAdv');
  Object.assign(db.get_dress_up_room_config_db(1), { maxFurnitureCount: 0.5, maxWallHangingsCount: 0.5 });
  visit(game);
  startEditing(game);
  game.tap(findCard(game, isFree));
  game.run(0.5);
  // Another part of the same kind.
  game.tap(withinReach(game, 'cc_listPart').find((card) => has(card, 'nodeAdv'))!);
  game.waitFor('PanelDressUpRoomFullTip');
  expect(ads).not.toHaveBeenCalled();
});

test('on a day without ads every part can be bought', async () => {
  const game = await enterHub();
  endVideos(game);
  visit(game);
  startEditing(game);
  expect(() => findCard(game, (card) => has(card, 'nodeAdv'))).toThrow('No shelf has such a part');
});

test('another character can be in the room for one visit, and an ad lends one', async () => {
  const game = await enterHub();
  visit(game);
  const own = game.registry.mgrGame.contractIndex;
  game.tap(findLentCharacter(game));
  game.until(() => game.registry.mgrDressUpRoom.trialedRoleIdxes.length === 1);
  game.run(1);
  tapTwice(game, `${CHARACTERS}/cc_buttonOk`);
  game.run(6);
  expect([game.panels.includes(CHARACTERS), game.registry.mgrGame.contractIndex]).toEqual([false, own]);
  game.tap(`${ROOM}/cc_buttonBack`);
  game.waitFor('PanelMain', 20);
  expect(game.registry.mgrDressUpRoom.trialedRoleIdxes).toEqual([]);
});

/** She asks for an ad that lends a character, and closes the list before it ends. */
async function askForLateCharacter() {
  const game = await enterHub();
  const ads = holdAds(game);
  visit(game);
  game.tap(findLentCharacter(game));
  game.tap(`${CHARACTERS}/cc_buttonClose`);
  game.run(1);
  return { game, ads };
}
test('a character whose ad ends after the visit waits for the next one', async () => {
  const { game, ads } = await askForLateCharacter();
  game.tap(`${ROOM}/cc_buttonBack`);
  game.waitFor('PanelMain', 20);
  ads.end();
  visit(game);
  expect(game.registry.mgrDressUpRoom.trialedRoleIdxes).toHaveLength(1);
});

test('a character whose ad ends while the room is furnished is still there when it is saved', async () => {
  const { game, ads } = await askForLateCharacter();
  startEditing(game);
  ads.end();
  save(game);
  expect(game.registry.mgrDressUpRoom.trialedRoleIdxes).toHaveLength(1);
});

const rich = (game: Game) => game.give(ROOM_ITEM.coin, 500);
wildTaps(ROOM, { prepare: rich, moves: 120 });
wildTaps(WHEEL);
wildTaps('PanelDressUpRoomAlbum');
wildTaps(CHARACTERS);
