/** Online parameters for trying out other values: "更新配置" in the developers' console applies them. */
import type { TableContent } from '../../src/tables/registry';

export default [
  { name: 'b_item_get_to_bottom', type: 'B', value: '0' },
  { name: 'egg_count_max', type: 'I', value: '5' },
  { name: 'ad_click_type', type: 'IT', value: '1;1' },
  { name: 'url_notice', type: 'S', value: '' },
] satisfies TableContent<'cop'>;
