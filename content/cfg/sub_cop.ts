/** The channel's flags that share one list among the online parameters, in the order of that list. */
import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';

const switches = [
  'b_record_video',
  'b_cdkey_enabled',
  'b_share_reward',
  'b_more_game_list',
  'b_more_game_jili',
  'b_more_game_box',
  'b_more_game_icon',
  'b_more_game_banner',
];

export default byKey(
  'subCopKey',
  switches.map((subCopKey, idx) => ({ subCopKey, copKey: 'some_function', idx })),
) satisfies TableContent<'sub_cop'>;
