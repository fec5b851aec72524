/** The testers' debugger: what the statistics have counted, and uploads to the test server. */

import type { CVSdkManager } from '../CVSdkManager';
import { button, type CheckerItem, inputBox, label, newLine } from '../checker/CheckerItem';
import { alertPrompt, showMsgTip, showPickerDialog } from '../checker/dialogs';
import type { ActionName } from './actions';

const VIEWS: readonly { readonly action: ActionName; readonly text: string; readonly title: string }[] = [
  { action: 'commonEvent', text: '自定义统计记录:', title: '自定义统计记录(事件id-状态：次数)：' },
  { action: 'levelStart', text: '关卡开始统计记录:', title: '关卡开始统计记录(关卡名：次数):' },
  { action: 'levelComplete', text: '关卡结束统计记录:', title: '关卡结束统计记录(关卡名-结果-次数):' },
  { action: 'videoPointEvent', text: '视频埋点转化统计记录:', title: '视频埋点转化统计记录(视频点-状态：次数)' },
  { action: 'buyAction', text: '内购行为统计记录:', title: '内购行为统计记录(弹出理由-商品名-结果)' },
  { action: 'coinChange', text: '货币统计记录:', title: '货币统计记录(货币名称-变化类型-变化原因)' },
];

export function statisticsSection(sdk: CVSdkManager): CheckerItem[] {
  const { statisManager } = sdk;
  const { panel } = sdk.moduleCheckerManager;
  const modeText = () => `当前数据上传模式:${statisManager.getTestUser() ? '测试模式' : '正式模式'}`;

  const chooseMode = () => {
    const typed = panel.getItemText('labelPostTestModeUserId');
    const choose = (userId: string) => {
      statisManager.setTestUser(userId);
      panel.setItemText('labelPostDataMode', modeText());
      showMsgTip(userId ? '已开启测试模式' : '测试模式已关闭');
    };
    showPickerDialog('切换数据上传模式:', [
      {
        text: `测试模式 ( 用户id:${typed})`,
        onPick: () => (typed ? choose(typed) : alertPrompt('提示', '请设置测试用户id', '好的')),
      },
      { text: '正式模式', onPick: () => choose('') },
    ]);
  };
  const views = VIEWS.flatMap(({ action, text, title }) => {
    const choices = () => statisManager.counters.linesOf(action).map((line) => ({ text: line, onPick: () => {} }));
    return [newLine, label(text), button('点击查看..', () => showPickerDialog(title, choices(), true))];
  });

  return [
    newLine,
    label(modeText(), 'labelPostDataMode'),
    button('切换数据上传模式..', chooseMode),
    newLine,
    label('测试用户id'),
    inputBox('labelPostTestModeUserId', statisManager.getTestUser()),
    newLine,
    label('跳过新手引导:'),
    button('跳过新手引导', () => sdk.response('/c/jumpNewGuide', {})),
    ...views,
  ];
}
