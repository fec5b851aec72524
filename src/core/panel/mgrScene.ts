import type { PanelTarget } from '../../contracts/panels';
import { _G } from '../_G';
import { Logger } from '../Logger';
import { mgrPanel } from './mgrPanel';
import type { SceneBase } from './SceneBase';

/** Runs one scene at a time. It loads behind a panel that shows the progress. */
export class mgrScene {
  private static _isBusy = false;
  static runningScene: SceneBase<never> | null = null;

  /** Whether a scene is loading. After a failed load this stays true, because there is nothing to go back to. */
  static get isBusy() {
    return this._isBusy;
  }

  static runScene<Params>(type: new () => SceneBase<Params>, loadingPanel?: PanelTarget, params?: Params) {
    Logger.log('mgrScene startRun.');
    if (this._isBusy) return Logger.error('mgr scene is busy');
    this._isBusy = true;
    const start = () => this.startLoading(type, params);
    if (!loadingPanel) return start();
    mgrPanel.onload();
    // Without its view the panel shows no progress, but the game starts all the same.
    mgrPanel.openPanel(loadingPanel, undefined, false, start, start);
  }

  private static startLoading<Params>(type: new () => SceneBase<Params>, params: Params) {
    _G.sendMsg('RES_LOAD_START', '收集能量');
    this.runningScene?.onExit();
    this.runningScene = null;
    let scene: SceneBase<Params>;
    try {
      scene = new type();
    } catch (error) {
      return Logger.error('mgrScene.runScene:', error);
    }
    const onLoaded = (success: boolean) => {
      Logger.log('mgrScene 加载完成.', success);
      if (!success) return Logger.error('mgrSceen.onResComplete error.');
      this.runningScene = scene;
      this._isBusy = false;
      _G.sendMsg('RES_LOAD_END');
      scene.onEnter(params);
    };
    const loader = scene.getResLoader();
    if (!loader) return onLoaded(true);
    loader.setLoadingCallback(onLoaded, (progress) => _G.sendMsg('RES_LOAD_PROGRESS', progress));
    loader.loadAll();
    Logger.log('mgrScene 开始加载.');
  }
}
