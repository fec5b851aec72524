import { expect, test, vi } from 'vitest';
import { system } from '#system';
import { storage } from './storage';

test('storage keeps texts by key', () => {
  expect(storage.getItem('coins')).toBeNull();
  storage.setItem('coins', '');
  expect(storage.getItem('coins')).toBe('');
  storage.removeItem('coins');
  expect(storage.getItem('coins')).toBeNull();
});

test('a storage that throws on reading counts as missing, and is not overwritten', () => {
  vi.spyOn(system.storage!, 'getItem').mockImplementation(() => {
    throw new Error('denied');
  });
  const write = vi.spyOn(system.storage!, 'setItem');
  expect(storage.getItem('coins')).toBeNull();
  storage.setItem('coins', '5');
  expect([storage.getItem('coins'), write.mock.calls]).toEqual(['5', []]);
});
