import { mgrPart } from '../../avatar/parts/mgrPart';
import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { keepForGood } from '../../core/load/freshness';
import { ResLoader } from '../../core/load/ResLoader';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { MUSIC } from '../../data/constants/MUSIC';
import { MODEL_DB_ID } from '../../data/constants/resourceIds';
import { isMakeupOnly } from '../../data/tables/editions';
import { loader, type Sprite } from '../../platform';
import { gridAd } from '../../services/ads/gridAd';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { CURRENCY } from '../../tables/items';
import { QUEST_TYPE } from '../../tables/progress';
import { addUIButtonClick } from '../../ui/helper/taps';
import { CurrencyBar } from '../../ui/widgets/CurrencyBar';
import { RoleLevel } from '../../ui/widgets/RoleLevel';
import { showAfterwards } from '../game/afterGame';
import { mgrOffline } from '../game/mgrOffline';
import { ChannelWidgets } from './ChannelWidgets';
import { HubMenus } from './HubMenus';
import { HubPet } from './HubPet';
import { HubRoom } from './HubRoom';
import type { HubStage } from './HubStage';
import { type ButtonName, HubView } from './HubView';
import { MainQuest } from './MainQuest';
import { PlayBubble } from './PlayBubble';
import { afterTutorial, greet, greetNewDay, offerIncome, tellOfLoss } from './prompts';
import { RedDots } from './RedDots';
import { type OptionalNode, refreshButtons, refreshFollowTip } from './shownButtons';
import { TitleBanner } from './TitleBanner';
import { forgetSeenRewards } from './waitingRewards';
import { type Way, ways } from './ways';

const VIEWS = 'res/views.txt';
const GRID_AD = 'grid_ad_main';

/** Where the currency bar waits above the screen. */
const CURRENCY_WAITS = -240;
const LEVEL_GLITTER = '114';
const MAKEUP_GLITTER = '155';
/** The size of the glitter on the title that the player wears. */
const TITLE_GLITTER_SCALE = 0.8;
/** How many seconds the player sees only the doll, before the menus appear. */
const MENU_PAUSE = 0.9;

/**
 * These nodes are hidden in the plain makeup game, which only has the doll, her room, the makeup table and the
 * settings.
 */
const MORE_THAN_MAKEUP = [
  'topNode',
  'topLeftNode',
  'nodeButtonHotActivity',
  'nodeButtonSwitchRole',
  'nodeButtonRoleHouse',
  'nodeButtonClassRoom',
  'nodeButtonMainQuest',
  'buttonRoleTest',
  'buttonCardFighting',
  'buttonSuit',
  'buttonEntrust',
] as const;

/** The home screen: the doll in her room or beside her pet, with the ways to everything else. */
export class PanelMain extends HubView {
  override panelStyle = PANEL_STYLE.fullScreen;
  override isHome = true;

  home!: HubStage;
  menus!: HubMenus;
  mainQuest!: MainQuest;
  playBubble!: PlayBubble;
  private redDots!: RedDots;
  private readonly title = new TitleBanner(this, TITLE_GLITTER_SCALE);
  private channel!: ChannelWidgets;
  private currencyBar!: CurrencyBar;

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    const pet = HubPet.findShown();
    if (pet) HubPet.addPreloadRes(pet, loader);
    else loader.addModelId(MODEL_DB_ID.MainScene);
  }

  override buildUi() {
    // Every way leads home, so the buttons of the hub must be there even if the connection is lost.
    keepForGood(this.resourceName);
    this.own(gridAd(GRID_AD));
    for (const [name, way] of Object.entries(ways.ofButtons) as [ButtonName, Way][]) {
      addUIButtonClick(this.nodeOf(name), () => way(this));
    }
    mgrSdk.getFollowOfficialAccountState();
    if (isMakeupOnly()) this.showMakeupOnly();
    if (!registry.mgrGuide.dispatchGuide('ENTER_MAIN')) showAfterwards(() => greet(this));
    this.onReturn();

    this.mainQuest = new MainQuest(this);
    this.menus = new HubMenus(this);
    this.playBubble = new PlayBubble(this);
    this.redDots = this.own(new RedDots(this));
    this.channel = this.own(new ChannelWidgets(this));
    this.currencyBar = this.own(new CurrencyBar());
    this.currencyBar.setParent(this.topNode);
    this.currencyBar.setPosition(0, CURRENCY_WAITS);
    this.own(new RoleLevel(this.barLevel, this.labelLevel));
    if (mgrOffline.firstPlayGame) this.beginFirstDay();

    this.playUiEffect();
    this.home = this.own(this.createHome());
    this.loadViews();
    this.onMsgCopChange();
    mgrSdk.getShortcutState();
    this.listen();
    PlayBubble.reportReturn();
  }
  /** Coming back to the hub ends the search for a particular thing. */
  override onReturn() {
    registry.mgrCollect.resetAll();
    mgrSound.playMusic(MUSIC.bedroom);
  }
  /** A called pet comes with its scene, and a new character with her ceremony. */
  private createHome(): HubStage {
    const { data, bZhaoHuan } = this.context ?? {};
    return bZhaoHuan || HubPet.findShown() ? new HubPet(this, data) : new HubRoom(this, data);
  }
  private showMakeupOnly() {
    for (const name of MORE_THAN_MAKEUP) this.nodeOf(name).visible = false;
    registry.mgrGuide.skipAll();
    registry.mgrGuide.forceClose();
  }
  /** A new player was never away, so there are no coins for her. */
  private beginFirstDay() {
    mgrOffline.firstPlayGame = false;
    mgrOffline.resetOfflineTime();
    mgrOffline.offlineShowed = true;
  }

  private listen() {
    const close = () => this.close();
    const refresh = (name: OptionalNode) => () => refreshButtons(this, [name]);
    this.registerMsg({
      JOIN_LEVEL: close,
      JOIN_SZZ: close,
      ENTER_PVP: close,
      ADVERTISING_JUMP_FINISH: close,
      START_CONTRACT: close,
      START_PET_CALL: close,
      START_STAFF_CALL: close,
      START_PET_HIDE: close,
      JUMP_PANEL: (id) => ways.jumpFrom(this, id),

      GUIDE_ENDED: () => this.menus.showMainQuest(),
      GUIDE_ALL_FINISH: () => afterTutorial(this),
      SIGN_UPDATE: () => this.redDots.update('sign', 'settings'),
      SUIT_UPDATE: () => this.redDots.update('suit'),
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === CURRENCY.clientTicket) this.redDots.update('order');
      },
      QUEST_STATE_CHANGE: ({ questDb }) => {
        if (questDb.type === QUEST_TYPE.main) this.mainQuest.update();
        if (questDb.type === QUEST_TYPE.daily) this.redDots.update('daily');
      },
      // This is sent again until the player has been told.
      PROGRESS_UNSAVED: () => this.isFocus && !_G.isGuiding && tellOfLoss(),
      FOLLOW_TIP_UPDATE: () => refreshFollowTip(this),
      SDK_COP_CHANGED: () => this.onMsgCopChange(),
      SUBSCRIBE_SUCCESS: refresh('nodeSubscribe'),
      SHARE_REWARD_RECEIVED: refresh('nodeButtonShareReward'),
      SDK_GET_SHORTCUT_STATE_SUC: refresh('nodeButtonInstall'),
      SDK_INSTALL_SHORTCUT_SUC: () => {
        this.nodeButtonInstall.visible = false;
      },

      SET_PARTS: () => this.home.dress(),
      CLASS_ROLE_LEVEL_CHANGE: () => this.home.avatar?.tryShowXiuBiao(true),
      MANICURE_STAGE_FINISH: () => this.home.avatar?.refreshFingernails(),
      ROLE_HOUSE_WEAR_TITLE_CHANGE: () => this.showTitle(),
      SHOW_PLAY_BUBBLE: () => this.playBubble.pop(),
      MSG_REF_RESH_PLAY_MAIN: () => this.playBubble.refresh(),
    });
  }
  private onMsgCopChange() {
    this.menus.refresh();
    this.channel.refresh();
  }

  /** Shows the menus, once the doll is there. */
  setUiMenuVisible() {
    this.scheduleOnce(MENU_PAUSE, () => {
      this.menus.slideIn();
      this.channel.refresh();
      this.currencyBar.moveIn();
      this.playUiEffect();
      this.home.avatar?.initMainRandomRoleAnim();
      this.imageTitle.visible = true;
      this.showTitle();
    });
  }
  private showTitle() {
    this.title.show(registry.mgrRoleHouseStage.getWearTitleId());
  }
  private playUiEffect() {
    const glitter = (id: EffectId, scale: number, node: Sprite, x = 0, y = 0) => {
      const effect = this.getEffect(id);
      effect.setScale(scale);
      effect.followTarget(node, this.cameraEffect, x, y);
      effect.play();
    };
    // This glitter covers the heart with the level, and the bar beside it.
    glitter(LEVEL_GLITTER, 0.8, this.labelLevel, 50, 18);
    // While the button waits below the edge, its glitter would be visible on tall screens.
    if (this.bottomNode.visible) glitter(MAKEUP_GLITTER, 1, this.buttonFree.node);
  }

  override regGuide() {
    registry.mgrGuide.registerGuideNode('PanelMain.buttonPlay', this.nodeBubble);
    registry.mgrGuide.registerGuideNode('PanelMain.buttonSuit', this.buttonSuit.node);
    registry.mgrGuide.registerGuideNode('PanelMain.buttonEntrust', this.buttonEntrust.node);
  }

  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    this.channel?.showCrosses(isFocused);
    _G.sendMsg('UI_MAIN_FOCUS_CHANGE', isFocused);
    if (!isFocused) return;
    this.redDots?.updateAll();
    this.menus?.refresh();
  }
  override show() {
    this.home?.resume();
    this.playUiEffect();
    super.show();
    this.loadViews();
    offerIncome(this);
  }
  /** A new day has begun while the player was on the hub. */
  beginDay() {
    this.redDots.updateAll();
    this.currencyBar.refreshAddMarks();
    this.playBubble.refresh();
    forgetSeenRewards();
    greetNewDay(this);
  }
  /** Loads the views of all screens, as soon as nothing else is loading. */
  private loadViews() {
    if (loader.isLoading || ResLoader.isAwaited) return this.scheduleOnce(0.5, this.loadViews);
    loader.loadViews(VIEWS);
  }
  override hide() {
    this.unschedule(this.loadViews);
    this.home?.pause();
    for (const glitter of [LEVEL_GLITTER, MAKEUP_GLITTER]) this.removeEffect(glitter);
    super.hide();
  }
}
