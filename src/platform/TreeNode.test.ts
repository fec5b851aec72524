import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Script } from './2d/Script';
import { Sprite } from './2d/Sprite';
import { stage } from './2d/stage';
import { Scene3D } from './3d/Scene3D';
import { Script3D } from './3d/Script3D';
import { Sprite3D } from './3d/Sprite3D';
import { host } from './host/host';
import { step } from './testing';
import { timer } from './timer';

const log: string[] = [];
const take = () => log.splice(0).join(' ');

/** Notes each step of its life together with its node's name. */
class Diary extends Script {
  note(what: string) {
    log.push(`${this.owner.name}.${what}`);
  }
  protected override onAwake() {
    this.note('awake');
  }
  protected override onEnable() {
    this.note('enable');
  }
  protected override onStart() {
    this.note('start');
  }
  protected override onUpdate() {
    this.note('update');
  }
  protected override onLateUpdate() {
    this.note('late');
  }
  protected override onDisable() {
    this.note('disable');
  }
  protected override onDestroy() {
    this.note('destroy');
  }
}

function named(name: string, ...children: Sprite[]) {
  const node = new Sprite();
  node.name = name;
  for (const child of children) node.addChild(child);
  return node;
}
function withDiary(name: string, ...children: Sprite[]) {
  const node = named(name, ...children);
  node.addComponent(Diary);
  return node;
}

beforeEach(() => {
  log.length = 0;
});
afterEach(() => {
  stage.destroyChildren();
});

describe('components', () => {
  it('wake inside the call that brings them onto the stage, parents first, and start before their first update', () => {
    const root = withDiary('a', withDiary('b'), withDiary('c'));
    expect(take()).toBe('');
    stage.addChild(root);
    expect(take()).toBe('a.awake a.enable b.awake b.enable c.awake c.enable');
    step(0);
    expect(take()).toBe('a.start b.start c.start a.update b.update c.update a.late b.late c.late');
  });

  it('start before drawing if created in the middle of a frame, and update from the next one on', () => {
    const parent = stage.addChild(named('p'));
    timer.once(0, parent, () => {
      parent.addChild(withDiary('a'));
      log.push('made');
    });
    step(0);
    expect(take()).toBe('a.awake a.enable made a.start');
    step(0);
    expect(take()).toBe('a.update a.late');
  });

  it('wake but do not start while disabled, and keep the order of waking when enabled again', () => {
    const a = withDiary('a');
    const b = withDiary('b');
    const diary = a.getComponent(Diary)!;
    diary.enabled = false;
    stage.addChild(named('p', a, b));
    step(0);
    expect(take()).toBe('a.awake b.awake b.enable b.start b.update b.late');
    diary.enabled = true;
    step(0);
    expect(take()).toBe('a.enable a.start a.update b.update a.late b.late');
  });

  it('rest with an inactive or detached node and never wake twice; hiding stops nothing', () => {
    const a = stage.addChild(withDiary('a'));
    step(0);
    take();
    a.visible = false;
    step(0);
    expect(take()).toBe('a.update a.late');
    a.active = false;
    a.removeSelf();
    a.active = true;
    step(0);
    expect(take()).toBe('a.disable');
    stage.addChild(a);
    expect(take()).toBe('a.enable');
  });

  it('continue while their node moves from one live parent to another', () => {
    const a = withDiary('a');
    const from = stage.addChild(named('from', a));
    const to = stage.addChild(named('to'));
    take();
    to.addChild(a);
    expect(take()).toBe('');
    expect([from.children.length, a.parent]).toEqual([0, to]);
  });

  it('may change the tree while it wakes', () => {
    class Breeder extends Script {
      protected override onAwake() {
        this.owner.addChild(withDiary('new'));
        this.owner.getChildByName('old')?.destroy();
      }
    }
    const root = named('root', withDiary('old'), withDiary('last'));
    root.addComponent(Breeder);
    stage.addChild(root);
    expect(take()).toBe('new.awake new.enable old.destroy last.awake last.enable');
  });

  it('report their errors one by one and continue', () => {
    const onError = vi.spyOn(host, 'onError').mockImplementation(() => {});
    class Broken extends Script {
      protected override onAwake() {
        throw new Error('awake');
      }
      protected override onUpdate() {
        throw new Error('update');
      }
    }
    const a = named('a', withDiary('b'));
    a.addComponent(Broken);
    stage.addChild(a);
    step(0);
    expect(take()).toBe('b.awake b.enable b.start b.update b.late');
    expect(onError.mock.calls.map(([report]) => report.message)).toEqual(['awake', 'update']);
    onError.mockRestore();
  });
});

it('3D components never start inside the call that adds them, and run after the timers', () => {
  class Bone extends Script3D {
    protected override onAwake() {
      log.push('bone.awake');
    }
    protected override onStart() {
      log.push('bone.start');
    }
    protected override onUpdate() {
      log.push('bone.update');
    }
  }
  const scene = stage.addChild(new Scene3D());
  const node = scene.root.addChild(new Sprite3D());
  timer.once(0, node, () => {
    node.addComponent(Bone);
    log.push('added');
  });
  step(0);
  expect(take()).toBe('bone.awake added bone.start bone.update');
  scene.removeSelf();
  expect(node.activeInHierarchy).toBe(false);
});

describe('destroy', () => {
  it('ends components, timers and listeners of the node and everything below', () => {
    const calls = vi.fn();
    const child = withDiary('child');
    const root = stage.addChild(withDiary('root', child));
    take();
    timer.once(0, child, calls);
    child.on('click', child, calls);
    root.destroy();
    expect(take()).toBe('root.disable child.disable root.destroy child.destroy');
    child.event('click');
    step(0);
    expect(calls).not.toHaveBeenCalled();
    expect([child.destroyed, child.parent, stage.children.length]).toEqual([true, null, 0]);
  });

  it('ends what a component has started, while its node lives on', () => {
    const node = withDiary('node');
    const diary = node.getComponent(Diary)!;
    const heard = vi.fn();
    node.on('added', diary, heard);
    timer.frameOnce(1, diary, heard);
    diary.destroy();
    stage.addChild(node);
    step(0);
    expect(heard).not.toHaveBeenCalled();
  });

  it('releases the children when told to, and those that outlive their parent', () => {
    const child = named('child');
    named('root', child).destroy(false);
    expect([child.destroyed, child.parent]).toEqual([false, null]);
  });

  it('leaves a node that accepts every write and call', () => {
    const node = named('node');
    const other = named('other');
    stage.addChild(node);
    node.destroy();
    node.destroy();
    const writes = { x: 1, y: 1, pivotX: 1, scaleX: 0, rotation: 9, width: 5, height: 5, alpha: 0, zOrder: 3 };
    Object.assign(node, writes, { visible: false, active: true, texture: null, gray: true, scrollRect: null });
    node.graphics.drawRect(0, 0, 9, 9, '#ff0000');
    node.graphics.clear();
    node.loadImage('nowhere.png');
    expect(node.addChild(other)).toBe(other);
    expect(other.parent).toBeNull();
    expect(node.addComponent(Diary).destroyed).toBe(true);
    stage.addChild(node);
    node.removeSelf();
    step(0);
    expect(node).toMatchObject(writes);
    expect(node.localToGlobal({ x: 0, y: 0 })).toEqual(expect.anything());
    expect(stage.children).toHaveLength(0);
  });
});

describe('children', () => {
  it('move between parents, by index, and are found first to last', () => {
    const twins = [named('twin'), named('twin')];
    const parent = named('parent', named('a'), ...twins);
    const added = vi.fn();
    twins[1]!.on('added', twins[1]!, added);
    parent.setChildIndex(twins[1]!, 0);
    expect(parent.getChildByName('twin')).toBe(twins[1]);
    expect(added).not.toHaveBeenCalled();
    const other = named('other', named('b'));
    other.addChildAt(twins[1]!, 0);
    expect(added).toHaveBeenCalledOnce();
    expect(other.children.map(({ name }) => name)).toEqual(['twin', 'b']);
    expect(parent.children.map(({ name }) => name)).toEqual(['a', 'twin']);
    expect(parent.getChildByName('twin', Scene3D)).toBeNull();
  });

  it('cannot contain their own ancestor', () => {
    const child = named('child');
    const root = named('root', named('middle', child));
    expect(() => child.addChild(root)).toThrow('root');
  });
});
