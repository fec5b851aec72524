/*
 * Builds the checker's block for settings, console and message log. Most buttons open a picker,
 * and a pick changes the state in `CVConfig` or `SdkDebugger`; the log switch flips its flag in
 * `CVSDK` directly. The mode and log labels are then written anew from that state. `showSettings`
 * is exported and needs no panel, so it can also be opened by itself.
 */
import { parseJson } from '../../../core/tools/json';
import type { CVSdkManager } from '../../CVSdkManager';
import { CVSDK } from '../../console/CVSDK';
import { gateConsole } from '../../console/consoleGate';
import { showPromptDialog } from '../../screen/promptDialog';
import { CVConfig } from '../../settings/CVConfig';
import { maskCredentials } from '../../settings/credentials';
import { button, type CheckerItem, inputBox, label, newLine } from '../items';
import type { MCPanelLaya } from '../MCPanelLaya';
import { type Choice, showBigTextWithPickerDialog, showPickerDialog } from '../picker';
import type { SdkDebugger } from '../SdkDebugger';

/**
 * The place in this list is the mode that gets set, so the order must stay.
 */
const DEBUG_MODES = [
  '0: 全关',
  '1: warn + error',
  '2: log + warn + error',
  '3: 开启各模块的DEBUG + log + warn + error',
];
/**
 * Lines up to this length stay whole. One with 70 signs keeps its first 62 and gets two dots.
 */
const LONGEST_SETTING = 63;
const SIGNS_IN_MESSAGE_ROW = 40;
const ADDRESS_WIDTH = 200;

/** Shows the settings and the messages between game and SDK, and switches the console. */
export function settingsSection(sdk: CVSdkManager, sdkDebugger: SdkDebugger): CheckerItem[] {
  const { panel } = sdkDebugger;
  return [
    newLine,
    label('cConfig:'),
    button('显示cConfig', showSettings),
    newLine,
    label(modeText(), 'labelDebugMode'),
    button('切换调试模式', () => chooseMode(panel)),
    newLine,
    label('局域网调试：', 'labelSocketDebugMode'),
    inputBox('console_lan_id', sdkDebugger.getLanAddress(), ADDRESS_WIDTH),
    button('切换局域网调试模式', () => chooseLanConsole(sdkDebugger)),
    newLine,
    label(logText(), 'SDK_LOG_MODE'),
    button('切换状态', () => switchLog(panel)),
    newLine,
    label('显示sdk通信记录:'),
    button('查看……', () => showMessages(sdk.sdkCommunicationLog)),
    newLine,
  ];
}

/** Lists all current settings. A tap on one shows its whole value. */
export function showSettings() {
  // Masked before the values are written out, so the dialog with the whole value shows masked
  // credentials as well.
  const settings = maskCredentials(CVConfig.getConfig());
  const keys = Object.keys(settings).sort();
  const choices = keys.map((key): Choice => {
    const value = JSON.stringify(settings[key]);
    const line = `[${key}] = [${value}]`;
    return {
      text: line.length > LONGEST_SETTING ? `${line.slice(0, LONGEST_SETTING - 1)}..` : line,
      onPick: () => showPromptDialog(key, value, [{ text: '关闭' }]),
    };
  });
  showPickerDialog('cConfig', choices, { keepOpen: true });
}

function showMessages(log: readonly string[]) {
  // `place` counts the whole log, so the numbers stay true to it when a message without `cmd` is
  // left out: of three with the second dropped, 0 and 2 remain.
  const choices = log.flatMap((text, place): Choice[] => {
    const { cmd }: { cmd?: string } = Object(parseJson(text));
    if (!cmd) return [];
    return [
      { text: `${place}: ${cmd}`, onPick: () => showBigTextWithPickerDialog('详情', text, SIGNS_IN_MESSAGE_ROW) },
    ];
  });
  showPickerDialog('sdk通信记录（最近100条）', choices, { keepOpen: true });
}

function modeText() {
  return `i_sdk_debug_mode=[${CVConfig.getConfig().i_sdk_debug_mode}]`;
}

function chooseMode(panel: MCPanelLaya) {
  const choose = (mode: number) => {
    // `gateConsole` copies the mode from the settings, so the mode must be set first. Calling it
    // again just renews the level; the console is not wrapped twice.
    CVConfig.setDebugMode(mode);
    gateConsole();
    panel.setItemText('labelDebugMode', modeText());
  };
  const choices = DEBUG_MODES.map((text, mode) => ({ text, onPick: () => choose(mode) }));
  showPickerDialog('选择调试模式', choices);
}

function chooseLanConsole(sdkDebugger: SdkDebugger) {
  const address = sdkDebugger.panel.getItemText('console_lan_id');
  showPickerDialog('选择调试模式', [
    { text: '关闭调试', onPick: () => sdkDebugger.setLanAddress('') },
    { text: `开启调试: ${address}`, onPick: () => sdkDebugger.setLanAddress(address) },
  ]);
}

function logText() {
  return `SDK log 开关：(${CVSDK.console.allowConsole ? '已开启' : '已关闭'})`;
}

function switchLog(panel: MCPanelLaya) {
  // Affects the lines written through `CVSDK`; the game's own lines do not look at this flag.
  CVSDK.console.allowConsole = !CVSDK.console.allowConsole;
  panel.setItemText('SDK_LOG_MODE', logText());
}
