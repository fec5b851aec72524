/** The short levels besides the clients' own: special, butterfly and candy box. */
import { expect, test } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { PartMap } from '../../src/contracts/shared';
import { ROOM_TYPE } from '../../src/contracts/shared';
import { NO_LEVEL, SAVED } from '../../src/room/saved';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { giveAway, makeCard, makeDumpling } from './festivalPlay';
import type { Game } from './Game';
import { press } from './presses';
import { handIn, Room } from './Room';
import { enterHub } from './services';

type Kind = 'bSpecial' | 'bPetTwd' | 'bCandyBox';

/** From the talk into the room, where the player puts on the first thing of each of the three tabs. */
function dressAfterTalk(game: Game, kind: Kind): Room {
  const room = enterAfterTalk(game, kind);
  expect(room.stars).toBeLessThan(4);
  for (const index of room.tabs.keys()) {
    room.openList(index);
    room.tapPart(room.list[0]!.partId);
  }
  return room;
}
function enterAfterTalk(game: Game, kind: Kind): Room {
  game.registry.mgrPanel.openPanel('PanelTalk', { [kind]: true });
  press(game, 'PanelTalk/cc_buttonStart');
  const room = new Room(game);
  expect(room.tabs).toHaveLength(3);
  return room;
}

/** The first level of each table starts with a talk. */
async function startWithFirstLevels() {
  const game = await enterHub();
  const { FileRecord } = game.inside;
  FileRecord.setData(SAVED.special_level_idx, 0);
  FileRecord.setData(SAVED.pet_twd_level_idx, 1);
  FileRecord.setData(SAVED.candy_box_level_idx, 1);
  game.registry.mgrSpecialLevel.onload();
  return game;
}

test("a special level is won with the player's own parts, and its client answers", async () => {
  const game = await startWithFirstLevels();
  const { db, mgrLevel } = game.registry;
  const tickets = game.count(CURRENCY.clientTicket);
  expect(dressAfterTalk(game, 'bSpecial').stars).toBe(4);
  handIn(game);
  press(game, 'PanelOver/cc_buttonOk');
  game.waitFor('PanelFriends', 20);
  expect(game.textOf('PanelFriends/cc_labelText')).toBe(db.get_spe_level_db(0)!.sucText);
  expect(game.inside.FileRecord.getData(SAVED.special_level_idx)).toBe(NO_LEVEL);
  // Should the same level be drawn again, the doll has still to be dressed.
  expect(Object.keys(game.saved)).not.toContain(`draft_look_${ROOM_TYPE.special}`);
  expect([game.count(CURRENCY.clientTicket), mgrLevel.getLastLevel()]).toEqual([tickets, 0]);
});

test('a seal that the player may break for a special level is still there after the page has closed', async () => {
  const game = await startWithFirstLevels();
  dressAfterTalk(game, 'bSpecial');
  handIn(game);
  press(game, 'PanelOver/cc_buttonOk');
  game.run(2);

  const later = await enterHub(game, 60);
  later.setCount(CURRENCY.diamond, 300);
  press(later, 'PanelUnlockStaveYGZ/cc_buttonBuyUnlock');
  expect(later.count('ygz_staves_chip')).toBe(1);
  later.playtest.close('PanelUnlockStaveYGZ');
  later.run(4);
  later.goTo(JUMP_PANEL.UNLOCK_STAVES_YGZ, 'PanelUnlockStaveYGZ');
  later.run(2);
  expect(later.find('PanelUnlockStaveYGZ/cc_buttonBuyUnlock')).toBeNull();
});

test.each([
  ['bPetTwd', SAVED.pet_twd_level_idx, 'PanelMakeGreetingCard', (game: Game) => makeCard(game, 'free')],
  [
    'bCandyBox',
    SAVED.candy_box_level_idx,
    'PanelMakeZongZi',
    (game: Game) => {
      makeDumpling(game);
      giveAway(game);
    },
  ],
] as const)(
  'a level of the kind %s ends with its gift, and closing the page does not lose the outfit',
  async (kind, key, craft, give) => {
    const game = await startWithFirstLevels();
    expect(dressAfterTalk(game, kind).stars).toBe(4);
    expect(game.inside.FileRecord.getData(key)).toBe(1);
    handIn(game);
    game.waitFor(craft, 20);

    const later = await enterHub(game, 60);
    expect(enterAfterTalk(later, kind).stars).toBe(4);
    handIn(later);
    later.waitFor(craft, 20);
    later.run(2);
    give(later);
    expect(later.inside.FileRecord.getData(key)).toBe(NO_LEVEL);
  },
);

/** What the doll wears on a screen. */
function worn(game: Game, panel: 'PanelRoom' | 'PanelPhoto'): PartMap {
  const view = game.view<{
    avatar?: RoleAvatar;
    shoot?: { avatar: RoleAvatar };
  }>(panel);
  return (view.avatar ?? view.shoot!.avatar).getWearParts();
}
/** Puts on a different part of each tab that has one, and returns these parts. */
function changeClothes(room: Room, before: PartMap): PartMap {
  const chosen = Object.fromEntries(
    room.tabs.flatMap((type, index) => {
      room.openList(index);
      const isOther = ({ partId, menu: { data } }: (typeof room.list)[0]) =>
        (data.owned || data.bTryStage) && partId !== before[type];
      const other = room.lookFor(isOther);
      if (!other) return [];
      const { partId } = other;
      room.tapPart(partId);
      return [[type, partId]];
    }),
  );
  expect(chosen).not.toEqual({});
  return chosen;
}

test.each(['bSpecial', 'bPetTwd', 'bCandyBox'] as const)(
  'reset in %s gives the client back her own clothes',
  async (kind) => {
    const game = await startWithFirstLevels();
    const room = enterAfterTalk(game, kind);
    const before = worn(game, 'PanelRoom');
    const chosen = changeClothes(room, before);
    expect(worn(game, 'PanelRoom')).toEqual({ ...before, ...chosen });
    game.tap('PanelRoom/cc_btnReset');
    game.run(2);
    expect(worn(game, 'PanelRoom')).toEqual(before);
  },
);

test('the client is photographed in all her clothes', async () => {
  const game = await startWithFirstLevels();
  const room = enterAfterTalk(game, 'bSpecial');
  changeClothes(room, worn(game, 'PanelRoom'));
  const finished = worn(game, 'PanelRoom');
  handIn(game);
  press(game, 'PanelOver/cc_buttonAdv');
  game.waitToTap('PanelPhoto/cc_buttonOk', 60);
  expect(worn(game, 'PanelPhoto')).toEqual(finished);
});
