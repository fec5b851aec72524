/*
 * Opens the debug tools with made-up entries; `PanelWaitTime` takes a bare number as its context.
 */
import { nothing, type Samples } from '../Sample';

/**
 * Spread twice into the list below, which makes six entries.
 */
const directions = [
  { name: '播放声音-sound', color: '#00ff00' },
  { name: '收集并销毁自己-collect', color: '#ffff00' },
  { name: '放置到节点上-put', color: '#ff64ff' },
];

export default {
  DebugColorSelector: { context: { colorChange: nothing } },
  DebugInput: { context: { title: '重命名变量:[01]' } },
  DebugList: { context: { items: [...directions, ...directions], eachCount: 2, bSelect: true } },
  PanelWaitTime: { context: 30 },
  DebugSelect: { context: { items: ['上移', '下移', '删除'], onSelectCallback: nothing } },
} satisfies Samples;
