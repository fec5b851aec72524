import { Timer } from '../../core/Timer';
import { host, type Label, type PointerInput, stage, storage } from '../../platform';
import { PRIORITY } from '../CVConst';
import type { CVSdkManager } from '../CVSdkManager';
import { LanConsole } from '../console/LanConsole';
import { addLabel, getRootNode } from '../screen/nodes';
import { CVConfig } from '../settings/CVConfig';
import { button, label, newLine } from './items';
import { MCPanelLaya } from './MCPanelLaya';
import { ReferenceRects } from './ReferenceRects';
import { advSection } from './sections/advSection';
import { channelSection } from './sections/channelSection';
import { copSection } from './sections/copSection';
import { settingsSection } from './sections/settingsSection';
import { statisticsSection } from './sections/statisticsSection';

/** The size of the top corners of the stage, where the code is tapped. */
const TOUCH_AREA_WIDTH = 100;
const TOUCH_AREA_HEIGHT = 200;
/** After a pause of this many seconds the code must be tapped from the start. */
const TOUCH_GAP = 2;

const COP_PRIORITY = 10;
const STATISTICS_PRIORITY = 9;

const LAN_ADDRESS_KEY = 'console_lan_id';
/** An address in the settings is used only if it is longer than this. */
const TOO_SHORT_FOR_ADDRESS = 10;

/**
 * The testers' debugger. Its panel opens when a code is tapped into the top corners of the screen: "l" is the left one
 * and "r" the right one, as in "rrrrlrrr".
 */
export class SdkDebugger {
  readonly panel = new MCPanelLaya();
  readonly rects = new ReferenceRects();

  private readonly lanConsole = new LanConsole((isOpen) =>
    this.setDebugInfo(LAN_ADDRESS_KEY, isOpen ? '已开启局域网调试' : ''),
  );
  private readonly debugInfos = new Map<string, string>();
  private debugInfoRenderNode: Label | null = null;
  private inputCode = '';
  private lastInputTime = 0;

  constructor(
    private readonly sdk: CVSdkManager,
    private readonly rightCode: string,
  ) {}

  init() {
    const { sdk, panel } = this;
    const checker = sdk.moduleCheckerManager;
    checker.addSection(COP_PRIORITY, () => copSection(sdk.copManager, panel));
    checker.addSection(STATISTICS_PRIORITY, () => statisticsSection(sdk, panel));
    checker.addSection(PRIORITY.NONE, () => channelSection(sdk.channelInfo));
    checker.addSection(PRIORITY.NONE, () => settingsSection(sdk, this));
    checker.addSection(PRIORITY.NONE, () => advSection(sdk.advManager.limits));
    stage.on('tap', this, this.onTap);
  }

  /** Sets one of the red lines over the game. An empty text removes the line. */
  setDebugInfo(key: string, text: string) {
    if (text) this.debugInfos.set(key, text);
    else this.debugInfos.delete(key);
    this.debugInfoRenderNode?.destroy();
    this.debugInfoRenderNode = null;
    if (this.debugInfos.size === 0) return;
    const lines = [...this.debugInfos.values()].join('\n');
    const place = { y: stage.height / 2, width: stage.width, align: 'center', wordWrap: true } as const;
    this.debugInfoRenderNode = addLabel(getRootNode(), lines, { ...place, fontSize: 24, color: '#ff0000' });
  }

  // The mirror of the console on a developer's machine.

  /** Returns the address that a tester has entered. The page's own storage has it before the channel has started. */
  getLanAddress(): string {
    return storage.getItem(LAN_ADDRESS_KEY) || (this.sdk.storage.getStorage(LAN_ADDRESS_KEY) ?? '');
  }

  /** Mirrors the console to this address, now and in later runs. An empty address ends that. */
  setLanAddress(address: string) {
    this.sdk.storage.setStorage(LAN_ADDRESS_KEY, address);
    this.lanConsole.close();
    if (address) this.lanConsole.start(address);
  }

  startLanConsole() {
    const ofBuild = CVConfig.getConfig().s_sdk_lan_debug_address;
    this.lanConsole.start(this.getLanAddress() || (ofBuild.length > TOO_SHORT_FOR_ADDRESS ? ofBuild : ''));
  }

  // How the debugger is opened.

  private onTap(input: PointerInput) {
    if (Timer.now - this.lastInputTime >= TOUCH_GAP) this.inputCode = '';
    this.lastInputTime = Timer.now;
    const letter = cornerOf(input);
    this.inputCode = letter ? this.inputCode + letter : '';
    if (this.inputCode !== this.rightCode) return;
    this.inputCode = '';
    this.showPanel();
  }

  private showPanel() {
    const { bus } = this.sdk;
    const year = new Date(host.now()).getFullYear();
    this.panel.show([
      newLine,
      newLine,
      label('小游戏模块调试器'),
      button('关闭', () => this.panel.close(), 'close'),
      newLine,
      ...(bus.dispatchWithReturn('/sdk/collectionModuleCheckerMoreGameAbTestConfig', {}) ?? []),
      ...(bus.dispatchWithReturn('/sdk/collectionModuleCheckerConfig', {}) ?? []),
      newLine,
      newLine,
      newLine,
      label(`${year} ${CVConfig.getConfig().s_game_name}`),
      newLine,
    ]);
  }
}

function cornerOf({ stageX, stageY }: PointerInput): 'l' | 'r' | null {
  if (stageY > TOUCH_AREA_HEIGHT) return null;
  if (stageX <= TOUCH_AREA_WIDTH) return 'l';
  return stageX >= stage.width - TOUCH_AREA_WIDTH ? 'r' : null;
}
