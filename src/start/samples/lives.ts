/*
 * Hands two life panels their contexts, one with a callback.
 */
import { nothing, type Samples } from '../Sample';

export default {
  PanelZhenzhenLifeContract: { context: { fOnContract: nothing } },
  PanelZhenZhenLifeEnd: { context: { id: 1, isNew: true } },
} satisfies Samples;
