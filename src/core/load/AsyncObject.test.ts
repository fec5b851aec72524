/*
 * Checks the order in which an `AsyncObject` reports its load, builds itself and runs the calls
 * that waited. `Thing` writes these steps into one list, so a single comparison covers them all.
 * Loaded files stay cached between tests, so a test that needs a slow load clears the file first.
 */
import { expect, test, vi } from 'vitest';
import { host, loader } from '../../platform';
import { passTime, setFiles } from '../../platform/testing';
import { AsyncObject } from './AsyncObject';

host.console.error = () => {};

/** Notes what happens to it, in order. */
class Thing extends AsyncObject {
  override resourceName = 'thing.txt';
  readonly resourceType = 'text';
  readonly events: string[] = [];
  protected onResourceLoaded(resource: unknown) {
    this.events.push(`built of ${resource}`);
  }
  say(word: string) {
    this.safeCall((said: string) => this.events.push(said), word);
  }
  load() {
    this.create((success) => {
      this.events.push(`loaded ${success}`);
      // The object does not count as loaded yet, so this call joins the queue behind `two`.
      this.say('from the callback');
    });
  }
}

test('requests before the file has loaded are carried out afterwards, in order', () => {
  setFiles({ 'thing.txt': 'gold' });
  const thing = new Thing();
  thing.say('one');
  thing.load();
  thing.say('two');
  passTime(0.1);
  thing.say('three');
  expect(thing.events).toEqual(['loaded true', 'built of gold', 'one', 'two', 'from the callback', 'three']);
  const second = new Thing();
  second.load();
  // The file is cached by now, so everything happens inside `load`, without `passTime`.
  expect(second.events).toEqual(['loaded true', 'built of gold', 'from the callback']);
  const refused = vi.fn();
  second.create(refused);
  expect(refused.mock.calls).toEqual([[false]]);
});

test('one that is disposed of while it loads is never built', () => {
  loader.clearRes('thing.txt');
  const thing = new Thing();
  thing.say('one');
  thing.load();
  // This empties the queue. The file still arrives and `loaded` gets true, but building is
  // skipped.
  thing.dispose();
  passTime(0.1);
  expect(thing.events).toEqual(['loaded true']);
});

test('a failed load drops what waited and may be tried again', () => {
  loader.clearRes('thing.txt');
  setFiles({});
  const thing = new Thing();
  thing.say('lost');
  thing.load();
  passTime(0.1);
  setFiles({ 'thing.txt': 'gold' });
  thing.load();
  passTime(0.1);
  // The failure also dropped the first callback's call, so `from the callback` appears once.
  expect(thing.events).toEqual(['loaded false', 'loaded true', 'built of gold', 'from the callback']);
});
