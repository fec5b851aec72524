import { _G } from '../../core/_G';
import { Camera, type Scene3D } from '../../platform';

/** The height for which effects are made. */
const DESIGN_HEIGHT = 1024;

/** Adds a camera that sees effects in the same size on all screens. */
export function addEffectCamera(scene: Scene3D, near: number, far: number): Camera {
  const camera = scene.root.addChild(new Camera(0, near, far));
  camera.orthographic = true;
  camera.orthographicVerticalSize *= _G.canvasHeight / DESIGN_HEIGHT;
  camera.transform.localPositionZ = 1;
  return camera;
}
