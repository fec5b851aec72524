/** The errand that every player does again and again. */
import { expect } from 'vitest';
import { ROOM_TYPE } from '../../src/contracts/shared';
import { CURRENCY } from '../../src/tables/items';
import type { DressLevelRow } from '../../src/tables/levels';
import type { Game } from './Game';
import { Room } from './Room';
import { clearRewards } from './services';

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

function dressForClient(game: Game, room: Room) {
  const { db, mgrLevel } = game.registry;
  dressForWish(game, room, db.get_level_db(mgrLevel.getLastLevel())!);
}
/** Puts on the parts that suit a wish best, until the client would be pleased. */
export function dressForWish(game: Game, room: Room, { tag1, tag2 }: Pick<DressLevelRow, 'tag1' | 'tag2'>) {
  // What the score bar shows for each part. Signs alone would mislead: more stars can be worth more than a second sign.
  const worthOf = ({ partDb }: Room['list'][number]) =>
    [tag1, tag2].reduce((sum, tag) => sum + (partDb?.it?.[tag - 1] ?? 0), 0);
  // After the first visit the player can finish only after choosing a part, even if the client is already pleased.
  const isDone = () => room.stars === 4 && game.find('PanelRoom/cc_btnOk') !== null;
  for (let list = 0; list < room.listCount && !isDone(); list++) {
    room.openList(list);
    const best = room.favourite(worthOf);
    const entry = room.lookFor(({ partId }) => partId === best);
    if (entry && !entry.used.visible) room.tapPart(entry.partId);
  }
}

/** Dresses the doll in the room, and takes the client's answer. */
export function finishClient(game: Game, room: Room) {
  dressForClient(game, room);
  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelOver');
  game.tap('PanelOver/cc_buttonOk');
  game.run(2);
}

/** From the client's reward back to the hub. */
export function leaveClient(game: Game) {
  clearRewards(game);
  declineGem(game);
  game.run(3);
  game.tap('PanelFriends/cc_buttonOk');
  game.waitFor('PanelPhone');
  game.tap('PanelPhone/cc_buttonClose');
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
    // The player keeps only one of each garment.
    db.get_item_db(client.itemId)?.autoSell ? 1 : owned + client.itemCount!,
  ]);
  // The last client comes again and again, and each time the doll has to be dressed anew.
  expect(Object.keys(game.saved)).not.toContain(`draft_look_${ROOM_TYPE.client}`);
  leaveClient(game);
  game.waitFor('PanelMain');
  // The buttons slide in.
  game.run(3);
}
