import { host, type Label, type PointerInput, stage } from '../../platform';
import type { CVSdkManager } from '../CVSdkManager';
import { lanConsole } from '../console/lanConsole';
import { CVConfig } from '../settings/CVConfig';
import { button, type CheckerItem, label, newLine } from './CheckerItem';
import { addLabel, getRootNode } from './layer';
import { MCPanelLaya } from './MCPanelLaya';
import { ReferenceRects } from './ReferenceRects';

/** The upper corners of the stage, where the code is tapped. */
const TOUCH_AREA_WIDTH = 100;
const TOUCH_AREA_HEIGHT = 200;
/** A pause as long as this begins the code anew. */
const TOUCH_GAP = 2;

export const LAN_ADDRESS = 'console_lan_id';
const SHORTEST_ADDRESS = 10;

/**
 * The testers' debugger, to which every part of the SDK adds its own lines. It opens when a code is tapped into the upper
 * corners of the screen: the letters l and r, such as "rrrrlrrr", in the build's variable `VITE_SDK_TAP_CODE`. Builds
 * without one have no debugger, and nothing of it is ever drawn.
 */
export class CVModuleCheckerManager {
  readonly panel = new MCPanelLaya();
  private readonly rects = new ReferenceRects();
  private readonly code: string = import.meta.env.VITE_SDK_TAP_CODE ?? '';
  private inputCode = '';
  private lastInputTime = 0;
  /** Lines that stand over the game as long as a test mode is on. */
  private readonly debugInfos = new Map<string, string>();
  private debugInfoRenderNode: Label | null = null;

  constructor(private readonly sdk: CVSdkManager) {}

  init() {
    if (!this.code) return;
    stage.on('tap', this, this.onTap);
    const { s_sdk_lan_debug_address: address } = CVConfig.getConfig();
    const isAddress = address.length > SHORTEST_ADDRESS;
    this.startLanConsole(this.sdk.storage.getStorage(LAN_ADDRESS) || (isAddress ? address : ''));
  }
  startLanConsole(address: string) {
    lanConsole.start(address, (isOpen) => this.setDebugInfo(LAN_ADDRESS, isOpen ? '已开启局域网调试' : ''));
  }

  private onTap({ stageX, stageY }: PointerInput) {
    const now = host.now() / 1000;
    if (now - this.lastInputTime >= TOUCH_GAP) this.inputCode = '';
    this.lastInputTime = now;
    const isLeft = stageX <= TOUCH_AREA_WIDTH;
    const isRight = stageX >= stage.width - TOUCH_AREA_WIDTH;
    const isOutside = stageY > TOUCH_AREA_HEIGHT || !(isLeft || isRight);
    this.inputCode = isOutside ? '' : this.inputCode + (isLeft ? 'l' : 'r');
    if (this.inputCode !== this.code) return;
    this.inputCode = '';
    this.showPanel();
  }

  /** Lines of higher priority come first. */
  addSection(priority: number, items: () => readonly CheckerItem[]) {
    this.sdk.bus.addListener('/sdk/collectionModuleCheckerConfig', priority, (event) =>
      event.setReturnValue([...(event.getReturnValue() ?? []), ...items()], true),
    );
  }
  private showPanel() {
    const sections = this.sdk.bus.dispatchWithReturn('/sdk/collectionModuleCheckerConfig', {}) ?? [];
    const head = [newLine, newLine, label('小游戏模块调试器'), button('关闭', () => this.panel.close()), newLine];
    this.panel.show([...head, ...sections]);
  }

  /** An empty text takes the line away. */
  setDebugInfo(key: string, text: string) {
    if (text) this.debugInfos.set(key, text);
    else this.debugInfos.delete(key);
    this.debugInfoRenderNode?.destroy();
    this.debugInfoRenderNode = null;
    if (!this.code || this.debugInfos.size === 0) return;
    const look = { fontSize: 24, color: '#ff0000', align: 'center', width: stage.width, wordWrap: true } as const;
    this.debugInfoRenderNode = addLabel(getRootNode(), [...this.debugInfos.values()].join('\n'), look);
    this.debugInfoRenderNode.y = stage.height / 2;
  }

  // Places of the channel's own drawings.

  showReferenceRect(...place: Parameters<ReferenceRects['show']>) {
    if (this.code) this.rects.show(...place);
  }
  showReferenceRectFromViewPoint(...place: Parameters<ReferenceRects['showFromViewPoint']>) {
    if (this.code) this.rects.showFromViewPoint(...place);
  }
  hideReferenceRect(name: string) {
    this.rects.hide(name);
  }
}
