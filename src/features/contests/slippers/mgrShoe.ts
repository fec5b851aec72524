import type { ContractIdx, StatisticsId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import type { KeptFiles } from '../../../core/load/KeptFiles';
import { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import type { Saved } from '../../../core/save/keys';
import { isMarked, mark } from '../../../core/save/marks';
import { Mathf } from '../../../core/tools/Mathf';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import {
  SHOE_RUI_QIAO_UNLOCK_CONTRACT_IDX,
  SHOE_TYPE,
  SHOE_UNLOCK_CONTRACT_IDX,
  type ShoeType,
} from '../../../data/constants/features';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { ShoePartId, ShoeSuitId } from '../../../tables/shoes';
import { STEP, type Step } from './fitting/steps';
import { SAVED } from './saved';

type ShoeData = Saved<typeof SAVED.shoe_data>;

interface Board {
  readonly list: keyof ShoeData;
  readonly total: number;
  /** The statistics event before that of the first piece. */
  readonly event: StatisticsId;
  readonly contract: ContractIdx;
}

/** How many other princesses are offered besides the right one. */
const OTHERS = 3;

/** The slipper game: what it offers, which princesses have come, and the pieces that win characters. */
export class mgrShoe extends _mgrBase {
  static readonly totalWanJunPieceCount = 4;
  static readonly totalRuiQiaoPieceCount = 6;
  static readonly totalShaoNvQiongQuPieceCount = 6;

  private static readonly boards: Readonly<Record<ShoeType, Board>> = {
    [SHOE_TYPE.WAN_JUN]: {
      list: 'pieces',
      total: this.totalWanJunPieceCount,
      event: 2616,
      contract: SHOE_UNLOCK_CONTRACT_IDX,
    },
    [SHOE_TYPE.RUI_QIAO]: {
      list: 'piecesRuiQiao',
      total: this.totalRuiQiaoPieceCount,
      event: 2741,
      contract: SHOE_RUI_QIAO_UNLOCK_CONTRACT_IDX,
    },
    [SHOE_TYPE.SHAO_NV_QIONG_QU]: {
      list: 'piecesShaoNvQiongQu',
      total: this.totalShaoNvQiongQuPieceCount,
      event: 60003,
      contract: ROLEIDX_NAME_MAP.SNQQ,
    },
  };

  // What the game offers.

  /** The same four princesses for each step of a shoe, each time in another order. */
  static randomShoeSuits(princessId: ShoeSuitId): Record<Step, ShoeSuitId[]> {
    const others = Object.keys(db.get_shoe_suit_db_map()).filter((id) => id !== princessId);
    Mathf.shuffle(others);
    const offer = () => {
      const ids = [...others.slice(0, OTHERS), princessId];
      Mathf.shuffle(ids);
      return ids;
    };
    return {
      [STEP.sole]: offer(),
      [STEP.vamp]: offer(),
      [STEP.decoration]: offer(),
      [STEP.princess]: offer(),
    };
  }
  /** Loads the pictures and figures of shoe parts, which the caller owns. */
  static openWaitRes(partIds: readonly ShoePartId[], loaded: Done): KeptFiles {
    const loader = new ResLoader('mgrShoe');
    const views: readonly string[] = partIds.flatMap((id) => db.get_shoe_part_db(id)?.viewList ?? []);
    for (const view of views) {
      if (view.endsWith('.png')) loader.addImage(view);
      else loader.addSpine(view);
    }
    mgrAlert.openWait(loader, loaded);
    return loader.keepFiles();
  }

  // Pieces.

  /** Gives a random piece that is missing, and with the last one also the character. Returns -1 if none is needed. */
  static randomAddPiece(type: ShoeType): number {
    if (this.hasCharacter(type)) return -1;
    const { list, total, event, contract } = this.boards[type];
    const start = Mathf.random(1, total);
    const order = Array.from({ length: total }, (_, index) => (index + start) % total);
    const piece = order.find((index) => !this.checkPieceUnlock(type, index));
    if (piece === undefined) return -1;
    const won = order.map((_, index) => index === piece || this.checkPieceUnlock(type, index));
    FileRecord.changeData(SAVED.shoe_data, { [list]: won });
    const count = this.countPieces(type);
    GameStatistics.statisCommonEvent(event + count);
    if (count >= total) mgrGame.contractUnlock(contract);
    _G.sendMsg('UNLOCK_SHOE_PIECES');
    return piece;
  }
  /** Whether a piece has been won. Without `piece`, whether all have. */
  static checkPieceUnlock(type: ShoeType, piece?: number | null): boolean {
    if (typeof piece === 'number') return this.piecesOf(type)[piece] === true;
    return this.countPieces(type) >= this.boards[type].total;
  }

  /** Whether the player has the character, who may also come without her pieces. No shoe wins a piece for her then. */
  static hasCharacter(type: ShoeType): boolean {
    return mgrGame.isContractUnlock(this.contractOf(type));
  }
  /** The character for whom the next shoe wins a piece: the one who was asked for, or if she has come, another one. */
  static characterToWin(asked: ShoeType): ShoeType {
    return [asked, ...Object.values(SHOE_TYPE)].find((type) => !this.hasCharacter(type)) ?? asked;
  }

  // The same functions for each character by name.

  /** @public For games that give a piece of the suit. */
  static randomAddWanJunPiece() {
    return this.randomAddPiece(SHOE_TYPE.WAN_JUN);
  }
  /** @public For games that give a piece of the suit. */
  static randomAddRuiQiaoPiece() {
    return this.randomAddPiece(SHOE_TYPE.RUI_QIAO);
  }
  /** @public For games that give a piece of the suit. */
  static randomAddShaoNvQiongQuPiece() {
    return this.randomAddPiece(SHOE_TYPE.SHAO_NV_QIONG_QU);
  }
  /** @public For screens that show the pieces one by one. */
  static checkWanJunPieceUnlock(piece?: number | null) {
    return this.checkPieceUnlock(SHOE_TYPE.WAN_JUN, piece);
  }
  /** @public For screens that show the pieces one by one. */
  static checkRuiQiaoPieceUnlock(piece?: number | null) {
    return this.checkPieceUnlock(SHOE_TYPE.RUI_QIAO, piece);
  }
  /** @public For screens that show the pieces one by one. */
  static checkShaoNvQiongQuPieceUnlock(piece?: number | null) {
    return this.checkPieceUnlock(SHOE_TYPE.SHAO_NV_QIONG_QU, piece);
  }
  private static piecesOf(type: ShoeType) {
    return FileRecord.getData(SAVED.shoe_data)[this.boards[type].list];
  }
  private static countPieces(type: ShoeType) {
    return this.piecesOf(type).slice(0, this.boards[type].total).filter(Boolean).length;
  }
  /** @public For screens that show how far a suit is. */
  static getPieceCount() {
    return this.countPieces(SHOE_TYPE.WAN_JUN);
  }
  /** @public For screens that show how far a suit is. */
  static getPieceRuiQiaoCount() {
    return this.countPieces(SHOE_TYPE.RUI_QIAO);
  }
  /** @public For screens that show how far a suit is. */
  static getPieceShaoNvQiongQuCount() {
    return this.countPieces(SHOE_TYPE.SHAO_NV_QIONG_QU);
  }
  /** The character for whom all pieces of a board are collected. */
  static contractOf(type: ShoeType) {
    return this.boards[type].contract;
  }

  // Princesses.

  /** The princesses who have just come. The list of princesses announces them. */
  static takeNews(): ShoeSuitId[] {
    const news = FileRecord.getData(SAVED.shoe_news);
    FileRecord.setData(SAVED.shoe_news, []);
    return news.filter((id) => db.get_shoe_suit_db(id));
  }
  private static addNews(...princesses: ShoeSuitId[]) {
    FileRecord.setData(SAVED.shoe_news, [...FileRecord.getData(SAVED.shoe_news), ...princesses]);
  }
  /** A try starts. It may bring princesses who needed this many tries. */
  static addPlayCount() {
    const count = this.getPlayCount() + 1;
    FileRecord.setData(SAVED.shoe_play_count, count);
    const princesses = Object.values(db.get_shoe_suit_db_map());
    this.addNews(...princesses.filter(({ unlockNeedCount }) => unlockNeedCount === count).map(({ id }) => id));
  }
  static getPlayCount() {
    return FileRecord.getData(SAVED.shoe_play_count);
  }
  static adUnlockShoeRole(princessId: ShoeSuitId) {
    mark(SAVED.shoe_ad_unlocked_role, princessId);
    this.addNews(princessId);
  }
  static isUnlockedShoeRole(princessId: ShoeSuitId) {
    return isMarked(SAVED.shoe_ad_unlocked_role, princessId);
  }
}

registry.mgrShoe = mgrShoe;
declare module '../../../core/registry' {
  interface Registry {
    mgrShoe: typeof mgrShoe;
  }
}
