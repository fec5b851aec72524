import { Mathf } from '../../core/tools/Mathf';
import type { Sprite } from '../../platform';
import { SpineNode } from '../../ui/spine/SpineNode';
import { mgrCat } from './mgrCat';

/** The figure's motions; `idle` is the one that repeats. */
export type CatMotion =
  'idle' | 'wave' | 'admire' | 'doze' | 'drop' | 'shaken' | 'dizzy' | 'purr' | 'joy' | 'shrug' | 'levelup';

/** What the cat does by itself, when nobody has played with it for a while. */
const PASTIMES: readonly CatMotion[] = ['admire', 'wave', 'admire', 'doze'];
/** The cat beckons this often before it does something else. */
const BECKONS = 2;

/** The height of the figure with its cushion, in its own pixels. */
const HEIGHT = 300;

/** The lucky cat as a figure, which lives by itself between what code asks of it. */
export class LuckyCat extends SpineNode {
  private beckons = 0;

  /** The cat wears what belongs to its level. */
  constructor(level = mgrCat.catLevel) {
    super('zhaocaimao');
    this.wear(level);
    this.setCompleteListener(this, () => this.passTime(), false);
  }
  /** Sits down at the bottom of a node, as large as the node is high. */
  sitIn(place: Sprite) {
    const scale = place.height / HEIGHT;
    place.addChild(this).pos(place.width / 2, place.height);
    Object.assign(this, { scaleX: scale, scaleY: scale });
    return this;
  }
  wear(level: number) {
    this.setSkin(`level${level}`);
  }

  /** Plays motions one after the other, and then goes on beckoning. */
  act(...motions: CatMotion[]) {
    this.beckons = 0;
    this.playAnims(...motions, 'idle');
  }
  private passTime() {
    if (this.curAnimName !== 'idle') return;
    this.beckons += 1;
    if (this.beckons > BECKONS) this.act(PASTIMES[Mathf.random(PASTIMES.length) - 1]!);
  }
}
