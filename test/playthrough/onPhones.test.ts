/**
 * Developers play with a mouse, and read at once. A child on a phone must see what her finger holds, and have the time
 * to read each text that goes away by itself.
 */
import { expect, test } from 'vitest';
import { Mathf } from '../../src/core/tools/Mathf';
import type { Sprite, XY } from '../../src/platform';
import { todaysShare } from '../today';
import type { Game } from './Game';
import { PLAYS, startToPlay } from './plays';

const DAYS = 10;

/** A finger is 45 CSS pixels wide, on a phone on which the screen has 375. This is half of it on the stage. */
const FINGER = 35;
/** Whatever has come this far with the finger is held by it. */
const CARRIED = 100;
/** What she holds often hangs a little beside the finger. */
const SLACK = CARRIED / 2;

const placeOf = (node: Sprite) => node.localToGlobal({ x: 0, y: 0 });
const shownIn = (node: Sprite): Sprite[] => (node.visible ? [node, ...node.children.flatMap(shownIn)] : []);

/** Returns the outermost nodes that have moved this far since they were at their old places. */
function carriedIn(node: Sprite, places: ReadonlyMap<Sprite, XY>, way: XY): Sprite[] {
  const old = places.get(node);
  const isCarried = old && Mathf.distance(placeOf(node), { x: old.x + way.x, y: old.y + way.y }) < SLACK;
  return isCarried ? [node] : node.children.flatMap((child) => carriedIn(child, places, way));
}

/** Whether a finger hides more than half of a picture. It covers everything to its lower right. */
function isHidden(picture: Sprite, finger: XY) {
  const corners = [placeOf(picture), picture.localToGlobal({ x: picture.width, y: picture.height })];
  const hiddenAlong = (axis: 'x' | 'y') => {
    const ends = corners.map((corner) => corner[axis]);
    return Mathf.inverseLerp(Math.max(...ends), Math.min(...ends), finger[axis] - FINGER);
  };
  return hiddenAlong('x') * hiddenAlong('y') > 0.5;
}

/** Returns what the player has carried without seeing it. */
function watchHeld(game: Game): ReadonlySet<string> {
  const hidden = new Set<string>();
  const { stage } = game.inside;
  const { drag } = game;
  const look = (places: ReadonlyMap<Sprite, XY>, start: XY, finger: XY) => {
    if (Mathf.distance(start, finger) < CARRIED) return;
    for (const thing of carriedIn(stage, places, { x: finger.x - start.x, y: finger.y - start.y })) {
      const pictures = shownIn(thing).filter(({ texture }) => texture);
      if (pictures.length > 0 && pictures.every((picture) => isHidden(picture, finger))) {
        hidden.add(`${thing.name} on ${game.panels.at(-1)}`);
      }
    }
  };
  game.drag = (points, goesOn = () => true) => {
    let places = new Map<Sprite, XY>();
    let moves = 0;
    drag.call(game, points, () => {
      if (moves === 0) places = new Map(shownIn(stage).map((node) => [node, placeOf(node)]));
      // Things in a house follow slowly, so only the end of the way counts.
      else if (moves === points.length - 2) look(places, points[0]!, points[moves]!);
      moves += 1;
      return goesOn();
    });
  };
  return hidden;
}

/** Seconds between two looks, and from a tap until what it closes has gone. */
const PAUSE = 0.1;
const CLOSING = 1;
/** Remarks that drift past, a question that is answered at once, and a list that scrolls. */
const NEEDS_NO_READING = /^Panel(RankHuDong|DreamTestResult|PowerTestPastRole)$/;

/** How many seconds a text must stay for a child who reads well. She knows up to four characters at a glance. */
function secondsFor(text: string) {
  const { length } = text.match(/\p{Script=Han}/gu) ?? [];
  return length > 4 ? Math.min(length / 3, 4.5) : 0;
}

/** Returns the texts that have gone away by themselves before a child could read them. */
function watchWords(game: Game): ReadonlySet<string> {
  const lost = new Set<string>();
  const { isShown, stage, Text, timer } = game.inside;
  const seen = new Map<Sprite, { readonly text: string; readonly since: number; readonly root: Sprite }>();
  let tapped = 0;
  stage.on('mousedown', seen, () => {
    tapped = timer.seconds;
  });
  const isVisible = ({ visible, alpha, scaleX }: Sprite) => visible && alpha > 0.5 && Math.abs(scaleX) > 0.5;
  const textsIn = (node: Sprite): InstanceType<typeof Text>[] => {
    if (!isVisible(node)) return [];
    return node instanceof Text ? [node] : node.children.flatMap(textsIn);
  };
  timer.loop(PAUSE * 1000, seen, () => {
    const now = timer.seconds;
    const shown = new Set<Sprite>();
    for (const [root, panel] of game.playtest.panelRoots) {
      if (!isShown(root) || NEEDS_NO_READING.test(panel)) continue;
      for (const node of textsIn(root).filter((each) => game.placeOf(each))) {
        shown.add(node);
        if (seen.get(node)?.text !== node.text) seen.set(node, { text: node.text, since: now, root });
      }
    }
    for (const [node, { text, since, root }] of seen) {
      if (shown.has(node)) continue;
      seen.delete(node);
      const isRead = now - since + PAUSE >= secondsFor(text);
      if (!isRead && now - tapped > CLOSING && isShown(root)) lost.add(text);
    }
  });
  return lost;
}

test.each(todaysShare(PLAYS, DAYS))('%s: the player sees what she holds, and can read everything', async (_, way) => {
  const game = await startToPlay();
  const hidden = watchHeld(game);
  const lost = watchWords(game);
  await way(game);
  expect([...hidden, ...lost]).toEqual([]);
});

/** Seconds for which she only looks at a screen. */
const LOOKS = 15;

test('who only looks at a screen can read what goes away by itself', async () => {
  const game = await startToPlay();
  const { playtest } = game;
  const home = playtest.openPanels;
  const lost = watchWords(game);
  const screens = playtest.allPanels.filter((name) => !/^(Debug|Editor|PanelMain$)/.test(name));
  for (const panel of todaysShare(screens, DAYS)) {
    game.openSample(panel);
    game.run(LOOKS);
    playtest.closeAllBut(...home);
    game.run(1);
  }
  expect([...lost]).toEqual([]);
});
