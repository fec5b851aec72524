/*
 * Builds the checker's controls for the online parameters. The buttons change the simulated
 * template or city through `CVCopManager`, then write the new state into a label of the panel,
 * which is found by its item name, such as `labelCopCity`. An empty id stands for no simulation in
 * both cases. The three viewers print the local, the server or the effective parameters into
 * `labelCop`.
 */
import type { Cop, CVCopManager } from '../../online/CVCopManager';
import { showPromptDialog } from '../../screen/promptDialog';
import { CVConfig } from '../../settings/CVConfig';
import { UNKNOWN_CITY } from '../../settings/cities';
import { button, type CheckerItem, inputBox, label, labelArea, newLine } from '../items';
import type { MCPanelLaya } from '../MCPanelLaya';
import { type Choice, showPickerDialog } from '../picker';
import { showMsgTip } from '../showMsgTip';
import { listValues } from './listValues';

const SWITCHED_ON = '已开启cop调试模式，策略将在下次启动游戏时生效';
const SWITCHED_OFF = 'cop调试模式已关闭';
const CHOOSE_CITY = '选择需要模拟的城市：';
const CITIES_IN_SHORT_LIST = 15;

/** Shows the online parameters, and lets a tester use those of another city or of a template. */
export function copSection(manager: CVCopManager, panel: MCPanelLaya): CheckerItem[] {
  // `read` runs at the tap, so the text shows the parameters of that moment, not those from when
  // the panel was built.
  const viewer = (title: string, read: () => Cop) =>
    button(title, () => panel.setItemText('labelCop', `${title}：\n${listValues(read())}`));
  const { simulateCityId, simulateTemplateId } = manager.getSimulation();
  return [
    newLine,
    label('Cop模块信息:'),
    newLine,
    label('cop调试模式 模板id：'),
    label(templateText(simulateTemplateId), 'labelCopTemplate'),
    inputBox('inputCopTemplate', ''),
    button('切换开关', () => switchTemplate(manager, panel)),
    newLine,
    label('cop调试模式 城市id：'),
    label(cityText(simulateCityId), 'labelCopCity'),
    button('选择城市……', () => chooseCity(manager, panel)),
    button('重新请求cop', () => requestAgain(manager)),
    newLine,
    label('查看cop：'),
    viewer('默认cop', () => manager.localCop),
    viewer('远程cop', () => manager.serverCop),
    viewer('生效cop', () => manager.cop),
    newLine,
    labelArea('<<这里显示cop信息>>', 'labelCop'),
    newLine,
  ];
}

function templateText(id: string) {
  return id ? `${id}(已开启) ` : '已关闭 ';
}

function cityText(id: string) {
  return id ? `${id}_${CVConfig.getConfig().t_sdk_cop_simulate_city_data[id]}` : '关闭城市模拟';
}

function switchTemplate(manager: CVCopManager, panel: MCPanelLaya) {
  // One button does both: with a template set it clears the id, otherwise it takes the typed one.
  // An empty input changes nothing.
  const isOn = manager.getSimulation().simulateTemplateId !== '';
  const id = isOn ? '' : panel.getItemText('inputCopTemplate');
  if (!isOn && !id) {
    showMsgTip('请先设置 模板id');
    return;
  }
  manager.setSimulation({ simulateTemplateId: id });
  panel.setItemText('labelCopTemplate', templateText(id));
  showMsgTip(id ? SWITCHED_ON : SWITCHED_OFF);
}

/** A short list of the first cities leads to the complete one. */
function chooseCity(manager: CVCopManager, panel: MCPanelLaya) {
  const choose = (chosen: string) => {
    // The unknown city is stored as no simulation, the same as the first entry with its empty id.
    const id = chosen === UNKNOWN_CITY ? '' : chosen;
    manager.setSimulation({ simulateCityId: id });
    panel.setItemText('labelCopCity', cityText(id));
    showMsgTip(id ? SWITCHED_ON : SWITCHED_OFF);
  };
  // The empty id comes first, so the way to switch off is also in the short list, which holds it
  // and up to 14 cities.
  const ids = ['', ...Object.keys(CVConfig.getConfig().t_sdk_cop_simulate_city_data)];
  const cities = ids.map((id): Choice => ({ text: cityText(id), onPick: () => choose(id) }));
  const more: Choice = { text: '加载其他城市……', onPick: () => showPickerDialog(CHOOSE_CITY, cities) };
  showPickerDialog(CHOOSE_CITY, [...cities.slice(0, CITIES_IN_SHORT_LIST), more]);
}

function requestAgain(manager: CVCopManager) {
  // Runs from the dialog's button, after the tester has seen the warning.
  const request = () => {
    showMsgTip('已重新请求cop，不能保证所有功能生效');
    manager.requestServerCop();
  };
  const warning = '重新请求cop不能保证所有功能生效，仅供查看cop使用。切换cop城市模拟后，请重新启动游戏测试功能';
  showPromptDialog('温馨提示', warning, [{ text: '知道了', onTap: request }]);
}
