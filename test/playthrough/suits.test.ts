/** The page of a suit: from the hub to each part, to its purchase, and to the reward of the complete suit. */
import { expect, test } from 'vitest';
import type { PanelSuitDetail } from '../../src/avatar/suits/detail/PanelSuitDetail';
import type { PartId } from '../../src/contracts/rows';
import { DAY } from '../../src/core/tools/seconds';
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press, tapEntry } from './presses';
import { clearRewards, declineLottery, enterHub, giveParts, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const LIST = 'PanelSuitType';
const PAGE = 'PanelSuitDetail';
const GO = `${PAGE}/cc_buttonGo`;
const BUY = `${PAGE}/cc_buttonBuy`;
const AD = `${PAGE}/cc_buttonAd`;
const STATUS = `${PAGE}/cc_labelTipSuit`;

/** The swan's suit: its dress is the first client's gift, and everything else has a price. */
const SWAN = '15';
const SWAN_DRESS = '12015';
const FREE_DRESS = '12018';
/** Comes with the chips of a princess. */
const CHIP_GIFT = '18067';

function openFromHub(game: Game) {
  game.tap('PanelMain/cc_buttonSuit');
  game.waitFor('PanelCollectMain', 20);
  openFromCollection(game);
}
function openFromCollection(game: Game) {
  game.tap('PanelCollectMain/cc_buttonSuit');
  game.waitFor(LIST, 20);
  const scroll = game.find(`${LIST}/cc_scrollView`)!;
  game.tap(scroll.children[0]!.children[0]!);
  game.waitFor(PAGE, 20);
  declineLottery(game);
}
function openSuit(game: Game, suitIdOrParts: string | PartId[]) {
  game.openPanel(PAGE, { suitIdOrParts });
  declineLottery(game);
}
const partsOf = (game: Game, suitId: string) => game.registry.db.get_suit_db(suitId)!.parts;
const nameOf = (game: Game, partId: PartId) => game.registry.db.get_item_db(partId)!.name;

const cells = (game: Game) => entriesOf(game, `${PAGE}/cc_reuseScrollParts`);
function choose(game: Game, partId: PartId, suitId = SWAN) {
  const index = partsOf(game, suitId).indexOf(partId);
  tapEntry(game, page(game).reuseScrollParts, index);
  expect(game.textOf(`${PAGE}/cc_labelPartName`)).toBe(nameOf(game, partId));
}
const page = (game: Game) => game.view<PanelSuitDetail>(PAGE);
const buttons = (game: Game) => [GO, BUY, AD, STATUS].filter((path) => game.find(path));

test('from the hub the player turns the doll, looks at each part, and goes back to the list', async () => {
  const game = await enterHub();
  openFromHub(game);
  expect(game.panels).toEqual(['PanelMain', PAGE]);
  const { camera, scene3DBack } = page(game);

  const suits = Object.values(game.registry.db.get_suit_db_map());
  const suit = suits.find(({ name }) => name === game.textOf(`${PAGE}/cc_labelSuitName`))!;
  expect(cells(game)).toHaveLength(suit.parts.length);
  const distances = suit.parts.map((partId) => {
    choose(game, partId, suit.id);
    game.run(2);
    return Math.round(camera.transform.position.z);
  });
  expect(Math.max(...distances)).toBe(6);
  expect(Math.min(...distances)).toBeLessThan(4);

  const doll = scene3DBack.root.children.find((node) => 'curBodyAnim' in node)!;
  const turns: number[] = [];
  const look = () => turns.push(Math.round(doll.transform.localRotationEulerY)) > 0;
  game.drag(
    [200, 265, 330, 330].map((x) => ({ x, y: 600 })),
    look,
  );
  expect(turns).toEqual([0, 90, 180]);

  game.tap(`${PAGE}/cc_buttonClose`);
  game.waitFor(LIST, 20);
  expect(game.panels).toEqual(['PanelMain', LIST]);
});

test('after a visit to the character who brings a part, the next suit replaces the old page', async () => {
  const game = await enterHub();
  openSuit(game, [CHIP_GIFT]);
  game.tap(GO);
  press(game, 'PanelCollectRoleDetail/cc_buttonClose');
  game.waitFor('PanelCollectMain', 20);
  game.run(1);
  openFromCollection(game);
  expect(game.panels).toEqual(['PanelMain', PAGE]);
  expect(cells(game).length).toBeGreaterThan(1);
  game.tap(`${PAGE}/cc_buttonClose`);
  game.waitFor(LIST, 20);
  expect(game.panels).toEqual(['PanelMain', LIST]);
});

test('a part is paid for once, and is still there the next day', async () => {
  const game = await enterHub();
  const shoes = partsOf(game, SWAN).find((partId) => partId.startsWith('13'))!;
  const { costItem, costCount } = game.registry.db.get_item_db(shoes)!;
  openSuit(game, SWAN);
  choose(game, shoes);
  expect(buttons(game)).toEqual([BUY]);

  game.setCount(costItem!, 0);
  game.tap(BUY);
  game.waitFor('PanelCoinGift');
  expect(game.count(shoes)).toBe(0);
  game.tap('PanelCoinGift/cc_buttonClose');
  game.run(2);

  game.give(costItem!, costCount! * 3);
  tapTwice(game, BUY);
  expect(clearRewards(game)).toHaveLength(1);
  expect([game.count(shoes), game.count(costItem!)]).toEqual([1, costCount! * 2]);
  choose(game, shoes);
  expect(buttons(game)).toEqual([STATUS]);

  const nextDay = await enterHub(game, DAY);
  openSuit(nextDay, SWAN);
  choose(nextDay, shoes);
  expect([nextDay.count(shoes), ...buttons(nextDay)]).toEqual([1, STATUS]);
});

test('an ad gives its part once', async () => {
  const game = await enterHub();
  const gained = watchPurse(game);
  openSuit(game, [FREE_DRESS]);
  expect(buttons(game)).toEqual([AD]);
  tapTwice(game, AD);
  expect(clearRewards(game)).toHaveLength(1);
  expect([game.count(FREE_DRESS), gained(), ...buttons(game)]).toEqual([1, { coins: 0, diamonds: 0 }, STATUS]);
});

test.each([
  { suitId: SWAN, place: 'a client', panels: ['PanelPhone'] },
  { suitId: '9', place: 'the eggs of the school', panels: ['PanelClassRoom', 'PanelClassColorEggs'] },
] as const)('Go leads to $place, who gives the dress of suit $suitId', async ({ suitId, panels }) => {
  const game = await enterHub();
  openSuit(game, suitId);
  game.tap(GO);
  game.waitFor(panels.at(-1)!, 40);
  expect(game.panels).toEqual(panels);
});

test('the red dot shows that the reward of a complete suit is waiting', async () => {
  const game = await enterHub();
  openSuit(game, SWAN);
  expect(game.find(`${PAGE}/cc_buttonAward/tip`)).toBeNull();
  giveParts(game, partsOf(game, SWAN));
  const all = partsOf(game, SWAN).length;
  expect(game.textOf(`${PAGE}/cc_labelSuitTitle`)).toBe(`${all}/${all}`);
  expect(game.find(`${PAGE}/cc_buttonAward/tip`)).not.toBeNull();

  const gained = watchPurse(game);
  game.tap(`${PAGE}/cc_buttonAward`);
  press(game, 'PanelSuitAward/cc_buttonClose');
  clearRewards(game);
  expect(gained().diamonds).toBe(game.registry.db.get_suit_db(SWAN)!.diamondCount);
  expect(game.find(`${PAGE}/cc_buttonAward/tip`)).toBeNull();
  expect(game.find(`${PAGE}/cc_spriteRewarded`)).not.toBeNull();
  game.tap(`${PAGE}/cc_buttonAward`);
  game.run(1);
  expect(game.panels.at(-1)).toBe(PAGE);
});

test('the arrows turn through the suits that the page was opened with', async () => {
  const game = await enterHub();
  const suitIds = ['15', '7', '20'];
  game.openPanel(PAGE, { suitIds });
  declineLottery(game);
  const seen = ['cc_buttonNext1', 'cc_buttonNext1', 'cc_buttonNext1', 'cc_buttonPre1'].map((arrow) => {
    game.tap(`${PAGE}/${arrow}`);
    game.run(1);
    return game.textOf(`${PAGE}/cc_labelSuitName`);
  });
  const names = suitIds.map((suitId) => game.registry.db.get_suit_db(suitId)!.name);
  expect(seen).toEqual([names[1], names[2], names[0], names[2]]);
});

test('an outfit that is not a suit has no reward and no neighbours', async () => {
  const game = await enterHub();
  openSuit(game, ['11001', SWAN_DRESS, '1001', '13001']);
  expect(cells(game)).toHaveLength(3);
  expect(game.textOf(`${PAGE}/cc_labelPartName`)).toBe(nameOf(game, SWAN_DRESS));
  for (const node of ['cc_labelSuitName', 'cc_buttonAward', 'cc_buttonPre1', 'cc_buttonNext1']) {
    expect(game.find(`${PAGE}/${node}`), node).toBeNull();
  }
});

wildTaps(PAGE);
