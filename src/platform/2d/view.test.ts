import { beforeEach, expect, it, vi } from 'vitest';
import { classes, host, type Label, loader, Scene, Script, type Sprite, stage, startPlatform, timer } from '..';
import { gzip } from '../codecs';
import { joinTexts } from '../files/joined';
import { setFiles, step, tap } from '../testing';

/** Counts down from its `seconds` after a tap. */
class Countdown extends Script<Label> {
  seconds = 1;

  protected override onAwake() {
    this.owner.parent?.getChildByName('button')?.on('click', this, this.begin);
    this.show();
  }
  private begin() {
    timer.loop(1000, this, this.tick);
  }
  private tick() {
    this.seconds -= 1;
    this.show();
    if (this.seconds === 0) timer.clear(this, this.tick);
  }
  private show() {
    this.owner.text = `${this.seconds}`;
  }
}

setFiles({
  'Count.json': {
    type: 'Scene',
    name: 'count',
    props: { width: 576, height: 1024 },
    children: [
      { type: 'Button', name: 'button', props: { x: 200, y: 500, width: 176, height: 60, label: '开始' } },
      { type: 'Label', name: 'label', scripts: [{ path: 'script/Countdown.ts', props: { seconds: 3 } }] },
    ],
  },
  'Odd.json': {
    type: 'Sprite',
    children: [{ type: 'Hologram', name: 'odd', props: { x: 7 }, scripts: [{ path: 'script/Nobody' }] }],
  },
  'Broken.json': [1, 2],
  'all.txt': gzip(joinTexts({ '仙子.json': '{}', 'Packed.json': JSON.stringify({ type: 'Sprite', name: 'packed' }) })),
});
classes.register('script/Countdown', Countdown);

const complaints: unknown[] = [];
beforeEach(() => {
  complaints.length = 0;
  vi.spyOn(host.console, 'error').mockImplementation((line) => complaints.push(line));
});

it('plays a scene from its file: a tap on its button, then the clock', () => {
  let scene: Scene | null = null;
  startPlatform(576, 1024, () => Scene.open('Count.scene', (opened) => (scene = opened)));
  step(0);
  expect(stage.children).toEqual([scene]);
  const label = stage.getChildByName('count')?.getChildByName<Label>('label');
  expect(label?.text).toBe('3');
  // Searches and saves read the child list, so it must contain exactly what the file says.
  expect(stage.getChildByName('count')?.getChildByName('button')?.children).toEqual([]);
  step(2);
  expect(label?.text).toBe('3');
  tap(288, 530);
  step(2);
  expect(label?.text).toBe('1');
  step(5);
  expect(label?.text).toBe('0');
});

it('has each view at once when the file of all views has loaded', () => {
  const find = (url: string) => loader.getRes(url, 'prefab')?.create().name;
  loader.loadViews('all.txt');
  expect(find('Packed.json')).toBeUndefined();
  step(0);
  expect([find('Packed.json'), find('Missing.json')]).toEqual(['packed', undefined]);
});

it('builds what it can from a faulty file, with one clear line for each fault', () => {
  const answers: (Sprite | undefined)[] = [];
  for (const url of ['Odd.json', 'Broken.json', 'Missing.json']) {
    loader.load(url, 'prefab', (prefab) => answers.push(prefab?.create()));
  }
  step(0);
  expect(answers.map((node) => node?.getChildByName('odd')?.x)).toEqual([7, undefined, undefined]);
  expect(answers.slice(1)).toEqual([undefined, undefined]);
  expect(complaints).toHaveLength(4);
  expect(complaints.join('\n')).toMatch(/Hologram/);
  expect(complaints.join('\n')).toMatch(/Nobody/);
});
