/**
 * A child does not wait until the fairy has finished speaking: the child taps while a screen is still opening, and
 * closes it under the finger that points. Whatever the child does, no guide blocks the game. Each day runs different
 * children; `WILD_SEEDS=20 npx vitest run test/playthrough/wildGuides` runs twenty.
 */
import { expect, test } from 'vitest';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import type { AnyPanel } from '../../src/start/Sample';
import { JUMP_PANEL, type JumpId } from '../../src/tables/codes';
import { seededRandom } from '../seededRandom';
import type { SkincareStep } from '../skincareStrokes';
import { TODAY } from '../today';
import { Game } from './Game';
import { FIRST_RUN, readSign, skipFirstRun, tapSign } from './guideSigns';
import { guideOf, HastyChild } from './HastyChild';
import { clearRewards, startInShop } from './services';
import { playStep } from './skincarePlay';

const FIRST = Number(process.env.LUCK ?? TODAY);
const SEEDS = Array.from({ length: Number(process.env.WILD_SEEDS ?? 1) }, (_, index) => FIRST + index);
const MOVES = 12;
/** The first run takes about forty turns. */
const TURNS = 100;

/** The child looks at a new screen for at most this many seconds. */
const FIRST_LOOK = 0.6;
/** On the worst connection, a file is late by at most this many seconds. */
const LATEST = 1.5;
/** In the first run, this share of all files is late by up to so many seconds. */
const STALLED = 0.2;
const LONGEST_STALL = 15;
/** The child also taps holes that are still moving to their button. */
const MOVING_HOLE = /Step \d+ of a guide hides/;
const CURTAIN = /Loading\d?$/;
/** How many steps the guide of the first fight has, starting with the fight's own screen. */
const LAST_STEPS = 9;

const jump = (id: JumpId) => (game: Game) => game.registry.mgrJumpPanel.jumpTo(id);
const sample = (panel: AnyPanel) => (game: Game) => game.playtest.open(panel);
const shop = (gameId: string) => (game: Game) => {
  game.playtest.wish(gameId);
  jump(JUMP_PANEL.INSIDE)(game);
  game.waitFor('PanelInside', 20);
  game.registry.mgrGuide.forceClose();
  clearRewards(game);
  startInShop(game);
};
/** The ways to all guides except those of the first run. */
const WAYS: Readonly<Record<string, (game: Game) => void>> = {
  box(game) {
    jump(JUMP_PANEL.MANG_HE)(game);
    game.waitFor('PanelMangHe', 20);
    game.registry.mgrGuide.forceClose();
    game.run(0.5);
    const { x, y } = game.registry.PanelMangHe.getBoxPos();
    game.tapAt(x, y);
    game.until(() => game.playtest.isOpen('PanelMangHeOpen'));
  },
  boxes: jump(JUMP_PANEL.MANG_HE),
  clapping: shop(ACCOMPANY_GAMES.PAISHOU),
  orders(game) {
    shop(ACCOMPANY_GAMES.CZTG)(game);
    game.until(() => game.playtest.isOpen('PanelOrderList'), 20);
  },
  mirror: jump(JUMP_PANEL.SZZ),
  ball: jump(JUMP_PANEL.DANCE_DRAW_INSIDE),
  nails: sample('PanelManicureShopSelect'),
  workbench: sample('PanelDIYOperationMain'),
  puzzle: sample('PanelClassStudentStage'),
  marks: sample('PanelClassTeacherStage'),
  partner: sample('PanelCpTest'),
  stages: jump(JUMP_PANEL.ROLE_HOUSE_STAGE_DIRECT),
  detectives: jump(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT),
  cards: jump(JUMP_PANEL.CARD_FIGHTING),
  trade: sample('PanelCardDealPreview'),
  fight(game) {
    jump(JUMP_PANEL.CARD_FIGHTING)(game);
    game.waitFor('PanelCardMain', 20);
    game.registry.mgrGuide.dispatchGuide('ENTER_CARD_FIGHTING');
    game.until(() => guideOf(game) !== null);
    const guide = guideOf(game)!;
    guide.curStepIndex = guide.curSteps.length - LAST_STEPS;
    guide.switchToUpdateState();
    game.openSample('PanelCardStagePreview');
  },
  skating: sample('PanelFashionSkating'),
  lines: sample('PanelGameLine'),
  clues: sample('PanelGameFind'),
  picture: (game) => game.registry.mgrPanel.openPanel('PanelAnsweringGameStage', { stageId: '1' }),
  eggs: sample('PanelPetColorEggs'),
  inspiration: sample('PanelLingGan'),
};

function comeHome(game: Game) {
  const { playtest } = game;
  const waitForCurtain = () => {
    game.run(1);
    game.until(() => !playtest.openPanels.some((panel) => CURTAIN.test(panel)), 30);
  };
  waitForCurtain();
  game.registry.mgrGuide.forceClose();
  playtest.closeAllBut('PanelMain');
  // Some screens lead home by themselves.
  waitForCurtain();
  if (!playtest.isOpen('PanelMain')) playtest.goHome();
  game.waitFor('PanelMain', 30);
  game.run(2);
}

test.each(SEEDS)('no guide blocks the game for a hasty child, seed %i', async (seed) => {
  const game = await Game.newPlayer({ withGuides: true });
  game.errors.allow(MOVING_HOLE);
  const { mgrGuide } = game.registry;
  skipFirstRun(game);
  game.enterHub();
  const forget = () => {
    for (const event of game.inside.GuideScript.keys()) {
      if (!FIRST_RUN.some(([known]) => known === event)) mgrGuide.removeGuide(event);
    }
  };
  for (const [visit, [name, enter]] of Object.entries(WAYS).entries()) {
    const random = seededRandom(seed * 7_654_321 + visit * 123_457);
    Math.random = random;
    const child = new HastyChild(game, random);
    const latest = random() * LATEST;
    game.setConnection(() => ({ delay: random() * latest }));
    try {
      forget();
      enter(game);
      game.until(() => game.panels.some((panel) => panel !== 'PanelMain'), 30);
      game.run(random() * FIRST_LOOK);
      for (let move = 0; move < MOVES; move++) child.move();
      child.expectFreedom(true);
      comeHome(game);
    } catch (error) {
      console.error(`On the way to the ${name} the child tapped:\n${child.told.slice(-20).join('\n')}`);
      throw error;
    }
    expect(game.inside._G.isGuiding).toBe(false);
  }
});

test('who turns back while the next screen of a guide loads is not stuck', async () => {
  const game = await Game.newPlayer({ withGuides: true });
  skipFirstRun(game);
  game.enterHub();
  const turned: string[] = [];
  for (const [name, enter] of Object.entries(WAYS)) {
    enter(game);
    game.until(() => game.panels.some((panel) => panel !== 'PanelMain'), 30);
    for (let idle = 0; idle < 4 && guideOf(game); idle++) {
      game.run(2);
      game.setConnection(() => ({ delay: 20 }));
      const before = game.panels;
      if (tapSign(game)) idle = 0;
      game.run(0.1);
      if (game.playtest.openPanels.some((panel) => CURTAIN.test(panel))) game.run(7);
      game.setConnection(() => ({}));
      if (!game.playtest.canTap('wayBack')) continue;
      turned.push(name);
      game.tap('wayBack');
      game.run(1);
      expect(game.panels).toEqual(before);
      // A guide that blocks the game gives up after some seconds, and logs an error.
      game.run(10);
    }
    comeHome(game);
  }
  expect(turned).toContain('cards');
});

test.each(SEEDS)('a hasty new player gets through the first run, seed %i', async (seed) => {
  const random = seededRandom(seed * 7_654_321);
  Math.random = random;
  const connection = () => ({ delay: random() < STALLED ? random() * LONGEST_STALL : 0 });
  const game = await Game.newPlayer({ withGuides: true, connection });
  game.errors.allow(MOVING_HOLE);
  const { mgrGuide } = game.registry;
  const child = new HastyChild(game, random);
  game.tap('PanelSplash/cc_bg');
  try {
    for (let turn = 0; turn < TURNS && !mgrGuide.isAllGuideFinished(); turn++) {
      for (let move = 0; move < 2; move++) child.move();
      game.run(2);
      const sign = readSign(game.playtest);
      if (sign && 'stroke' in sign) playStep(game, sign.stroke as SkincareStep);
      child.expectFreedom();
    }
    expect(mgrGuide.isAllGuideFinished()).toBe(true);
  } catch (error) {
    console.error(`She tapped:\n${child.told.slice(-20).join('\n')}`);
    throw error;
  }
});
