/**
 * A child does not wait until the fairy has spoken: she taps while a screen still opens, and closes it under the finger
 * that points. Whatever she does, no guide keeps her from the game. Each day brings other children;
 * `WILD_SEEDS=20 npx vitest run test/playthrough/wildGuides` sends twenty.
 */
import { expect, test } from 'vitest';
import type { GuideEvent } from '../../src/contracts/guide';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import type { Sprite, XY } from '../../src/platform';
import type { AnyPanel } from '../../src/start/Sample';
import { JUMP_PANEL, type JumpId } from '../../src/tables/codes';
import { seededRandom } from '../seededRandom';
import { Game, type Target } from './Game';
import { readSign } from './guideSigns';
import { clearRewards, startInShop } from './services';
import { wish } from './streetPlayer';

const TODAY = Math.floor(Date.now() / 86_400_000);
const SEEDS = Array.from({ length: Number(process.env.WILD_SEEDS ?? 1) }, (_, index) => TODAY + index);
const VISITS = 24;
const MOVES = 12;
/** Who has seen these is past the tutorial. */
const FIRST_RUN: readonly (readonly [GuideEvent, number])[] = [
  ['ENTER_MAIN', 0],
  ['ENTER_MAIN', 1],
  ['ENTER_PHONE', 0],
  ['ENTER_ROOM', 0],
];

/** So many seconds after a change of panels a screen still moves, and she taps as fast as she can. */
const RESTLESS = 1.2;
/** She looks at a new screen for so many seconds at most. */
const FIRST_LOOK = 0.6;
const FAST = [0, 0.02, 0.05, 0.1, 0.2];
const CALM = [0.1, 0.5, 2];
const FOLLOWS_SIGN = 0.6;
const CATCHES_MOVING = 0.8;
const CURTAIN = /Loading\d?$/;
/** Seconds after which a guide that takes all taps and does not go on has caught her. */
const CAUGHT = 15;

const guideOf = (game: Game) => game.registry.mgrPanel.findPanel(game.inside.PanelGuide);
/** The guide of the first fight has so many steps from the fight's own screen on. */
const LAST_STEPS = 9;

const jump = (id: JumpId) => (game: Game) => game.registry.mgrJumpPanel.jumpTo(id);
const sample = (panel: AnyPanel) => (game: Game) => game.playtest.open(panel);
const shop = (gameId: string) => (game: Game) => {
  wish(game, gameId);
  jump(JUMP_PANEL.INSIDE)(game);
  game.waitFor('PanelInside', 20);
  game.registry.mgrGuide.forceClose();
  clearRewards(game);
  startInShop(game);
};
/** The ways to all guides but those of the first run. */
const WAYS: Readonly<Record<string, (game: Game) => void>> = {
  boxes: jump(JUMP_PANEL.MANG_HE),
  box(game) {
    jump(JUMP_PANEL.MANG_HE)(game);
    game.waitFor('PanelMangHe', 20);
    game.registry.mgrGuide.forceClose();
    const { x, y } = game.registry.PanelMangHe.getBoxPos();
    game.tapAt(x, y);
    game.until(() => game.playtest.isOpen('PanelMangHeOpen'));
  },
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
    game.playtest.open('PanelCardStagePreview');
    game.until(() => game.playtest.isOpen('PanelCardStagePreview'));
  },
  skating: sample('PanelFashionSkating'),
  lines: sample('PanelGameLine'),
  clues: sample('PanelGameFind'),
  picture: (game) => game.registry.mgrPanel.openPanel('PanelAnsweringGameStage', { stageId: '1' }),
  eggs: sample('PanelPetColorEggs'),
  inspiration: sample('PanelLingGan'),
};

/** A child who knows what a finger means, and is faster than it. */
class HastyChild {
  readonly told: string[] = [];
  /** Where she has seen what listens. */
  private seen = new Map<Sprite, XY>();
  private panels = '';
  private restless = 0;

  constructor(
    private readonly game: Game,
    private readonly random: () => number,
  ) {}

  private pick<Item>(items: readonly Item[]) {
    return items[Math.floor(this.random() * items.length)]!;
  }
  private run(seconds: number) {
    const panels = this.game.panels.join();
    if (panels !== this.panels) this.restless = RESTLESS;
    this.panels = panels;
    this.restless -= Math.max(seconds, 0.02);
    this.game.run(seconds);
  }
  private get guide() {
    return guideOf(this.game);
  }

  move() {
    const { game } = this;
    const sign = this.random() < FOLLOWS_SIGN ? readSign(game.playtest) : null;
    if (sign && 'tap' in sign) this.tap(sign.tap, game.placeOf(game.find(sign.tap)!));
    else {
      const target = this.aim();
      if (target) this.tap(target.path, target.place);
    }
    this.run(this.pick(this.restless > 0 ? FAST : CALM));
  }
  /** What moves is the most fun to tap. */
  private aim(): Target | undefined {
    const { targets } = this.game;
    const moving = targets.filter(({ node, place }) => {
      const before = this.seen.get(node);
      return !before || Math.hypot(place.x - before.x, place.y - before.y) > 1;
    });
    this.seen = new Map(targets.map(({ node, place }) => [node, place]));
    return this.pick(moving.length > 0 && this.random() < CATCHES_MOVING ? moving : targets);
  }
  private tap(path: string, place: XY | null) {
    if (!place) return;
    this.told.push(`${path} (${this.game.panels.at(-1)}, step ${this.guide?.curStepIndex ?? '-'})`);
    this.game.tapAt(place.x, place.y);
  }

  /** The panel that takes a tap now beside the guide. */
  private get freePanel() {
    const free = this.game.targets.find(({ path }) => !path.startsWith('PanelGuide/'));
    return free?.path.split('/')[0] as AnyPanel | undefined;
  }
  /**
   * Calmly leaves what has opened over the guide, and does what that shows. It must go on, or let her do something else.
   */
  expectFreedom() {
    const { game } = this;
    let step: number | undefined;
    for (let seconds = 0; seconds < CAUGHT; seconds += 0.5) {
      game.run(0.5);
      const { guide, freePanel } = this;
      const opened = game.panels.slice(game.panels.indexOf('PanelGuide'));
      if (!guide || (freePanel && !opened.includes(freePanel))) return;
      if (freePanel) game.playtest.close(freePanel);
      if (guide.curStepIndex !== step) seconds = 0;
      step = guide.curStepIndex;
      const sign = readSign(game.playtest);
      if (sign && 'tap' in sign) game.tap(sign.tap);
    }
    throw new Error(`${game.registry.mgrGuide.getCurGuideId()} stays at step ${step}; open are ${game.panels}`);
  }
}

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

test.each(SEEDS)('no guide keeps a hasty child from the game, seed %i', { timeout: 600_000 }, async (seed) => {
  const game = await Game.startToTitle(undefined, 0, { withGuides: true });
  // She also taps holes that are still on their way.
  game.errors.allow(/Step \d+ of a guide hides/);
  const { mgrGuide } = game.registry;
  for (const step of FIRST_RUN) mgrGuide.saveGuideStep(...step);
  game.enterHub();
  const forget = () => {
    for (const event of game.inside.GuideScript.keys()) {
      if (!FIRST_RUN.some(([known]) => known === event)) mgrGuide.removeGuide(event);
    }
  };
  const ways = Object.entries(WAYS);
  for (let visit = 0; visit < VISITS; visit += 1) {
    const random = seededRandom(seed * 7_654_321 + visit * 123_457);
    Math.random = random;
    const [name, enter] = ways[(seed * VISITS + visit) % ways.length]!;
    const child = new HastyChild(game, random);
    try {
      forget();
      enter(game);
      game.until(() => game.panels.some((panel) => panel !== 'PanelMain'), 30);
      game.run(random() * FIRST_LOOK);
      for (let move = 0; move < MOVES; move += 1) child.move();
      child.expectFreedom();
      comeHome(game);
    } catch (error) {
      console.error(`${name}, visit ${visit}. She tapped:\n${child.told.slice(-20).join('\n')}`);
      throw error;
    }
    expect(game.inside._G.isGuiding).toBe(false);
  }
});
