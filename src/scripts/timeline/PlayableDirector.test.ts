import { afterEach, expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { mgrSound } from '../../core/sound/mgrSound';
import { Animator, DirectionLight, Scene3D, Sprite3D, stage, Vector3 } from '../../platform';
import { type NodeFile, setFiles, step, writeClip, writeModel } from '../../platform/testing';
import { PlayableDirector } from './PlayableDirector';
import type { TimelineAsset } from './TimelineAsset';

const node = (name: string, ...children: NodeFile[]): NodeFile => ({ name, children });
const SCENE = node(
  'film',
  node('Main'),
  node('near'),
  node('far'),
  { name: 'target', position: [5, 0, 0] },
  node('effect'),
  { ...node('body', node('head', node('face'), node('hat', node('feather')))), position: [0, 2, 0] },
);
/** Moves its node along x, from 0 to 1. */
const slide = (duration: number) =>
  writeClip({
    duration,
    tracks: [
      { path: [], part: 'position', times: Float32Array.of(0, duration), values: Float32Array.of(0, 0, 0, 1, 0, 0) },
    ],
  });
const during = (owner: string, start: number, end: number, more = {}) => ({
  name: owner,
  owner,
  clipList: [{ start, end, ...more }],
});
const sliding = (owner: string, start: number, end: number) => during(owner, start, end, { assetPath: 'slide.lani' });
const SHOTS = {
  name: 'shots',
  owner: 'Main',
  clipList: [
    { start: 0, end: 1, camera: 'near', displayName: 'near', fov: 30 },
    { start: 1, end: 4, camera: 'far', displayName: 'far', lookAt: 'target' },
  ],
};

const logged = vi.spyOn(Logger, 'error');
let films = 0;

/** Starts to load a film with these tracks. Every film has its own files, because the loader keeps them. */
function open(tracks: Partial<TimelineAsset>) {
  films += 1;
  const modelUrl = `scene${films}.lh`;
  setFiles({
    [`film${films}.json`]: { fps: 30, modelUrl, ...tracks },
    [modelUrl]: writeModel({ root: SCENE }),
    'slide.lani': slide(4),
    'other.lani': slide(2.5),
    'spark.lh': writeModel({ root: node('spark') }),
  });
  const director = stage.addChild(new Scene3D()).root.addChild(new PlayableDirector());
  const heard: string[] = [];
  for (const name of ['LOADED', 'START', 'LOOP_START', 'STOPPED'] as const) {
    director.on(name, heard, () => heard.push(name));
  }
  director.load(`film${films}.json`, (success) => heard.push(`loaded ${success}`));
  return { director, heard };
}
function load(tracks: Partial<TimelineAsset>) {
  const film = open(tracks);
  step(0.2);
  expect(film.heard.splice(0)).toEqual(['LOADED', 'loaded true']);
  return film;
}
const activeCameras = (director: PlayableDirector) =>
  director.getAllCamera().flatMap((camera) => (camera.active ? camera.name : []));

afterEach(() => {
  stage.destroyChildren();
  logged.mockClear();
});

test('a shot comes closer the wider the screen is', () => {
  const shot = { start: 0, end: 1, camera: 'far', near: 'target' };
  const { director } = load({ cinemachineTrackList: [{ ...SHOTS, clipList: [shot] }] });
  const [camera] = director.getAllCamera();
  const before = { width: stage.width, height: stage.height };
  const screens = [
    [576, 1252],
    [576, 1024],
    [768, 1024],
  ] as const;
  const places = screens.map(([width, height]) => {
    stage.fit(width, height);
    director.play();
    return camera!.transform.localPositionX;
  });
  stage.fit(before.width, before.height);
  expect(places[0]).toBeCloseTo(0, 1);
  expect(places[1]).toBeGreaterThan(1);
  expect(places[1]).toBeLessThan(4);
  expect(places[2]).toBe(5);
});

test('a film cuts from shot to shot, and stops once at the end', () => {
  const { director, heard } = load({ cinemachineTrackList: [SHOTS] });
  const [near, far] = director.getAllCamera();
  director.play();
  expect(director.findChild('Main')?.active).toBe(false);
  expect(activeCameras(director)).toEqual(['auto_create_near']);
  expect(near?.fieldOfView).toBe(30);
  expect(near?.transform.getForward().z).toBeCloseTo(1);
  step(1);
  expect(activeCameras(director)).toEqual(['auto_create_far']);
  expect(far?.transform.getForward().x).toBeCloseTo(1);
  step(2.9);
  expect(heard).toEqual(['START']);
  step(1);
  expect(heard).toEqual(['START', 'STOPPED']);
  expect(activeCameras(director)).toEqual([]);
});

test('a loop holds the film until a jump, and refuses bad frames', () => {
  const { director, heard } = load({ cinemachineTrackList: [SHOTS] });
  director.setLoopFrame(15, 45);
  director.setLoopFrame(-1, 10);
  director.setLoopFrame(10, 10);
  expect(logged).toHaveBeenCalledTimes(2);
  director.play();
  step(0.6);
  expect(heard).toEqual(['START', 'LOOP_START']);
  step(1);
  expect(heard).toEqual(['START', 'LOOP_START', 'LOOP_START']);
  expect(activeCameras(director)).toEqual(['auto_create_near']);
  director.jumpTo(46);
  expect(director.elapsedTime).toBe(1.533);
  step(1);
  director.jumpTo(120);
  expect(heard.slice(3)).toEqual(['STOPPED']);
});

test.each([false, true])(
  'a long frame does not break a loop shortly before the end; last picture kept: %s',
  (isKept) => {
    const { director, heard } = load({ cinemachineTrackList: [SHOTS] });
    director.stopUpdateOnlyWhenFinish = isKept;
    director.setLoopFrame(118, 119);
    director.play();
    step(6, 500);
    expect([...new Set(heard)]).toEqual(['START', 'LOOP_START']);
  },
);

test('an empty film stops before it starts, and once more', () => {
  const { director, heard } = load({});
  director.play();
  step(1);
  expect(heard).toEqual(['STOPPED', 'START', 'STOPPED']);
});

test('a film that should keep its last picture ends no clip', () => {
  const { director, heard } = load({ cinemachineTrackList: [SHOTS] });
  director.stopUpdateOnlyWhenFinish = true;
  director.play();
  step(5);
  expect(heard).toEqual(['START', 'STOPPED']);
  expect(activeCameras(director)).toEqual(['auto_create_far']);
});

test('effects exist only during their time', () => {
  const clipList = [
    { start: 0.5, end: 1, parent: 'effect' },
    { start: 0.5, end: 1, parent: 'target', assetPath: 'spark.lh' },
  ];
  const { director } = load({ cinemachineTrackList: [SHOTS], controlTrackList: [{ name: '', clipList }] });
  const shown = () => [director.findChild('effect')?.active, director.findChildPath('target/spark') !== null];
  director.play();
  expect(shown()).toEqual([false, false]);
  step(0.6);
  expect(shown()).toEqual([true, true]);
  step(0.6);
  expect(shown()).toEqual([false, false]);
});

test('a sound is heard once, although the film waits while it lasts, and not after its moment', () => {
  const heard = vi.spyOn(mgrSound, 'playSound').mockReturnValue();
  const clipList = [{ start: 0.5, end: 2, sound: 'toy_bell' }];
  const { director } = load({ cinemachineTrackList: [SHOTS], soundTrackList: [{ name: '', clipList }] });
  director.setLoopFrame(20, 40);
  director.play();
  expect(heard).not.toHaveBeenCalled();
  step(3);
  expect(heard.mock.calls).toEqual([['toy_bell']]);
  director.jumpTo(0);
  director.jumpTo(45);
  step(0.2);
  expect(heard).toHaveBeenCalledTimes(1);
});

test('after a jump back into an earlier clip its node is on', () => {
  const clipList = [
    { start: 0, end: 1 },
    { start: 2, end: 3 },
  ];
  const { director } = load({ activationTrackList: [{ name: '', owner: 'body', clipList }] });
  director.jumpTo(70);
  director.jumpTo(10);
  expect(director.findChild('body')?.active).toBe(true);
});

test.each([
  [false, 0.5],
  [true, 0.33],
])('with inClipMode %s, second 2 of a clip from 1 to 4 is at %s', (inClipMode, share) => {
  const { director } = load({ animationTrackList: [{ ...sliding('body', 1, 4), inClipMode }] });
  director.jumpTo(60, false);
  step(0);
  expect(director.findChild('body')?.transform.localPositionX).toBeCloseTo(share, 1);
});

test('animations blend over their overlap, after a jump and when a loop starts again', () => {
  const clipList = [
    { start: 0, end: 3, assetPath: 'slide.lani' },
    { start: 2.5, end: 5, assetPath: 'other.lani' },
  ];
  const { director } = load({ animationTrackList: [{ name: '', owner: 'body', inClipMode: true, clipList }] });
  const crossFade = vi.spyOn(director.findChild('body')!.getComponent(Animator)!, 'crossFade');
  director.play();
  step(3.1);
  director.jumpTo(105);
  director.setLoopFrame(105, 120);
  step(0.6);
  const blends = crossFade.mock.calls.map(([state, seconds]) => `${state} ${seconds}`);
  expect(blends).toEqual(['other 0.5', 'other 0.25', 'other 0.25']);
});

test('a node that is switched on catches up with its animation', () => {
  const { director } = load({
    activationTrackList: [during('body', 2, 4)],
    animationTrackList: [sliding('body/head', 0, 4)],
  });
  director.play();
  step(3);
  expect(director.findChild('head')?.transform.localPositionX).toBeCloseTo(0.75, 1);
});

test('a new node takes over the position, the animation and the missing nodes of the old one', () => {
  const { director } = load({
    activationTrackList: [during('body/head/hat', 0, 4), during('body/head/hat/feather', 0, 4)],
    animationTrackList: [sliding('body', 0, 4), sliding('body/head/face', 0, 4)],
  });
  const old = director.findChild('body')!;
  const hat = director.findChild('hat');
  const doll = new Sprite3D();
  expect(director.replaceNode('nobody', doll, true)).toBeNull();
  expect(director.replaceNode('body', doll, true)).toBeNull();
  expect(logged.mock.calls.map(([, path]) => path)).toEqual(['nobody', 'head']);
  expect(director.findChild('body')).toBe(old);

  const head = doll.addChild(Object.assign(new Sprite3D(), { name: 'head' }));
  const face = head.addChild(Object.assign(new Sprite3D(), { name: 'face' }));
  expect(director.replaceNode('body', doll, true)).toEqual([hat]);
  expect(old.destroyed).toBe(true);
  expect(director.findChildPath('body/head/hat/feather')?.parent?.parent).toBe(head);
  expect(doll.transform.localPositionY).toBe(2);
  director.play();
  step(2);
  expect(doll.transform.localPositionX).toBeCloseTo(0.5, 1);
  expect(face.transform.localPositionX).toBeCloseTo(0.5, 1);
});

test('a second light only changes the colour of the first', () => {
  const { director } = load({ cinemachineTrackList: [SHOTS] });
  director.createLight();
  director.createLight(new Vector3(1, 0, 0));
  for (const { children } of director.getAllCamera()) {
    expect(children.map((light) => light instanceof DirectionLight && light.color.y)).toEqual([0]);
  }
});

test('missing nodes are logged, and the rest plays to its end', () => {
  const { director, heard } = load({
    cinemachineTrackList: [during('Main', 0, 1, { camera: 'lost' })],
    controlTrackList: [during('', 0, 1, { parent: 'lost' })],
    activationTrackList: [during('lost', 0, 1)],
    animationTrackList: [sliding('lost', 0, 1)],
  });
  expect(logged.mock.calls.map(([, path]) => path)).toEqual(['lost', 'lost', 'lost', 'lost']);
  director.play();
  step(1.1);
  expect(heard).toEqual(['START', 'STOPPED']);
});

test('a file that is no film fails', () => {
  const { heard } = open({ modelUrl: undefined });
  step(0.2);
  expect(heard).toEqual(['loaded false']);
});

test('a director that is destroyed while it loads sends nothing', () => {
  const { director, heard } = open({});
  director.destroy();
  step(0.2);
  expect(heard).toEqual([]);
});
