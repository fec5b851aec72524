/**
 * A child does whatever comes to her mind in the makeup room. After each move, the list must mark exactly what the doll
 * wears, and ask neither an ad nor a price for it. When she turns back and comes again, the doll must look the same.
 * `WILD_SEEDS=10` lets ten children play.
 */
import { expect, test } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import { ROOM_TYPE } from '../../src/contracts/shared';
import { CURRENCY, WEAR_KIND } from '../../src/tables/items';
import { pick, seededRandom } from '../seededRandom';
import { press } from './presses';
import { Room } from './Room';
import { clearRewards, enterHub } from './services';
import { SEEDS } from './wildTaps';

const MOVES = 50;
/** The player has every fifth part. */
const SHARE = 5;
const BUY = 'PanelRoomPartBuyDialog';
const OFFER = 'PanelFreeTryPart';

const cases = SEEDS.flatMap((seed) => [ROOM_TYPE.free, ROOM_TYPE.client].map((type) => [type, seed] as const));
test.each(cases)('the list of room %i tells what the doll wears, seed %i', async (type, seed) => {
  const game = await enterHub();
  game.frameMs = 50;
  game.inside.takeLotterySuits();
  const { db, mgrPart } = game.registry;
  const parts = Object.values(db.get_item_db_map()).filter(({ subType, gid }) => subType === WEAR_KIND.part && gid);
  for (const [index, { id }] of parts.entries()) if (index % SHARE === 0) game.give(id, 1);
  for (const money of [CURRENCY.coin, CURRENCY.diamond]) game.setCount(money, 100_000);
  // Some of what she wears is lent to her.
  const random = seededRandom(seed);
  const lent = Array.from({ length: SHARE }, () => pick(parts, random)!.id);
  for (const partId of lent) mgrPart.setWearPart(partId);

  const enter = () => {
    mgrPart.openPanelRoom(type);
    const room = new Room(game);
    const { avatar } = game.view<{ avatar: RoleAvatar }>('PanelRoom');
    return { room, avatar };
  };
  const { room, avatar } = enter();
  const lookThrough = (list: number) => {
    room.openList(list);
    room.lookFor(({ used }) => used.visible);
  };
  const moves: Record<string, () => void> = {
    'looks for what she wears': () => lookThrough(Math.floor(random() * room.listCount)),
    'taps a part': () => {
      game.tap(pick(room.list, random)!.node);
      game.run(1.5);
      if (game.panels.includes(BUY)) press(game, `${BUY}/cc_buttonYes`);
      clearRewards(game);
      if (game.panels.includes(OFFER)) press(game, `${OFFER}/cc_buttonCancel`);
    },
    'wins a part': () => game.give(pick(parts, random)!.id, 1),
    'gets what was lent to her': () => game.give(pick(lent, random)!, 1),
    'resets her look': () => game.find('PanelRoom/cc_btnReset') && game.tap('PanelRoom/cc_btnReset'),
  };
  const done: string[] = [];
  const check = (move: string) => {
    done.push(move);
    game.run(1);
    expect(game.panels.at(-1)).toBe('PanelRoom');
    const worn = Object.values(avatar.getWearParts());
    const wrong = room.list.filter(({ partId, used, lock, cost, adv }) => {
      const isWorn = worn.includes(partId);
      return used.visible !== isWorn || (isWorn && (lock.visible || cost.visible || adv.visible));
    });
    const wrongIds = wrong.map(({ partId }) => partId);
    expect(wrongIds, done.slice(-5).join(', ')).toEqual([]);
  };

  for (let list = 0; list < room.listCount; list++) {
    lookThrough(list);
    check(`opens list ${list}`);
  }
  for (let move = 0; move < MOVES; move++) {
    const name = random() < 0.5 ? 'taps a part' : pick(Object.keys(moves), random)!;
    moves[name]!();
    check(name);
  }

  const left = avatar.getWearParts();
  game.tap('PanelRoom/cc_btnBack');
  game.waitFor('PanelMain', 20);
  expect(enter().avatar.getWearParts()).toEqual(left);
});
