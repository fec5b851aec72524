/** The testers' debugger: online parameters, and playing with those of another city or template. */

import type { CVSdkManager } from '../CVSdkManager';
import { button, type CheckerItem, inputBox, label, labelArea, newLine } from '../checker/CheckerItem';
import { alertPrompt, showMsgTip, showPickerDialog } from '../checker/dialogs';
import { listValues } from '../checker/listValues';
import type { Parameters } from './CVCopManager';
import { CITIES, UNKNOWN_CITY } from './cities';

const ON = '已开启cop调试模式，策略将在下次启动游戏时生效';
const OFF = 'cop调试模式已关闭';

export function copSection({ copManager, moduleCheckerManager: { panel } }: CVSdkManager): CheckerItem[] {
  // Reads the manager on each call, so the same function gives the label its first text and its
  // new one after a switch. For template "12" the text is "12(已开启) ".
  const templateText = () => {
    const { simulateTemplateId: template } = copManager.getSimulated();
    return template ? `${template}(已开启) ` : '已关闭 ';
  };
  const cityText = () => {
    const { simulateCityId: city } = copManager.getSimulated();
    return city ? `${city}_${CITIES[city]}` : '关闭城市模拟';
  };

  // One button works in both directions. While a template is set, a tap clears it and ignores the
  // input box; otherwise the tap takes the id from the box.
  const switchTemplate = () => {
    const isOn = copManager.getSimulated().simulateTemplateId !== '';
    const template = isOn ? '' : panel.getItemText('inputCopTemplate');
    // An empty id means no simulation, so going on would store nothing new and announce that the
    // mode is off.
    if (!isOn && !template) {
      showMsgTip('请先设置 模板id');
      return;
    }
    // Only the template is passed, which leaves a chosen city as it is. This has to come before
    // the label is updated, because templateText reads the stored value.
    copManager.setSimulated({ simulateTemplateId: template });
    panel.setItemText('labelCopTemplate', templateText());
    showMsgTip(template ? ON : OFF);
  };
  const chooseCity = () => {
    const choose = (id: string) => {
      // The entry for the unknown city is stored as an empty id, so picking it ends the simulation
      // just like the first entry of the list.
      const city = id === UNKNOWN_CITY ? '' : id;
      copManager.setSimulated({ simulateCityId: city });
      panel.setItemText('labelCopCity', cityText());
      showMsgTip(city ? ON : OFF);
    };
    const cities = Object.entries(CITIES).map(([id, name]) => ({ text: `${id}_${name}`, onPick: () => choose(id) }));
    showPickerDialog('选择需要模拟的城市：', [{ text: '关闭城市模拟', onPick: () => choose('') }, ...cities]);
  };
  const requestAgain = () =>
    alertPrompt(
      '温馨提示',
      '重新请求cop不能保证所有功能生效，仅供查看cop使用。切换cop城市模拟后，请重新启动游戏测试功能',
      '知道了',
      () => {
        showMsgTip('已重新请求cop，不能保证所有功能生效');
        copManager.requestServerCop();
      },
    );
  // Takes a function, not the record itself: the manager replaces its records when an answer
  // arrives, and each tap has to list the current one.
  const show = (title: string, parameters: () => Parameters) =>
    button(title, () => panel.setItemText('labelCop', `${title}：\n${listValues(parameters())}`));

  return [
    newLine,
    label('Cop模块信息:'),
    newLine,
    label('cop调试模式 模板id：'),
    label(templateText(), 'labelCopTemplate'),
    inputBox('inputCopTemplate', ''),
    button('切换开关', switchTemplate),
    newLine,
    label('cop调试模式 城市id：'),
    label(cityText(), 'labelCopCity'),
    button('选择城市..', chooseCity),
    button('重新请求cop', requestAgain),
    newLine,
    label('查看cop：'),
    show('默认cop', () => copManager.localCop),
    show('远程cop', () => copManager.serverCop),
    show('生效cop', () => copManager.cop),
    newLine,
    labelArea('<<这里显示cop信息>>', 'labelCop'),
    newLine,
  ];
}
