/*
 * Runs small sets of listeners through the bus and compares the order of their calls with what
 * dispatch or dispatchWithReturn gives back. Each test builds its own dispatcher, so no listener
 * reaches the next test.
 */
import { expect, test } from 'vitest';
import { PRIORITY } from '../CVConst';
import { label } from '../checker/items';
import { CVSDK } from '../console/CVSDK';
import { CVEventDispatcher } from './CVEventDispatcher';

test('listeners are called by priority, then by age, until one stops the command', () => {
  CVSDK.console.allowConsole = false;
  const bus = new CVEventDispatcher();
  const heard: string[] = [];
  const listen = (name: string, priority: number, act?: () => void) =>
    bus.addListener('/sdk/onGamePause', priority, (event) => {
      // Noted before act runs, so that a listener that throws still appears in the list.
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
  // True although 'channel' threw, because 'channel 2' returned normally.
  expect(bus.dispatch('/sdk/onGamePause', {})).toBe(true);
  expect(heard).toEqual(['channel', 'channel 2', 'last']);
});

test('a command counts as handled if at least one listener did not fail', () => {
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
    bus.addListener(question, 1, (event) => {
      // 'a' finds null and starts from an empty list; 'c' answers for good, so 'd' is not called.
      const items = [...(event.getReturnValue() ?? []), label(text)];
      if (text === 'c') event.setReturnValue(items);
      else event.setReturnValueSoFar(items);
    });
  }
  expect(bus.dispatchWithReturn(question, {})?.map(({ text }) => text)).toEqual(['a', 'b', 'c']);
});

test('a callback is called once however often it is added, and never after its removal', () => {
  const bus = new CVEventDispatcher();
  const heard: string[] = [];
  const steady = () => heard.push('steady');
  const late = () => heard.push('late');
  expect(bus.addListener('/sdk/onGamePause', 1, steady)).toBe(true);
  // The higher priority changes nothing: the second entry is refused, and steady stays at 1.
  expect(bus.addListener('/sdk/onGamePause', 5, steady)).toBe(false);
  bus.addListener('/sdk/onGamePause', 0, late);
  // The bus removes this listener before calling it, so the inner dispatch reaches only steady and
  // does not loop. The outer call then goes on with its old list, calls steady again and skips the
  // removed late.
  bus.once('/sdk/onGamePause', 2, () => {
    heard.push('once');
    bus.removeListenerByCallback('/sdk/onGamePause', late);
    bus.dispatch('/sdk/onGamePause', {});
  });
  bus.dispatch('/sdk/onGamePause', {});
  expect(heard).toEqual(['once', 'steady', 'steady']);

  // DISABLE takes the existing steady off the list and adds nothing.
  bus.addListener('/sdk/onGamePause', PRIORITY.DISABLE, steady);
  expect(bus.dispatch('/sdk/onGamePause', {})).toBe(false);
});
