/** The testers' debugger: settings, console and the talk between game and SDK. */

import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { lanConsole } from '../console/lanConsole';
import { CVConfig } from '../settings/CVConfig';
import { button, type CheckerItem, inputBox, label, newLine } from './CheckerItem';
import { LAN_ADDRESS } from './CVModuleCheckerManager';
import { alertPrompt, showPickerDialog } from './dialogs';
import { listValues } from './listValues';

const MODES = ['0: 全关', '1: warn + error', '2: log + warn + error', '3: 开启各模块的DEBUG + log + warn + error'];
const LONGEST_LINE = 63;

/** Each line can be opened to be read whole. */
function showLines(title: string, lines: readonly string[]) {
  const choices = lines.map((line) => ({
    text: line.length > LONGEST_LINE ? `${line.slice(0, LONGEST_LINE - 1)}..` : line,
    onPick: () => alertPrompt(title, line, '关闭'),
  }));
  showPickerDialog(title, choices, true);
}

export function settingsSection(sdk: CVSdkManager): CheckerItem[] {
  const { panel } = sdk.moduleCheckerManager;
  const modeText = () => `i_sdk_debug_mode=[${CVConfig.getConfig().i_sdk_debug_mode}]`;
  const logText = () => `SDK log 开关：(${CVSDK.console.allowConsole ? '已开启' : '已关闭'})`;

  const chooseMode = () => {
    const choose = (mode: number) => {
      CVConfig.setDebugMode(mode);
      panel.setItemText('labelDebugMode', modeText());
    };
    showPickerDialog(
      '选择调试模式',
      MODES.map((text, mode) => ({ text, onPick: () => choose(mode) })),
    );
  };
  const chooseLanConsole = () => {
    const address = panel.getItemText(LAN_ADDRESS);
    const choose = (chosen: string) => {
      sdk.storage.setStorage(LAN_ADDRESS, chosen);
      lanConsole.close();
      sdk.moduleCheckerManager.startLanConsole(chosen);
    };
    showPickerDialog('选择调试模式', [
      { text: '关闭调试', onPick: () => choose('') },
      { text: `开启调试: ${address}`, onPick: () => choose(address) },
    ]);
  };
  const switchLog = () => {
    CVSDK.console.allowConsole = !CVSDK.console.allowConsole;
    panel.setItemText('SDK_LOG_MODE', logText());
  };

  return [
    newLine,
    label('cConfig:'),
    button('显示cConfig', () => showLines('cConfig', listValues(CVConfig.getConfig()).split('\n'))),
    newLine,
    label(modeText(), 'labelDebugMode'),
    button('切换调试模式', chooseMode),
    newLine,
    label('局域网调试：'),
    inputBox(LAN_ADDRESS, sdk.storage.getStorage(LAN_ADDRESS) ?? ''),
    button('切换局域网调试模式', chooseLanConsole),
    newLine,
    label(logText(), 'SDK_LOG_MODE'),
    button('切换状态', switchLog),
    newLine,
    label('显示sdk通信记录:'),
    button('查看...', () => showLines('sdk通信记录（最近100条）', sdk.sdkCommunicationLog)),
    newLine,
  ];
}
