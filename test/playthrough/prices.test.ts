/**
 * What a button takes is what it shows. A rich player presses every button of every screen: money that goes must stand
 * on the button or in the question that it asks, an ad must carry its mark, and nobody loses several tickets unawares.
 */
import { expect, test } from 'vitest';
import type { Sprite } from '../../src/platform';
import type { AnyPanel } from '../../src/start/Sample';
import { CURRENCY } from '../../src/tables/items';
import { todaysShare } from '../today';
import { closeScreens } from './atHome';
import { holdAds } from './channel';
import type { Game } from './Game';
import { panelsOverHub } from './onHub';
import { shownBelow, wordsOn } from './onScreen';
import { enterHub } from './services';

/** Each screen has its turn once in this many days. */
const DAYS = 15;
/** How many entries of a list she tries. */
const ENTRIES = 3;
const PURSE = 50_000;
const MONEY: readonly string[] = [CURRENCY.coin, CURRENCY.diamond, CURRENCY.crystal];
const TICKETS = [CURRENCY.clientTicket, CURRENCY.likeTicket, CURRENCY.duelTicket];
const AD_MARK = /video|art_adv/;
/** These questions say in words what a yes costs. */
const QUESTIONS: Readonly<Partial<Record<string, string>>> = {
  PanelDialog: 'cc_buttonYes',
  PanelRoomPartBuyDialog: 'cc_buttonYes',
  PanelAdvCostDialog: 'cc_buttonCost',
};

const PAYS = /Buy|Cost|Ad/;
const WAY_OUT = /close|back$/i;

const numbersOn = (nodes: readonly Sprite[]) => nodes.flatMap(wordsOn).flatMap((text) => text.match(/\d+/g) ?? []);
/** The mark may stand beside the button, on the same card. */
const hasAdMark = (node: Sprite) =>
  [node, node.parent ?? node].flatMap(shownBelow).some(({ texture }) => AD_MARK.test(texture?.url ?? ''));

interface Payment {
  readonly id: string;
  readonly count: number;
}
let running: { readonly game: Game; readonly ads: ReturnType<typeof holdAds>; readonly paid: Payment[] } | null = null;

async function start() {
  const game = await enterHub();
  game.frameMs = 100;
  const { mgrAdv } = game.registry;
  // This offer comes by itself, over whatever she looks at.
  mgrAdv.checkActive = mgrAdv.getActive = (point) => point !== 'part_lottery';
  const { mItem } = game.inside.models;
  const paid: Payment[] = [];
  const take = mItem.subItem.bind(mItem);
  mItem.subItem = (id, count, reason) => {
    const isPaid = take(id, count, reason);
    // A new level takes experience.
    if (isPaid && count > 0 && id !== CURRENCY.experience) paid.push({ id, count });
    return isPaid;
  };
  return { game, ads: holdAds(game), paid };
}
async function visit(panel: AnyPanel) {
  if (running && !closeScreens(running.game, running.ads)) running = null;
  running ??= await start();
  const { game, paid } = running;
  for (const id of [...MONEY, ...TICKETS]) game.setCount(id, PURSE);
  game.openSample(panel);
  game.run(1.5);
  paid.length = 0;
  return running;
}

/** The next button that she has not tried there: first one that may cost something, which perhaps shows only now. */
function nextButton(game: Game, panel: AnyPanel, tried: Set<string>) {
  const entries = new Map<string, number>();
  const open = game.targets
    .filter(({ path, node }) => path.startsWith(`${panel}/`) && !WAY_OUT.test(node.name))
    .map(({ path, node, place }) => {
      const entry = entries.get(path) ?? 0;
      entries.set(path, entry + 1);
      return { name: `${path} ${entry}`, node, place, entry };
    })
    .filter(({ name, entry }) => entry < ENTRIES && !tried.has(name));
  const next = open.find(({ node }) => PAYS.test(node.name)) ?? open[0];
  if (next) tried.add(next.name);
  return next;
}

running = await start();
const panels = panelsOverHub(running.game).sort();
test.each(todaysShare(panels, DAYS))('%s', async (panel) => {
  let { game, ads, paid } = await visit(panel);
  const wrong: unknown[] = [];
  const tried = new Set<string>();
  for (let target = nextButton(game, panel, tried); target; target = nextButton(game, panel, tried)) {
    const shown = numbersOn([target.node]);
    // Chips and the like are counted beside the button.
    const onScreen = numbersOn([game.find(panel)!]);
    const isMarked = hasAdMark(target.node);
    game.tapAt(target.place.x, target.place.y);
    game.run(1.2);
    const question = game.panels.at(-1)!;
    const yes = QUESTIONS[question];
    const isWaiting = question !== panel && paid.length === 0 && ads.count === 0;
    if (yes && isWaiting && game.playtest.canTap(`${question}/${yes}`)) {
      shown.push(...numbersOn([game.find(question)!]));
      game.tap(`${question}/${yes}`);
      game.run(1.2);
    }
    for (const { id, count } of paid) {
      const isTold = count === 1 || (MONEY.includes(id) ? shown : onScreen).includes(`${count}`);
      if (!isTold) wrong.push([target.name, 'takes', id, count, 'shows', ...shown]);
    }
    if (ads.count > 0 && !isMarked && !yes) wrong.push([target.name, 'plays an ad without a mark']);
    if (paid.length > 0 || ads.count > 0 || game.panels.at(-1) !== panel) ({ game, ads, paid } = await visit(panel));
  }
  expect(wrong).toEqual([]);
});
