/** A child who does not wait until the fairy has finished speaking. */
import type { Sprite, XY } from '../../src/platform';
import type { AnyPanel } from '../../src/start/Sample';
import { pick } from '../seededRandom';
import type { Game, Target } from './Game';
import { readSign, tapSign } from './guideSigns';

/** How many seconds a screen still moves after a change of panels; meanwhile the child taps as fast as possible. */
const RESTLESS = 1.2;
const FAST = [0, 0.02, 0.05, 0.1, 0.2];
const CALM = [0.1, 0.5, 2];
const FOLLOWS_SIGN = 0.6;
const CATCHES_MOVING = 0.8;
/**
 * If a guide that takes all taps does not continue after this many seconds, the child is stuck. She waits longer if she
 * sees that something is loading.
 */
const CAUGHT = 15;
const LOADING = /Loading\d?$|Wait$/;

export const guideOf = (game: Game) => game.registry.mgrPanel.findPanel(game.inside.PanelGuide);

/** A player who knows what the guide's finger means, and is faster than it. */
export class HastyChild {
  readonly told: string[] = [];
  /** Where this player has seen nodes that react to taps. */
  private seen = new Map<Sprite, XY>();
  private panels = '';
  private restless = 0;

  constructor(
    private readonly game: Game,
    private readonly random: () => number,
  ) {}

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
    this.run(pick(this.restless > 0 ? FAST : CALM, this.random)!);
  }
  /** Things that move are the most fun to tap. */
  private aim(): Target | undefined {
    const { targets } = this.game;
    const moving = targets.filter(({ node, place }) => {
      const before = this.seen.get(node);
      return !before || Math.hypot(place.x - before.x, place.y - before.y) > 1;
    });
    this.seen = new Map(targets.map(({ node, place }) => [node, place]));
    return pick(moving.length > 0 && this.random() < CATCHES_MOVING ? moving : targets, this.random);
  }
  private tap(path: string, place: XY | null) {
    if (!place) return;
    this.told.push(`${path} (${this.game.panels.at(-1)}, step ${this.guide?.curStepIndex ?? '-'})`);
    this.game.tapAt(place.x, place.y);
  }

  /** The panel besides the guide that can be tapped now. */
  private get freePanel() {
    const free = this.game.targets.find(({ path }) => !path.startsWith('PanelGuide/'));
    return free?.path.split('/')[0] as AnyPanel | undefined;
  }
  /**
   * Calmly does what the guide shows. The guide must continue, or let the child do something else; with `leavesOthers`
   * the child first closes what has opened over the guide.
   */
  expectFreedom(leavesOthers = false) {
    const { game } = this;
    let step: number | undefined;
    for (let seconds = 0; seconds < CAUGHT; seconds += 0.5) {
      game.run(0.5);
      const { guide, freePanel } = this;
      const opened = game.panels.slice(game.panels.indexOf('PanelGuide'));
      if (!guide || (freePanel && !(leavesOthers && opened.includes(freePanel)))) return;
      if (freePanel) game.playtest.close(freePanel);
      const isLoading = game.playtest.openPanels.some((panel) => LOADING.test(panel));
      if (guide.curStepIndex !== step || isLoading) seconds = 0;
      step = guide.curStepIndex;
      tapSign(game);
    }
    throw new Error(`${game.registry.mgrGuide.getCurGuideId()} stays at step ${step}; these are open: ${game.panels}`);
  }
}
