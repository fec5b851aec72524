import { mgrPartLottery } from '../../avatar/lottery/mgrPartLottery';
import { mgrPart } from '../../avatar/parts/mgrPart';
import type { JumpContext } from '../../contracts/jumps';
import type { PanelName } from '../../contracts/panels';
import type { ContractIdx, ItemId, PartId } from '../../contracts/rows';
import { type Done, ROOM_TYPE } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { CHARACTERS } from '../../data/constants/CHARACTERS';
import { CANDY_BOX_RETURN, PETID_NAME_MAP, ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { JUMP_PANEL, type JumpId } from '../../tables/codes';
import { mgrAlert } from '../mgrAlert';
import { openCandyBoxLevel, openLevel } from '../phone/openLevel';

/** Leads to a feature. Its panel gets the context. */
type Jump = (left?: Done | null, context?: unknown) => void;

/** Closes all other screens, then calls the caller. */
const leave = (left?: Done | null) => () => {
  mgrPanel.closeLayer(PANEL_LAYER.UI);
  left?.();
};

/** A jump that opens a panel behind the curtain, and closes all other screens. */
const curtain =
  (panel: PanelName): Jump =>
  (left, context) =>
    mgrAlert.openGameLoading(panel, context as never, leave(left));
/** A jump that opens a panel without the curtain, and closes all other screens. */
const overlay =
  (panel: PanelName): Jump =>
  (left, context) =>
    mgrAlert.openPanelLoading<PanelName>(panel, context as never, leave(left));
/** A jump that opens a panel on top of the current screen, which stays. */
const over =
  (panel: PanelName): Jump =>
  (left, context) =>
    mgrAlert.openPanelLoading<PanelName>(panel, context as never, left);

/** A jump to a feature that is closed. A dialog says so. */
const closed =
  (text: string): Jump =>
  () => {
    Logger.warn(text);
    mgrAlert.alertDialog(text);
  };
const house =
  (houseId: string): Jump =>
  (left, context) => {
    if (context) Logger.warn('the context of this jump is always its house', houseId);
    overlay('PanelRoleHouseMap')(left, { houseId });
  };
/**
 * A jump that opens two panels. The first one stays below the second: it is still loading when the other screens close.
 */
const chain =
  (first: PanelName, second: PanelName, open: typeof mgrAlert.openGameLoading = mgrAlert.openPanelLoading): Jump =>
  (left, context) =>
    mgrAlert.openPanelLoading<PanelName>(first, context as never, () => {
      leave(left)();
      open(second, context as never);
    });
/** A jump that leads to one place until the player has this many of the item, and then to the other. */
const collected =
  (item: ItemId, count: number, before: Jump, after: Jump): Jump =>
  (left, context) =>
    (models.mItem.enoughItem(item, count) ? after : before)(left, context);

const openButterflyLevel = () => {
  const level = db.get_pet_twd_level_db(registry.mgrSpecialLevel.getCurPetTwdLevel());
  if (level) openLevel(level, { bPetTwd: true }, ROOM_TYPE.butterfly);
};

const JUMPS: Readonly<Record<keyof typeof JUMP_PANEL, Jump>> = {
  SKINCARE: curtain('PanelSkincare'),
  DREAM: closed('忆梦功能升级中……'),
  ENTRUST: overlay('PanelPhone'),
  PVP: curtain('PanelPvp'),
  MANG_HE: curtain('PanelMangHe'),
  INSIDE: curtain('PanelInside'),
  SWITCH_ROLE: (left) => curtain('PanelContract')(left),
  ROLE_TEST_PREVIEW: overlay('PanelRoleTestPreview'),
  DANCE_DRAW: overlay('PanelDancePreview'),
  CP_TEST: curtain('PanelCpTestPreview'),
  CLASS_ROOM: curtain('PanelClassRoom'),
  ROOM: (left, parts) => mgrPart.openPanelRoom(ROOM_TYPE.free, parts as readonly PartId[] | undefined, leave(left)),
  OUTSIDE: curtain('PanelOutside'),
  SZZ: curtain('PanelSzz'),
  MANICURE_SHOP: overlay('PanelManicureShop'),
  ROLE_HOUSE_MAP: over('PanelRoleHouseMap'),
  SUIT: chain('PanelCollectMain', 'PanelSuitType', mgrAlert.openGameLoading),
  SHOP_LVUP: over('PanelShopLvup'),
  RANK: over('PanelRank'),
  SIGN: over('PanelSign'),
  SHOE: curtain('PanelShoe'),
  NINGHENG_CONTRACT: closed('宁蘅契约功能升级中……'),
  PET: closed('斑纹澄鹿功能升级中……'),
  POWER_TEST_FIRE: closed('火试炼功能升级中……'),
  POWER_TEST_WATER: closed('水试炼功能升级中……'),
  COLOR_EGG_PREVIEW: (_, context) => over('PanelColorEggPreview')(null, context),
  ROLE_TEST_SELECT: chain('PanelRoleTestPreview', 'PanelRoleTest'),
  ROLE_HOUSE_LTW: house('House_LTW'),
  SHOP_PAER: (left, context) => mgrAlert.openGameLoading('PanelShopPart', context as never, left),
  CLASS_QUEEN: curtain('PanelClassQueenMain'),
  ROLE_HOUSE_WGL: house('House_WGL'),
  CANTEEN: curtain('PanelCanteen'),
  DOU_FU_GAME: curtain('PanelDouFuLevel'),
  COURSE_MUSIC: curtain('PanelCourseMusic'),
  ROLE_HOUSE_STAGE: chain('PanelRoleHouseStageMain', 'PanelRoleHouseStageSelect'),
  MAKE_CLOTHES: curtain('PanelMakingClothes'),
  ROLE_HOUSE_TTB: house('House_TTB'),
  DOU_FU_GAME_PZ: curtain('PanelDouFuLevelPZ'),
  ROLE_HOUSE_STAGE2: chain('PanelRoleHouseStageMain', 'PanelRoleHouseStageSelect2'),
  LAN_JIAO_WEI_CONTRACT: collected('lanjiaowei_key', 4, curtain('PanelUnlockJiaoWei'), curtain('PanelJiaoWeiContract')),
  RUAN_XIAO_CONTRACT: collected('ruanxiao_key', 5, curtain('PanelUnlockRuanXiao'), curtain('PanelRuanXiaoContract')),
  ROLE_HOUSE_SHC: house('House_SHC'),
  TAN_ZHEN_ZHEN_CONTRACT: curtain('PanelUnlockTanZhenZhen'),
  PET_WYMX: curtain('PanelUnlockWYMX'),
  ANSWERING_GAME: curtain('PanelAnsweringGamePreview'),
  ZHUO_YUN_CONTRACT: curtain('PanelUnlockZhuoyun'),
  MAKE_BABY: curtain('PanelMakeBabyMain'),
  DRESS_UP_ROOM: curtain('PanelDressUpRoomMain'),
  CARD_FIGHTING: curtain('PanelCardMain'),
  ROLE_HOUSE_WHP: house('House_WHP'),
  FASHION_SHOW: curtain('PanelFashionShowMain'),
  PET_DNDH: collected('pet_dndh_chip', 4, over('PanelPetChipGetDNDH'), curtain('PanelUnlockDNDH')),
  PET_PYQ: collected('pet_pyq_chip', 4, over('PanelPetChipGetPYQ'), curtain('PanelUnlockPYQ')),
  ROLE_HOUSE_STAGE3: curtain('PanelRoleHouseStageSelect3'),
  DANCE_DRAW_INSIDE: curtain('PanelDanceDraw'),
  ROLE_TEST_PREVIEW_CONSTELLATION: curtain('PanelConstellationTestBook'),
  ROLE_TEST_PREVIEW_FATE: curtain('PanelRoleTest'),
  ROLE_HOUSE_STAGE_DIRECT: curtain('PanelRoleHouseStageSelect'),
  ROLE_HOUSE_STAGE2_DIRECT: curtain('PanelRoleHouseStageSelect2'),
  UNLOCK_ALZS: curtain('PanelUnlockALZS'),
  MANICURE_PREVIEW: curtain('PanelManicurePreview'),
  UNLOCK_STAVES_YGZ: curtain('PanelUnlockStaveYGZ'),
  FASHION_SKATING: curtain('PanelSkatingStage'),
  FASHION_SKATING_2ND_PHASE: curtain('PanelSkatingPreview'),
  CHAN_GONG_ZHU_CONTRACT: collected(
    'chan_gong_zhu_chip',
    4,
    curtain('PanelSkatingPreview'),
    curtain('PanelChanGongZhuContract'),
  ),
  DANCE_WITH_ME: curtain('PanelDanceWithMe'),
  MENG_JING_KE_CEN_CONTRACT: collected(
    'meng_jing_ke_cen_chip',
    6,
    curtain('PanelDanceWithMe'),
    curtain('PanelMengJingKeCenContract'),
  ),
  JIANG_GONG_ZHU_CONTRACT: () => over('PanelCollectRoleDetail')(null, { roleIdx: ROLEIDX_NAME_MAP.JGZ }),
  TIAO_WEN_DIE: openButterflyLevel,
  CANDY_BOX: () => openCandyBoxLevel(),
  TMKC: () => mgrPanel.openPanel('PanelTwoYearAnniversary'),
  DOLL_CLOTHES_CHOOSE: curtain('PanelDollClothesChoose'),
  SUMMER_PARKOUR: curtain('PanelSummerParkour'),
  ZHENZHEN_LIFE: curtain('PanelZhenZhenLife'),
  FASHION_SHOW3: curtain('PanelFashionShow3Main'),
  FIND_TRUE_LOVE: curtain('PanelStory'),
  FASHION_SHOW4: curtain('PanelFashionShow4Main'),
};
const BY_ID = new Map(Object.entries(JUMPS).map(([name, jump]) => [JUMP_PANEL[name as keyof typeof JUMP_PANEL], jump]));

const PETS: Readonly<Record<number, Jump>> = {
  [PETID_NAME_MAP.BWCL]: () => mgrAlert.openPanelLoading('PanelCollectPetGet'),
  [PETID_NAME_MAP.WYMX]: JUMPS.PET_WYMX,
  [PETID_NAME_MAP.DNDH]: JUMPS.PET_DNDH,
  [PETID_NAME_MAP.PYQ]: () => JUMPS.PET_PYQ(null, { bJump: true }),
  [PETID_NAME_MAP.TWD]: openButterflyLevel,
  [PETID_NAME_MAP.TUZI]: () => mgrAlert.openPanelLoading('PanelDreamTestTransition', { type: 1 }),
};

const showStaffChips = (staffId: ItemId) => () => mgrAlert.openPanelLoading('PanelCollectStaffGet', { staffId });

const STAVES: Readonly<Record<ItemId, Jump>> = {
  [STAFFID_NAME_MAP.HQG]: () => {
    registry.mgrCollect.resetCurCollectStaffId();
    // `getActive` ignores the pause between two offers, because the player has asked for this herself.
    if (mgrAdv.getActive('part_lottery')) mgrPartLottery.openPanelPartLotteryProgress(STAFFID_NAME_MAP.HQG);
    else mgrAlert.alertDialog('活动暂未开放哦，敬请期待吧！');
  },
  [STAFFID_NAME_MAP.KCFZ]: showStaffChips(STAFFID_NAME_MAP.KCFZ),
  [STAFFID_NAME_MAP.PZFZ]: () => {
    const { PeiZhengEnergy } = registry;
    const callStaff = () => {
      PeiZhengEnergy.curPeiZhengEnergy = PeiZhengEnergy.gameCfg.peizhengFullEnergy;
      mgrAlert.openPanelLoading('PanelStavesPeiZheng');
    };
    PeiZhengEnergy.loadConfig(() =>
      collected('peizheng_staves_chip', 9, showStaffChips(STAFFID_NAME_MAP.PZFZ), callStaff)(),
    );
  },
  [STAFFID_NAME_MAP.ZYQ]: showStaffChips(STAFFID_NAME_MAP.ZYQ),
  [STAFFID_NAME_MAP.YRY]: showStaffChips(STAFFID_NAME_MAP.YRY),
  [STAFFID_NAME_MAP.ALZS]: JUMPS.UNLOCK_ALZS,
  [STAFFID_NAME_MAP.YGZFZ]: JUMPS.UNLOCK_STAVES_YGZ,
  [STAFFID_NAME_MAP.JHWS]: showStaffChips(STAFFID_NAME_MAP.JHWS),
  [STAFFID_NAME_MAP.TGH]: () => {
    registry.mgrCollect.candyBoxType = CANDY_BOX_RETURN.staffPage;
    openCandyBoxLevel();
  },
};

/** Leads to features by their numbers, and to the places where locked characters, pets and staves are won. */
export class mgrJumpPanel {
  /** `left` runs once all other screens are closed. */
  static jumpTo<Id extends JumpId>(id: Id, left?: Done | null, context?: JumpContext<Id>) {
    BY_ID.get(id)?.(left, context);
  }

  // The next three lead to where a character, pet or staff is won. They also note it as what the player is collecting
  // now.

  static tryAlertJumpToUnlockRole(index: ContractIdx) {
    registry.mgrCollect.setCollectRoleIdx(index);
    const { leadsTo } = CHARACTERS[index] ?? {};
    if (this.hasChipPage(index)) mgrAlert.openPanelLoading('PanelCollectRoleGet', { roleIdx: index });
    else if (leadsTo) JUMPS[leadsTo]();
  }
  /** Whether a page shows where the character's chips are won. All others have screens of their own. */
  static hasChipPage(index: ContractIdx): boolean {
    const { wonIn, leadsTo } = CHARACTERS[index] ?? {};
    return !!wonIn && (!leadsTo || registry.mgrCollect.lacksChipsOfRole(index));
  }
  static tryAlertJumpToUnlockPet(petId: number, record = true) {
    if (record) registry.mgrCollect.setCollectPetId(petId);
    PETS[petId]?.();
  }
  static tryAlertJumpToUnlockStaff(staffId: ItemId) {
    registry.mgrCollect.setCollectStaffId(staffId);
    STAVES[staffId]?.();
  }
}

registry.mgrJumpPanel = mgrJumpPanel;
declare module '../../core/registry' {
  interface Registry {
    mgrJumpPanel: typeof mgrJumpPanel;
  }
}

/** A function that makes this jump, for lists of what buttons do. */
export const jump =
  <Name extends keyof typeof JUMP_PANEL>(name: Name, context?: JumpContext<(typeof JUMP_PANEL)[Name]>) =>
  () =>
    mgrJumpPanel.jumpTo(JUMP_PANEL[name], null, context);
