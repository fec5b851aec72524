import { expect, it } from 'vitest';
import { EventDispatcher } from './events';

class Sender extends EventDispatcher<{ ring: string }> {
  end() {
    this.silence();
  }
}
/** Notes what it hears. */
const listener = (name: string, log: string[], also: () => void = () => {}) => ({
  hear(value: string) {
    log.push(`${name} ${value}`);
    also();
  },
});

it('calls each pair of caller and function once, in order, and skips those removed meanwhile', () => {
  const log: string[] = [];
  const bell = new Sender();
  const last = listener('last', log);
  const late = listener('late', log);
  const first = listener('first', log, () => {
    bell.off('ring', last, last.hear);
    bell.on('ring', late, late.hear);
  });
  bell.on('ring', first, first.hear);
  bell.on('ring', first, first.hear);
  bell.on('ring', last, last.hear);
  bell.event('ring', '1');
  expect(log).toEqual(['first 1']);
  bell.event('ring', '2');
  expect(log).toEqual(['first 1', 'first 2', 'late 2']);
});

it('forgets a `once` listener before calling it, so that it may ask again', () => {
  const log: string[] = [];
  const bell = new Sender();
  const again = listener('again', log, () => {
    if (log.length < 2) bell.once('ring', again, again.hear);
  });
  bell.once('ring', again, again.hear);
  for (const value of ['1', '2', '3']) bell.event('ring', value);
  expect(log).toEqual(['again 1', 'again 2']);
});

it('passes an error on to the sender and ends only that send', () => {
  const log: string[] = [];
  const bell = new Sender();
  const broken = listener('broken', log, () => {
    throw new Error('broken');
  });
  const after = listener('after', log);
  bell.on('ring', broken, broken.hear);
  bell.on('ring', after, after.hear);
  expect(() => bell.event('ring', '1')).toThrow('broken');
  bell.off('ring', broken, broken.hear);
  bell.event('ring', '2');
  expect(log).toEqual(['broken 1', 'after 2']);
});

it('stops at once if a listener destroys the sender, and stays silent', () => {
  const log: string[] = [];
  const bell = new Sender();
  const killer = listener('killer', log, () => bell.end());
  const heir = listener('heir', log);
  bell.on('ring', killer, killer.hear);
  bell.on('ring', heir, heir.hear);
  bell.event('ring', '1');
  bell.on('ring', heir, heir.hear);
  bell.event('ring', '2');
  expect(log).toEqual(['killer 1']);
});
