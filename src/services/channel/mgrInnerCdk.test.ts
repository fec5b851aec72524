import { expect, test } from 'vitest';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { startServices } from '../testing';
import { mgrInnerCdk } from './mgrInnerCdk';

const tables = {
  item_db: { 1000: { id: '1000', type: 1 } },
  inner_cdk_db: { hello: { key: 'hello', receiveCount: 1, rewards: ['1000'], count: [50] } },
};

test('a code is used up in the save record even if showing its rewards fails', () => {
  const { mItem } = startServices(tables as unknown as Parameters<typeof startServices>[0]);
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
  expect([told, mItem.getItemCount('1000')]).toEqual([['领取成功', '你已经领过了哦~'], 50]);
});
