import { nothing, type Samples } from '../Sample';

export default {
  PanelZhenzhenLifeContract: { context: { fOnContract: nothing } },
  PanelZhenZhenLifeEnd: { context: { scoreData: { 1: 4, 2: 2 }, fOnCloseCall: nothing } },
} satisfies Samples;
