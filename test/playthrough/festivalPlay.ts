/** How a child gets ready for a festival. */
import { expect } from 'vitest';
import type { Game } from './Game';
import { press } from './presses';
import { handIn, Room } from './Room';
import { tapTwice } from './services';

/** The places of the list's cells. */
const CELLS = [
  [112, 680],
  [288, 680],
  [464, 832],
] as const;

/** Chooses a filling, a flavour and a shape. */
export function makeDumpling(game: Game) {
  for (const [x, y] of CELLS) {
    game.tap('PanelMakeZongZi/cc_buttonNext2');
    game.run(0.2);
    expect(game.find('PanelMakeZongZi/cc_buttonNext')).toBeNull();
    game.tapAt(x, y);
    game.run(0.6);
    game.tap('PanelMakeZongZi/cc_buttonNext');
    game.run(0.3);
  }
  game.waitFor('PanelSendZongZi');
}
/** Chooses the first friend as soon as all of them are there. */
export function chooseFriend(game: Game) {
  game.run(5);
  game.tapAt(90, 840);
  game.run(0.5);
}
/** Nothing can be given without choosing a friend. Afterwards the next dialog is open. */
export function giveAway(game: Game) {
  game.run(5);
  game.tap('PanelSendZongZi/cc_buttonNext');
  game.run(3);
  expect(game.find('PanelSendZongZi/cc_buttonOk')).toBeNull();
  chooseFriend(game);
  game.tap('PanelSendZongZi/cc_buttonNext');
  game.until(() => game.find('PanelSendZongZi/cc_buttonOk') !== null, 20);
  game.run(1);
}

/** Dresses the client of a festival's level, from her talk to the craft that follows. */
export function dressClient(game: Game, craft: 'PanelMakeZongZi' | 'PanelMakeGreetingCard') {
  game.until(() => game.panels.some((name) => name === 'PanelTalk' || name === 'PanelRoom'), 20);
  game.run(4);
  if (game.panels.includes('PanelTalk')) game.tap('PanelTalk/cc_buttonStart');
  const room = new Room(game);
  room.openList(0);
  room.tapPart(room.list[0]!.partId);
  handIn(game);
  game.waitFor(craft, 20);
  game.run(2);
}

/** The first entries of the lists of poses and of frames. */
const CARD_CELLS = { free: [100, 812], forAd: [246, 812] } as const;

/** Chooses a pose for an ad or a free one, then a frame, and gives the card to a friend. */
export function makeCard(game: Game, pose: keyof typeof CARD_CELLS) {
  const next = 'PanelMakeGreetingCard/cc_buttonNext';
  for (const [x, y] of [CARD_CELLS[pose], CARD_CELLS.free]) {
    expect(game.find(next)).toBeNull();
    game.tapAt(x, y);
    press(game, next);
    game.run(1);
  }
  game.waitFor('PanelSendGreetingCard', 20);
  chooseFriend(game);
  tapTwice(game, 'PanelSendGreetingCard/cc_buttonNext');
  // Who has the pet gets something else.
  game.until(() => game.panels.includes('PanelCollectOverPet') || game.panels.includes('PanelItemGet'), 20);
  game.run(1);
}
