import { describe, expect, it, vi } from 'vitest';
import { Sprite } from './2d/Sprite';
import { step } from './testing';
import { curvePoints, NodeTimeline, Tween } from './tween';

describe('Tween', () => {
  it('starts from the values found after its delay and ends exactly', () => {
    const node = new Sprite();
    const complete = vi.fn();
    Tween.to(node, { x: 100, alpha: 0 }, 1000, 'backOut', complete, 500);
    step(0.4);
    node.x = 50;
    step(0.6);
    expect(node.x).toBeGreaterThan(100);
    expect(complete).not.toHaveBeenCalled();
    step(0.5);
    expect([node.x, node.alpha]).toEqual([100, 0]);
    expect(complete).toHaveBeenCalledOnce();
  });

  it('it ends where it is when its target is cleared, and outlives a destroyed target', () => {
    const kept = new Sprite();
    const destroyed = new Sprite();
    const complete = vi.fn();
    Tween.to(kept, { x: 100 }, 100, 'linear', complete);
    Tween.to(destroyed, { x: 100, width: 9, rotation: 90 }, 100, 'linear', complete);
    step(0.05);
    Tween.clear(kept);
    destroyed.destroy();
    step(0.1);
    expect(kept.x).toBeCloseTo(50);
    expect(complete).toHaveBeenCalledOnce();
  });
});

describe('NodeTimeline', () => {
  it('it plays steps in turn or in parallel, and again from the start', () => {
    const node = new Sprite();
    const ended = vi.fn();
    const line = new NodeTimeline()
      .to(node, { x: 100 }, 100)
      .to(node, { y: 100 }, 100, 'linear', -100)
      .to(node, {}, 100)
      .to(node, { x: 0 }, 100);
    line.on('COMPLETE', node, ended);
    for (let round = 1; round <= 2; round += 1) {
      node.pos(0, 0);
      line.play();
      step(0.05);
      expect(node.x).toBeCloseTo(50);
      expect(node.y).toBeCloseTo(50);
      step(0.15);
      expect(node.x).toBeCloseTo(100);
      step(0.05);
      expect(node.x).toBeCloseTo(50);
      step(0.05);
      expect([node.x, node.y]).toEqual([0, 100]);
      expect(ended).toHaveBeenCalledTimes(round);
    }
  });
});

it('it samples curves, including their ends', () => {
  expect(curvePoints([0, 0, 50, 100, 100, 0], 2, 2)).toEqual([0, 0, 50, 50, 100, 0]);
  expect(curvePoints([0, 0, 0, 80, 80, 80, 80, 0], 2, 3)).toEqual([0, 0, 40, 60, 80, 0]);
});
