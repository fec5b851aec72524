/*
 * Builds the testers' block for uploads, game commands and counters. The upload mode has no flag
 * of its own here: a test user id in the `Uploader` means test mode, an empty one normal mode. The
 * command buttons send their commands to the game through `sdk.response`. The viewers take the
 * counted lines of one event and list them in a picker.
 */
import type { CVSdkManager } from '../../CVSdkManager';
import { showPromptDialog } from '../../screen/promptDialog';
import type { CountedEvent } from '../../statistics/EventCounters';
import type { Uploader } from '../../statistics/Uploader';
import { button, type CheckerItem, inputBox, label, newLine } from '../items';
import type { MCPanelLaya } from '../MCPanelLaya';
import { showPickerDialog } from '../picker';
import { showMsgTip } from '../showMsgTip';

/**
 * Makes one row of the section: `event` picks the counter, `text` labels the row and `title` heads
 * the picker.
 */
interface Viewer {
  readonly event: CountedEvent;
  readonly text: string;
  readonly title: string;
}

const VIEWERS: readonly Viewer[] = [
  { event: 'pointEvent', text: '打点统计记录:', title: '打点统计记录(事件id-状态：次数)：' },
  { event: 'commonEvent', text: '自定义统计记录:', title: '自定义统计记录(事件id-状态：次数)：' },
  { event: 'levelStart', text: '关卡开始统计记录:', title: '关卡开始统计记录(关卡名：次数):' },
  { event: 'levelComplete', text: '关卡结束统计记录:', title: '关卡结束统计记录(关卡名-结果-次数):' },
  { event: 'videoPointEvent', text: '视频埋点转化统计记录:', title: '视频埋点转化统计记录(视频点-状态：次数)' },
  { event: 'buyAction', text: '内购行为统计记录:', title: '内购行为统计记录(弹出理由-商品名-结果)' },
  { event: 'coinChange', text: '货币统计记录:', title: '货币统计记录(货币名称-变化类型-变化原因)' },
];

/** Switches uploads to the test server, sends the testers' commands to the game, and shows what has been counted. */
export function statisticsSection(sdk: CVSdkManager, panel: MCPanelLaya): CheckerItem[] {
  const { uploader, counters } = sdk.statisManager;
  const view = ({ event, title }: Viewer) => {
    // Read at each tap, so the list shows the counts of that moment. The lines have no `onPick`
    // and are just for reading.
    const lines = counters.linesOf(event).map((text) => ({ text }));
    showPickerDialog(title, lines, { keepOpen: true });
  };
  return [
    newLine,
    label(modeText(uploader), 'labelPostDataMode'),
    button('切换数据上传模式……', () => chooseMode(uploader, panel)),
    newLine,
    label('测试用户id'),
    inputBox('labelPostTestModeUserId', uploader.getTestUser()),
    newLine,
    label('清理游戏存档:'),
    button('清理游戏存档', () => sdk.response('/c/cleanUpGameArchive', {})),
    newLine,
    label('跳过新手引导:'),
    button('跳过新手引导', () => sdk.response('/c/jumpNewGuide', {})),
    newLine,
    label('是否显示客户端打点信息界面开关:'),
    newLine,
    button('打开', () => sdk.response('/c/showPointDebugInfo', { state: 1 })),
    button('关闭', () => sdk.response('/c/showPointDebugInfo', { state: 0 })),
    ...VIEWERS.flatMap((viewer) => [newLine, label(viewer.text), button('点击查看……', () => view(viewer))]),
  ];
}

function modeText(uploader: Uploader) {
  return `当前数据上传模式:${uploader.getTestUser() ? '测试模式' : '正式模式'}`;
}

function chooseMode(uploader: Uploader, panel: MCPanelLaya) {
  // Taken once before the picker opens, so the id shown in the choice is the one that gets set.
  const typed = panel.getItemText('labelPostTestModeUserId');
  const choose = (userId: string) => {
    // The label is built from the uploader, so the user has to be set first. An empty id ends test
    // mode.
    uploader.setTestUser(userId);
    panel.setItemText('labelPostDataMode', modeText(uploader));
    showMsgTip(userId ? '已开启测试模式' : '测试模式已关闭');
  };
  // Without a typed id nothing changes, because setting an empty one would mean normal mode.
  const chooseTest = () => {
    if (typed) choose(typed);
    else showPromptDialog('提示', '请设置测试用户id', [{ text: '好的' }]);
  };
  showPickerDialog('切换数据上传模式:', [
    { text: `测试模式 ( 用户id:${typed})`, onPick: chooseTest },
    { text: '正式模式', onPick: () => choose('') },
  ]);
}
