import { expect, test } from 'vitest';
import config from '../cfg/fashion_show_config_db';
import { piece } from './pieces';
import { themes } from './themes';

test('no theme offers the dress that everybody wears at the start, because the change would not be visible', () => {
  const offered = themes.flatMap(({ rounds }) => rounds.flat()).map(piece);
  expect(offered.filter((id) => config[1].originPartIds.includes(id))).toEqual([]);
});
