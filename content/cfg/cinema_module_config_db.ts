/** The settings of story scenes. */
import type { TableContent } from '../../src/tables/registry';

export default {
  1: { id: 1, defaultTalkSpeed: 300 },
} satisfies TableContent<'cinema_module_config_db'>;
