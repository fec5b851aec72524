import { nothing, type Samples } from '../Sample';

const directions = [
  { name: '播放声音-sound', color: '#00ff00' },
  { name: '收集并销毁自己-collect', color: '#ffff00' },
  { name: '放置到节点上-put', color: '#ff64ff' },
];

export default {
  DebugInput: { context: { title: '重命名变量:[01]' } },
  DebugList: { context: { items: [...directions, ...directions], eachCount: 2, bSelect: true } },
  DebugSelect: { context: { items: ['上移', '下移', '删除'], onSelectCallback: nothing } },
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
