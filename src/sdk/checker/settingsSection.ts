/** The testers' debugger: settings, console and the talk between game and SDK. */

import type { CVSdkManager } from '../CVSdkManager';
import { CVSDK } from '../console/CVSDK';
import { lanConsole } from '../console/lanConsole';
import { CVConfig } from '../settings/CVConfig';
import { maskCredentials } from '../settings/credentials';
import { button, type CheckerItem, inputBox, label, newLine } from './CheckerItem';
import { LAN_ADDRESS } from './CVModuleCheckerManager';
import { alertPrompt, showPickerDialog } from './dialogs';

/**
 * The index of a text is the mode passed to `setDebugMode`, so the order carries meaning.
 */
const MODES = ['0: 全关', '1: warn + error', '2: log + warn + error', '3: 开启各模块的DEBUG + log + warn + error'];
/**
 * Longer lines are cut to 62 signs plus two dots; a line of exactly 63 stays whole.
 */
const LONGEST_LINE = 63;

/**
 * One line of a picker: `line` may be cut for the list, while `title` and `text` go to the dialog
 * in full.
 */
interface Entry {
  readonly line: string;
  readonly title: string;
  readonly text: string;
}

/** Each line can be opened to read the whole text. */
function showEntries(title: string, entries: readonly Entry[]) {
  const choices = entries.map(({ line, title, text }) => ({
    text: line.length > LONGEST_LINE ? `${line.slice(0, LONGEST_LINE - 1)}..` : line,
    onPick: () => alertPrompt(title, text, '关闭'),
  }));
  showPickerDialog(title, choices, true);
}
function settingEntries(): Entry[] {
  // Masking comes before the values turn into text, so both the short line and the opened dialog
  // show masked values.
  const settings = maskCredentials(CVConfig.getConfig());
  const keys = Object.keys(settings).sort();
  return keys.map((key) => {
    const text = JSON.stringify(settings[key]);
    return { line: `[${key}] = [${text}]`, title: key, text };
  });
}
/**
 * Numbers the message by its place in the log: one with the `cmd` '/c/openAdv' at place 3 reads
 * `3: /c/openAdv`. The dialog gets the raw text. The message has to be valid JSON.
 */
const messageEntry = (text: string, place: number): Entry => ({
  line: `${place}: ${JSON.parse(text).cmd}`,
  title: '详情',
  text,
});

export function settingsSection(sdk: CVSdkManager): CheckerItem[] {
  const { panel } = sdk.moduleCheckerManager;
  // A function, not a value: it is called again after a change, so that the label follows the
  // settings.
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
    // Read when the button is tapped, so the address offered in the picker is the one that gets
    // stored.
    const address = panel.getItemText(LAN_ADDRESS);
    // `lanConsole.start` ignores a call while it holds a socket, so the old connection is closed
    // before the next start. Switching off stores an empty address.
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
    button('显示cConfig', () => showEntries('cConfig', settingEntries())),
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
    button('查看...', () => showEntries('sdk通信记录（最近100条）', sdk.sdkCommunicationLog.map(messageEntry))),
    newLine,
  ];
}
