/** Effects in front of all panels, at points of the stage. */
import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { Scene3D, Vector3, type XY, type XYZ } from '../../platform';
import { Particle } from '../../render/models/Particle';
import { addEffectCamera } from '../../ui/effects/effectCamera';

/** Creates the scene for these effects. */
export function createEffectScene() {
  const scene = mgrPanel.getLayerNode(PANEL_LAYER.TOP).addChild(new Scene3D());
  const camera = addEffectCamera(scene, -5, 5);
  camera.clearFlag = 'nothing';
  _G.effectScene = scene;
  _G.effectCamera = camera;
}

/** Converts a point of the stage to a point in the scene for effects. */
export function global2camera(point: XYZ, out = new Vector3()): Vector3 {
  return _G.effectCamera!.screenToOrthographic(point, out);
}

/** Plays an effect in front of all panels for some seconds, then lets it fade out. Null if the pool is used up. */
export function playParticleEffect(id: EffectId | number, point?: XY, seconds = 1, linger?: number, scale?: number) {
  return playParticle(id, point, scale, seconds, linger);
}
/** Plays an effect until the caller stops it. */
export function playParticleForever(id: EffectId | number, point?: XY, scale?: number) {
  return playParticle(id, point, scale);
}
function playParticle(
  id: EffectId | number,
  point?: XY,
  scale?: number,
  seconds?: number,
  linger?: number,
): Particle | null {
  const effect: Particle | null = _G.poolManager.get(Particle, `${id}`);
  if (!effect) return null;
  if (scale) effect.setScale(scale);
  const position = point && global2camera({ x: point.x, y: point.y, z: 0 });
  effect.play(position, seconds, linger, _G.effectScene!.root);
  return effect;
}
