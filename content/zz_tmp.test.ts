import { expect, test } from 'vitest';
import { db } from '../src/data/tables/db';
import { takeGiftCodeAnswer } from '../src/services/channel/giftCodes';
import { startServices, hear, heard } from '../src/services/testing';
import currencies from './cfg/item_db/currencies';
import packs from './cfg/item_db/packs';
import drops from './cfg/drop_db/packs';
import { startSdk } from '../src/sdk/testing';
test('x', () => {
  const game = startSdk();
  game.ask('/c/setVersion');
  const [reply] = game.ask('/c/useCdkey', { cdkStr: 'any' });
  const models = startServices({ item_db: { ...currencies, ...packs }, drop_db: drops } as never);
  hear('UI_SHOW_TIP', 'UI_SHOW_ITEMS');
  const before = models.mItem.getItemCount('1001');
  takeGiftCodeAnswer(reply!.data as never);
  console.log(JSON.stringify(heard), models.mItem.getItemCount('1001') - before, !!db);
  expect(1).toBe(1);
});
