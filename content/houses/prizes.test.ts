/*
 * Checks the prize list against the tables and drawings that must agree with it: the map events,
 * the errands, the scenes and the pictures. The tests mostly gather offenders or rows from both
 * sides and compare them whole, so that a failure names the events concerned. They share no state
 * and can run in any order.
 */
import { expect, test } from 'vitest';
import { MAP_EVENTS } from '../../src/features/rolehouse/mapEvents';
import type { NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import housePictures from '../art/pictures/houses';
import toyPictures from '../art/pictures/houseToys';
import { errands } from './errands';
import type { PlaythingName } from './playthings/all';
import { gifts, pictureOfItem, prizes } from './prizes';
import { bodyOf } from './scene';
import { scenes } from './scenes';

test('every change of a house can be won, and brings the things for which there are drawings', () => {
  const changes = Object.entries(MAP_EVENTS).filter(([, nodes]) => nodes.length > 0);
  const won = prizes.map(({ event, brings, replaces }) => [
    event,
    Object.keys(brings),
    Object.keys(replaces?.nodes ?? {}),
  ]);
  const made = changes.map(([event, nodes]) => [
    event,
    nodes.flatMap(({ appears }) => appears ?? []),
    nodes.flatMap(({ leaves }) => leaves ?? []),
  ]);
  // Order counts neither inside a column nor between rows, since both sides are sorted first. The
  // event, a bare string, is wrapped and flattened so that it can be sorted like the lists.
  // Duplicates still count.
  const inOrder = (rows: unknown[][]) =>
    rows.map((row) => JSON.stringify(row.map((each) => [each].flat().sort()))).sort();
  expect(inOrder(won)).toEqual(inOrder(made));
});

test('each toy is won in its own way: with two materials, an errand or a puzzle', () => {
  // Sorting a pair makes its order irrelevant: driftwood with cloudWool and cloudWool with
  // driftwood both give "cloudWool,driftwood", so the second would be caught as a repeat.
  const ways = prizes.flatMap(({ way }) => (typeof way === 'string' ? [] : [[...way].sort().join()]));
  expect(new Set(ways).size).toBe(ways.length);
  const gifts = prizes.filter(({ way }) => way === 'quests').map(({ event }) => event);
  expect(errands.map(({ gift }) => gift).sort()).toEqual(gifts.sort());
});

test('friends can still sit or lie down where a prize has replaced their seat', () => {
  const hasSeat = (nodes: Readonly<Record<string, PlaythingName>>) =>
    Object.values(nodes).some((what) => Object.values(bodyOf({ what }).places).some(({ pose }) => pose));
  // Only a prize that loses the last pose fails; a seat may give way to a different kind of seat.
  const lost = prizes.filter(({ brings, replaces }) => replaces && hasSeat(replaces.nodes) && !hasSeat(brings));
  expect(lost.map(({ event }) => event)).toEqual([]);
});

test('a prize has the colours that its picture has promised', () => {
  const nodesOf = (node: NodeRecord): NodeRecord[] => [node, ...node.child.flatMap(nodesOf)];
  const nodes = Object.values(scenes).flatMap(({ record }) => nodesOf(record));
  const colorsOf = (path: string) =>
    [...housePictures, ...toyPictures]
      .find((picture) => picture.path === path)!
      .draw()
      .match(/#[0-9a-f]{6}\b/g)!;
  const specials = Object.values(gifts).flatMap((house) => ('specials' in house ? [house.specials] : []));
  const shown = [
    ...specials.flatMap(({ brings }) => Object.keys(brings).map((name) => [name, name])),
    ...prizes.map(({ event, brings }) => [Object.keys(brings)[0], event]),
  ];
  const wrong = shown.filter(([name, item]) => {
    const views = nodes.find((node) => node.name === name)!.child.map(({ comData }) => comData);
    // Only the last sprite of a view is compared. The picture may have more colours than the
    // sprite, but not fewer.
    const sprites = views.flatMap((view) => ('sprites' in view ? view.sprites.slice(-1) : []));
    const promised = colorsOf(pictureOfItem(item!));
    return sprites.some((sprite) => !colorsOf(`res/house/${sprite}`).every((color) => promised.includes(color)));
  });
  expect(wrong).toEqual([]);
});
