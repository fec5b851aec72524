import type { Done } from '../../../../contracts/shared';
import { randomOne } from '../../../../core/tools/picks';
import type { Sprite } from '../../../../platform';
import type { UIBarMask } from '../../../../ui/components/UIBarMask';
import type { UIButton } from '../../../../ui/components/UIButton';
import { playBezierTo } from '../../../../ui/effects/flights';
import { SlidingNode } from '../../../../ui/effects/SlidingNode';
import { middleOf } from '../../../../ui/helper/places';

const BELOW = 500;
const FLIGHT = 0.3;
/** Pictures for things that have none. */
const OUTLINES = ['12001', '12002', '12003'].map((id) => `res/icon_part/toushi/${id}.png`);

interface Parts {
  readonly box: Sprite;
  readonly countDown: UIBarMask;
  readonly buttons: readonly UIButton[];
}

/** The box with three things, of which the player picks one while a time bar runs out. */
export class PickBox extends SlidingNode {
  private icons: readonly string[] = [];

  constructor(private readonly parts: Parts) {
    super(parts.box, { below: BELOW });
    parts.countDown.style = 'horizon';
    parts.countDown.progress = 0;
  }

  /** Shows other things. */
  offer(icons: readonly (string | undefined)[]) {
    this.icons = icons.map((icon) => icon || randomOne(OUTLINES)!);
    for (const [place, { node }] of this.parts.buttons.entries()) {
      node.getChildByName('spritePart')?.loadImage(this.icons[place]);
    }
    this.mark(null);
  }
  /** Marks the thing that was picked. */
  mark(picked: number | null) {
    for (const [place, { node }] of this.parts.buttons.entries()) {
      node.getChildByName('spriteActive')?.setVisible(place === picked);
    }
  }
  /** Sets how much time is left, as a share. */
  set timeLeft(share: number) {
    this.parts.countDown.progress = share;
  }

  /** The picture of a thing flies to a node. */
  flyTo(place: number, target: Sprite, done: Done) {
    const from = middleOf(this.parts.buttons[place]!.node);
    playBezierTo(this.icons[place] ?? '', from, middleOf(target), FLIGHT, 1, done);
  }
}
