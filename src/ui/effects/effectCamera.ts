import { _G } from '../../core/_G';
import { DESIGN } from '../../core/DESIGN';
import { Camera, type Scene3D } from '../../platform';

/** Adds a camera that shows effects in the same size on all screens. */
export function addEffectCamera(scene: Scene3D, near: number, far: number): Camera {
  const camera = scene.root.addChild(new Camera(0, near, far));
  camera.orthographic = true;
  camera.orthographicVerticalSize *= _G.canvasHeight / DESIGN.height;
  camera.transform.localPositionZ = 1;
  return camera;
}
