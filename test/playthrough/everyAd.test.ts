/**
 * Every ad, on every screen. The channel does not report how an ad ended until the player has asked once more, has
 * bought the same, looks at something else, is asked a question, has left, or is back. Then the ad was watched, or it
 * has failed. Some are watched after the channel has reported their failure. Nothing may be lost without a message, no
 * question may stay open for something that is already paid, no button may take a price for nothing, and nothing may
 * interrupt what the player does by then. When she is back, she gets what she has watched the ad for, and no button
 * offers another ad for it. If she has waited in vain and asked again, each of the two ads gives something.
 */
import { expect, test } from 'vitest';
import { namesOf } from '../../content/pipeline/namesOf';
import { DAY } from '../../src/core/tools/seconds';
import { SAVED } from '../../src/services/saved';
import type { AnyPanel } from '../../src/start/Sample';
import { CURRENCY, ITEM_TYPE } from '../../src/tables/items';
import { hasTurn, TODAY, todaysShare } from '../today';
import { closeScreens, isInFront } from './atHome';
import { holdAds, offerVideos } from './channel';
import type { Game } from './Game';
import { panelsOverHub } from './onHub';
import { enterHub, giveMostChips, watchTips } from './services';

/** Each screen is tested once in this many days. */
const DAYS = 20;

const FRAME_MS = 100;
const DIAMONDS = 10_000;
/** The questions that lead to an ad, with the buttons that play it. */
const QUESTIONS = {
  PanelAdvDialog: 'cc_buttonYes',
  PanelAdvDialog1: 'cc_buttonYes',
  PanelAdvCostDialog: 'cc_buttonAdv',
  PanelAdvAndOtherDialog: 'cc_buttonAdv',
};
const PRICE = 'PanelAdvCostDialog/cc_buttonCost';
/** Any question that has nothing to do with the ad. */
const QUESTION: AnyPanel = 'PanelDialog';
/** What the player looks at in the meantime. */
const ELSE: AnyPanel = 'PanelSuitType';
/** These have nothing to do with the ad, and wait for their turn. */
const OTHERS = /^Panel(FreeTryPart|RoleLvup\w*)$/;
/** How many half seconds a screen has to become complete. Some buttons work only when everything has stopped moving. */
const MOST_HALVES = 20;
/** The samples of these screens would play on until no ad is offered any more. */
const PLAY_ON: readonly AnyPanel[] = ['PanelPvpOver', 'PanelRoleTest'];
/** Who pays here runs on, or learns who took the key, and that is not saved. */
const NOT_SAVED = /Revive$|^PanelGameFindRoleResult$/;
/** What an ad gives here is only lent, and that is not saved either. */
const LENDERS: readonly AnyPanel[] = ['PanelDressUpSwitchRole', 'PanelSuitSelect'];
/** Here an ad changes only what the open screen shows, at least when its rewards have run out. */
const SHOWN = /^Panel(AnsweringGameStage|GameFindRoleResult|LotteryTitle|Order)$/;
/** What the record says about the ad itself, and about the time. */
const NOISE = ['__age__', '__time__', '__device__', 'KEY_ADV_DATA', 'RECORD_ANNIVERSARY'];
/** The player's things, by their ids, and the types of those that nobody needs twice. */
const ITEMS = 'items_data';
const ONCE: readonly unknown[] = [ITEM_TYPE.house, ITEM_TYPE.wear];
/** These count whatever the player does, also ads that give nothing. */
const COUNTERS = ['s_goal_data', 'quest_data', 'switch_data'];
/** After this many seconds without an answer, an ad counts as failed. */
const PATIENCE = 121;
/** Some screens draw what they offer. A difference from one visit to the next counts if it comes this many times. */
const TIMES = 5;
/** How many taps the player needs at most to close everything that is shown. */
const MOST_TAPS = 12;

/** A button that leads to an ad, and one beside it that costs diamonds. */
interface Offer {
  readonly panel: AnyPanel;
  readonly button: string;
  readonly price: string | undefined;
}

/** One game is used for screen after screen, as long as the player comes home from each. */
let running: { readonly game: Game; readonly ads: ReturnType<typeof holdAds>; readonly tips: string[] } | null = null;

async function start() {
  const game = await enterHub();
  game.frameMs = FRAME_MS;
  offerVideos(game);
  game.registry.db.cop.b_show_adv_cost = 1;
  return { game, ads: holdAds(game), tips: watchTips(game) };
}
/** Uses up what the player gets each day. The ads that she may watch for more are left. */
function useUpDay({ inside, registry: { mgrMangHe } }: Game) {
  const counts: { count: number; place: { name: string } }[] = Reflect.get(inside.DailyCount, 'all');
  for (const each of counts) if (!/Ad$|ADV/.test(each.place.name)) each.count = 0;
  mgrMangHe.count = 1;
}
/** Opens a screen over the hub. In the evening, nothing is left for the day. */
async function visit(panel: AnyPanel, isEvening = false) {
  if (running && !closeScreens(running.game, running.ads)) running = null;
  running ??= await start();
  const { game } = running;
  game.setCount(CURRENCY.diamond, DIAMONDS);
  game.inside.FileRecord.setData(SAVED.free_wishes, {});
  if (isEvening) useUpDay(game);
  open(game, panel);
  return running;
}
function open(game: Game, panel: AnyPanel) {
  game.openSample(panel);
  game.run(1.5);
  const isReady = () => PLAY_ON.includes(panel) || game.playtest.isComplete(panel);
  for (let half = 0; half < MOST_HALVES && !isReady(); half++) game.run(0.5);
  // Buttons react only when the player has seen them.
  game.run(1);
}

function press(game: Game, path: string | undefined): boolean {
  const target = game.targets.find((each) => each.path === path);
  if (!target) return false;
  game.tapAt(target.place.x, target.place.y);
  game.run(1);
  return true;
}
const openQuestion = (game: Game) => namesOf(QUESTIONS).find((question) => game.playtest.isOpen(question));
/** Presses the button of an ad, and says yes to the question that may follow. */
function ask(game: Game, button: string) {
  press(game, button);
  const question = openQuestion(game);
  if (!question) return;
  game.tap(`${question}/${QUESTIONS[question]}`);
  game.run(0.5);
}

async function findOffers(panel: AnyPanel, isEvening = false): Promise<Offer[]> {
  let { game, ads } = await visit(panel, isEvening);
  const buttons: string[] = [];
  let price: string | undefined;
  for (const path of new Set(game.targets.map((target) => target.path))) {
    if (!path.startsWith(`${panel}/`)) continue;
    ask(game, path);
    const isPaid = game.count(CURRENCY.diamond) < DIAMONDS;
    if (ads.count > 0) buttons.push(path);
    else if (isPaid) price = path;
    if (ads.count > 0 || isPaid || game.panels.at(-1) !== panel) {
      ({ game, ads } = await visit(panel, isEvening));
    }
  }
  return buttons.map((button) => ({ panel, button, price }));
}

const LEFT = 'has left';
const BACK = 'is back on a new screen';
const AGAIN = 'is back, and asks again afterwards';
const LATE = 'has waited in vain, and asked again';
const TOLD = 'was told that it had failed';
/** What the player does while the ad is loading. Returns false if that is impossible. */
const MEANWHILE: Readonly<Record<string, (game: Game, offer: Offer) => boolean>> = {
  'has asked once more': (game, { button }) => press(game, button),
  'has bought it': (game, { button, price }) => {
    if (price) return press(game, price);
    press(game, button);
    if (!game.playtest.canTap(PRICE)) return false;
    game.tap(PRICE);
    game.run(1);
    return true;
  },
  'looks at something else': lookElsewhere,
  'is asked a question': askSomething,
  [LEFT]: (game, { panel }) => {
    game.playtest.close(panel);
    return lookElsewhere(game);
  },
  [BACK]: (game, { panel }) => {
    game.playtest.close(panel);
    game.run(1);
    open(game, panel);
    return true;
  },
  [AGAIN]: (game, offer) => MEANWHILE[BACK]!(game, offer),
  [LATE]: (game, { button }) => {
    // The frames are long, so that the wait is short.
    game.frameMs = 5000;
    game.run(PATIENCE);
    game.frameMs = FRAME_MS;
    game.run(1);
    ask(game, button);
    return true;
  },
  [TOLD]: (game) => {
    running!.ads.failEarly();
    game.run(2);
    return true;
  },
};
function askSomething(game: Game): boolean {
  game.registry.mgrAlert.alertDialog('要离开游戏了吗？');
  game.run(1);
  return isInFront(game, QUESTION);
}
/** Some results continue by themselves, and some dialogs do not let the player look at anything else. */
function lookElsewhere(game: Game): boolean {
  game.run(3);
  game.openSample(ELSE);
  game.run(2);
  return isInFront(game, ELSE);
}

/** Taps away whatever is shown, until the player sees the screen from before again. */
function comesBack(game: Game, panel = ELSE): boolean {
  for (let tap = 0; tap < MOST_TAPS && game.playtest.isOpen(panel) && !isInFront(game, panel); tap++) {
    const [way] = game.playtest.waysOut;
    if (way) game.tap(way);
    else game.tapAt(game.stage.width / 2, game.stage.height / 2);
    game.run(2);
  }
  return isInFront(game, panel);
}
/** Pays with diamonds, and returns whether that gives nothing. */
function paysForNothing(game: Game, price: string): boolean {
  game.setCount(CURRENCY.diamond, DIAMONDS);
  const before = belongings(game);
  press(game, price);
  game.run(2);
  const isPaid = game.count(CURRENCY.diamond) < DIAMONDS;
  game.setCount(CURRENCY.diamond, DIAMONDS);
  return isPaid && belongings(game) === before;
}
/** Lets the next ad end, and returns whether it gives nothing that the player needs. */
function endsForNothing(game: Game, ads: ReturnType<typeof holdAds>, isFreeAdEnough: boolean): boolean {
  // A screen that the first ad has opened may use up a free one.
  game.run(3);
  const before = whatHelps(game, isFreeAdEnough);
  ads.end();
  game.run(2);
  return whatHelps(game, isFreeAdEnough) === before;
}
/** What the player has, as text that can be compared. */
function belongings({ inside }: Game) {
  const record: object = Reflect.get(inside.FileRecord, 'record');
  return JSON.stringify(Object.entries(record).filter(([key]) => !NOISE.includes(key)));
}
/** The same without what nobody needs: counters, and second copies of clothes and furniture. */
function whatHelps(game: Game, isFreeAdEnough: boolean) {
  const { db } = game.registry;
  const record = new Map<string, Record<string, number>>(JSON.parse(belongings(game)));
  for (const key of isFreeAdEnough ? COUNTERS : [...COUNTERS, SAVED.free_wishes.name]) record.delete(key);
  const items = record.get(ITEMS)!;
  for (const id of Object.keys(items)) if (ONCE.includes(db.get_item_db_map()[id]?.type)) items[id] = 1;
  return JSON.stringify([...record]);
}
/** What is saved and what is visible, as text that can be compared. */
const stateOf = (game: Game, tips: readonly string[]) => JSON.stringify([belongings(game), game.panels, tips]);

/** Lets an ad end, and returns what is wrong then; null if there is no ad this time. */
async function tryOut(offer: Offer, meanwhile: keyof typeof MEANWHILE, isWatched: boolean): Promise<string[] | null> {
  const { game, ads, tips } = await visit(offer.panel);
  ask(game, offer.button);
  if (ads.count === 0) return null;
  if (!MEANWHILE[meanwhile]!(game, offer)) return [];
  const { panel, price } = offer;
  const isElsewhere = game.playtest.isOpen(ELSE);
  // What a screen only shows, such as a hint, is not saved. It must be open for that.
  const mustSave = meanwhile === LEFT || meanwhile === BACK || (meanwhile === TOLD && !SHOWN.test(panel));
  const mustGive = mustSave && !LENDERS.includes(panel);
  const before = stateOf(game, tips);
  ads.end(isWatched);
  game.run(2);
  const problems: string[] = [];
  if (isWatched) {
    if (openQuestion(game)) problems.push(`${openQuestion(game)} stays open`);
    if (mustGive && stateOf(game, tips) === before) problems.push('nothing happens');
    if (game.playtest.isOpen(QUESTION) && game.inside.CoverScene.isPlaying) problems.push('a film covers the question');
  } else if (!isElsewhere && (openQuestion(game) || game.targets.some(({ path }) => path === offer.button))) {
    ask(game, offer.button);
    if (ads.count === 0) problems.push('the player cannot ask again');
  }
  if (isWatched && price && meanwhile === BACK && !NOT_SAVED.test(panel) && comesBack(game, panel)) {
    if (paysForNothing(game, price)) problems.push(`${price} takes diamonds for nothing`);
  }
  if (isWatched && !LENDERS.includes(panel) && !NOT_SAVED.test(panel)) {
    if (meanwhile === AGAIN && comesBack(game, panel)) ask(game, offer.button);
    // She has done nothing unusual by then, so another free ad would be no excuse.
    const isFreeAdEnough = meanwhile !== AGAIN;
    if (ads.count > 0 && endsForNothing(game, ads, isFreeAdEnough)) problems.push('a second ad gives nothing');
  }
  if (!isElsewhere) return problems;
  const look = (when: string) => {
    const overElse = game.panels.slice(game.panels.indexOf(ELSE) + 1).filter((name) => !OTHERS.test(name));
    if (overElse.length > 0) problems.push(`${overElse} opens over what she does${when}`);
  };
  look('');
  if (!comesBack(game)) return [...problems, `the player was taken to ${game.panels}`];
  // Something may follow what she has just closed.
  game.run(3);
  look(' later');
  return problems;
}

running = await start();
const screens = panelsOverHub(running.game)
  .filter((panel) => panel !== ELSE)
  .sort();
const today = todaysShare(screens, DAYS);
/** A day tests one of them, and the screen's next turn another one. */
const turn = Math.floor(TODAY / DAYS);
const deeds = process.env.DEED
  ? [BACK]
  : Object.keys(MEANWHILE).filter((_, index, all) => hasTurn(index + turn, all.length));

test.each(today)('the ads of %s pay once, whenever they end', async (panel) => {
  const problems: string[] = [];
  for (const offer of await findOffers(panel)) {
    for (const isWatched of [false, true]) {
      for (const deed of deeds) {
        let found = await tryOut(offer, deed, isWatched);
        if (!found && isWatched) {
          // The player already has what the ad gives. A new player does not have it yet.
          running = null;
          found = await tryOut(offer, deed, isWatched);
        }
        for (let time = 1; time < TIMES && !isWatched && found?.length; time++) {
          found = await tryOut(offer, deed, isWatched);
        }
        const what = `${offer.button}: the ad ${isWatched ? 'was watched' : 'has failed'} when she ${deed}`;
        problems.push(...(found ?? []).map((problem) => `${what}, and ${problem}`));
      }
    }
  }
  expect(problems).toEqual([]);
});

/**
 * Lets an ad end, with or without a question in front of the screen, and returns what the player sees afterwards: the
 * panels that have opened, and the screen and its button if they are still there. Null if there is no ad.
 */
async function seeEnd({ panel, button }: Offer, hasQuestion: boolean): Promise<string[] | null> {
  const { game, ads } = await visit(panel, true);
  ask(game, button);
  if (ads.count === 0) return null;
  const before = [...game.panels, QUESTION];
  const seen = new Set<string>();
  const watch = (seconds: number) => {
    for (let half = 0; half < 2 * seconds; half++) {
      game.run(0.5);
      for (const name of game.panels) if (!before.includes(name) && !OTHERS.test(name)) seen.add(name);
    }
  };
  if (hasQuestion && !askSomething(game)) return null;
  ads.end();
  watch(2);
  if (hasQuestion) {
    if (!isInFront(game, QUESTION)) return ['something in front of the question'];
    game.tap(`${QUESTION}/cc_buttonYes`);
  }
  watch(5);
  if (game.playtest.isOpen(panel)) seen.add(panel);
  if (game.targets.some(({ path }) => path === button)) seen.add(button);
  return [...seen].sort();
}
/** What is different if a question is in front of the screen when the ad ends. */
async function compareEnds(offer: Offer): Promise<string[]> {
  let problems: string[] = [];
  for (const isNew of [false, true]) {
    // What the player has won the first time may make a difference. A new player has won nothing.
    const see = async (hasQuestion: boolean) => {
      if (isNew) running = await start();
      if (running) giveMostChips(running.game);
      return seeEnd(offer, hasQuestion);
    };
    const usual = await see(false);
    const asked = await see(true);
    if (usual?.join() === asked?.join()) return [];
    problems = usual && asked ? [`${offer.button} leads to ${usual}, but after a question to ${asked}`] : [];
  }
  return problems;
}

test.each(today)('after a question, an ad of %s leads to the same as without it', async (panel) => {
  const problems: string[] = [];
  for (const offer of await findOffers(panel, true)) problems.push(...(await compareEnds(offer)));
  expect(problems).toEqual([]);
});

/** Whether an ad of the evening is for something that the player gets without one in the morning. */
async function isNeedless({ panel, button }: Offer): Promise<boolean> {
  const { game, ads } = await visit(panel, true);
  game.layAside(DAY);
  ask(game, button);
  if (ads.count === 0) return false;
  // On the hub, the new day begins.
  closeScreens(game, ads);
  game.run(2);
  const later = await visit(panel);
  ask(later.game, button);
  return later.ads.count === 0;
}

test.each(today)('in the morning, no ad of %s is for what the new day gives', async (panel) => {
  const needless: string[] = [];
  for (const offer of await findOffers(panel, true)) {
    let times = 0;
    while (times < TIMES && (await isNeedless(offer))) times += 1;
    if (times === TIMES) needless.push(offer.button);
  }
  expect(needless).toEqual([]);
});
