import { expect, test } from 'vitest';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Sprite, Sprite3D, type XYZ } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import { clearStage, startPanels } from '../testing';
import { PanelBase3D } from './PanelBase3D';

/** An effect as the panel sees it. */
class FakeParticle {
  readonly node = new Sprite3D();
  constructor(readonly effectId: string) {}
  reuse() {}
  unuse() {
    this.node.removeSelf();
  }
  dispose() {}
  setParent(parent: Sprite3D) {
    parent.addChild(this.node);
  }
  setPosition(place: XYZ) {
    this.node.transform.localPosition = place;
  }
}
clearStage();
startPanels();
registry.Particle = FakeParticle as unknown as new (id: string) => Particle;

function makePanel() {
  const panel = new PanelBase3D();
  panel.bResetRootNode = false;
  const root = new Sprite();
  root.addChild(new Sprite());
  return panel.createFromNode(root);
}

test('scenes have their places among the nodes, are created once, and go with the panel', () => {
  const panel = makePanel();
  panel.createScene3DBack(0, 25);
  panel.createScene3DBack(0, 25);
  panel.createScene3DEffect();
  const { scene3DBack, scene3DEffect, camera, lightBack } = panel;
  expect(panel.resNode.children).toEqual([scene3DBack, panel.resNode.children[1], scene3DEffect]);
  expect([camera.fieldOfView, lightBack.parent]).toEqual([25, camera]);
  panel.dispose();
  expect([scene3DBack.destroyed, scene3DEffect.destroyed]).toEqual([true, true]);
});

test('effects appear at stage points and return to the pool', () => {
  const panel = makePanel();
  expect(panel.getEffect(7, false)).toBeNull();
  const first = panel.addEffect(7, { x: 288, y: 0 });
  const second = panel.addEffect('7');
  expect(panel.getEffect(7)).toBe(first);
  const { x, y } = (first as unknown as FakeParticle).node.transform.localPosition;
  expect([Math.round(x), Math.round(y)]).toEqual([0, 5]);
  panel.removeEffect(7);
  expect(panel.getEffect(7)).toBe(second);
  panel.dispose();
  const back = [_G.poolManager.get(registry.Particle, '7'), _G.poolManager.get(registry.Particle, '7')];
  expect(back).toEqual([first, second]);
});
