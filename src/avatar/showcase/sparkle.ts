import type { EffectId } from '../../contracts/rows';
import { Ease, tween } from '../../core/motion/tween';
import { mgrSound } from '../../core/sound/mgrSound';
import { type Sprite3D, Vector3 } from '../../platform';
import { ParticleNode } from '../../render/models/ParticleNode';

/** Load it before calling `sparkleOn` or `appear`. */
export const SPARK: EffectId = '177';
/** It was made for the screen, so it must be small in a 3D scene. */
const LOOK = { scale: 0.16, up: 1, ahead: 0.5, seconds: 2, linger: 1 };
/** How a character grows behind the sparks: from a size that nobody sees, after this many seconds. */
const GROWTH = { from: 0.01, waits: 0.1, seconds: 0.25 };

/** Sparks in front of a character who changes her clothes. */
export function sparkleOn(figure: Sprite3D) {
  sparkleAt(figure, new Vector3());
}

/** A character appears behind sparks, at the place where she is. */
export function appear(figure: Sprite3D) {
  const { from, waits, seconds } = GROWTH;
  const { localPosition, localScale } = figure.transform;
  mgrSound.playSound('zlvsd_24');
  sparkleAt(figure.parent as Sprite3D, localPosition);
  const grow = (share: number) => {
    figure.transform.localScale = localScale.mul(from + (1 - from) * share);
  };
  grow(0);
  tween(figure).delay(waits).during(seconds, grow, Ease.backOut).start();
}

function sparkleAt(parent: Sprite3D, { x, y, z }: Vector3) {
  const { scale, up, ahead, seconds, linger } = LOOK;
  const spark = parent.addChild(new ParticleNode(SPARK));
  spark.transform.localScale = new Vector3(scale, scale, scale);
  spark.transform.localPosition = new Vector3(x, y + up, z + ahead);
  spark.playAndAutoDestroy(seconds, linger);
}
