/** Parts that one ad gives together, from the two suits of the part lottery. */
import type { LotteryPartRow } from '../../src/tables/parts';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

/**
 * The part ids come last as a rest parameter, so offers can differ in size; here they give three
 * to five parts.
 */
const offer = (
  id: string,
  suitKey: '0' | '1',
  suitName: string,
  suitIcon: string,
  ...partIds: number[]
): LotteryPartRow => ({
  id,
  suitKey,
  partIds,
  suitIcon,
  suitName,
});

const first = 'res/ui/bg/wawa_3.png';
const second = 'res/ui/bg/wawa_5.png';

/**
 * Each suit is split over two offers without overlap: 4 + 3 parts for suit '0', and 4 + 5 for suit
 * '1'.
 */
export default byId([
  offer('0', '0', '秋萱套装', first, 14037, 17021, 21037, 24037),
  offer('1', '1', '宁蘅套装', second, 17039, 16039, 13039, 19039),
  offer('2', '0', '秋萱套装', first, 11037, 12037, 13037),
  offer('3', '1', '宁蘅套装', second, 11039, 12039, 10039, 25039, 15039),
]) satisfies TableContent<'lottery_part_db'>;
