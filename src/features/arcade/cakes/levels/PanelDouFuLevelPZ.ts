/*
 * Opens the endless cakes: it loads the energy settings, plays a story and shows the energy bar
 * beside a dancer who jumps at random intervals. The settings must be there before `buildUi`,
 * because the bar is a share of the full energy they define. From then on messages keep the bar
 * current when staff chips change or a run closes. The buttons start a run, open the staff panel,
 * change to the normal levels or go back.
 */
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, scaleTo, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { FileRecord } from '../../../../core/save/FileRecord';
import { Timer } from '../../../../core/Timer';
import { Mathf } from '../../../../core/tools/Mathf';
import { SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToSuit } from '../../../../hub/wayBack/backToSuit';
import { addCinema, playCinema } from '../../../../scripts/cinema/playCinema';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { playUiBackOutFrom } from '../../../../ui/effects/entrances';
import { DOUFU_VERSION, DOUFU_VERSIONS } from '../../constants';
import { SAVED } from '../../saved';
import { ENDLESS_LEVEL, STAFF, STAFF_CHIP } from '../cakeStages';
import { showEnergy } from '../energyBar';
import { PeiZhengEnergy, SETTINGS_FILE } from '../PeiZhengEnergy';
import { DouFuGirl } from '../run/DouFuGirl';

const STORY = '51_tgg';
const STAGE = 20430;
const EVENT = { shown: 20401, mirror: 20415, storySeen: 20431, starts: 20436 };
const GIRL_SCALE = 1.4;
const JUMP = 160;

const NODES = {
  cc_gameRoot: 'Sprite',
  cc_buttonPiece: 'UIButton',
  cc_buttonDaiRong: 'UIButton',
  cc_barMask: 'UIBarMask',
  cc_labelPercent: 'Label',
  cc_buttonStart: 'UIButton',
  cc_buttonBack: 'UIButton',
  cc_spriteNodeTitle: 'Sprite',
} as const;

/** The way to the endless cakes, with a story before it. A dancer practises in the middle. */
export class PanelDouFuLevelPZ extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override addPreloadRes(loader: ResLoader) {
    addCinema(loader, STORY);
    loader.addJson(SETTINGS_FILE);
    // `loadConfig` also restores energy from the chips already awarded, so the bar starts with the
    // corrected value.
    loader.addCall((loaded) => PeiZhengEnergy.loadConfig(loaded));
  }
  protected override get canStand() {
    // Without the settings, `buildUi` would fail on `peizhengFullEnergy`.
    return !!PeiZhengEnergy.gameCfg;
  }
  override buildUi() {
    // Whoever owns the staff sees a full bar. This is saved through the setter and has to come
    // before the first `refreshProgress`.
    if (models.mItem.isOwned(STAFF)) PeiZhengEnergy.curPeiZhengEnergy = PeiZhengEnergy.gameCfg.peizhengFullEnergy;
    this.refreshProgress();
    this.showGirl();
    this.playStory();
    this.registerMsg({
      // Other items do not move this bar, so their changes are skipped.
      ITEM_CHANGE: ({ itemDb }) => itemDb.id === STAFF_CHIP && this.refreshProgress(),
      // A run saves its energy while it is played, so the bar is out of date when the player comes
      // back.
      MSG_CLOSE_DOU_FU_GAME: () => this.refreshProgress(),
      STAVE_PEIZHENG_CALLED_CLOSE_DOUFU: () => this.close(),
    });
    GameStatistics.statisCommonEvent(EVENT.shown);
    this.own(GameStatistics.stay(STAGE));
  }
  private refreshProgress() {
    showEnergy(this, PeiZhengEnergy.curPeiZhengEnergy);
  }

  /**
   * `rest` and `practise` call each other in an endless loop. The next rest begins only after the
   * landing, so two jumps never overlap.
   */
  private showGirl() {
    const girl = this.gameRoot.addChild(new DouFuGirl(DOUFU_VERSIONS[DOUFU_VERSION.endless].role));
    Object.assign(girl, scaleTo(GIRL_SCALE));
    girl.idle();
    const practise = () => {
      if (Mathf.trueOrFalse()) girl.setDaoLiState();
      else girl.setSingleState();
      girl.jump();
      // Up is negative: she rises 160 in 0.3 seconds, slowing towards the top, and falls back to 0
      // in the same time, gaining speed.
      tween<DouFuGirl>(girl)
        .to(0.3, { y: -JUMP }, OPTION.SINE_OUT)
        .to(0.3, { y: 0 }, OPTION.SINE_IN)
        .call(() => {
          girl.down();
          rest();
        })
        .start();
    };
    // A draw from 20 to 60 divided by 10 gives a pause of 2 to 6 in steps finer than whole
    // numbers. The timer is tied to `girl`, not to the panel.
    const rest = () => Timer.callLater(Mathf.random(20, 60) / 10, practise, girl);
    rest();
  }
  private playStory() {
    playCinema(STORY, () => {
      FileRecord.setData(SAVED.STAVES_PEIZHENG_CINEMA_FINISHED, true);
      GameStatistics.statisCommonEvent(EVENT.storySeen);
      // The story can end after the panel is gone. It still counts as seen, so the mark and the
      // event come first and only the entrance of the title and the back button is skipped.
      if (this.isDisposed) return;
      playUiBackOutFrom(this.spriteNodeTitle, 0, -500);
      playUiBackOutFrom(this.buttonBack.node, -500);
    });
  }

  on_click_buttonStart() {
    GameStatistics.statisCommonEvent(EVENT.starts);
    mgrAlert.openPanelLoading('PanelDouFuGamePZ', { levelIdx: ENDLESS_LEVEL });
  }
  on_click_buttonPiece() {
    GameStatistics.statisCommonEvent(EVENT.mirror);
    mgrAlert.openPanelLoading('PanelStavesPeiZheng');
  }
  on_click_buttonDaiRong() {
    mgrAlert.openGameLoading('PanelDouFuLevel', undefined, () => this.close());
  }
  on_click_buttonBack() {
    const close = () => this.close();
    // The staff comes first if it is what the player collects, then the suit. The main screen is
    // the last resort, when `backToSuit` returns false.
    if (registry.mgrCollect.getCollectStaffId() === STAFF) {
      mgrAlert.openGameLoading('PanelCollectStaffDetail', { doJump: true }, close);
    } else if (!backToSuit([SUITID_NAME_MAP.GLGZ], close)) mgrGame.tryEnterMain(close);
  }
}
