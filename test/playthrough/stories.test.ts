/** A child watches stories over the hub: the real ones, and small scripts for what those do not use. */
import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import type { Sprite, Text } from '../../src/platform';
import type { CinemaContext } from '../../src/scripts/cinema/CinemaPlayer';
import { CINEMA_LIST } from '../../src/scripts/cinema/constants';
import type { ResNode } from '../../src/scripts/cinema/ResNode';
import type { vCinemaDialog } from '../../src/scripts/cinema/vCinemaDialog';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import type { Game } from './Game';
import { canTapHub } from './onHub';
import { shownBelow } from './onScreen';
import { turnBack } from './presses';
import { enterHub } from './services';
import { wildTaps } from './wildTaps';

const STORIES: readonly string[] = JSON.parse(readFileSync(`public/${CINEMA_LIST}`, 'utf8'));

class Viewer {
  /** What the opener was told, in order. */
  heard: string[] = [];
  /** The largest number of answers that a choice has had. */
  mostAnswers = 0;

  private constructor(readonly game: Game) {}
  static async inHub() {
    const game = await enterHub();
    const viewer = new Viewer(game);
    game.registry.mgrCinema.registerMsg({ MSG_CINEMA_FINISH: ({ cinemaId }) => viewer.heard.push(cinemaId) });
    return viewer;
  }

  open(cinemaId: string, context: Partial<CinemaContext> = {}) {
    this.heard = [];
    const fCloseCallback = () => this.heard.push('closed');
    this.game.registry.mgrPanel.openPanel('vCinemaDialog', { cinemaId, bReload: true, fCloseCallback, ...context });
    this.game.run(0.3);
  }
  /** Opens a script; each row is a text with bars between its columns. */
  play(rows: readonly string[], context?: Partial<CinemaContext>) {
    this.game.playtest.close('vCinemaDialog');
    this.game.setFiles({ 'res/cfg/cinema/test.json': rows.map((row) => row.split('|')) });
    this.open('test', context);
  }

  find = <Node extends Sprite = Sprite>(name: string) => this.game.find(`vCinemaDialog/${name}`) as Node | null;
  get isOpen() {
    return this.game.playtest.isOpen('vCinemaDialog');
  }
  get isWaiting() {
    return this.find('cc_nodeClickTip') !== null;
  }
  /** What the talk box shows. */
  get line() {
    const pieces = this.find('cc_nodeContent/cc_richTextContent')?.children[0]?.children ?? [];
    return pieces.map((node) => (node as Text).text).join('');
  }
  get answers() {
    const menu = this.find('cc_nodeMenuItems');
    return (menu ? shownBelow(menu) : []).filter(({ name }) => name === 'cc_buttonBg');
  }

  tap(target: string | Sprite = 'cc_buttonNext') {
    this.game.tap(typeof target === 'string' ? `vCinemaDialog/${target}` : target);
    this.game.run(0.2);
  }
  /** Taps until the story is over, takes this answer at each choice, and returns the lines that were complete. */
  tapThrough(answer = 0): string[] {
    const lines = new Set<string>();
    for (let taps = 0; this.isOpen; taps++) {
      expect(taps).toBeLessThan(200);
      this.mostAnswers = Math.max(this.mostAnswers, this.answers.length);
      const chosen = this.answers[answer] ?? this.answers[0];
      if (chosen || this.isWaiting) lines.add(this.line);
      this.tap(chosen);
    }
    return [...lines];
  }
}

test('every story is tapped to its end, with each answer', async () => {
  const viewer = await Viewer.inHub();
  const seen: Record<string, number> = {};
  for (const id of STORIES) {
    const lines = new Set<string>();
    viewer.mostAnswers = 1;
    for (let answer = 0; answer < viewer.mostAnswers; answer++) {
      viewer.open(id);
      for (const line of viewer.tapThrough(answer)) lines.add(line);
      expect(viewer.heard).toEqual([id, 'closed']);
    }
    seen[id] = lines.size;
  }
  expect(seen).toMatchObject({ diy_1: 12, '51_tgg': 12 });
  // A late tap on skip must not hit the hub, so the hub accepts taps only a moment later.
  viewer.game.run(1);
  expect(canTapHub(viewer.game)).toBe(true);
});

test('a tap ends a step, the next continues, and skip stops at the choice with the scene prepared', async () => {
  const viewer = await Viewer.inHub();
  const { game } = viewer;
  viewer.open('51_tgg');
  expect(viewer.find('peizheng')!.x).toBeLessThan(-300);
  viewer.tap();
  expect(viewer.find('peizheng')!.x).toBe(-146);
  expect(viewer.line).toMatch(/^今天.*音乐吧！$/);
  game.run(5);
  expect(viewer.isWaiting).toBe(true);

  viewer.tap();
  expect(viewer.isWaiting).toBe(false);
  expect(viewer.line).toMatch(/^呼噜.{0,3}$/);
  game.until(() => viewer.isWaiting);
  expect(viewer.line).toMatch(/打呼噜！$/);

  const playSound = vi.spyOn(game.registry.mgrSound, 'playSound');
  viewer.tap('cc_buttonSkip');
  game.until(() => viewer.answers.length === 2);
  expect(playSound.mock.calls.flat()).toEqual(['zlvsd_01', 'story_doll_ask']);
  expect(viewer.find('tang')).toMatchObject({ x: 146, scaleX: -1.38 });
  expect(viewer.find<ResNode>('picture')!.resId1).toMatch(/sleepyStaff/);
  expect(viewer.find('cc_buttonSkip')).toBeNull();
  game.tapAt(288, 400);
  game.run(1);
  expect(viewer.line).toMatch(/^别急/);

  viewer.tap(viewer.answers[1]);
  expect(viewer.line).toMatch(/^我先/);
  game.run(0.5);
  viewer.tap('cc_buttonSkip');
  expect(viewer.heard).toEqual(['51_tgg', 'closed']);
});

test('late files only delay a story', async () => {
  const viewer = await Viewer.inHub();
  viewer.game.setConnection(() => ({ delay: 1 }));
  viewer.open('51_tgg');
  viewer.game.until(() => viewer.find('peizheng') !== null, 30);
  expect(viewer.find<ResNode>('peizheng')!.spine!.isLoaded).toBe(true);
  expect(viewer.tapThrough()).toHaveLength(10);
  viewer.game.run(5);
  expect(viewer.heard).toEqual(['51_tgg', 'closed']);
});

test.each([
  ['cinema/51_tgg', ['closed']],
  ['q_peizheng', ['51_tgg', 'closed']],
  ['vCinemaTalkMenuItem', ['51_tgg', 'closed']],
  ['vCinemaTalkBox', ['51_tgg', 'closed']],
  ['ui/vCinemaDialog', ['closed']],
])('if %s is lost, the opener still continues', async (lost, heard) => {
  const viewer = await Viewer.inHub();
  const { game } = viewer;
  game.errors.expect(FAILED_LOAD);
  game.splitViews();
  game.setConnection((url) => (url.includes(lost) ? { failure: 404 } : {}));
  viewer.open('51_tgg');
  for (let taps = 0; taps < 80 && !viewer.heard.includes('closed'); taps++) {
    const notice = game.targets.findLast(({ path }) => !/^(vCinemaDialog|PanelMain)/.test(path));
    if (notice) game.tapAt(notice.place.x, notice.place.y);
    else if (viewer.isOpen) viewer.tap(viewer.answers[0]);
    game.run(0.4);
  }
  expect(viewer.heard).toEqual(heard);
});

test('a story that has come with its page is not loaded again', async () => {
  const game = await enterHub();
  const stories: string[] = [];
  game.setConnection((url) => {
    if (url.includes('/cinema/')) stories.push(url);
    return {};
  });
  game.openPanel('PanelUnlockZhuoyun');
  game.until(() => game.playtest.isOpen('vCinemaDialog'), 20);
  game.run(1);
  expect(stories).toHaveLength(1);
});

test('a player who turns back without a connection while the text of a story loads continues behind it, once', async () => {
  const viewer = await Viewer.inHub();
  const { game } = viewer;
  // The view has already loaded.
  viewer.open('diy_1');
  viewer.tapThrough();
  game.setConnection(() => ({ failure: 0 }));
  viewer.open('51_tgg');
  turnBack(game);
  game.setConnection(() => ({}));
  game.run(5);
  expect([viewer.heard, viewer.isOpen]).toEqual([['closed'], false]);
});

test('answers that load after the player has tapped on do not appear in a later step', async () => {
  const viewer = await Viewer.inHub();
  const { game } = viewer;
  game.errors.expect(FAILED_LOAD);
  game.splitViews();
  game.setConnection((url) => (url.includes('vCinemaTalkMenuItem') ? { failure: 404 } : {}));
  viewer.play(['0|0|talk||零', '1|0|menuJump|["甲","乙"]|[2,0]', '2|0|talk||二']);
  game.until(() => viewer.isWaiting, 30);
  game.setConnection(() => ({ delay: 2 }));
  viewer.tap();
  viewer.tap();
  game.run(5);
  expect(viewer.line).toBe('二');
  expect(viewer.answers).toEqual([]);
});

const PICTURE = 'loadRes|n|1|res/ui/story/cake.png|center';

test('nodes change over time, and a tap completes the changes', async () => {
  const viewer = await Viewer.inHub();
  const { game } = viewer;
  const rows = [
    `0|0|${PICTURE}`,
    '0|0|moveRes|n|1|center,-500',
    '0|0|moveRes|n|2|center,200',
    '0|0|alphaRes|n|2|0.5',
    '0|0|rotateByRes|n|2|90',
    '0|0|moveRes|nobody|60|center',
    '1|0|rotateByRes|n|2|-90',
    '1|1|scaleRes|n|2|2,3',
    '2|0|playSpineOnce|q_kecen|wave|middle',
    '2|0|loadRes|n|3|115|center',
    '2|0|skipWaitClick',
    '3|0|playSpineOnce|q_kecen|nosuch|middle',
    '3|0|unloadRes|all',
  ];
  viewer.play(rows, { replaceMap: { 'res/ui/story/cake.png': 'res/ui/story/owl.png' } });
  const node = viewer.find<ResNode>('n')!;
  expect(node.nodeSprite!.skin).toBe('res/ui/story/owl.png');
  game.run(0.8);
  expect(node.x).toBeGreaterThan(70);
  expect(node.x).toBeLessThan(130);
  game.until(() => viewer.isWaiting, 1.5);
  game.run(0.1);
  expect(node).toMatchObject({ x: 200, alpha: 0.5, rotation: 90 });

  viewer.tap();
  viewer.tap();
  game.run(1);
  expect(node).toMatchObject({ rotation: 0, scaleX: 2, scaleY: 3 });

  viewer.tap();
  game.run(1);
  expect(node).toMatchObject({ destroyed: false, nodeSprite: null, particle: { effectId: '115' } });
  game.until(() => viewer.isWaiting, 1);
  expect(node).toMatchObject({ destroyed: true, particle: null });
});

test('a skip runs only the last line, and does not take the story past the choice', async () => {
  const viewer = await Viewer.inHub();
  const rows = ['0|0|talk||零', '1|0|talk||一', '1|0|skipWaitClick', '2|0|talk||二', '3|0|menuJump|["甲","乙"]|[9]'];
  viewer.play([...rows, '4|0|talk||四']);
  viewer.tap('cc_buttonSkip');
  expect(viewer.line).toBe('二');
  viewer.tap(viewer.answers[1]);
  expect(viewer.line).toBe('四');

  viewer.play(rows, { bHideSkip: true });
  expect(viewer.find('cc_buttonSkip')).toBeNull();
  viewer.play(rows, { beginStep: 7 });
  expect(viewer.heard).toEqual(['test', 'closed']);
});

test('a finger shows the skip button in the first story of the houses, until its stage is finished', async () => {
  const viewer = await Viewer.inHub();
  const { registry } = viewer.game;
  const lines = ['零', '一'].map((line, step) => [`${step}`, '0', 'talk', '', line]);
  viewer.game.setFiles({ 'res/cfg/cinema/zt2_01.json': lines });
  for (const isFinished of [false, true]) {
    registry.mgrRoleHouseStage.isStageFinished = (id) => id === '31' && isFinished;
    viewer.open('zt2_01');
    const dialog = viewer.game.view<vCinemaDialog>('vCinemaDialog');
    expect(dialog.getEffect('135', false) === null).toBe(isFinished);
    // The next line adds no second finger.
    viewer.tap();
    dialog.removeEffect('135');
    expect(dialog.getEffect('135', false)).toBeNull();
    viewer.tap('cc_buttonSkip');
  }
});

test('a story makes way for the view that it opens, and continues when that closes or fails', async () => {
  const viewer = await Viewer.inHub();
  const { game } = viewer;
  const opening = (view: string) => [
    `0|0|sendMsg|MSG_CINEMA_OPEN_DIALOG|{"viewName":"${view}"}`,
    `0|0|waitDialogClose|${view}`,
    '1|0|talk||回来啦',
  ];
  viewer.play(opening('PanelSetting'));
  game.waitFor('PanelSetting');
  expect(viewer.line).toBe('');
  game.tap('PanelSetting/cc_buttonClose');
  game.until(() => viewer.line === '回来啦');

  game.errors.expect(FAILED_LOAD);
  game.splitViews();
  game.setConnection((url) => (url.includes('PanelSaveTip') ? { failure: 404 } : {}));
  viewer.play(opening('PanelSaveTip'));
  game.until(() => viewer.line === '回来啦', 30);
});

test('a developer sees the step, reads the script again, jumps, replaces the story and closes it', async () => {
  const viewer = await Viewer.inHub();
  const { game } = viewer;
  viewer.play(['0|0|talk||零', '1|0|talk||一', '5|0|talk||五'], { bDevtest: true });
  viewer.tap();
  expect(game.textOf('cc_labelState')).toBe('test step[1->2] 等待玩家点击');

  const changed = [`0|0|${PICTURE}`, '1|0|talk||新', '5|0|talk||五'];
  game.setFiles({ 'res/cfg/cinema/test.json': changed.map((row) => row.split('|')) });
  viewer.tap('cc_buttonReload');
  game.until(() => viewer.line === '新');
  expect(viewer.find('n')).not.toBeNull();

  game.registry.DebugList!.openList = (entries, picked) => picked?.(entries.indexOf('5'));
  viewer.tap('cc_buttonJump');
  expect(viewer.line).toBe('五');

  game.view<vCinemaDialog>('vCinemaDialog').overrideCinema('diy_1', 1);
  game.until(() => viewer.line.startsWith('洗了'));
  expect(viewer.find('n')).toBeNull();

  viewer.tap('cc_buttonClose');
  expect(viewer.isOpen).toBe(false);
  expect(viewer.heard).toEqual(['closed']);
});

wildTaps('vCinemaDialog');
