import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import type { Sprite } from '../../platform';
import type { Particle } from '../../render/models/Particle';

/** The usual trail behind a flying picture. */
export const TRAIL_EFFECT: EffectId = '131';

/** Plays an effect that follows a node. Returns null if there is no scene for effects. */
export function playTrail(node: Sprite, effectId: EffectId): Particle | null {
  const { effectScene, effectCamera } = _G;
  if (!effectScene) return null;
  const trail = _G.poolManager.get(registry.Particle, effectId);
  trail.setParent(effectScene.root);
  trail.play();
  trail.followTarget(node, effectCamera);
  return trail;
}
