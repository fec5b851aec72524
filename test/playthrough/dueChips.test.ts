/**
 * After many games the player is offered a chip, a part of a suit, or energy for a staff. If she closes the page before
 * that, the offer waits for her on the hub.
 */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { SUITID_NAME_MAP } from '../../src/data/constants/collectIds';
import { SAVED } from '../../src/room/saved';
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { sealedStaff } from './otherVisits';
import { enterHub, offerAds } from './services';
import { CHASE, CLOCK, FANS, type SkatingRun, skate, startRun } from './skatingPlay';
import { deliver } from './tailorPlay';

const OFFER = 'PanelCollectOverRole';
const GIFT = 'PanelAccompanyPartAdv';
const SEAL = 'PanelUnlockStaveYGZ';
const ENERGY = 'PanelSkating3rdPhaseReward';
const CLOSE = {
  [OFFER]: 'cc_buttonClose',
  [GIFT]: 'cc_buttonCancel',
  [SEAL]: 'cc_buttonClose',
  [ENERGY]: 'cc_buttonClose',
} as const;

/** Skates without a single swipe until the result shows. */
const skateOn = (run: SkatingRun, revive: PanelName) => (game: Game) => {
  startRun(game, run, run === CLOCK ? 8 : 1);
  const giveUp = `${revive}/cc_buttonClose`;
  game.until(() => {
    if (game.playtest.canTap(giveUp)) game.tap(giveUp);
    return game.find(`${run}/cc_buttonAgain`) !== null;
  }, 120);
};
/** Walks to the judges, whose verdict ends a duel. */
function walkToJudges(game: Game) {
  game.openSample('PanelFashionShow');
  const judge = game.find('PanelFashionShow/cc_spriteJudgeHead1')!;
  const { y } = judge;
  game.until(() => judge.y !== y, 200);
}
/** The duel no longer has chips for her, but a part of the queen's suit. */
function walkForPart(game: Game) {
  game.registry.mgrCollect.lacksChipsOfRole = () => false;
  offerAds(game, 'get_fashion_show_result_reward');
  walkToJudges(game);
}
/** The customer has promised a part of the ballet suit, and shows her dress. */
function sewForPart(game: Game) {
  const { mgrCollect, mgrMakeClothMain, mgrSuit } = game.registry;
  mgrCollect.setCollectSuitId(SUITID_NAME_MAP.WDRQ);
  mgrMakeClothMain.rewardPartId = mgrSuit.getOnePartBySuitId(SUITID_NAME_MAP.WDRQ);
  deliver(game, 3);
}
function paintVisitor(game: Game) {
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.MANICURE_PREVIEW);
  game.waitToTap('PanelManicurePreview/cc_buttonStart');
  game.inside._G.sendMsg('MANICURE_STAGE_FINISH');
  game.run(1);
}

test.each<[name: string, play: (game: Game) => void, offer?: keyof typeof CLOSE]>([
  ['a duel', walkToJudges],
  ['a duel for a part', walkForPart, GIFT],
  ['a dress for a part', sewForPart, GIFT],
  ["a visitor's nails", paintVisitor, GIFT],
  [
    'a quiz',
    (game) => {
      game.openSample('PanelFashionShow4');
      game.waitFor('PanelFashionShow3End', 240);
    },
  ],
  ['a race', skateOn(CLOCK, 'PanelSkatingRevive')],
  ['a flight', skateOn(CHASE, 'PanelSkating2ndPhaseRevive')],
  ['a flight with fans', skateOn(FANS, 'PanelSkating2ndPhaseRevive'), ENERGY],
  ['a special commission', sealedStaff, SEAL],
  [
    'one in an older version',
    (game) => {
      game.inside.FileRecord.setData(SAVED.may_break_seal, true);
      game.run(2);
    },
    SEAL,
  ],
])('who closes the page after %s gets the offer on the hub, once', async (_, play, offer = OFFER) => {
  const game = await enterHub();
  play(game);
  expect(game.panels).not.toContain(offer);
  const later = await enterHub(game, 60);
  later.waitFor(offer);
  later.run(1);
  later.tap(`${offer}/${CLOSE[offer]}`);
  later.run(3);
  expect(later.panels).toEqual(['PanelMain']);
  const last = await enterHub(later, 60);
  last.run(3);
  expect(last.panels).toEqual(['PanelMain']);
});

test('the gift of a duel is hers as soon as the judges come, and is shown when she leaves', async () => {
  const game = await enterHub();
  game.registry.mgrCollect.lacksChipsOfRole = () => false;
  offerAds(game);
  const held = () => ({ ...game.playtest.state().items });
  const before = held();
  walkToJudges(game);
  const gained = Object.keys(held()).filter((id) => held()[id]! > (before[id] ?? 0));
  expect(gained).not.toEqual([]);
  game.tap('PanelFashionShow/cc_buttonClose');
  game.waitFor('PanelItemGet');
});

test('who leaves before she is asked about her fans is asked about all of them on the hub', async () => {
  const game = await enterHub();
  startRun(game, FANS);
  // From an earlier run.
  game.registry.mgrSkating.fansDue = 7;
  skate(game, FANS);
  game.waitFor('PanelItemGet');
  game.playtest.close(FANS);
  game.run(1);
  game.playtest.close('PanelItemGet');
  game.waitFor(ENERGY);
  expect(game.textOf(`${ENERGY}/cc_labelFanNum`)).toBe('14');
});
