import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { MoreGameBanner } from '../../../services/otherGames/MoreGameBanner';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { HOUSES, isClosed, type MapHouse, type UnlockAd } from '../house/houses';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { HOUSE_DATA_FILE, tryLoadExportData } from '../scene/exportedScenes';
import { EVENT_FILES } from '../scene/preloadHouse';
import { isStage } from '../scene/savedHouse';

/** The strip of other games is lower than usual here. */
const BANNER = { slot: 0, offsetY: -200 };
/** On a lower screen the strip of other games would cover the last house. */
const LOWEST_WITH_STRIP = 1170;
/** Places in the settings for other games. */
const OTHER_GAMES_DIALOG = 1;
const OTHER_GAMES_STRIP = { slot: 11, height: 112 };
/** If `b_version_open` contains this number, no house is marked as the newest. */
const NO_NEWS = 1;

/** Statistics event: the map opens. */
const OPENED = 2901;

const DEBUG_COLUMNS = 4;

/** The numbers of the houses' buttons. */
const BUTTONS = [1, 2, 3, 4, 5, 6, 7] as const;

const NODES = {
  ...numbered('cc_buttonHouse', BUTTONS, 'UIButton'),
  ...numbered('cc_spriteAd', [3, 4, 5, 6, 7], 'Sprite'),
  cc_nodeRoleHouseHot1: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/** The map of the seven houses. */
export class PanelRoleHouseMap extends withNodes(PanelBase<PanelContexts['PanelRoleHouseMap'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly ads = new Map<MapHouse, AskedAd<UnlockAd>>();

  private get buttons() {
    return BUTTONS.map((number) => this[`buttonHouse${number}`].node);
  }
  /** The signs of the houses that an ad opens. The first two need none. */
  private get badges() {
    return [null, null, this.spriteAd3, this.spriteAd4, this.spriteAd5, this.spriteAd6, this.spriteAd7];
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addBuffer(HOUSE_DATA_FILE);
    loader.addJson(EVENT_FILES);
  }

  override buildUi() {
    for (const [index, house] of HOUSES.entries()) addUIButtonClick(this.buttons[index]!, () => this.tapHouse(house));
    if (_G.canvasHeight >= LOWEST_WITH_STRIP) {
      MoreGameBanner.setBannerVisible(this, true, BANNER.slot, BANNER.offsetY);
    }
    mgrGame.shwoJumpOtherGame(OTHER_GAMES_DIALOG);
    if (this.context?.debug) return this.listScenes();
    if (this.context?.houseId) return this.openHouse(this.context.houseId);
    this.nodeRoleHouseHot1.visible = !db.cop.b_version_open.includes(NO_NEWS);
    GameStatistics.statisCommonEvent(OPENED);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES_STRIP);
    for (const house of HOUSES) {
      if (house.offer) this.ads.set(house, this.own(new AskedAd(house.offer.ad, () => this.unlock(house))));
    }
    this.refreshBadges();
    this.registerMsg({ UNLOCK_ROLE_HOUSE: () => this.refreshBadges() });
  }
  private refreshBadges() {
    for (const [index, house] of HOUSES.entries()) {
      const badge = this.badges[index];
      if (!badge || !house.offer) continue;
      badge.visible = isClosed(house);
      if (badge.visible) mgrAdv.statisVideoShow(house.offer.ad);
    }
  }

  private tapHouse(house: MapHouse) {
    GameStatistics.statisCommonEvent(...house.tapped);
    if (isClosed(house)) this.ads.get(house)?.play({ houseId: house.houseId });
    else this.openHouse(house.houseId);
  }
  private openHouse(houseId: string) {
    const { bFromCollect } = this.context ?? {};
    mgrAlert.openGameLoading('PanelRoleHouse', { houseId, bFromCollect }, () => this.close());
  }
  private unlock(house: MapHouse) {
    mgrRoleHouse.addRoleHouseAdvCount(house.houseId);
    if (house.unlocked) GameStatistics.statisCommonEvent(...house.unlocked);
    _G.sendMsg('UNLOCK_ROLE_HOUSE');
    if (!this.isClosing) whenInFront(this, () => this.openHouse(house.houseId));
  }

  /** For developers: a list of all scenes. */
  private listScenes() {
    const ids = Object.keys(tryLoadExportData() ?? {}).sort();
    const open = (index: number) => {
      const id = ids[index]!;
      if (!isStage(id)) return mgrAlert.openInstead(this, 'PanelRoleHouse', { houseId: id, debug: true });
      const stage = Object.values(db.get_role_house_stage_db_map()).find(({ houseId }) => houseId === id);
      if (stage) mgrAlert.openPanelLoading('PanelRoleHouseStage', { stageId: stage.id });
    };
    registry.DebugList?.openList(ids, open, DEBUG_COLUMNS);
  }

  override on_click_buttonClose() {
    mgrAlert.askToLeave('houses', () => this.leave());
  }
  private leave() {
    if (this.context?.bFromCollect) mgrAlert.openInstead(this, 'PanelCollectMain');
    else mgrGame.tryEnterMain();
  }
}
