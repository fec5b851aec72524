import { expect, test } from 'vitest';
import { CVSDK } from '../console/CVSDK';
import { CVEventDispatcher } from './CVEventDispatcher';

test('listeners hear by priority, then by age, until one stops the command', () => {
  CVSDK.console.allowConsole = false;
  const bus = new CVEventDispatcher();
  const heard: string[] = [];
  const listen = (name: string, priority: number, act?: () => void) =>
    bus.addListener('/sdk/onGamePause', priority, (event) => {
      heard.push(name);
      act?.();
      if (name === 'last') event.stopImmediatePropagation();
    });
  listen('manager', -1);
  listen('channel', 2, () => {
    throw new Error();
  });
  listen('last', 1);
  listen('channel 2', 2);
  expect(bus.dispatch('/sdk/onGamePause', {})).toBe(true);
  expect(heard).toEqual(['channel', 'channel 2', 'last']);
});

test('a command counts as taken when somebody did not fail', () => {
  const bus = new CVEventDispatcher();
  expect(bus.dispatch('/sdk/onGamePause', {})).toBe(false);
  bus.addListener('/sdk/onGamePause', 1, () => {
    throw new Error();
  });
  expect(bus.dispatch('/sdk/onGamePause', {})).toBe(false);
});

test('an answer ends a question, unless others may add to it', () => {
  const bus = new CVEventDispatcher();
  const question = '/sdk/collectionModuleCheckerConfig';
  expect(bus.dispatchWithReturn(question, {})).toBeNull();
  for (const text of ['a', 'b', 'c', 'd']) {
    bus.addListener(question, 1, (event) =>
      event.setReturnValue([...(event.getReturnValue() ?? []), { type: 'label', text }], text !== 'c'),
    );
  }
  expect(bus.dispatchWithReturn(question, {})?.map(({ text }) => text)).toEqual(['a', 'b', 'c']);
});
