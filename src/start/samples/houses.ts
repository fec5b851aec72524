/*
 * Gives PanelRoleHouse the house House_KC to show.
 */
import type { Samples } from '../Sample';

export default {
  PanelRoleHouse: { context: { houseId: 'House_KC' } },
} satisfies Samples;
