import type { EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { Sprite3D, Vector3 } from '../../../platform';
import { Particle } from '../../../render/models/Particle';

const PLAYS = 2;
const LINGERS = 1;

/** Plays an effect once at a node of a model. */
export function playOnce(id: EffectId, parent: Sprite3D, place?: Vector3, size = 1) {
  const effect = _G.poolManager.get(Particle, id);
  effect.setScale(size);
  effect.play(place, PLAYS, LINGERS, parent);
}
