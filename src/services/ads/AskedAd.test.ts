import { expect, test, vi } from 'vitest';
import { MsgHandler } from '../../core/MsgHandler';
import { AskedAd } from './AskedAd';
import { mgrAdv } from './mgrAdv';

test('two entries that ask for the same point at once are each paid for their own ad', () => {
  vi.spyOn(mgrAdv, 'dispatchAdv').mockReturnValue(true);
  const paid: unknown[] = [];
  const eggs = ['6000', '6001'].map((egg) => new AskedAd('open_class_egg', (words) => paid.push([egg, words])));
  eggs[0]!.play('6000');
  eggs[1]!.play('6001');
  for (const params of ['6001', '6000', '6000']) {
    new MsgHandler().sendMsg('ADV_SHOW_SUC', { advName: 'open_class_egg', params });
  }
  expect(paid).toEqual([
    ['6001', '6001'],
    ['6000', '6000'],
  ]);
});
