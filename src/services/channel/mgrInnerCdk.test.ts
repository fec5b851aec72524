import { expect, test } from 'vitest';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { items } from '../../data/testing';
import { CURRENCY } from '../../tables/items';
import { startServices } from '../testing';
import { mgrInnerCdk } from './mgrInnerCdk';

const tables = {
  item_db: items({ [CURRENCY.diamond]: {} }),
  inner_cdk_db: { hello: { key: 'hello', receiveCount: 1, rewards: [CURRENCY.diamond], count: [50] } },
};

test('a code is used up in the save record even if showing its rewards fails', () => {
  const { mItem } = startServices(tables);
  const told: unknown[] = [];
  registry.mgrAlert = partly({
    alertDialog: (text: unknown) => void told.push(text),
    alertItems: () => {
      throw new Error('no reward screen');
    },
  });
  mgrInnerCdk.onload();
  expect(() => mgrInnerCdk.receiveInnerCdk('hello')).toThrow('no reward screen');

  // The next start knows only what was saved.
  mgrInnerCdk.onload();
  mgrInnerCdk.receiveInnerCdk('hello');
  expect([told, mItem.getItemCount(CURRENCY.diamond)]).toEqual([['领取成功', '你已经领过了哦~'], 50]);
});
