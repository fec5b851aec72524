import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { Rectangle } from '../math';
import { pointer, setPageHidden, step, tap } from '../testing';
import { Sprite } from './Sprite';
import { stage } from './stage';

const log: string[] = [];
const take = () => log.splice(0).join(' ');
const KINDS = ['mousedown', 'mousemove', 'mouseup', 'click', 'mouseover', 'mouseout'] as const;

function box(name: string, x: number, y: number, size: number, ...children: Sprite[]) {
  const node = new Sprite();
  Object.assign(node, { name, x, y, width: size, height: size });
  for (const child of children) node.addChild(child);
  return node;
}
/** Notes everything that the node hears. */
function heard<Node extends Sprite>(node: Node): Node {
  for (const kind of KINDS) node.on(kind, node, () => log.push(`${node.name}.${kind.replace('mouse', '')}`));
  return node;
}
/** The name of the node that catches a press at a point. */
function hit(x: number, y: number) {
  let name = '';
  stage.once('mousedown', stage, ({ target }) => {
    name = target.name;
  });
  tap(x, y);
  log.length = 0;
  return name;
}

beforeEach(() => stage.fit(576, 1024));
afterEach(() => {
  stage.destroyChildren();
  stage.offAll();
  for (const finger of [0, 1, 2]) pointer('cancel', 0, 0, finger);
  step(0);
  log.length = 0;
});

describe('catching', () => {
  it('hits nodes that listen or contain a listener, and skips plain pictures', () => {
    const button = heard(box('button', 10, 10, 20));
    stage.addChild(box('below', 0, 0, 500, heard(box('deep', 0, 0, 500))));
    const panel = stage.addChild(box('panel', 0, 0, 100, button, box('picture', 50, 50, 50)));
    expect(hit(15, 15)).toBe('button');
    expect(hit(60, 60)).toBe('panel');
    expect(hit(200, 200)).toBe('deep');
    expect(hit(550, 600)).toBe('stage');
    button.visible = false;
    expect(hit(15, 15)).toBe('panel');
    button.offAll();
    expect(hit(15, 15)).toBe('deep');
    button.on('click', button, () => {});
    panel.removeChild(button);
    expect(hit(60, 60)).toBe('deep');
  });

  const cases: [string, Partial<Sprite>, string][] = [
    ['a shade without listeners needs mouseEnabled', { mouseEnabled: true }, 'node'],
    ['a plain one falls through', {}, 'below'],
    ['alpha 0 still catches', { mouseEnabled: true, alpha: 0 }, 'node'],
    ['a hidden one never does', { mouseEnabled: true, visible: false }, 'below'],
    ['scale 0 catches nothing', { mouseEnabled: true, scaleX: 0 }, 'below'],
    ['a mirrored one lies elsewhere', { mouseEnabled: true, scaleX: -1 }, 'below'],
    ["touchThrough ignores the node's own box", { mouseEnabled: true, touchThrough: true }, 'below'],
    ['a clip cuts', { mouseEnabled: true, scrollRect: new Rectangle(0, 0, 20, 100) }, 'below'],
  ];
  it.each(cases)('%s', (_rule, props, name) => {
    stage.addChild(heard(box('below', 0, 0, 500)));
    stage.addChild(Object.assign(box('node', 0, 0, 100), props));
    expect(hit(50, 50)).toBe(name);
  });

  it('reaches children outside their parent, the last drawn first, unless a node is closed', () => {
    const group = stage.addChild(box('group', 0, 0, 0, heard(box('a', 50, 50, 50)), heard(box('b', 50, 50, 50))));
    expect(hit(60, 60)).toBe('b');
    group.touchThrough = true;
    expect(hit(60, 60)).toBe('b');
    group.mouseEnabled = false;
    expect(hit(60, 60)).toBe('stage');
  });
});

describe('events', () => {
  it('of a tap come in order, travel up, and end without `mouseout`', () => {
    heard(stage);
    stage.addChild(heard(box('panel', 0, 0, 100, heard(box('button', 0, 0, 50)))));
    tap(10, 10);
    expect(take()).toBe(
      'stage.over panel.over button.over button.down panel.down stage.down ' +
        'button.up panel.up stage.up button.click panel.click stage.click',
    );
  });

  it('stop where one is stopped, each kind by itself', () => {
    const button = heard(box('button', 0, 0, 50));
    button.on('mouseup', stage, (event) => event.stopPropagation());
    stage.addChild(heard(box('panel', 0, 0, 100, button)));
    tap(10, 10);
    expect(take()).toBe('panel.over button.over button.down panel.down button.up button.click panel.click');
  });

  it('make a click only if press and release are on the same node', () => {
    stage.addChild(heard(box('a', 0, 0, 50)));
    stage.addChild(heard(box('b', 50, 0, 50)));
    pointer('down', 10, 10);
    pointer('move', 60, 10);
    step(0);
    pointer('up', 60, 10);
    step(0);
    expect(take()).toBe('a.over a.down a.out b.over b.move b.up');
  });

  it('bring one move per frame, the last one, and always before the release', () => {
    const moves: number[] = [];
    stage.on('mousemove', stage, ({ stageX }) => moves.push(stageX));
    stage.on('mouseup', stage, ({ stageX }) => moves.push(-stageX));
    pointer('down', 0, 0);
    for (const x of [10, 20, 30]) pointer('move', x, 0);
    step(0);
    expect(moves).toEqual([30]);
    for (const x of [40, 50]) pointer('move', x, 0);
    pointer('up', 50, 0);
    step(0);
    expect(moves).toEqual([30, 50, -50]);
  });

  it('do not leave a node for one of its children, nor one that moves or grows under a still finger', () => {
    const child = heard(box('child', 20, 0, 20));
    const parent = stage.addChild(heard(box('parent', 0, 0, 50, child)));
    pointer('down', 10, 10);
    step(0);
    take();
    parent.x = 200;
    step(0);
    parent.x = 0;
    pointer('move', 30, 10);
    step(0);
    expect(take()).toBe('child.over child.move parent.move');
    const other = stage.addChild(box('other', 0, 0, 100));
    other.addChild(child);
    pointer('move', 31, 10);
    step(0);
    expect(take()).toBe('parent.out child.move');
  });

  it('tell the stage when the pointer leaves the canvas or the touch is cancelled, with the position', () => {
    stage.addChild(heard(box('a', 0, 0, 50)));
    for (const [way, finger] of [
      ['leave', 0],
      ['cancel', 1],
    ] as const) {
      const places: number[] = [];
      stage.once('mouseout', stage, ({ stageX }) => places.push(stageX, stage.mouseX));
      pointer('down', 10, 10, finger);
      step(0);
      take();
      pointer(way, 0, 20, finger);
      step(0);
      expect(take()).toBe('a.out');
      expect(places).toEqual([0, 0]);
      pointer('up', 0, 20, finger);
      step(0);
      expect(take()).not.toContain('click');
    }
  });

  it('let go what a finger holds when the page is hidden, even if nobody reports that it was lifted', () => {
    stage.addChild(heard(box('a', 0, 0, 50)));
    pointer('down', 10, 10);
    step(0);
    take();
    setPageHidden(true);
    setPageHidden(false);
    step(0);
    expect(take()).toBe('a.out');
    pointer('move', 20, 20);
    pointer('up', 20, 20);
    step(0);
    expect(take()).toBe('');
  });

  it('go on at the edge while something is dragged beyond it, and end there without a click', () => {
    const places: number[][] = [];
    for (const kind of ['mousemove', 'mouseup'] as const) {
      stage.on(kind, stage, ({ stageX, stageY }) => places.push([stageX, stageY]));
    }
    stage.addChild(heard(box('a', 376, 0, 200)));
    for (const finger of [0, 1]) {
      pointer('down', 500, 10, finger);
      pointer('move', 900, 50, finger);
      step(0);
      pointer('up', 900, 60, finger);
      step(0);
      expect(take()).toBe('a.over a.down a.move a.up');
      expect(places.splice(0)).toEqual([
        [575, 50],
        [575, 60],
      ]);
      pointer('leave', 900, 60, finger);
      step(0);
      take();
    }
  });

  it('come only from the first finger; the others are listed and their moves are reported', () => {
    stage.addChild(heard(box('a', 0, 0, 50)));
    const touches: number[][] = [];
    stage.on('mousemove', stage, (event) => touches.push([event.stageX, ...event.touches.map(({ stageX }) => stageX)]));
    pointer('down', 10, 10, 1);
    pointer('down', 20, 10, 2);
    step(0);
    pointer('move', 30, 10, 2);
    step(0);
    pointer('up', 30, 10, 2);
    step(0);
    expect(take()).toBe('a.over a.down a.move');
    expect(touches).toEqual([[10, 10, 30]]);
    pointer('up', 10, 10, 1);
    step(0);
    expect(take()).toBe('a.up a.click');
  });

  it('come from the other hand while a thumb holds the device at its edge', () => {
    stage.addChild(heard(box('edge', 0, 0, 50)));
    stage.addChild(heard(box('button', 100, 0, 50)));
    pointer('down', 10, 10, 1);
    step(2);
    expect(take()).toBe('edge.over edge.down');
    for (const left of ['edge.out ', '']) {
      pointer('down', 110, 10, 2);
      pointer('up', 110, 10, 2);
      step(0);
      expect(take()).toBe(`${left}button.over button.down button.up button.click`);
    }
  });

  it('go on while a finger drags along the edge, whatever else touches the screen', () => {
    stage.addChild(heard(box('edge', 0, 0, 500)));
    pointer('down', 10, 10, 1);
    step(2);
    pointer('move', 10, 200, 1);
    step(0);
    take();
    pointer('down', 110, 10, 2);
    step(0);
    pointer('up', 10, 200, 1);
    step(0);
    expect(take()).toBe('edge.up edge.click');
  });

  it('do no harm when a listener destroys the node', () => {
    const panel = stage.addChild(heard(box('panel', 0, 0, 100, heard(box('button', 0, 0, 50)))));
    panel.children[0]!.on('mouseup', stage, () => panel.destroy());
    heard(stage);
    tap(10, 10);
    expect(take()).toContain('button.down panel.down stage.down button.up stage.up');
  });
});
