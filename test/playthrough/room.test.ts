/** The makeup room: a child dresses the doll for herself, and for a client. */
import { expect, test } from 'vitest';
import type { RoomType } from '../../src/contracts/faces/avatar';
import type { PanelRoom } from '../../src/room/PanelRoom';
import { Game } from './Game';

const HAIR = 8;
const TICKET = '1010';

async function start(earlier?: Game) {
  const game = await Game.start(earlier);
  game.until(() => game.panels.includes('PanelSplash'), 30);
  return game;
}
function enter(game: Game, type: RoomType) {
  const { mgrPanel, mgrPart } = game.registry;
  mgrPart.openPanelRoom(type);
  game.until(() => game.panels.includes('PanelRoom'));
  game.run(3);
  const room = mgrPanel.findPanel(mgrPanel.getPanelClass('PanelRoom')) as unknown as PanelRoom;
  const { scrollMenu, scrollPart } = room;
  scrollMenu.centerTo(HAIR);
  game.run(0.1);
  game.tap(scrollMenu.getItem(HAIR)!.node);
  game.run(1);
  return {
    tapPart(partId: string) {
      scrollPart.foreachItems((item) => {
        if (item?.partId === partId) game.tap(item.node);
      });
      game.run(1);
    },
    /** What the list shows as worn. */
    get marked() {
      const worn: string[] = [];
      scrollPart.foreachItems((item) => {
        if (item?.enable && item.used.visible) worn.push(item.partId);
      });
      return worn;
    },
  };
}

/** She wears the first one. */
function allHair({ registry }: Game) {
  const rows = Object.values(registry.db.get_item_db_map()).filter(({ gid }) => gid === HAIR);
  return rows.toSorted((one, other) => Number(one.id) - Number(other.id));
}

test('she dresses as she likes, and still wears it when the player comes back', { timeout: 60_000 }, async () => {
  const game = await start();
  const { BaseFacade, mgrPart } = game.registry;
  const [usual, other] = allHair(game).map(({ id }) => id) as [string, string];
  BaseFacade.mItem.addItem(other, 1);
  const room = enter(game, 0);
  expect(room.marked).toEqual([usual]);
  room.tapPart(other);
  expect(room.marked).toEqual([other]);
  // Off again: what she usually wears comes back. That cannot be taken off.
  room.tapPart(other);
  expect(room.marked).toEqual([usual]);
  room.tapPart(usual);
  expect(room.marked).toEqual([usual]);
  room.tapPart(other);
  expect(mgrPart.partsWear[HAIR]).toBe(usual);

  game.tap('PanelRoom/cc_btnOk');
  game.until(() => game.panels.includes('PanelDialog'));
  game.run(1);
  game.tap('PanelDialog/cc_buttonYes');
  game.until(() => game.panels.includes('PanelRoomResult'));
  expect(game.panels).not.toContain('PanelRoom');
  expect((await start(game)).registry.mgrPart.partsWear[HAIR]).toBe(other);
});

test('a part that was only lent stays on her when the player gets it', { timeout: 60_000 }, async () => {
  const game = await start();
  const room = enter(game, 0);
  // Most of the list cannot be seen.
  for (const { id } of allHair(game)
    .slice(1)
    .filter((_, index) => index % 9 === 0)) {
    game.registry._G.sendMsg('TRY_PART', id);
    game.run(0.5);
    expect(room.marked).toEqual([id]);
    game.registry.BaseFacade.mItem.addItem(id, 1);
    game.run(0.5);
    expect(room.marked).toEqual([id]);
  }
});

test('for a client the look is scored, and costs its ticket only after the result', { timeout: 60_000 }, async () => {
  const game = await start();
  const { mgrAlert, mgrLevel, mgrPart } = game.registry;
  const lent = allHair(game).find(({ stageFreeIds }) => stageFreeIds?.includes(0))!.id;
  const room = enter(game, 1);
  room.tapPart(lent);
  expect(room.marked).toEqual([lent]);

  const tickets = game.count(TICKET);
  let goOn: ((hasBonus: boolean) => void) | undefined;
  mgrAlert.openPanelLoading = (_: unknown, context?: unknown) => {
    goOn = (context as { fOnClick: typeof goOn }).fOnClick;
  };
  game.tap('PanelRoom/cc_btnOk');
  expect([game.count(TICKET), mgrLevel.getLastLevel()]).toEqual([tickets, 0]);
  goOn?.(true);
  expect([game.count(TICKET), mgrLevel.getLastLevel()]).toEqual([tickets - 1, 1]);
  const { suc, totalScore, weight } = mgrPart.partScoreResult;
  expect([suc, totalScore >= weight.score, mgrPart.partsLevel[HAIR]]).toEqual([true, true, lent]);
});
