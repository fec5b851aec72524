import { expect, test } from 'vitest';
import { MAP_EVENTS } from '../../src/features/rolehouse/mapEvents';
import { errands } from './errands';
import { prizes } from './prizes';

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
  const inOrder = (rows: unknown[][]) =>
    rows.map((row) => JSON.stringify(row.map((each) => [each].flat().sort()))).sort();
  expect(inOrder(won)).toEqual(inOrder(made));
});

test('each toy is won in its own way: with two materials, an errand or a puzzle', () => {
  const ways = prizes.flatMap(({ way }) => (typeof way === 'string' ? [] : [[...way].sort().join()]));
  expect(new Set(ways).size).toBe(ways.length);
  const gifts = prizes.filter(({ way }) => way === 'quests').map(({ event }) => event);
  expect(errands.map(({ gift }) => gift).sort()).toEqual(gifts.sort());
});
