import { _G } from '../../core/_G';
import { LOG_LEVEL, Logger } from '../../core/Logger';
import { ResLoader } from '../../core/load/ResLoader';
import { TweenSystem } from '../../core/motion/TweenSystem';
import { mgrScene } from '../../core/panel/mgrScene';
import { Timer } from '../../core/Timer';
import { getChild } from '../../core/tools/nodes';
import { host, loader, Script, stage } from '../../platform';
import { ride } from '../../ui/loading/ride';
import { SceneMain } from '../main/SceneMain';
import { askForFiles } from '../main/startSteps';
import { UpdaterScript } from '../update/UpdaterScript';

/** Seconds between two measurements of the frame rate. */
const MEASURE = 0.5;

/** On the start scene: runs the clock, reports when the page is hidden, and opens the main scene. */
export class Start extends Script {
  private frameCount = 0;
  private lastTime = 0;

  protected override onAwake() {
    Logger.logLevel = LOG_LEVEL.everything;
    Timer.initTime();
    stage.on('visibilitychange', this, () => {
      if (stage.isVisible) Timer.catchUp();
      _G.sendMsg(stage.isVisible ? 'SYS_SHOW' : 'SYS_HIDE');
    });
    TweenSystem.create();
  }

  protected override onUpdate() {
    Timer.updateTime();
    this.frameCount += 1;
    const seconds = Timer.timeFromGameStart - this.lastTime;
    if (seconds < MEASURE) return;
    _G.FPS = Math.trunc(this.frameCount / seconds);
    this.frameCount = 0;
    this.lastTime = Timer.timeFromGameStart;
  }

  protected override onStart() {
    this.rideLipstick();
    loader.load('url_path.json', 'json', (setting) => {
      const { path } = (setting ?? {}) as { path?: string };
      if (path && !host.isDesktop) loader.basePath = path;
      this.prepareGame();
    });
  }
  /** Keeps the lipstick on its wreath until the start picture disappears. */
  private rideLipstick() {
    const bg = this.owner.getChildByName('bg');
    const target = getChild(this.owner, 'bg/circle/followTarget');
    const lipstick = getChild(this.owner, 'bg/kouHong');
    if (bg && target && lipstick) Timer.callLoopFrame(1, () => ride(lipstick, target, bg), target);
  }

  /** Looks for patches. Meanwhile the loading screen is prepared, so that it can take over without a gap. */
  private prepareGame() {
    let missing = 2;
    const goOn = () => {
      missing -= 1;
      if (missing === 0) this.enterGame();
    };
    const screen = new ResLoader('PanelLoading');
    screen.addPrefab2D('res/ui/PanelLoading.json');
    screen.setLoadingCallback(goOn);
    screen.loadAll();
    askForFiles();
    const updater = new UpdaterScript((notice) => {
      if (notice === 'ENTER_NEXT_SCENE') goOn();
    });
    updater.startUpdate();
  }
  private enterGame() {
    mgrScene.runScene(SceneMain, 'PanelLoading');
    this.owner.getChildByName('bg')?.destroy();
  }
}
