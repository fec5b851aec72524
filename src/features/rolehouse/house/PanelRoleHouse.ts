import type { Messages } from '../../../contracts/messages';
import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { MUSIC } from '../../../data/constants/MUSIC';
import { models } from '../../../data/models/models';
import { QUEST_STATE } from '../../../data/models/QUEST_STATE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { gridAd } from '../../../services/ads/gridAd';
import { MoreGameIcon } from '../../../services/otherGames/MoreGameIcon';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { QUEST_TYPE } from '../../../tables/progress';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { FLOORS } from '../constants';
import { restorePrizes, triggerHouseMapEvent } from '../mapEvents';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { areScenesLoaded } from '../scene/exportedScenes';
import { HouseCenter } from '../scene/HouseCenter';
import { preloadHouse } from '../scene/preloadHouse';
import { greet, loadGreeting } from './greetings';
import type { HouseRoleItem } from './HouseRoleItem';
import { HOUSES } from './houses';
import { offerAnyStage, openStageOf, revealSpecialParts } from './offers';
import { RoleStrip } from './RoleStrip';
import { SpecialEventButton } from './SpecialEventButton';
import { UnlockOffer } from './UnlockOffer';

const GRID_AD = 'grid_ad_role_house';
/** The place in `jump_icon_switch` for the icon of another game. */
const GAME_ICON = 2;
/** Quests of this group unlock guests for the houses. */
const GUESTS = 1;
/** Materials that the player finds fly to this node. */
const MERGING_MACHINE = 'shc_beach';

/** Statistics events. */
const INVITES = 20304;
const MATERIAL_FOUND = 33003;

const NODES = {
  cc_anchorCenter: 'Box',
  cc_nodeRoof: 'Box',
  cc_spriteTitle: 'Sprite',
  cc_gameIcon: 'Sprite',
  cc_nodeSpecialEvent: 'Box',
  cc_buttonSpecialEvent: 'UIButton',
  cc_nodeRoleScroll: 'Box',
  cc_scrollView: listOf<HouseRoleItem>(),
  cc_buttonInvite: 'UIButton',
  cc_buttonOk: 'UIButton',
  cc_nodeDebug: 'Box',
  cc_buttonDebugRect: 'UIButton',
  cc_buttonDebugSave: 'UIButton',
  cc_buttonDebugDelete: 'UIButton',
  cc_buttonDebugHidden: 'UIButton',
} as const;

/** A house with three floors full of things to play with, and friends who can be invited. */
export class PanelRoleHouse extends withNodes(PanelBase3D<PanelContexts['PanelRoleHouse']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private house!: HouseCenter;
  private strip!: RoleStrip;
  private specialEvent!: SpecialEventButton;

  private get houseId() {
    return this.context.houseId;
  }
  private get row() {
    return db.get_house_db_map()[this.houseId];
  }
  private readonly leaveHouse = () => this.close();

  override addPreloadRes(loader: ResLoader) {
    loader.add('res/prefab/HouseRoleItem.json');
    loadGreeting(this.houseId, loader);
    preloadHouse(loader, this.houseId);
  }

  protected override get canStand() {
    return areScenesLoaded();
  }

  override buildUi() {
    const { houseId } = this;
    const house = HouseCenter.create(houseId);
    this.house = this.own(house);
    this.createScene3DEffect(this.resNode.children.indexOf(this.anchorCenter) + 1);
    house.screen = this;
    this.own(gridAd(GRID_AD));
    this.nodeDebug.visible = !!this.context.debug;
    this.own(MoreGameIcon.addTo(this.gameIcon, GAME_ICON));
    if (this.row) this.spriteTitle.loadImage(this.row.titleImage);
    this.strip = this.own(
      new RoleStrip(houseId, {
        strip: this.nodeRoleScroll,
        house: house.root,
        list: this.scrollView,
        inviteButton: this.buttonInvite.node,
        okButton: this.buttonOk.node,
        others: [this.buttonSpecialEvent.node],
      }),
    );
    this.nodeSpecialEvent.visible = db.cop.b_open_role_house_special_event === 1;
    this.specialEvent = this.own(new SpecialEventButton(houseId, this.buttonSpecialEvent.node));

    this.fillHouse(house);
    mgrSound.playMusic(MUSIC.cottage);
    this.updateList();
    this.listen();
    models.mGoal.commit('ROLE_HOUSE', 1, 'visit');
    if (this.row?.timeStatistics) this.own(GameStatistics.stay(this.row.timeStatistics));
    this.own(mgrVideoRecorder.record());
    greet(houseId, this.node);
    this.offerHouse();
  }
  override regGuide() {
    mgrGuide.registerGuideNode('PANELROLEHOUSE_BUTTONINVITE', this.buttonInvite.node);
  }

  private fillHouse(house: HouseCenter) {
    this.anchorCenter.addChild(house.root);
    const { itemId = '', percent } = this.context;
    const floor = db.get_item_db_map()[itemId]?.order ?? 0;
    const isFloor = floor >= 1 && floor <= FLOORS;
    // On a tall screen the buttons are lower.
    this.nodeRoof.height += _G.top;
    house.roof = this.nodeRoof;
    house.loadHouse(false, isFloor ? (FLOORS - floor) / 2 : percent);
    this.runMapEvents();
    if (house.housePartRoot) restorePrizes(house);
    mgrRoleHouse.isShowSpeciaTip(house.houseId);
    if (mgrRoleHouse.isFloorUnlock(house.houseId, FLOORS)) revealSpecialParts(house);
  }
  /** Makes the changes that quests and prizes have caused. */
  private runMapEvents() {
    const { house } = this;
    if (!house.housePartRoot) return;
    for (const name of mgrRoleHouse.doHouseMapEvent(house.houseId) ?? []) triggerHouseMapEvent(house, name);
  }

  /**
   * If the player came straight into a closed house, she is asked to watch its ad. No other offer may come first: if
   * she refuses, she leaves the house, and that offer would stay open.
   */
  private offerHouse() {
    const started = () => {
      this.specialEvent.startClock();
      offerAnyStage(this, this.houseId, this.leaveHouse);
    };
    const house = HOUSES.find(({ houseId }) => houseId === this.houseId);
    if (!house?.offer) return started();
    const offer = this.own(new UnlockOffer(house, house.offer, started, () => this.on_click_buttonClose()));
    offer.tryShowAdvUnlock();
  }

  private listen() {
    this.registerMsg({
      UPDATE_ROLE_HOUSE_EVENT: () => this.runMapEvents(),
      QUEST_STATE_CHANGE: (change) => this.onQuest(change),
      ROLE_HOUSE_TRIGGER_STAGE: (found) => this.triggerStage(found),
      ROLE_HOUSE_COLLECT_MERGE_MATERIAL: (found) => this.collectMaterial(found),
      CLOSE_ROLE_HOUSE: this.leaveHouse,
    });
  }
  private onQuest({ questDb, state }: Messages['QUEST_STATE_CHANGE']) {
    const { type, gid } = questDb;
    if (type === QUEST_TYPE.newFriend && gid === GUESTS && state === QUEST_STATE.COMMITABLE) this.updateList();
    if (type !== QUEST_TYPE.houseEvent) return;
    this.specialEvent.refreshDot();
  }
  private triggerStage({ eventId, bClickTip }: Messages['ROLE_HOUSE_TRIGGER_STAGE']) {
    if (!bClickTip || !db.get_role_house_trigger_stage_event_db_map()[eventId]) return;
    mgrRoleHouse.triggerStageEvent(eventId);
    openStageOf(eventId, this.houseId, this.leaveHouse);
  }
  private collectMaterial({ id: materialId, startPos }: Messages['ROLE_HOUSE_COLLECT_MERGE_MATERIAL']) {
    const material = db.get_role_house_merge_material_db_map()[materialId];
    if (!material) return Logger.warn('不存在娃娃屋合成材料 id = ', materialId);
    if (mgrRoleHouse.isMergeMaterialUnlocked(materialId)) return;
    GameStatistics.statisCommonEvent(MATERIAL_FOUND, Number.parseInt(materialId, 10));
    mgrRoleHouse.unlockMergeMaterial(materialId);
    const machine = this.house.findChildByName(MERGING_MACHINE);
    const target = machine ? getSelfGlobalPos(machine) : _G.center;
    mgrAlert.playIconTo(startPos, 1, material.icon, target);
    mgrAlert.openPanelLoading('PanelRoleHouseMergeMaterialGet', { materialId });
  }

  updateList() {
    this.strip.updateList();
  }
  on_click_buttonInvite() {
    GameStatistics.statisCommonEvent(INVITES);
    this.strip.open();
  }
  on_click_buttonOk() {
    this.strip.close();
  }
  on_click_buttonSpecialEvent() {
    this.specialEvent.tap();
  }
  override on_click_buttonClose() {
    const { bFromCollect } = this.context;
    mgrAlert.openGameLoading('PanelRoleHouseMap', { bFromCollect }, this.leaveHouse);
  }

  // For developers.

  on_click_buttonDebugRect() {
    this.house.housePartRoot?.showDebugRect();
  }
  on_click_buttonDebugSave() {
    this.house.saveData();
  }
  on_click_buttonDebugDelete() {
    this.house.deleteData();
  }
  on_click_buttonDebugHidden() {
    this.house.createAllHideNode();
  }

  override dispose() {
    this.house?.saveData();
    super.dispose();
  }
}
