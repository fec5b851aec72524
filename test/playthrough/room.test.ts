/** The makeup room: a child dresses the doll for fun. */
import { expect, test } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { Showcase } from '../../src/avatar/showcase/Showcase';
import type { PartType } from '../../src/contracts/rows';
import { POWER, ROOM_TYPE } from '../../src/contracts/shared';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { CartoonMaterial } from '../../src/render/materials/CartoonMaterial';
import { WEAR_KIND } from '../../src/tables/items';
import { Game } from './Game';
import { overHerCrown } from './hiddenShoes';
import { PartShop } from './PartShop';
import { handIn, Room } from './Room';
import { enterHub } from './services';

/** A dream gives it. */
const BALLOON = '16201';

function enter(game: Game) {
  game.registry.mgrPart.openPanelRoom(ROOM_TYPE.free);
  const room = new Room(game);
  room.openList(PART_TYPE.hair);
  return room;
}

/** All parts of a type. The doll wears the first one. */
function allOf({ registry }: Game, type: PartType) {
  return Object.values(registry.db.get_item_db_map()).filter(
    ({ subType, gid }) => subType === WEAR_KIND.part && gid === type,
  );
}
const idsIn = (room: Room) => room.list.map(({ partId }) => partId);
const allHair = (game: Game) => allOf(game, PART_TYPE.hair);

test('the player puts parts on and takes them off, but never the usual ones', async () => {
  const game = await Game.startToTitle();
  const { mgrPart } = game.registry;
  const [usual, other] = allHair(game).map(({ id }) => id) as [string, string];
  game.give(other, 1);
  const room = enter(game);
  expect(room.worn).toEqual([usual]);
  room.tapPart(other);
  expect(room.worn).toEqual([other]);
  // Without this part the usual one comes back. That one cannot be taken off.
  room.tapPart(other);
  expect(room.worn).toEqual([usual]);
  room.tapPart(usual);
  expect(room.worn).toEqual([usual]);
  room.tapPart(other);
  expect(mgrPart.partsWear[PART_TYPE.hair]).toBe(usual);
});

test('on the tallest phones the crown is visible above each new hairstyle', async () => {
  const game = await enterHub(undefined, 0, { screen: [576, 1252] });
  // For a client, the score hangs above her.
  game.openSample('PanelRoom');
  new Room(game).openList(PART_TYPE.hair);
  game.run(2);
  expect(overHerCrown(game, 'PanelRoom')).toEqual([]);
});

test.each([
  ['puts it on', false],
  ['takes it off', true],
])('a player who keeps tapping a part while something loads %s', async (_what, isWorn) => {
  const game = await Game.startToTitle();
  const [usual, other] = allHair(game).map(({ id }) => id) as [string, string];
  game.give(other, 1);
  if (isWorn) game.registry.mgrPart.setWearPart(other);
  const room = enter(game);
  const { x, y } = game.placeOf(room.scrollTo(({ partId }) => partId === other).node)!;
  game.setConnection(() => ({ delay: 0.3 }));
  for (let taps = 0; taps < 5; taps++) {
    game.tapAt(x, y);
    game.run(0.2);
  }
  game.run(1);
  expect(room.worn).toEqual([isWorn ? usual : other]);
});

test('a player whose finger has slipped on a part takes it off with the next tap, however fast', async () => {
  const game = await Game.startToTitle();
  const [usual, other] = allHair(game).map(({ id }) => id) as [string, string];
  game.give(other, 1);
  const room = enter(game);
  room.tapPart(other);
  game.run(1);
  const place = game.placeOf(room.scrollTo(({ partId }) => partId === other).node)!;
  game.drag([place, { x: place.x - 30, y: place.y }]);
  game.run(0.3);
  game.tapAt(place.x, place.y);
  game.run(0.1);
  expect(room.worn).toEqual([usual]);
});

test('what the doll holds in her hand is put away and taken up again', async () => {
  const game = await Game.startToTitle();
  const { mgrPart } = game.registry;
  const usual = mgrPart.defaultParts[PART_TYPE.heldInHand]!;
  game.give(BALLOON, 1);
  mgrPart.setWearPart(BALLOON);
  const room = enter(game);
  room.openList(PART_TYPE.heldInHand);
  expect(room.worn).toEqual([BALLOON]);
  room.tapPart(BALLOON);
  expect(room.worn).toEqual([usual]);
  room.tapPart(BALLOON);
  expect(room.worn).toEqual([BALLOON]);
});

test('a part that was only lent stays on the doll when the player gets it', async () => {
  const game = await Game.startToTitle();
  const room = enter(game);
  // Most of the list is not visible.
  const some = allHair(game).filter((_, index) => index % 9 === 1);
  for (const { id } of some) {
    game.inside._G.sendMsg('TRY_PART', id);
    game.run(0.5);
    expect(room.worn).toEqual([id]);
    game.give(id, 1);
    game.run(0.5);
    expect(room.worn).toEqual([id]);
  }
});

test('shoes that were bought after a look at the list are among her own when it opens again', async () => {
  const game = await Game.startToTitle();
  const room = enter(game);
  room.openList(PART_TYPE.shoes);
  const seen = idsIn(room);
  const bought = allOf(game, PART_TYPE.shoes).findLast(({ id, costItem }) => costItem && !seen.includes(id))!.id;
  room.openList(PART_TYPE.dress);
  game.give(bought, 1);
  room.openList(PART_TYPE.shoes);
  expect(idsIn(room)).toContain(bought);
});

test('who comes back from the shop finds everything that she has bought there', async () => {
  const game = await Game.startToTitle();
  const room = enter(game);
  const seen = idsIn(room);
  const unseen = allHair(game).filter(({ id, costItem }) => costItem && !seen.includes(id));
  const bought = unseen.filter((_, index) => index % 7 === 0).map(({ id }) => id);
  game.tap('PanelRoom/cc_buttonShop');
  new PartShop(game);
  for (const id of bought) game.give(id, 1);
  game.tap('PanelShopPart/cc_buttonBack');
  game.run(2);
  expect(idsIn(room)).toEqual(expect.arrayContaining(bought));
  expect(room.worn).toEqual([bought.at(-1)]);
});

test('a child who turns back at once finds the doll as she left her, until the outfit is finished', async () => {
  const game = await Game.startToTitle();
  const { id } = allHair(game)[1]!;
  game.give(id, 1);
  const room = enter(game);
  game.tap(room.list.find(({ partId }) => partId === id)!.node);
  game.tap('PanelRoom/cc_btnBack');
  game.waitFor('PanelMain', 20);
  expect(enter(game).worn).toEqual([id]);
  handIn(game);
  game.waitFor('PanelRoomResult');
  expect(Object.keys(game.saved)).not.toContain(`draft_look_${ROOM_TYPE.free}`);
});

test('a doll with the power of fire also burns in an outfit that was begun the day before', async () => {
  const game = await enterHub();
  const { mgrGame } = game.registry;
  mgrGame.setContractRole(mgrGame.contractIndex!, POWER.fire);
  const { id } = allHair(game).at(-1)!;
  game.give(id, 1);
  enter(game).tapPart(id);

  const later = await enterHub(game, DAY);
  expect(enter(later).worn).toEqual([id]);
  const { avatar } = later.view<{ avatar: RoleAvatar }>('PanelRoom');
  expect((avatar.baseBody.sharedMaterial as CartoonMaterial).blend).toBe(true);
});

test('the doll keeps the finished outfit and dances in it', async () => {
  const game = await Game.startToTitle();
  const { db, mgrPart } = game.registry;
  const { id } = allHair(game)[1]!;
  game.give(id, 1);
  enter(game).tapPart(id);
  handIn(game);
  game.waitFor('PanelRoomResult');
  const { showcase } = game.view<{ showcase: Showcase }>('PanelRoomResult');
  expect(mgrPart.partsWear[PART_TYPE.hair]).toBe(id);
  expect(Object.keys(db.get_dance_anim_db_map())).toContain(showcase.avatar.lastBodyAnim);
});

test('a part that loads late does not replace the one that was just chosen', async () => {
  const game = await Game.startToTitle();
  const chosen = allHair(game)[1]!.id;
  const bought = allOf(game, PART_TYPE.wings)[0]!.id;
  game.give(chosen, 1);
  const room = enter(game);
  const { avatar } = game.view<{ avatar: RoleAvatar }>('PanelRoom');
  game.setConnection(() => ({ delay: 0.5 }));
  game.tap(room.list.find(({ partId }) => partId === chosen)!.node);
  // The answer to an ad.
  game.inside._G.sendMsg('TRY_PART', bought);
  game.run(4);
  const worn = avatar.getWearParts();
  expect([worn[PART_TYPE.hair], worn[PART_TYPE.wings]]).toEqual([chosen, bought]);
});

test("after an outfit with a lent dress the player's own dress is marked", async () => {
  const game = await Game.startToTitle();
  const { mgrPart } = game.registry;
  const usual = mgrPart.defaultParts[PART_TYPE.dress]!;
  const lent = allOf(game, PART_TYPE.dress).find(({ id }) => game.count(id) === 0)!.id;
  mgrPart.setWearPart(lent);
  const room = enter(game);
  room.openList(PART_TYPE.dress);
  expect(room.worn).toEqual([usual]);
});

test('for a client the doll takes off her lent dress and puts it on again without an ad', async () => {
  const game = await Game.startToTitle();
  const { mgrPart } = game.registry;
  const usual = mgrPart.defaultParts[PART_TYPE.dress]!;
  const lent = allOf(game, PART_TYPE.dress).find(({ id, costItem }) => costItem && game.count(id) === 0)!.id;
  mgrPart.setWearPart(lent);
  mgrPart.openPanelRoom(ROOM_TYPE.client);
  const room = new Room(game);
  room.openList(PART_TYPE.dress);
  room.scrollTo(({ partId }) => partId === lent);
  const { avatar } = game.view<{ avatar: RoleAvatar }>('PanelRoom');
  room.tapPart(lent);
  expect(avatar.getWearParts()[PART_TYPE.dress]).toBe(usual);
  room.tapPart(lent);
  expect(avatar.getWearParts()[PART_TYPE.dress]).toBe(lent);
});
