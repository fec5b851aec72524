/** How a child does the nails of a customer. */
import { expect } from 'vitest';
import { nailPlaces, ringPlaces } from '../../content/manicure/hand';
import type { PanelManicureShopSelect } from '../../src/features/craft/manicure/stage/PanelManicureShopSelect';
import type { Sprite, XY } from '../../src/platform';
import type { Game } from './Game';
import { press, tapIn } from './presses';
import { tapTwice } from './services';

export const SHOP = 'PanelManicureShop';
export const STAGE = 'PanelManicureShopSelect';
/** Parts that `doNails` puts on. */
export const PATTERN = 3001;
export const BRACELET = 7002;
const CARD = { width: 126, middle: 66 };
/** Where the finger is, seen from the wet tip of a brush, and from any other thing that it holds. */
const BELOW = { brush: { x: 32, y: 35 }, thing: { x: 0, y: 70 } };
/** Some players aim with the finger itself. */
const ON_IT = { x: 0, y: 0 };

const onHand = (hand: Sprite, { x, y }: XY, away = ON_IT) => {
  const place = hand.localToGlobal({ x, y });
  return { x: place.x + away.x, y: place.y + away.y };
};

/** Takes the thing from its dish and moves it through the points. */
function carry(game: Game, panel: string, points: readonly XY[]) {
  const start = game.placeOf(game.find(`${panel}/cc_imageIcon`)!)!;
  game.drag([start, ...points, points.at(-1)!]);
  game.run(1);
}
/** All customers of the shop are served, and others who wait for their place. */
export function emptyShop({ registry: { mgrManicure } }: Game) {
  const next = () => Object.values(mgrManicure.getShopStageIds()).find((stageId) => stageId !== null);
  for (let customer = next(); customer; customer = next()) mgrManicure.finishShopStage(customer);
}
export function pickCard(game: Game, index: number) {
  tapIn(game, `${STAGE}/cc_scrollView`, { x: CARD.middle + CARD.width * index, y: CARD.middle });
  game.run(0.6);
}
/** Chooses a part that is further along in the list. */
function pickPart(game: Game, partId: number) {
  const panel = game.view<PanelManicureShopSelect>(STAGE);
  const parts: readonly { readonly id: number }[] = Reflect.get(panel, 'partDatas');
  const place = parts.findIndex(({ id }) => id === partId);
  panel.scrollView.centerTo(place);
  game.run(0.1);
  game.tap(panel.scrollView.getItem(place)!.nodeBox);
  game.run(0.6);
}
/** Paints all nails with one stroke. Returns the hand. */
function paintAll(game: Game, panel: string, brush: XY) {
  const hand = game.find(`${panel}/cc_nodeAvatar`)!;
  const stroke = nailPlaces.map((nail) => onHand(hand, nail, brush));
  carry(game, panel, stroke);
  return hand;
}
/** Paints the nails of the customer on the stage. */
export const paintNails = (game: Game) => paintAll(game, STAGE, BELOW.brush);

/** Paints what a visitor has wished for, and puts on her two other things. */
export function paintVisitor(game: Game) {
  const visit = 'PanelManicure';
  game.waitFor(visit, 30);
  game.run(2);
  const hand = paintAll(game, visit, ON_IT);
  for (let thing = 0; thing < 2; thing++) carry(game, visit, [onHand(hand, { x: 0, y: 0 })]);
}

/** Gives the customer on the stage all kinds of decoration, step by step, and lets her go. */
export function doNails(game: Game) {
  game.waitFor(STAGE);
  game.run(3);
  const hand = game.find(`${STAGE}/cc_nodeAvatar`)!;
  const next = () => {
    press(game, `${STAGE}/cc_buttonNext`);
    game.run(1);
  };

  pickCard(game, 2);
  next();
  // One stroke over all nails is enough; before it, no button leads on.
  pickCard(game, 0);
  expect(game.find(`${STAGE}/cc_buttonNext`)).toBeNull();
  paintNails(game);
  next();
  // Stickers and jewels go onto one nail each.
  for (const card of [1, 2]) {
    pickCard(game, card);
    for (const nail of nailPlaces.slice(0, 3)) carry(game, STAGE, [onHand(hand, nail, BELOW.thing)]);
    if (card === 1) {
      pickPart(game, PATTERN);
      carry(game, STAGE, [onHand(hand, nailPlaces[4]!)]);
    }
    next();
  }
  pickCard(game, 0);
  carry(game, STAGE, [onHand(hand, ringPlaces[3]!)]);
  next();
  pickCard(game, 1);
  carry(game, STAGE, [onHand(hand, { x: 0, y: -150 })]);
  pickPart(game, BRACELET);
  carry(game, STAGE, [onHand(hand, { x: 0, y: -200 })]);
  tapTwice(game, `${STAGE}/cc_buttonSubmit`);
  game.until(() => !game.panels.includes(STAGE));
}
