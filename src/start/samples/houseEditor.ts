import { nothing, type Samples } from '../Sample';

export default {
  EditorRoleHouseCmdInput: {
    context: {
      name: '播放粒子特效-particle',
      params: ['特效id', 'X偏移', 'Y偏移', '播放最大时间', 'scaleX'].map((name) => ({
        name,
        isNumber: name !== '特效id',
      })),
      values: ['', '0', '0', '2', '1'],
      confirmed: nothing,
    },
  },
} satisfies Samples;
