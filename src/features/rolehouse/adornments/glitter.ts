import type { EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { Sprite } from '../../../platform';
import { Particle } from '../../../render/models/Particle';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HouseCenter } from '../scene/HouseCenter';

const GLITTER: EffectId = '83_ui_loop_star_01';

/** Makes the tag of a special part glitter, as long as the tag is there. */
export function glitter({ screen }: HouseCenter, tag: Sprite, partName: string) {
  if (!screen || !mgrRoleHouse.isShowEffect(partName)) return null;
  const effect = _G.poolManager.get(Particle, GLITTER);
  effect.play(null, undefined, undefined, screen.scene3DEffect.root);
  effect.followTarget(tag, screen.cameraEffect);
  return effect;
}
