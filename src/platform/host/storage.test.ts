import { expect, test } from 'vitest';
import { storage } from './storage';

test('storage keeps texts under their keys', () => {
  expect(storage.getItem('coins')).toBeNull();
  storage.setItem('coins', '');
  expect(storage.getItem('coins')).toBe('');
  storage.removeItem('coins');
  expect(storage.getItem('coins')).toBeNull();
});
