import { mgrPart } from '../../avatar/parts/mgrPart';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { keepForGood } from '../../core/load/freshness';
import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { SceneBase } from '../../core/panel/SceneBase';
import { registry } from '../../core/registry';
import { mgrAlert } from '../../hub/mgrAlert';
import { native, type ResourceRequest } from '../../platform';
import { mgrGuide } from '../../scripts/guide/mgrGuide';
import { ScreenTouchEffect } from '../../ui/effects/ScreenTouchEffect';
import { PanelTip } from '../../ui/widgets/PanelTip';
import { PreloadAllResource_Laya240 } from '../preload/PreloadAllResource_Laya240';
import { ResWatcher } from '../preload/ResWatcher';
import { hasContract, startGame } from './firstPanel';
import { applyMemorySwitches } from './pools';
import { startSteps } from './startSteps';

const TOUCH_EFFECT = '106';
/**
 * These files and the doll's load while the player looks at the title; then the shaders are compiled. They stay in
 * memory, because guides and banners appear in all games and must not keep the player waiting.
 */
const MAIN_RES: readonly ResourceRequest[] = [
  { url: 'res/ui/PanelGuide.json', type: 'prefab' },
  { url: 'res/ui/PanelNativeBanner.json', type: 'prefab' },
];

/** The game's only scene. Its steps start everything; after that panels do the rest. */
export class SceneMain extends SceneBase {
  private static _started = false;

  override getResLoader() {
    PreloadAllResource_Laya240.init();
    const loader = new ResLoader('SceneMain');
    for (const { run, weight } of startSteps(() => this.initMsg())) {
      loader.addCall((next) => run(next, loader), weight);
    }
    return loader;
  }

  private initMsg() {
    this.registerMsg({
      SDK_EXIT_GAME: () => this.onMsgExitGame(),
      UI_SHOW_ITEMS: (item) => mgrAlert.alertItems(item),
      START_GAME: startGame,
      SDK_COP_CHANGED: applyMemorySwitches,
    });
  }
  private onMsgExitGame() {
    if (mgrGuide.isGuiding) return;
    mgrPanel.openPanel('PanelDialog', {
      desc: '要离开游戏了吗？',
      confirmText: '离开',
      cancelText: '继续',
      confirm: () => {
        Logger.log('退出游戏');
        native?.exit();
      },
      cancel: () => {},
      isLoss: true,
    });
  }

  override onEnter() {
    if (SceneMain._started) Logger.error('SceneMain只能启动一次!');
    SceneMain._started = true;
    Logger.log('enter scene main', _G.H5_TEST);
    if (_G.H5_TEST) registry.GameRemoteRouter?.create();
    mgrPanel.openPanel(PanelTip);
    new ScreenTouchEffect(TOUCH_EFFECT);
    new ResWatcher();
    const hub = new ResLoader('MAIN_RES');
    hub.add(MAIN_RES);
    // A new player first chooses a doll; only then are the files of the hub loaded.
    if (hasContract()) hub.addPrefab2D('res/ui/PanelMain.json');
    mgrPart.addPartResList(mgrPart.partsWear, hub, true);
    for (const id of Object.keys(_G.shaderVariantData)) hub.tryCompileShader(id);
    hub.setLoadingCallback(() => {
      for (const { url } of MAIN_RES) keepForGood(url);
    });
    hub.loadAll();
  }
}
