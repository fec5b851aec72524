/** Paints a garment of the player's own design again, from the saved steps. */
import type { Done } from '../../contracts/shared';
import { Scene3D, type Sprite } from '../../platform';
import type { CartoonMaterial } from '../../render/materials/CartoonMaterial';
import { PaintBrush } from '../../render/paint/PaintBrush';
import { type PaintCommand, PaintRecorder } from '../../render/paint/PaintRecorder';

/** The brushes belong to the parent while they paint. If it is destroyed, the painting ends without `done`. */
export function repaint(commands: readonly PaintCommand[], material: CartoonMaterial, parent: Sprite, done: Done) {
  const scene = parent.addChild(new Scene3D());
  const createBrush = () => scene.root.addChild(new PaintBrush());
  const recorder = new PaintRecorder();
  recorder.commands.push(...commands);
  recorder.restore(createBrush(), createBrush(), material, scene, () => {
    recorder.recover();
    scene.destroy();
    done();
  });
}
