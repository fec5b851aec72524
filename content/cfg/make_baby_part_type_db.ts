/*
 * Defines the only part type, whose key and id must agree.
 */
import type { TableContent } from '../../src/tables/registry';

export default {
  '0': { id: '0', icon: 'res/icon_baby/type_0.png', iconFocus: 'res/icon_baby/type_0_on.png' },
} satisfies TableContent<'make_baby_part_type_db'>;
