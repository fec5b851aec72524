/** Where the hub leads to: from its buttons, from lists that ask it to jump, and from the main quest. */
import { mgrPart } from '../../avatar/parts/mgrPart';
import type { PanelName } from '../../contracts/panels';
import { ROOM_TYPE } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { ACCOMPANY_GAMES } from '../../data/constants/features';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { JUMP_PANEL, type JumpId, type QuestGuideId } from '../../tables/codes';
import { STAGE_GROUP } from '../../tables/role-house';
import { mgrAccompany } from '../game/mgrAccompany';
import { jump, mgrJumpPanel } from '../game/mgrJumpPanel';
import { mgrAlert } from '../mgrAlert';
import type { ButtonName } from './HubView';
import type { PanelMain } from './PanelMain';

export type Way = (hub: PanelMain) => void;

const panel = (name: PanelName) => () => mgrAlert.openPanelLoading(name);
const directly = (name: PanelName) => () => mgrPanel.openPanel(name);
const curtain = (name: PanelName) => () => mgrAlert.openGameLoading(name);
/** A way that first sends a statistics event. */
const counted =
  (event: number, way: Way): Way =>
  (hub) => {
    GameStatistics.statisCommonEvent(event);
    way(hub);
  };

export const ofButtons: Readonly<Partial<Record<ButtonName, Way>>> = {
  buttonDaily: panel('PanelQuest'),
  buttonBox: jump('MANG_HE'),
  buttonPlay: (hub) => hub.playBubble.play(),
  buttonMakeClothes: counted(20201, jump('MAKE_CLOTHES')),
  buttonFashionSkating: jump('FASHION_SKATING_2ND_PHASE'),
  buttonFashionShow: jump('FASHION_SHOW'),
  buttonShoe: jump('SHOE', { bShaoNvQiongQu: true }),
  buttonDanceWithMe: jump('DANCE_WITH_ME'),
  buttonHotPlay: directly('PanelHotPlay'),

  buttonFollow: counted(9001, () => {
    mgrSdk.getFollowOfficialAccountState();
    mgrAlert.openPanelLoading('PanelFollow');
  }),
  buttonTheater: panel('PanelTheater'),
  buttonJumpGame: panel('PanelTryGame'),
  buttonMoreGameBox: () => mgrSdk.opentChannelMoreGameBox(),
  buttonCvMoreGame: () => mgrSdk.openCvMoreGame(),
  buttonMoreWonderful: () => mgrSdk.openMoreWonderful(),
  buttonCompenstateKS: counted(23001, panel('PanelCompensateKS')),
  buttonMoreGame: panel('PanelMoreGame'),
  buttonLaunchReward: directly('PanelLaunchReward'),
  buttonShareReward: directly('PanelShareReward'),
  buttonFeedSubscribe: directly('PanelFeedSubscribe'),
  buttonChannelMoreGame: () => mgrSdk.showChannelMoreGame('table'),

  buttonSettingBox: (hub) => hub.menus.settingBox.toggle(),
  buttonSetting: panel('PanelSetting'),
  buttonSign: panel('PanelSign'),
  buttonShop: panel('PanelShop'),
  buttonShopLvup: panel('PanelShopLvup'),
  buttonSubscribe: counted(2505, () => mgrSdk.addSubscribe([1])),
  buttonFind: panel('PanelFind'),
  buttonInstall: mgrAlert.tryOpenInstall,
  /** The settings also say how to contact the makers. */
  buttonKefu: panel('PanelSetting'),
  buttonHotActivity: panel('PanelHotActivity'),
  buttonSwitchRole: panel('PanelContract'),
  buttonRoleHouse: counted(2655, jump('ROLE_HOUSE_MAP')),
  buttonClassRoom: panel('PanelClassRoom'),
  buttonAdvanced: () => mgrSdk.sendAdvancedSetting(),
  buttonMainQuest: (hub) => hub.mainQuest.press(),

  buttonRoleTest: panel('PanelRoleTestPreview'),
  buttonCardFighting: counted(29025, jump('CARD_FIGHTING')),
  buttonFree: (hub) => mgrPart.openPanelRoom(ROOM_TYPE.free, null, () => hub.close()),
  buttonSuit: counted(37000, curtain('PanelCollectMain')),
  buttonEntrust: panel('PanelPhone'),
};

const dream = (asker: string) => () => {
  Logger.error(`忆梦系统已经关闭 ${asker}`);
  mgrAlert.alertDialog('忆梦功能升级中……');
};

/** Jumps that differ when they start on the hub, because it can stay open. All others use the usual way. */
const ofJumps: Readonly<Partial<Record<JumpId, Way>>> = {
  [JUMP_PANEL.DREAM]: dream('onMsgJumpPanel'),
  [JUMP_PANEL.ENTRUST]: ofButtons.buttonEntrust,
  [JUMP_PANEL.PVP]: (hub) => (registry.mgrPvp.isJoin ? curtain('PanelPvp') : counted(6001, panel('PanelPvpCard')))(hub),
  [JUMP_PANEL.SWITCH_ROLE]: ofButtons.buttonSwitchRole,
  [JUMP_PANEL.ROLE_TEST_PREVIEW]: ofButtons.buttonRoleTest,
  [JUMP_PANEL.DANCE_DRAW]: counted(2101, jump('DANCE_DRAW')),
  [JUMP_PANEL.CP_TEST]: counted(2301, panel('PanelCpTestPreview')),
  [JUMP_PANEL.CLASS_ROOM]: ofButtons.buttonClassRoom,
  [JUMP_PANEL.MAKE_CLOTHES]: ofButtons.buttonMakeClothes,
};
/** Handles the message `JUMP_PANEL`, with which other screens ask the hub to jump. */
function jumpFrom(hub: PanelMain, id: JumpId) {
  if (ofJumps[id]) ofJumps[id](hub);
  else mgrJumpPanel.jumpTo(id);
}

/** A tired doll only wants skincare, which also counts as a game. */
const toGame: Way = (hub) => (mgrAccompany.isTired ? jump('SKINCARE')() : hub.playBubble.play());
/** The doll may want to play something else now, and that game would not finish the quest. */
const toSkincare: Way = (hub) =>
  mgrAccompany.getCurGameId() === ACCOMPANY_GAMES.SKINCARE ? toGame(hub) : jump('SKINCARE')();

/** Only new puzzles count. After the plain ones, the detectives have more than all quests ask for. */
const toPuzzle: Way = () => {
  const areAllSolved = registry.mgrRoleHouseStage.isGroupFinished(STAGE_GROUP.plain);
  jump(areAllSolved ? 'ROLE_HOUSE_STAGE2' : 'ROLE_HOUSE_STAGE')();
};

const ofQuests: Readonly<Partial<Record<QuestGuideId, Way>>> = {
  QUEST_GOTO_OUT: toGame,
  QUEST_GOTO_IN: toGame,
  QUEST_GOTO_SKINCARE: toSkincare,
  QUEST_GOTO_MOHE: ofButtons.buttonBox,
  QUEST_GOTO_DREAM: dream('on_click_buttonMainQuest'),
  QUEST_GOTO_SHOP_PART: curtain('PanelShopPart'),
  QUEST_GOTO_WEITUO: ofButtons.buttonEntrust,
  QUEST_GOTO_CAT_SHOP: ofButtons.buttonShopLvup,
  QUEST_GOTO_SZZ: jump('SZZ'),
  QUEST_GOTO_PVP: jump('PVP'),
  QUEST_GOTO_SUIT: ofButtons.buttonSuit,
  QUEST_GOTO_HOUSE: ofButtons.buttonRoleHouse,
  QUEST_GOTO_PUZZLE: toPuzzle,
};

export const ways = { ofButtons, ofQuests, jumpFrom };
