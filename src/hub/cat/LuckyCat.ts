import type { ResLoader } from '../../core/load/ResLoader';
import { scaleTo } from '../../core/motion/tween';
import { randomOne } from '../../core/tools/picks';
import type { Sprite } from '../../platform';
import { SpineNode } from '../../ui/spine/SpineNode';
import { mgrCat } from './mgrCat';

/** The motions of the figure. `idle` repeats. */
export type CatMotion =
  'idle' | 'wave' | 'admire' | 'doze' | 'drop' | 'shaken' | 'dizzy' | 'purr' | 'joy' | 'shrug' | 'levelup';

/** What the cat does when nobody has played with it for a while. */
const PASTIMES = ['admire', 'wave', 'admire', 'doze'] as const;
/** The cat waves this many times before it does something else. */
const BECKONS = 2;

const FIGURE = 'zhaocaimao';
/** The height of the figure with its cushion, in its own pixels. */
const HEIGHT = 300;

/** The figure of the lucky cat. Between the orders from code, it moves by itself. */
export class LuckyCat extends SpineNode {
  private beckons = 0;

  /** A screen with the cat opens when the cat is there. */
  static addPreloadRes(loader: ResLoader) {
    loader.addSpine(FIGURE);
  }
  /** The cat's clothes depend on its level. */
  constructor(level = mgrCat.catLevel) {
    super(FIGURE);
    this.wear(level);
    this.setCompleteListener(this, () => this.passTime(), false);
  }
  /** Puts the cat at the bottom of a node, and makes it as high as the node. */
  sitIn(place: Sprite) {
    const scale = place.height / HEIGHT;
    place.addChild(this).pos(place.width / 2, place.height);
    Object.assign(this, scaleTo(scale));
    return this;
  }
  wear(level: number) {
    this.setSkin(`level${level}`);
  }

  /** Plays motions one after the other, and then goes back to idle. */
  act(...motions: CatMotion[]) {
    this.beckons = 0;
    this.playAnims(...motions, 'idle');
  }
  private passTime() {
    if (this.curAnimName !== 'idle') return;
    this.beckons += 1;
    if (this.beckons > BECKONS) this.act(randomOne(PASTIMES));
  }
}
