/** Paints a garment of the player's own design again, from the steps that were kept. */

import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { Scene3D } from '../../platform';
import { CartoonMaterial } from '../../render/materials/CartoonMaterial';
import { PaintBrush } from '../../render/paint/PaintBrush';
import type { PaintCommand } from '../../render/paint/PaintRecorder';
import { PaintRecorder } from '../../render/paint/PaintRecorder';

const CUT_OUT_BOTH_SIDES = 3;

const FOLDER = 'res/paint/paint_brush/';
/** Each brush has its number, its picture and its size on the canvas. */
const BRUSHES = [
  [1, 'brush01.png', 220],
  [3, 'brush01.png', 100],
  [4, 'brush02.png', 100],
] as const;
/** The canvases that the material shows afterwards; all others go back to the pool. */
const SHOWN_CANVASES = ['P_COLOR', 'P_PRINT', 'P_TEMP'];

export function repaint(commands: readonly PaintCommand[], done: (material: CartoonMaterial) => void) {
  // Brushes only draw in a scene.
  const scene = mgrPanel.getLayerNode(PANEL_LAYER.BOTTOM).addChild(new Scene3D());
  const brush = createBrush(scene);
  const pointBrush = createBrush(scene);
  const material = new CartoonMaterial();
  material.renderMode = CUT_OUT_BOTH_SIDES;
  material.addReference();
  const recorder = new PaintRecorder();
  recorder.commands.push(...commands);
  recorder.restore(brush, pointBrush, material, registry.mgrPart, () => {
    for (const name of SHOWN_CANVASES) recorder.getCavasNotRevover(name);
    recorder.recover();
    scene.destroy();
    done(material);
  });
}

function createBrush(scene: Scene3D) {
  const brush = scene.root.addChild(new PaintBrush());
  for (const [id, picture, size] of BRUSHES) brush.setbrush(id, FOLDER + picture, size, size);
  return brush;
}
