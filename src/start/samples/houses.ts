import type { Samples } from '../Sample';

export default {
  PanelRoleHouse: { context: { houseId: 'Stage_picnic' } },
} satisfies Samples;
