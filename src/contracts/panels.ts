/**
 * Every panel and the context that its opener passes: `mgrAlert.openPanelLoading('PanelPartInfo', { partId })`.
 *
 * `void`: the panel takes none. If all fields of a context are optional, the context is too. Callbacks that start with
 * `fOn` run before or after the panel closes, as their names say.
 */
import type { RoleAvatar } from '../avatar/doll/RoleAvatar';
import type { ResLoader } from '../core/load/ResLoader';
import type { Ended } from '../core/panel/mgrPanel';
import type { ShoeType } from '../data/constants/features';
import type { PickedColor } from '../debug/kit/colors';
import type { Round } from '../features/card/fight/rounds';
import type { ArenaOpponent, FightResult } from '../features/card/saved';
import type { Marked } from '../features/classroom/homework/endHomework';
import type { Lines, Side } from '../features/classroom/homework/matching/pairs';
import type { GPet } from '../features/collect/pets/GPet';
import type { DanceGifts } from '../features/contests/dances/ball/danceRewards';
import type { RoomDesign } from '../features/contests/dressUpRoom/saved';
import type { Duel } from '../features/contests/ladder/result/Duel';
import type { LifeCard } from '../features/contests/life/saved';
import type { MakingBaby } from '../features/craft/babies/saved';
import type { HandParts } from '../features/craft/manicure/hand/sManicureAvatar';
import type { Promised } from '../features/craft/tailor/extraReward';
import type { GarmentReward, Settled } from '../features/craft/tailor/result/pay';
import type { Order } from '../features/shopfloor/inside/mgrInside';
import type { Board } from '../hub/ranks/boards';
import type { Camera, ClassOf, Texture, Vector3, XY } from '../platform';
import type { CinemaData } from '../scripts/cinema/clips';
import type { GuideStep } from '../scripts/guide/GuideScript';
import type { PartSelectCinema } from '../tables/arcade';
import type { RoomPartTypeId } from '../tables/dress-up-room';
import type { PanelBase } from '../ui/base/PanelBase';
import type { AdPoint } from './ads';
import type { AdResult, MessageName, NativeAd, PointsOffer } from './messages';
import type {
  BabyRoleId,
  CanteenFoodId,
  CanteenRoleId,
  CardId,
  CinemaId,
  ClassRoleId,
  ContractIdx,
  DreamItemId,
  FindRoleId,
  GarmentId,
  HouseScene,
  HouseStageEventId,
  HouseStageId,
  ItemId,
  ItemRow,
  JumpId,
  ManicurePartId,
  ManicureStageRow,
  MergeMaterialId,
  PackId,
  PartId,
  PrintingId,
  QuestId,
  RoleContractRow,
  RoleId,
  RoleTestRow,
  SpineId,
  SuitId,
} from './rows';
import type { Done, ItemInfo, PartMap, Power, RoomType } from './shared';

export interface PanelContexts
  extends StartPanels,
    UiPanels,
    HubPanels,
    AvatarPanels,
    RoomPanels,
    ScriptPanels,
    ServicePanels,
    CollectPanels,
    HousePanels,
    CardPanels,
    ClassroomPanels,
    FashionPanels,
    CraftPanels,
    TestPanels,
    ShopfloorPanels,
    ArcadePanels,
    ContestPanels,
    EventPanels,
    DebugPanels {}

/** The name of a panel is also the name of its class and of its view file. */
export type PanelName = Exclude<keyof PanelContexts, WithoutName>;
/** A panel is opened by its name or by its class. */
export type PanelTarget = PanelName | ClassOf<PanelBase>;
/** The context that the opener of a panel passes. */
export type ContextOf<Target extends PanelTarget> = Target extends PanelName
  ? PanelContexts[Target] | null
  : Target extends ClassOf<{ readonly context: infer Context }>
    ? Context | null
    : never;

/** These panels are opened by their class, not by name. */
type WithoutName =
  | 'DebugBanner'
  | 'DebugColorSelector'
  | 'DebugInput'
  | 'DebugList'
  | 'DebugSelect'
  | 'PanelDialogCat'
  | 'PanelDialogCatResult'
  | 'PanelDialogEgg'
  | 'PanelLoadingBase'
  | 'PanelOverNormal'
  | 'PanelPanelLoading'
  | 'PanelPvpOverReady'
  | 'PanelResLoaderLoading'
  | 'PanelRoleLvupShow'
  | 'PanelSPELoading'
  | 'PanelTip'
  | 'PanelWait';

type Plain<Names extends string> = Record<Names, void>;

interface DialogText {
  desc?: string;
  title?: string;
  confirm?: Done | null;
  confirmText?: string;
  cancel?: Done | null;
  cancelText?: string;
}
interface IconOfDialog {
  url?: string;
  scaleIcon?: number;
}
interface LongDialog extends DialogText {
  /** Runs when the cross is tapped. If this is missing, the cross cancels. */
  close?: Done;
  /** What confirms: 1 only the button, 2 also the dialog, 3 also the shade. */
  clickType?: number;
}
/** The ad that a question offers. */
export interface AdOfQuestion {
  /** Whether the channel has such an ad now. */
  readonly isThere: boolean;
  /** While the ad was loading, the player may have opened the question again. */
  closeWhenPaid(question: { close(immediately: boolean): void }): void;
}
interface AdDialog extends LongDialog {
  ad: AdOfQuestion;
}
/** The player may watch an ad or do something else. */
interface AdOrElse {
  ad: AdOfQuestion;
  title?: string;
  desc?: string;
  advText?: string;
  fOnClickAdv: Done;
}
interface Purchase<Id> {
  partId: Id;
  fOnYes: Done;
  fOnCancel?: Done;
}

/** What a ceremony passes on to the hub. The hub creates whatever is missing. */
export interface HubHandover {
  avatar?: RoleAvatar | null;
  petModel?: GPet | null;
  cameraPos?: Vector3 | null;
  cameraRot?: Vector3 | null;
  cameraFov?: number | null;
  /** The character's own film was shown. */
  bExtraAnim?: boolean;
}
interface ResultOfRoom {
  roomType?: RoomType;
  /** The argument is true if an ad was watched. */
  fOnClick?: (bonus: boolean) => void;
}

/**
 * The way back from a game to the place where the player collects. If what she collects is still missing, `doJump`
 * leads on to where it is won.
 */
interface Return {
  doJump?: boolean;
}
/**
 * Pieces after a game. The first click continues, the second leads to the piece that the player wants. `fOnTaken` runs
 * as soon as the player has a piece; an opener that gives it also remembers the offer until then.
 */
interface Pieces {
  desc?: string;
  fOnTaken?: Done;
  fOnClick1?: (got?: boolean) => void;
  fOnClick2?: Done;
}
/** A key or piece has just been won: shows what it opens. */
interface KeyAdded {
  bAddKey?: boolean;
}
/** The game that the player came from. */
interface FromGame {
  bDressUpRoom?: boolean;
  bTest?: boolean;
}

interface HouseOfMap {
  bFromCollect?: boolean;
  debug?: boolean;
}
/** Found inside another stage: how to close that stage, and how to return to it. */
interface HiddenStage {
  stageId: HouseStageId;
  fCloseCallback?: Done;
  fOnCloseStage?: (openResult?: Done) => void;
}
interface StageOfHouse {
  stageId: HouseStageId;
  eventId: HouseStageEventId;
  houseId: HouseScene;
  fCloseCallback: Done;
}

/** Identifies a stage of the card game by one of these fields. */
interface CardStageKey {
  stageId?: number;
  twoYearsStageId?: number;
  newYearStageId?: number;
  specialStageId?: number;
  iceLotusStageId?: number;
  sealStageId?: number;
  winterStageId?: number;
  /**
   * A duel, and the opponent's place in the list. A fight that has started also names the opponent, because the list
   * may change in the meantime.
   */
  bPvp?: boolean;
  index?: number;
  rival?: ArenaOpponent;
}
interface CardFight extends CardStageKey {
  enemyRoleIdx: ContractIdx;
  myRoleIdx: ContractIdx;
  rounds: readonly Round[];
}

interface Seat {
  seatIdx: number;
}
interface Runway {
  myRoleIdx: ContractIdx;
  enemyRoleIdx: ContractIdx;
  /** Which show is meant; without it, the duel. */
  jumpPanel?: JumpId;
}
interface Skating {
  stageId?: number;
  partIds?: readonly PartId[];
}
/** The skater may continue for a price; without paying, the run is lost. */
interface Revive {
  fOnClick: (isPaid?: boolean) => void;
}
interface CakeResult {
  success: boolean;
  levelIdx: number;
  score?: number;
  /** The skater has already continued after a fall. */
  isAlived?: boolean;
}
/** A prize that was won, or an offer for points. */
interface Delivery {
  orderId?: string;
  data?: PointsOffer;
}

/** Start and loading. */
interface StartPanels
  extends Plain<
    'PanelAgeTip' | 'PanelAgeTipDialog2' | 'PanelLoading' | 'PanelSplash' | 'PanelLoadingBase' | 'PanelWait'
  > {
  /** Opens another panel behind a curtain. */
  PanelGameLoading1: { loader?: ResLoader; panel: PanelTarget; context?: unknown; onOpenBefore?: Done };
  PanelReconnectDialog: { resUrl?: string; clickCallback?: Done };
  /** Opens another panel behind a small overlay. */
  PanelPanelLoading: {
    panelClass: PanelTarget;
    context?: unknown;
    callback?: Ended;
    bCloseMsg?: boolean;
  };
  PanelResLoaderLoading: { loader: ResLoader };
  /** Opens another panel when a loader has its files. */
  PanelSPELoading: { loader: ResLoader; panel: PanelTarget; context?: unknown; callback?: Done };
}

/** Common dialogs. */
interface UiPanels extends Plain<'PanelNotice' | 'PanelTip'> {
  /**
   * The dialog has no cancel or close button if `cancel` or `close` is missing. `gone` runs last, whatever closed the
   * dialog. `countDown` returns the text for each second.
   */
  PanelDialog: DialogText & {
    countDown?: () => string;
    close?: Done;
    closeMsg?: MessageName;
    gone?: Done;
    /** "Yes" leads back or takes something away, so it is lilac, and "no" is pink. */
    isLoss?: boolean;
  };
  PanelImgDialog: LongDialog & IconOfDialog;
  PanelSaveTip: { saveCallback?: Done; closeCallback?: Done };
}

/** Hub, phone, shops, rankings. */
interface HubPanels
  extends Plain<
    | 'PanelCat'
    | 'PanelCoinGift'
    | 'PanelColorEggPreview'
    | 'PanelDiamondGift'
    | 'PanelOffline'
    | 'PanelRankVideo'
    | 'PanelSetting'
    | 'PanelShopLvup'
  > {
  /** The context is the egg's quest. */
  PanelColorEggGet: QuestId;
  PanelItemChipGet: { itemId: ItemId };
  /** Shows an item that the player has already received. */
  PanelItemGet: { item: ItemInfo; bAdv?: boolean; onClose?: Done | null; shareIdx?: number };
  /**
   * From the end of a contract (`data`, `bSwitch`), from the call of a pet (`data`, `bZhaoHuan`), or from the start.
   */
  PanelMain: { data?: HubHandover; bSwitch?: boolean; bZhaoHuan?: boolean; bFromSceneMain?: boolean };
  /** With `partId` the phone shows where that part can be won. `index` is the level that a seal requires. */
  PanelPhone: { partId?: PartId; index?: number; bOpenTongMou?: boolean };
  PanelPhoto: { roomType?: RoomType };
  /** The context is the board to show. */
  PanelRank: Board | undefined;
  PanelRankHuDong: Board;
  /** The context is the reward of the new level. */
  PanelRoleLvup: ItemInfo;
  /** `curToggle` is the tab that opens. */
  PanelShop: { curToggle?: 1 | 2 };
  PanelShopPart: { bEnterMainWhenClose?: boolean };
  /** `fOnLevelUp` runs after the player has been told that the cat has reached a new level. */
  PanelCatLvup: { fOnLevelUp?: Done };
  PanelDialogCat: DialogText;
  PanelDialogCatResult: DialogText;
}

/** Suits and parts. */
interface AvatarPanels extends Plain<'PanelFreeTryPart' | 'PanelSuit' | 'PanelSuitDetailYiKeFu'> {
  PanelPartInfo: { partId: PartId };
  PanelPartLottery: { bDailyQuest?: boolean };
  PanelPartLotteryProgress: { suitKey?: 0 | 1 };
  PanelPartLotteryProgress1: { suitKey?: 0 | 1 };
  /** Offers a trial for an ad. `bTrySuc` says that one was watched; more of them win the part. */
  PanelPartTryAdv: { partId: PartId; bTrySuc?: boolean };
  /** The context is the suit whose reward is due. */
  PanelSuitAward: SuitId;
  /** Shows the first of `suitIds`, with buttons to turn the pages; or else one suit, or parts. */
  PanelSuitDetail: {
    suitIds?: SuitId[];
    suitIdOrParts?: SuitId | PartId[] | PartMap;
    suitType?: number;
  };
  PanelSuitDetailAccompany: { suitId: SuitId };
  PanelSuitDetailDaiRong: { bReward?: boolean };
  PanelSuitDetailDIY: { suitId: SuitId };
  PanelSuitDetailKeCen: { bResult?: boolean; items?: ItemInfo[] };
  PanelSuitDetailRoleHouseStage: { chapterId?: string };
  /**
   * An item for an ad, or the garment `modelId`, of which `itemId` is then only the picture. With an `advId` the ad
   * belongs to the opener: `roleId` is sent along, and `fOnWatched` gives the reward.
   */
  PanelSuitDialog: {
    itemId?: ItemId;
    count?: number;
    desc?: string;
    icon?: string;
    btnText?: string;
    advId?: AdPoint;
    roleId?: string;
    fOnWatched?: Done;
    modelId?: GarmentId;
  };
  /** Lists the suits of one group, or all of them if no group is given. */
  PanelSuitList: number | undefined;
  /** The context is the suit whose page the player comes from. */
  PanelSuitType: SuitId | undefined;
}

/** Makeup room and skincare. */
interface RoomPanels extends Plain<'PanelRoomResult' | 'PanelSkincare'> {
  PanelFriends: { roomType?: RoomType; bAd?: boolean };
  PanelHighScoreArtifact: ResultOfRoom;
  /** Two ways to show a result; `fOnClick` ends the level, with or without the bonus for an ad. */
  PanelOver: ResultOfRoom;
  /** `fOnClick` runs when the ad has won the client over, `fOnClose` after the dialog has closed. */
  PanelOverRemedy: { roomType?: RoomType; fOnClick: Done; fOnClose?: Done };
  /** `parts` is what the doll wears at first; `data` belongs to the level. */
  PanelRoom: { type: RoomType; parts: PartMap; data?: unknown };
  PanelRoomPartBuyDialog: Purchase<PartId>;
  PanelOverNormal: { roomType?: RoomType; onFinish: Done };
}

/** Guides, talks, story scenes. */
interface ScriptPanels {
  /** Only guides open this panel. */
  PanelGuide: { script: readonly GuideStep[]; context?: unknown };
  /** The talk before a customer's level, or before one of these special levels. */
  PanelTalk: { bSpecial?: boolean; bPetTwd?: boolean; bCandyBox?: boolean };
  /** A story scene. `replaceMap` replaces resources by id. */
  vCinemaDialog: {
    cinemaId: CinemaId;
    questId?: QuestId;
    /** Gets the number of each step that starts. */
    fOnStep?: (step: number) => void;
    fCloseCallback?: Done;
    /** For developers: the scene reads its script again. */
    bReload?: boolean;
    bHideMask?: boolean;
    bHideSkip?: boolean;
    bIgnoreMenuCondition?: boolean;
    replaceMap?: Record<string, string>;
    beginStep?: number;
    autoSkipToStep?: number;
    /** A script to play instead of the file. */
    cinemaData?: CinemaData;
    bDevtest?: boolean;
  };
}

/** Ads, sharing, other games. */
interface ServicePanels
  extends Plain<
    | 'PanelFeedSubscribe'
    | 'PanelFind'
    | 'PanelFollow'
    | 'PanelInstall'
    | 'PanelInvite'
    | 'PanelJumpOherDialog'
    | 'PanelMoreGame'
    | 'PanelSubscribe'
    | 'PanelTryGame'
    | 'PanelVideoRankShare'
    | 'PanelVideoRankTipsRemote'
    | 'PaneOpenUrlReward'
    | 'DebugBanner'
  > {
  PanelAdvAndOtherDialog: AdOrElse & { otherText?: string; fOnClickOther: Done };
  PanelAdvCostDialog: AdOrElse & {
    costText?: string;
    /** The price in diamonds. */
    cost: number;
    fOnClickCost: Done;
    bFromDanceWithMe?: boolean;
  };
  PanelAdvDialog: AdDialog;
  PanelAdvDialog1: AdDialog & IconOfDialog;
  /** Lies under an interstitial until the ad is closed. */
  PanelMask: { advId: string };
  PanelNativeAdv: { nativeData: NativeAd; userData: AdResult };
  PanelNativeBanner: { userData: AdResult };
  /** The player already has the gifts. The first ones of a day contain a part. */
  PanelVideoShareReward: { gifts: readonly ItemInfo[]; isFirst: boolean };
  PanelShare: {
    shareIdx?: number;
    desc?: string;
    /** Shown on a channel that offers no way to share from this screen. */
    descWithoutShare: string;
    closeCallback?: Done | null;
    shareSucCallback?: Done | null;
  };
  PanelVideoRankTips: { fOnClick?: Done };
}

/** Contracts, pets, staves. */
interface CollectPanels
  extends Plain<
    | 'PanelChanGongZhuContract'
    | 'PanelCollectMain'
    | 'PanelCollectPetEmaki'
    | 'PanelCollectPetGet'
    | 'PanelConcludeacontract'
    | 'PanelContractLock'
    | 'PanelJiaoWeiContract'
    | 'PanelMengJingKeCenContract'
    | 'PanelNingHengQuest'
    | 'PanelPetColorEggs'
    | 'PanelRuanXiaoContract'
  > {
  PanelBeautifulRabbit: { fOnClose?: Done };
  /** Whether the player has just seen the film of the rescue, which can be shared. */
  PanelTheater: { isRescueSeen?: boolean };
  PanelCollectOverPet: Pieces & { petId: number };
  PanelCollectOverRole: Pieces & { roleIdx: ContractIdx; bHideGetButton?: boolean };
  PanelCollectPetDetail: Return & { petId?: number };
  /** `collectType` is the page of the picture scroll from which the player comes. */
  PanelCollectRoleDetail: Return & { roleIdx?: ContractIdx; collectType?: RoleContractRow['collectType'] };
  /** `collectType` is the page that opens. */
  PanelCollectRoleEmaki: { collectType?: RoleContractRow['collectType'] };
  PanelCollectRoleGet: { roleIdx: ContractIdx };
  PanelCollectStaffDetail: Return;
  PanelCollectStaffGet: { staffId: ItemId };
  PanelCollectUnlockPower: { powerType: Power; roleIdx: ContractIdx; fUnlockSuc?: Done };
  PanelContract: Return & { bSwitch?: boolean };
  PanelContractInit: { bSwitch: boolean };
  PanelPetChipGetDNDH: FromGame;
  /** Without either flag the panel only shows the chips. */
  PanelPetChipGetPYQ: { bJump?: boolean; bAd?: boolean };
  PanelPetChipGetRewardDNDH: FromGame & { fOnBackToCollect?: Done };
  PanelPetColorEggGet: QuestId;
  /** `bReward` offers a piece. */
  PanelStavesKeCen: { bReward?: boolean; isAtHome?: boolean };
  PanelStavesPeiZheng: { bNewPiece?: boolean; score?: number; onClose?: Done };
  PanelUnlockALZS: KeyAdded;
  PanelUnlockDNDH: FromGame;
  PanelUnlockJgz: KeyAdded;
  PanelUnlockJiaoWei: KeyAdded & { bUnlock?: boolean };
  PanelUnlockPYQ: { bFromMakingClose?: boolean };
  PanelUnlockRuanXiao: KeyAdded;
  PanelUnlockStaveYGZ: KeyAdded & { isAtHome?: boolean };
  PanelUnlockTanZhenZhen: KeyAdded;
  PanelUnlockWYMX: { bFromClassRoom?: boolean };
  PanelUnlockZhuoyun: KeyAdded;
}

/** Character houses and their stages. */
interface HousePanels
  extends Plain<
    | 'EditorRoleHouse'
    | 'PanelLotteryTitle'
    | 'PanelRankRoleHouseStageTitle'
    | 'PanelRoleHouseMerge'
    | 'PanelRoleHouseRewardPreview'
    | 'PanelRoleHouseSpecialEventPreview'
    | 'PanelRoleHouseSpecialEventPreview2'
    | 'PanelRoleHouseSpecialEventResult'
    | 'PanelRoleHouseStageCinemaEnd'
    | 'PanelRoleHouseStageClassTitle'
    | 'PanelRoleHouseStageMain'
    | 'PanelRoleHouseStageSelect'
    | 'PanelRoleHouseStageSelect2'
    | 'PanelRoleHouseStageSelect3'
    | 'PanelRoleHouseStageTitle'
  > {
  /** The parameters of a command. `confirmed` gets the value entered for each. */
  EditorRoleHouseCmdInput: {
    name: string;
    params: readonly { readonly name: string; readonly isNumber: boolean }[];
    values: readonly string[];
    confirmed: (values: string[]) => void;
  };
  PanelRoleHouse: HouseOfMap & { houseId: HouseScene; itemId?: ItemId; percent?: number };
  /** Runs when the picture has been stored. */
  PanelRoleHouseDraw: { callback?: Done };
  PanelRoleHouseItemGet: { itemId: ItemId; fOnSuccess?: Done };
  /** With a house, the map opens that house at once. */
  PanelRoleHouseMap: HouseOfMap & { houseId?: HouseScene };
  PanelRoleHouseMergeMaterialGet: { materialId: MergeMaterialId };
  PanelRoleHouseMergeOpenTip: { fOnSure: Done };
  PanelRoleHousePartGet: { itemId: ItemId; eventId: HouseStageEventId; fOnClose?: Done };
  PanelRoleHousePartUpgrade: { eventId: HouseStageEventId; fOnClose?: Done };
  PanelRoleHouseSpecialEvent: { houseId: HouseScene };
  PanelRoleHouseStage: {
    stageId: HouseStageId;
    /** An ad was watched before. */
    isAded?: boolean;
    /** Who plays the detective: a row of `role_house_stage_role_db`. */
    roleId?: string;
    /** The event of a house that led here. */
    eventId?: HouseStageEventId;
    houseId?: HouseScene;
    bBackStage?: boolean;
    /** For a stage inside another stage: gets the function that opens the result. */
    fOnCloseStage?: (openResult?: Done) => void;
  };
  PanelRoleHouseStageClassColorEgg: HiddenStage;
  PanelRoleHouseStageClassPreview: HiddenStage;
  PanelRoleHouseStagePreview: { stageId: HouseStageId; isAded?: boolean };
  PanelRoleHouseStagePreviewWithReward: StageOfHouse;
  PanelRoleHouseStagePreviewWithRole: { stageId: HouseStageId } & Partial<StageOfHouse>;
  PanelRoleHouseStageResult: {
    /** The chip, if an ad has already paid for it. */
    won: ItemInfo | null;
  };
  PanelRoleHouseStageResult2: {
    stageId: HouseStageId;
    roleId: string;
    bReward: boolean;
    /** What the chapter has given, if this was its last stage. */
    won: readonly ItemInfo[];
  };
  PanelRoleHouseStageResult3: {
    /** Whether the stage was found in another one, to which the player has returned. */
    bInStage: boolean;
    won: ItemInfo | null;
  };
  PanelRoleHouseStageTips: { stageId: HouseStageId; fOnCloseTips: Done };
  PanelRoleHouseStageTitleGet: { itemId: ItemId };
  PanelRoleHouseTip: { itemIds: readonly ItemId[] };
  PanelRoleHouseUnlockTTB: {
    ad?: AdOfQuestion;
    title?: string;
    iconUrl?: string;
    spineId?: SpineId;
    fOnYes?: Done;
    fOnCancel?: Done;
  };
}

/** Card battles. */
interface CardPanels
  extends Plain<
    | 'PanelCardAdDraw'
    | 'PanelCardBook'
    | 'PanelCardDealPreview'
    | 'PanelCardDealSelect'
    | 'PanelCardDraw'
    | 'PanelCardDrawReward'
    | 'PanelCardDrawSpecial'
    | 'PanelCardFestivalReward'
    | 'PanelCardPvp'
    | 'PanelCardStage'
    | 'PanelCardStageFestival'
    | 'PanelCardStageIceLotus'
    | 'PanelCardStageNewYear'
    | 'PanelCardStageSeal'
    | 'PanelCardStageSpecial'
    | 'PanelCardStageWinter'
    | 'PanelDialogCardRatioTip'
    | 'PanelRankCardPvp'
  > {
  PanelCardAdFree: { fOnClick?: Done };
  /** `cardIndex` is the place in the line-up. */
  PanelCardBattleChange: { cardIndex: 1 | 2 | 3; fOnClick: Done };
  PanelCardDealOperation: { targetCardId: CardId };
  PanelCardDealResult: { bSuc: boolean; fOnCloseCall: Done };
  PanelCardFestivalDetail: { bCardStageFestival?: true };
  PanelCardFighting: CardFight;
  PanelCardFightingResult: FightResult;
  PanelCardFightingResultNewYear: FightResult & { bWantReward?: boolean };
  PanelCardFightingResultWinter: FightResult;
  PanelCardFightingTransition: CardFight;
  PanelCardGetResult: { cardIds: CardId[]; statisticsId?: number; fOnClose?: Done };
  /** Leads to the card book, or shows what was in the packs. */
  PanelCardGetTransition: { isCardBook: true } | { cardIdsArr: CardId[][]; cardDrawIds: PackId[] };
  PanelCardGetUnseal: { sealStageId: number };
  /** With a flag the panel continues to that kind of stage. */
  PanelCardMain: { bSeal?: true; bWinter?: true; bNewYear?: true };
  PanelCardPvpMatchEnemy: { bDeal?: boolean; fOnClose?: Done };
  PanelCardStagePreview: CardStageKey;
  PanelCardStrengthen: { cardId: CardId; fOnRefreshList?: Done };
}

/** Classroom, canteen, singing. */
interface ClassroomPanels
  extends Plain<
    | 'PanelCanteen'
    | 'PanelClassChipGetKeCen'
    | 'PanelClassColorEggs'
    | 'PanelClassQueenLock'
    | 'PanelClassQueenMain'
    | 'PanelClassRoleGet'
    | 'PanelClassRoomPastRole'
    | 'PanelCourseMusic'
    | 'PanelSchoolYearbook'
  > {
  PanelCanteenManagerSelect: { fOnSelectManager: (roleId: CanteenRoleId | null) => void };
  PanelCanteenResult: {
    roleId: CanteenRoleId;
    selectedFoodIds: CanteenFoodId[];
    curFoodType: number;
    bUsedAdv: boolean;
  };
  PanelCanteenReward: { roleId: CanteenRoleId; correctCount: number };
  /** The seat whose student came here in tears. */
  PanelClassOutSide: { crySeatIdx?: number };
  /** Unless it is opened from a book, the student has just earned her last flower. */
  PanelClassReward: { roleId: ClassRoleId; fOnRewardEnd?: Done; bFromBook?: boolean };
  PanelClassRoleDetail: { roleId: ClassRoleId };
  PanelClassRoleGetKeCen: { bReward?: boolean };
  PanelClassRoleGetYiKeFu: { bReward?: boolean; bSuccess?: boolean };
  PanelClassRoleLockKeCen: { bResult?: boolean };
  /** With a flag the panel opens that course at once. */
  PanelClassRoom: {
    bOpenCourseSelect?: boolean;
    opensEggWall?: boolean;
    bOpenPuzzle?: boolean;
    bOpenMaching?: boolean;
  };
  PanelClassRoomCourseSelect: { fOnClickCourse: (course: string) => void };
  PanelClassStudenMatchingStageResult: Marked & { result: Lines; leftDatas: Side; rightDatas: Side };
  PanelClassStudenMathStageResult: Marked & { stageIds: number[]; answers: number[] };
  PanelClassStudenStageResult: Marked & { stageId: number; photoPos: [x: number, y: number][] };
  PanelClassStudentMatchingStage: Seat;
  PanelClassStudentMathStage: Seat;
  PanelClassStudentStage: Seat & { stageId?: number };
  PanelClassTeacherChangeScore: { score: number; fOnChange: (score: number) => void };
  PanelClassTeacherMatchingStage: Seat;
  PanelClassTeacherMathStage: Seat;
  PanelClassTeacherStage: Seat;
  PanelCourseMusicSongSelect: { fOnSelectSong: (songId: string) => void; fOnClick: Done };
  PanelCourseMusicSuperSing: { roleId: string; fOnCancel: Done; fOnPaid: Done };
}

/** Fashion shows, skating, running. */
interface FashionPanels
  extends Plain<
    | 'PanelFashionShow3Main'
    | 'PanelFashionShow4Main'
    | 'PanelFashionShowMain'
    | 'PanelSkatingPreview'
    | 'PanelSkatingStage'
    | 'PanelSkatingSuitTip'
  > {
  PanelFashionShow: Runway;
  PanelFashionShow3: Runway;
  PanelFashionShow3Contract: { fOnClose?: Done };
  PanelFashionShow3End: { bWin: boolean; fOnClose: Done };
  PanelFashionShow4: Runway;
  PanelFashionShowResult: { bSuccess: boolean };
  PanelFashionShowReward: { dropRewards: ItemInfo[] };
  PanelFashionShowTransition: Runway & { fOnBegin?: Done };
  PanelFashionSkating: Skating;
  PanelFashionSkating2ndPhase: Skating;
  PanelFashionSkating3rdPhase: Skating;
  PanelHonorRank: { stageId?: number; fOnClose?: Done };
  PanelSkating2ndPhaseRevive: Revive;
  PanelSkating3rdPhaseReward: { fanNum?: number; bFromPreview?: boolean };
  PanelSkatingChallengeReward: { suitId: SuitId };
  PanelSkatingChallengeRewardNew: { suitIdx: SuitId; stageId?: number; fOnTaken?: Done; fOnClose: Done };
  PanelSkatingRevive: Revive;
  PanelSkatingRoleGetCGZ: { bAd?: boolean; fOnClose?: Done };
  PanelSkatingSuit: { stageId: number; skatingPhase: 1 | 2 | 3 };
  PanelSummerParkour: { stageId?: number };
  PanelSummerParkourContract: { fOnContract: Done };
}

/** Clothes, nails, babies. */
interface CraftPanels
  extends Plain<
    | 'PanelDIYCinema'
    | 'PanelDIYSuit'
    | 'PanelMakeBabyBook'
    | 'PanelMakeBabyMain'
    | 'PanelMakeBabyTip'
    | 'PanelMakeClothContract'
    | 'PanelMakeClothMainBook'
    | 'PanelManicurePreview'
    | 'PanelManicureShopBook'
    | 'PanelManicureShopLottery'
    | 'PanelManicureShopSuit'
  > {
  PanelDIYChangeCustomer: { itemId: PartId; roleId: RoleId; confirm?: Done; cancel?: Done; close?: Done };
  PanelDIYJiaoWeiPartAdv: { itemId: PartId };
  PanelDIYOperationMain: {
    roleId: ContractIdx;
    styleId: number;
    rewardsData: GarmentReward | null;
    bFree: boolean;
  };
  PanelDIYPartAdv: { modelId: GarmentId };
  PanelDIYPartFree: { partIcon: string };
  PanelDIYPartGet: { roleId: ContractIdx; partId: PartId };
  PanelDIYPartInfo: { name: string; icon: string; desc: string };
  PanelDIYPartUnlockDesc: { modelId: GarmentId; closeCallback?: Done };
  PanelDIYResultShow: {
    roleId: ContractIdx;
    partId: PartId;
    /** What the customer has paid. Missing for the player's own design. */
    settled?: Settled | null;
    /** What is offered after the show. */
    promised?: Promised;
    fOnClick: Done;
  };
  PanelDIYRewardGet: { roleId: ContractIdx; partId: PartId; itemId: PartId; fOnClick: Done };
  PanelDIYWardrobe: { bFromResult?: boolean; partId?: PartId };
  /** The wishes are stored under the babies' places in the saved list. */
  PanelMakeBabyChangePart: { wantPartData: Record<number, string>; curIdx?: number };
  PanelMakeBabyEat: { wantFoodData: Record<number, string>; curIdx?: number };
  PanelMakeBabyGetBaby: {
    makingBabyData: MakingBaby | null;
    fOnGetNewBaby: Done;
    fOnClickEat: Done;
    fOnClickWear: Done;
    fOnClose: Done;
  };
  PanelMakeBabyRandomRole: { selectedRoleId: BabyRoleId; fOnSelectRole: (roleId: BabyRoleId) => void };
  PanelMakeClothEnd: { partId: PartId };
  /** `bBack` says that the player comes from a screen of this feature. */
  PanelMakingClothes: { bBack?: boolean };
  PanelManicure: { stageData: ManicureStageRow; fOnCancel: Done };
  PanelManicureItemBuyDialog: Purchase<ManicurePartId>;
  PanelManicureItemGet: { partId: ManicurePartId };
  PanelManicureResult: { stageData: ManicureStageRow };
  /** The index says which entrance the player used. */
  PanelManicureShop: { index?: number };
  /** First what the customer gives, then coins for new parts; either may be missing. */
  PanelManicureShopResult: { stageId: number; itemInfo: (ItemInfo | null)[]; parts: HandParts };
  PanelManicureShopSelect: { stageId: number };
  PanelManicureShopSuitDetail: { suitId: string };
}

/** What was chosen in a dream: the magic circle, and the thing that was seen. */
export type DreamTestAnswers = readonly [circle: number, seen: DreamItemId];

/** What a paid dream has given: a chip of the rabbit, or a print that was dark before and a balloon. */
export interface DreamGifts {
  readonly hasChip: boolean;
  readonly isNewPrint: boolean;
  readonly balloon: PartId | null;
}

/** Personality tests. */
interface TestPanels
  extends Plain<
    | 'PanelConstellationTest'
    | 'PanelConstellationTestBook'
    | 'PanelCpBooks'
    | 'PanelCpNewYearQuest'
    | 'PanelCpTestPreview'
    | 'PanelDreamTest'
    | 'PanelDreamTest1'
    | 'PanelPowerTest'
    | 'PanelPowerTestPastRole'
    | 'PanelPowerTestWater'
    | 'PanelPowerTestWaterReward'
    | 'PanelRolePreDestination'
    | 'PanelRoleTestAnswer'
  > {
  PanelAgeconstellation: { fOnNext: Done };
  /** The character who comes, and what the test has given. */
  PanelConstellationTestOver: {
    guardian: ContractIdx | null;
    /** The guardian's own chip, if the player has just got it. */
    chip: ItemInfo | null;
    gift: ItemInfo | null;
  };
  PanelCpOver: { resultData: object; closeCallback?: Done; shareSucCallback?: Done };
  /** `index` is 1 for a partner, 2 for a pair. */
  PanelCpTest: { index: 1 | 2; fOnClose?: Done };
  /** If there is a balloon, it is shown next. */
  PanelDreamTestPrinting: { printingId: PrintingId; balloon?: PartId | null; fOnClose: Done };
  /** Type 1 is the rabbit's test. With `gifts` the result is already paid for and shown at once. */
  PanelDreamTestResult: { resultArr: DreamTestAnswers; title?: string; type?: 1; fOnClose?: Done; gifts?: DreamGifts };
  PanelDreamTestReward: { rewardPartId: PartId; fOnClose: Done };
  PanelDreamTestTransition: { type?: 1 };
  PanelPowerTestContract: {
    powerId: Power;
    contractIdx?: ContractIdx;
    bWelfare?: boolean;
  };
  PanelPowerTestWaterItemGet: { itemInfo: ItemInfo[] };
  PanelRoleTest: { bFromPre?: boolean };
  PanelRoleTestOver: { roleTestData?: RoleTestRow; gift?: ItemInfo | null };
  PanelRoleTestPreview: { bDream?: boolean };
  PanelRoleTestSuitReward: { bHideGetButton?: boolean; fOnclick?: Done };
  /** The new level, and its reward. */
  PanelRoleLvupShow: { level: number; reward: ItemInfo };
}

/** Shop floor and blind box. */
interface ShopfloorPanels
  extends Plain<'PanelInside' | 'PanelLaJiType' | 'PanelLingGan' | 'PanelMangHe' | 'PanelOutside' | 'PanelSuitSelect'> {
  /** The middle of the letter on the stage. */
  PanelOrderList: XY;
  /** Where the box is, where it flies to, and the camera that shows it. */
  PanelMangHeOpen: { from: Vector3; to: Vector3; camera: Camera };
  /** The context is the order itself. */
  PanelOrder: Order;
  /** `isComplete`: the player has done everything there was to do, however many coins it earned. */
  PanelOverCommon: { coins?: number; items?: ItemInfo[]; isComplete?: boolean; fOnClose?: Done };
}

/** Cake, puzzles, detective games. */
interface ArcadePanels
  extends Plain<
    | 'PanelAnsweringGamePreview'
    | 'PanelAnsweringGameStageSelect'
    | 'PanelDaiRongPiece'
    | 'PanelDouFuLevel'
    | 'PanelDouFuLevelPZ'
    | 'PanelEgg'
    | 'PanelFlopCard'
    | 'PanelGameLine'
  > {
  PanelDialogEgg: DialogText;
  /** `bAdd`: the player has asked for energy. */
  PanelAnsweringGameEnergyAdd: { bAdd?: boolean };
  PanelAnsweringGameStage: { stageId?: string };
  PanelAnsweringGameStageLoading: { callback: Done };
  PanelAnsweringGameStagePreview: { stageId?: string };
  PanelAnsweringGameStageResult: { stageId: string; fOnClose: Done };
  PanelDialogCard: { idx: number };
  PanelDouFuGame: { levelIdx: number };
  PanelDouFuGamePZ: { levelIdx: number };
  PanelDouFuLevelStart: { levelIdx: number; callback: Done };
  PanelDouFuOver: CakeResult;
  PanelDouFuOverPeiZheng: CakeResult;
  PanelDouFuPartnerConfirm: { onSuccess: Done; onCancel: Done };
  /** `addPercner` is how much is offered. */
  PanelDouFuPeiZhengAddScore: { addPercner: number; score: number; bNewPiece: boolean };
  PanelGameFind: { mapId?: number; stageId?: number };
  PanelGameFindRoleResult: { selectedRoleId: FindRoleId; findRoleId: FindRoleId };
  PanelGameFindRoleSelect: { stageId: number };
  PanelGameLineError: { ids: number[]; callback?: Done };
  PanelGameLineSelect: { roleKeys: number[] };
  /** After an answer: a small story, played in front of the doll and a partner. */
  PanelSelectPartGameCinema: { cinemaData: PartSelectCinema; partData?: Readonly<ItemRow>; fCloseCallback: Done };
  PanelSelectPartGamePreview: { fOnClick?: Done };
  PanelSelectPartGameStage: { level?: number };
}

/** Duels, dances, shoe, doll room, stories. */
interface ContestPanels
  extends Plain<
    | 'PanelChallengePreview'
    | 'PanelDancePastRole'
    | 'PanelDancePreDestination'
    | 'PanelDanceRoleGet'
    | 'PanelDanceWithMe'
    | 'PanelDanceWithMePreDestination'
    | 'PanelDollClothesChoose'
    | 'PanelDressUpRoomLottery'
    | 'PanelDressUpRoomLotteryTicketSource'
    | 'PanelDressUpRoomMain'
    | 'PanelJoinSuc'
    | 'PanelLottery'
    | 'PanelPvp'
    | 'PanelPvpCard'
    | 'PanelPvpDeclare'
    | 'PanelPvpReward'
    | 'PanelPvpRongYao'
    | 'PanelPvpSelect'
    | 'PanelShoeColorEggs'
    | 'PanelStory'
    | 'PanelSzz'
    | 'PanelSzzShow'
    | 'PanelZhenZhenLife'
    | 'PanelZhenZhenLifeEndingCollect'
  > {
  PanelDanceAnswer: { danceAnimId: string; bFromDanceWithMe?: boolean; btnText?: string; fOnJump?: Done };
  /**
   * With a partner and a dance, the dance is shown at once. An ad has paid for it, and `gifts` is what it has given.
   */
  PanelDanceDraw: { contractIdx?: ContractIdx; animId?: string; gifts?: DanceGifts };
  /** The characters 11 and 13 lead to the shoe, `showJJW` to the dancers of the past. */
  PanelDancePreview: { contractIdx?: ContractIdx; showJJW?: boolean };
  PanelDressUpRoomAlbum: { fOnChangeBg: (album: number) => void };
  /** Says that the room contains too many parts of this type. */
  PanelDressUpRoomFullTip: { type: RoomPartTypeId };
  PanelDressUpRoomPartBuyDialog: Purchase<string>;
  PanelDressUpRoomSaveTip: { partDatas: RoomDesign; fOnClickSave: Done };
  PanelDressUpSwitchRole: { curRoleIdx: ContractIdx; fOnSwitchRole: (idx: ContractIdx) => void };
  PanelPvpOver: { text: string; duel: Duel; selfTex: Texture; otherTex: Texture };
  /** The flags choose one of the three shoes. */
  PanelShoe: { bWanJun?: boolean; bShaoNvQiongQu?: boolean };
  PanelShoeColorEggTip: { questId: QuestId; stepIdx: number };
  PanelShoeOldRole: { callback?: Done };
  PanelShoeSelect: { type: ShoeType; selectShoeRoleIdx: string };
  /** `piece` is the number of the piece that was won, or -1 if none was left. */
  PanelShoeSelectResult: { type: ShoeType; bSuccess: boolean; piece: number };
  PanelShoeSelectRole: { fOnClick?: (shoeRoleIdx: string) => void };
  PanelShoeUnlockRole: { shoeRoleIdx: string };
  PanelStoryEnd: { fOnChoose: (choice: 1 | 2) => void };
  PanelZhenzhenLifeContract: { fOnContract?: Done };
  /** `fOnBegin` runs when the game has loaded: a player who turns back before that has paid nothing. */
  PanelZhenZhenLifeGame: { fOnBegin?: Done };
  PanelZhenZhenLifeEnd: LifeCard & { fOnCloseCall?: Done };
  PanelPvpOverReady: { text: string; duel: Duel; onFinish: Done };
}

/** Events: sign-in, quests, anniversaries, prizes, and the panels that advertise features (`PanelActive...`). */
interface EventPanels
  extends Plain<
    | 'PanelAccompanyReward'
    | 'PanelActiveAnniversar'
    | 'PanelActiveAnsweringGame'
    | 'PanelActiveAnYingDaiRong'
    | 'PanelActiveBeautifulRabbit'
    | 'PanelActiveCandyBox'
    | 'PanelActiveCardDeal'
    | 'PanelActiveCardFighting'
    | 'PanelActiveCardFighting2'
    | 'PanelActiveCardFighting3'
    | 'PanelActiveCardFighting4'
    | 'PanelActiveCardFighting5'
    | 'PanelActiveCardFighting6'
    | 'PanelActiveCardFighting7'
    | 'PanelActiveClass'
    | 'PanelActiveClassNew'
    | 'PanelActiveClassNew2'
    | 'PanelActiveClassNew3'
    | 'PanelActiveClassNew4'
    | 'PanelActiveClassNew5'
    | 'PanelActiveClassNew6'
    | 'PanelActiveCp'
    | 'PanelActiveCpNewYear'
    | 'PanelActiveDance'
    | 'PanelActiveDanceNew'
    | 'PanelActiveDanceWithMe'
    | 'PanelActiveDanceWithMe2'
    | 'PanelActiveDIYCut'
    | 'PanelActiveDreamTest'
    | 'PanelActiveDressUpRoom'
    | 'PanelActiveFashionShow'
    | 'PanelActiveFashionShow2'
    | 'PanelActiveFashionSkating'
    | 'PanelActiveFashionSkating2ndPhase'
    | 'PanelActiveFashionSkating3rdPhase'
    | 'PanelActiveHouseAdventure'
    | 'PanelActiveJgz'
    | 'PanelActiveKuangYi'
    | 'PanelActivelMakingClothes'
    | 'PanelActiveLtWj'
    | 'PanelActiveMakeBaby'
    | 'PanelActiveManicureShop'
    | 'PanelActiveMuXianZi'
    | 'PanelActiveNingHeng'
    | 'PanelActivePet'
    | 'PanelActivePetBear'
    | 'PanelActivePetDNDH'
    | 'PanelActivePetPYQ'
    | 'PanelActivePetTWD'
    | 'PanelActivePuWanJunSuBai'
    | 'PanelActiveRescueRole'
    | 'PanelActiveRoleHouse'
    | 'PanelActiveRoleHouseMJKC'
    | 'PanelActiveRoleHouseMJKCSpecial'
    | 'PanelActiveRoleHouseNew'
    | 'PanelActiveRoleHouseNew1'
    | 'PanelActiveRoleHouseSHC'
    | 'PanelActiveRoleHouseSpecialEvent'
    | 'PanelActiveRoleHouseStageClass'
    | 'PanelActiveRoleHouseStageMain'
    | 'PanelActiveRoleHouseStageMain2'
    | 'PanelActiveRoleHouseStageSpecial'
    | 'PanelActiveRoleHouseTTB'
    | 'PanelActiveRoleHouseWHP'
    | 'PanelActiveRoleRuanXiao'
    | 'PanelActiveRoleTanZhenZhen'
    | 'PanelActiveRoleTest2'
    | 'PanelActiveRoleTest3'
    | 'PanelActiveRule'
    | 'PanelActiveSelectPartGame'
    | 'PanelActiveShaoNvQiongQu'
    | 'PanelActiveShengShaoGongZhu'
    | 'PanelActiveStavesPZ'
    | 'PanelActiveStavesYGZ'
    | 'PanelActiveTest'
    | 'PanelActiveXiaRiJiangGongZhu'
    | 'PanelActiveXinZhuoYun'
    | 'PanelAnniversarRank'
    | 'PanelAnniversarReview'
    | 'PanelAnniversarReview1'
    | 'PanelAnniversarReviewRole'
    | 'PanelAnniversarReviewTime'
    | 'PanelAnniversarySign'
    | 'PanelAnniversarySign1'
    | 'PanelCompensate'
    | 'PanelCompensateKS'
    | 'PanelDrawPropaganda'
    | 'PanelHotActivity'
    | 'PanelHotPlay'
    | 'PanelLaunchReward'
    | 'PanelMakeZongZi'
    | 'PanelOneYearAnniversary'
    | 'PanelPointsExchange'
    | 'PanelQuest'
    | 'PanelQuestGift'
    | 'PanelQuestTip'
    | 'PanelRewardProbability'
    | 'PanelSendGreetingCard'
    | 'PanelSendZongZi'
    | 'PanelShareReward'
    | 'PanelSign'
    | 'PanelTurnTable'
    | 'PanelTwoYearAnniversary'
    | 'PanelWelfare'
    | 'PanelWelfarePet'
  > {
  /** A part for an ad. Without an ad point it is the prize of a companion game. */
  PanelAccompanyPartAdv: {
    itemInfo: ItemInfo;
    advName?: AdPoint;
    desc?: string;
    roleIdx?: ContractIdx;
  };
  PanelAddress: Delivery;
  PanelAddressTipDialog: Delivery & { content: string };
  PanelAnniversarReviewRole1: { fOnSure: (roleId: string, allUnlocked: boolean) => void };
  PanelMakeGreetingCard: { wearParts?: PartMap };
  PanelNewYearItemGet: { itemInfo: ItemInfo };
  PanelZongZiOver: Omit<Pieces, 'desc'>;
}

/** Developers' tools. */
interface DebugPanels
  extends Plain<
    | 'PanelTestInput'
    | 'DebugBezier'
    | 'DebugCartoonMat'
    | 'DebugCinema'
    | 'DebugDiy'
    | 'DebugDraw'
    | 'DebugDrawLine'
    | 'DebugDynamicBone'
    | 'DebugEffect'
    | 'DebugFSC'
    | 'DebugGuide'
    | 'DebugItem'
    | 'DebugLevel'
    | 'DebugMain'
    | 'DebugNpc'
    | 'DebugQuest'
    | 'DebugSpine'
    | 'DebugSprite'
  > {
  /** The context is the number of turns. */
  PanelWaitTime: number;
  DebugColorSelector: { colorChange: (color: PickedColor) => void };
  DebugInput: { title: string; onInputCallback?: (text: string) => void };
  /** `eachCount` entries are next to each other. With `bSelect` a tap chooses at once. */
  DebugList: {
    items: readonly (string | { readonly name: string; readonly color?: string })[];
    onSelectCallback?: (index: number) => void;
    eachCount?: number;
    bSelect?: boolean;
    /** Adds an entry, or changes the chosen one. */
    onChangeCallback?: (index?: number) => void;
  };
  DebugSelect: { items: readonly string[]; onSelectCallback: (index: number) => void };
}
