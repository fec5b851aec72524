/** The errand that every player runs again and again. */
import { expect } from 'vitest';
import type { PartType } from '../../src/contracts/rows';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { Room } from './Room';

export function closeRewards(game: Game) {
  while (game.panels.includes('PanelItemGet')) {
    game.tap('PanelItemGet/cc_buttonClose');
    game.run(1);
  }
}

/** After each client a princess offers a gem, until the player has all six. */
export function declineGem(game: Game) {
  game.waitFor('PanelUnlockJgz');
  game.run(1);
  game.tap('PanelUnlockJgz/cc_buttonClose');
  game.run(1);
}

/** From the phone into the makeup room, through the client's talk if she has one. */
export function acceptClient(game: Game): Room {
  const { db, mgrLevel } = game.registry;
  game.tap('PanelPhone/cc_buttonYes');
  if (db.get_level_db(mgrLevel.getLastLevel())?.talkId) {
    game.waitFor('PanelTalk');
    game.run(3);
    game.tap('PanelTalk/cc_buttonStart');
  }
  return new Room(game);
}

/** She puts on what has the signs of the wish, until there are four stars. */
export function dressForClient(game: Game, room: Room) {
  const { db, mgrLevel } = game.registry;
  const client = db.get_level_db(mgrLevel.getLastLevel())!;
  const isWished = (sign?: number) => sign !== undefined && [client.tag1, client.tag2].includes(sign);
  for (let type = 0 as PartType; room.stars < 4; type += 1) {
    room.openList(type);
    const fits = room.list.find(
      ({ menu, partDb }) =>
        (menu.data.owned || menu.data.bTryStage) && isWished(partDb!.num0) && isWished(partDb!.num1),
    );
    if (fits && !room.worn.includes(fits.partId)) room.tapPart(fits.partId);
  }
}

/** From the hub, by the phone, and back. */
export function helpClient(game: Game) {
  const { db, mgrLevel } = game.registry;
  const client = db.get_level_db(mgrLevel.getLastLevel())!;
  const tickets = game.count(CURRENCY.clientTicket);
  const owned = game.count(client.itemId!);

  game.tap('PanelMain/cc_buttonEntrust');
  game.waitFor('PanelPhone');
  expect(game.textOf('PanelPhone/cc_weiTuoCount')).toBe(`${tickets}`);
  dressForClient(game, acceptClient(game));

  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelOver');
  expect([game.count(CURRENCY.clientTicket), game.count(client.itemId!)]).toEqual([tickets, owned]);
  game.tap('PanelOver/cc_buttonOk');
  game.waitFor('PanelItemGet');
  expect([game.count(CURRENCY.clientTicket), game.count(client.itemId!)]).toEqual([
    tickets - 1,
    owned + client.itemCount!,
  ]);
  closeRewards(game);
  declineGem(game);
  game.run(3);
  game.tap('PanelFriends/cc_buttonOk');
  game.waitFor('PanelPhone');
  game.tap('PanelPhone/cc_buttonClose');
  game.waitFor('PanelMain');
  // The buttons slide in.
  game.run(3);
}
