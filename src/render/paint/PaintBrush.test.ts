/*
 * Checks how brushes are selected while their pictures still load, and which size each keeps
 * afterwards.
 */
import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { loader, Scene3D } from '../../platform';
import { passTime, setFiles } from '../../platform/testing';
import { NormalMaterial } from '../materials/NormalMaterial';
import { PaintMaterial } from '../materials/PaintMaterial';
import { PaintBrush } from './PaintBrush';

test('the brush that was selected last is in the hand, however long its picture took', () => {
  for (const material of [NormalMaterial, PaintMaterial]) material.initShader();
  const png = createCanvas(6, 4).toBuffer('image/png');
  const [usual = '', cutter = ''] = PaintBrush.pictures;
  setFiles({ [usual]: png, [cutter]: png, 'own.png': png });
  const told: string[] = [];
  const brush = new Scene3D().root.addChild(new PaintBrush());
  brush.setbrush(9, 'own.png', 0, 0, () => told.push('9'));
  brush.setbrush(3, usual, 50, 0, () => told.push('3'));
  expect([brush.bInitedBrush, told]).toEqual([false, []]);
  passTime(0.5);
  expect([brush.bInitedBrush, brush.curBrushId, told.sort()]).toEqual([true, 3, ['3', '9']]);
  // The constructor also loads brush 3, at 100 x 100, but this later request replaces that tip.
  // Its height of 0 falls back to the picture's 4 pixels.
  expect(brush.curBrush).toMatchObject({ width: 50, height: 4 });

  brush.setbrush(9, '', 0, 20, () => told.push('at once'));
  expect([told.at(-1), brush.curBrush]).toMatchObject(['at once', { width: 6, height: 20 }]);
  // Brush 8 is unknown and has no picture to load, so the tip of brush 9 stays in the hand.
  brush.setbrush(8);
  expect(brush.curBrush?.width).toBe(6);
  expect(loader.getRes(usual, 'image')?.lock).toBe(true);
});
