/** When a new day and a new week start, and how often goods can be bought. */
import { SWITCH_TYPE, type SwitchRow } from '../../src/tables/progress';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { goods } from './pay_db/catShop';

const HOURS_OF_WEEK = 7 * 24;

/** A switch whose uses come back every midnight. */
const daily = (id: string, count: number): SwitchRow => ({
  id,
  type: SWITCH_TYPE.cycle,
  count,
  params: '0:0',
  delta: 24,
  duration: 24,
});

/** The weekly switch counts from 1 January 2024, a Monday. */
const weekly: SwitchRow = {
  id: '2',
  type: SWITCH_TYPE.cycle,
  count: 1,
  params: '0:0:2024:1:1',
  delta: HOURS_OF_WEEK,
  duration: HOURS_OF_WEEK,
};

/** A switch that can be used only once: its window never ends, so the use is never restored. */
const once = (id: string): SwitchRow => ({ id, type: SWITCH_TYPE.cycle, count: 1, params: '0:0', delta: 24 });

const switches = [daily('1', 1), weekly, daily('101', 5), daily('103', 5), ...goods.map(({ id }) => once(id))];

export default byId(switches) satisfies TableContent<'switch_db'>;
