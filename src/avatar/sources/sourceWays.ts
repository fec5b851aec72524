/** What the button of each source says, and where it leads. */
import type { AdPoint } from '../../contracts/ads';
import type { PanelName } from '../../contracts/panels';
import type { PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { SUITID_NAME_MAP } from '../../data/constants/collectIds';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import { JUMP_PANEL, type JumpId } from '../../tables/codes';
import { mgrPartLottery } from '../lottery/mgrPartLottery';
import { FREE_PART_POINT, freePartAd } from '../parts/partAds';
import { CONTRACT_SOURCES, type ContractSource } from './contractSources';
import { PART_SOURCE } from './PART_SOURCE';

/** The text of the button whose ad gives a part. */
export const FREE_PART_LABEL = '免费获取';

export interface SourceContext {
  /** The part that the player is after. */
  readonly partId?: PartId;
}

type Go = (context: SourceContext) => void;

interface Way {
  readonly label: () => string;
  readonly go: Go;
}

function jump(id: JumpId): Go {
  return () => registry.mgrJumpPanel.jumpTo(id);
}
function open(panel: PanelName): Go {
  return () => registry.mgrAlert.openPanelLoading(panel);
}
function tell(text: string): Go {
  return () => registry.mgrAlert.alertDialog(text);
}
/** Goes on only if the source is open at the moment of the tap. */
function ifOpen(isOpen: () => boolean, go: Go): Go {
  const refuse = tell('活动暂未开放哦，敬请期待吧！');
  return (context) => (isOpen() ? go(context) : refuse(context));
}
function isActive(point: AdPoint) {
  return () => mgrAdv.checkActive(point);
}

function way(label: string, go: Go): Way {
  return { label: () => label, go };
}
/** A way whose button also shows when it is closed. Text and tap each check on their own, so they may disagree. */
function gatedWay(label: string, isOpen: () => boolean, go: Go): Way {
  return { label: () => (isOpen() ? label : '活动暂未开放'), go: ifOpen(isOpen, go) };
}
/** A way that asks first, and then opens the character's page. */
function contractWay({ roleIdx, label, hint }: ContractSource): Way {
  const openPage = () =>
    registry.mgrAlert.openPanelLoading('PanelCollectRoleDetail', { roleIdx }, () =>
      _G.sendMsg('OPEN_ROLE_DETAIL_FROM_SUITDETAIL'),
    );
  return way(label, () =>
    registry.mgrAlert.alertDialog({
      desc: hint,
      confirmText: '立即前往',
      confirm: openPage,
      close: () => {},
    }),
  );
}

const showClient: Go = (context) => registry.mgrJumpPanel.jumpTo(JUMP_PANEL.ENTRUST, null, context);
const showLottery: Go = ({ partId }) => mgrPartLottery.openPanelPartLotteryProgress(partId);
const showCourses: Go = () => registry.mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM, null, { bOpenCourseSelect: true });
const showEggWall: Go = () => registry.mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM, null, { opensEggWall: true });
const showDream: Go = () => registry.mgrJumpPanel.jumpTo(JUMP_PANEL.ROLE_TEST_PREVIEW, null, { bDream: true });
const showStaff: Go = ({ partId }) => {
  if (!partId) return;
  registry.mgrCollect.setCollectStaffId(partId);
  registry.mgrAlert.openPanelLoading('PanelCollectStaffDetail');
};
/** Who comes for the skates, which belong to no suit, is also offered garments after a run, and not chips. */
const showIce: Go = () => {
  registry.mgrCollect.setCollectSuitId(SUITID_NAME_MAP.ZSY);
  registry.mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SKATING);
};
/** Without a part there is nothing to give, so no ad is played. */
const playAd: Go = ({ partId }) => {
  if (partId) freePartAd.play({ partId });
};
const canShareVideos = () => mgrVideoRecorder.isCopOpenVideoRecord;

const WAYS: Readonly<Record<keyof typeof PART_SOURCE, Way>> = {
  none: way('小游戏获取', tell('玩互动小游戏，会有意想不到的收获哦！')),
  dream: way('忆梦获取', jump(JUMP_PANEL.DREAM)),
  blindBox: way('魔盒获取', jump(JUMP_PANEL.MANG_HE)),
  weeklyShow: way('周赛获取', jump(JUMP_PANEL.SZZ)),
  duel: way('竞技获取', jump(JUMP_PANEL.PVP)),
  signIn: way('签到获取', open('PanelSign')),
  playerLevel: way('升级获取', tell('升级角色可获得该部件！')),
  commission: way('委托获取', showClient),
  catShop: way('猫咪店获取', ({ partId }) => registry.mgrCat.openShopFor(partId)),
  sharedVideo: gatedWay('分享录屏获取', canShareVideos, open('PanelVideoRankShare')),
  secretBall: gatedWay('神秘舞会获取', isActive('draw_dance'), jump(JUMP_PANEL.DANCE_DRAW_INSIDE)),
  eggWall: gatedWay('彩蛋墙获取', isActive('open_class_egg'), showEggWall),
  shoeEgg: gatedWay('婉筠彩蛋获取', isActive('get_shoe_color_egg'), jump(JUMP_PANEL.DANCE_DRAW)),
  partShop: way('购物', jump(JUMP_PANEL.SHOP_PAER)),
  // `getActive` ignores the pause that starts when the lottery has offered itself.
  suitLottery: way(
    '套装礼包',
    ifOpen(() => mgrAdv.getActive('part_lottery'), showLottery),
  ),
  questWheel: way('每日任务转盘', open('PanelQuest')),
  queensPlot: way('女王阴谋', jump(JUMP_PANEL.CLASS_QUEEN)),
  canteen: way('食堂值日', jump(JUMP_PANEL.CANTEEN)),
  singingLesson: way('歌唱课', showCourses),
  makingClothes: way('仙子手工', jump(JUMP_PANEL.MAKE_CLOTHES)),
  beanCurd2: way('跳糕糕2期', jump(JUMP_PANEL.DOU_FU_GAME_PZ)),
  beanCurd1: way('跳糕糕1期', jump(JUMP_PANEL.DOU_FU_GAME)),
  detective2: way('仙子侦探2', jump(JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT)),
  pupilsTrial: way('桐眸试炼', jump(JUMP_PANEL.ENTRUST)),
  fashionShow: way('最美女神', jump(JUMP_PANEL.FASHION_SHOW)),
  company: way('陪伴获取', jump(JUMP_PANEL.INSIDE)),
  manicureShop: way('美甲小店', jump(JUMP_PANEL.MANICURE_SHOP)),
  manicure: way('互动美甲', jump(JUMP_PANEL.MANICURE_PREVIEW)),
  freeForAd: gatedWay(FREE_PART_LABEL, isActive(FREE_PART_POINT), playAd),
  skating1: way('滑冰获取', showIce),
  skating2: way('滑冰获取', jump(JUMP_PANEL.FASHION_SKATING_2ND_PHASE)),
  danceWithMe: way('与我共舞', jump(JUMP_PANEL.DANCE_WITH_ME)),
  fateTest: way('缘分祈福', jump(JUMP_PANEL.ROLE_TEST_PREVIEW_FATE)),
  starTest: way('星座祈福', jump(JUMP_PANEL.ROLE_TEST_PREVIEW_CONSTELLATION)),
  princessJiang: way('绛公主契约', jump(JUMP_PANEL.JIANG_GONG_ZHU_CONTRACT)),
  fireContract: way('火契约', jump(JUMP_PANEL.SWITCH_ROLE)),
  waterContract: way('水契约', jump(JUMP_PANEL.SWITCH_ROLE)),
  dreamTest: way('梦境祈福', showDream),
  staves: way('收集屋获取', showStaff),
  notYet: way('敬请期待', tell('该部件暂时无法获取，敬请期待哦！')),
};

const BY_CODE = new Map<number, Way>([
  ...Object.entries(WAYS).map(([name, each]) => [PART_SOURCE[name as keyof typeof PART_SOURCE], each] as const),
  ...CONTRACT_SOURCES.map((source) => [source.code, contractWay(source)] as const),
]);

/** An unknown code counts as no source. */
export const wayTo = (source: number): Way => BY_CODE.get(source) ?? WAYS.none;
