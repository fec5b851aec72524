/*
 * Shows how a try ended and leads the player on. After a success the won piece is presented and
 * then joins the board; after a failure there is only a text. Both paths end in showButton, which
 * offers either the next search or the call of the character, depending on whether her contract is
 * unlocked. The next search goes through the list of princesses back to the fitting, for the same
 * type of shoe. Once the ceremony has begun, isCalling blocks a second start and any late change
 * of the buttons.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { ItemId, StatisticsId } from '../../../../contracts/rows';
import { Logger } from '../../../../core/Logger';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { SHOE_TYPE, type ShoeType } from '../../../../data/constants/features';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { askBeforeContract, callCharacter } from '../../../../hub/game/callCharacter';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrBannerInt } from '../../../../services/ads/mgrBannerInt';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn, playUiBackOutFrom } from '../../../../ui/effects/entrances';
import { playBreathe } from '../../../../ui/effects/loops';
import { mgrShoe } from '../mgrShoe';
import { openFitting } from '../openFitting';
import { type PieceBoard, PieceRuiQiao, PieceShaoNvQiongQu, PieceWanJun } from './PieceBoard';

/** Statistics: the next search after a success or a failure, and leaving after a failure. */
const EVENT = { searchesOn: 60001, searchesAgain: 60002, leftLoser: 60003 };
/** Statistics event: the next search starts when all pieces are there. */
const COMPLETE = 2616;

interface Prize {
  /**
   * A function, so that only the board of the type in play is built.
   */
  readonly makeBoard: () => PieceBoard;
  readonly chip: ItemId;
  /** Missing for the first character, whose picture is part of the view. */
  readonly picture?: string;
  /** Statistics: the next search while pieces are missing, and the ceremony. */
  readonly search: StatisticsId;
  readonly ceremony: StatisticsId;
}
const PRIZES: Readonly<Record<ShoeType, Prize>> = {
  [SHOE_TYPE.WAN_JUN]: {
    makeBoard: () => new PieceWanJun(),
    chip: 'pet_qiyuewanjun_chip',
    search: 2615,
    ceremony: 2621,
  },
  [SHOE_TYPE.RUI_QIAO]: {
    makeBoard: () => new PieceRuiQiao(),
    chip: 'pet_shuizhiruiqiao_chip',
    picture: 'res/ui/pnl_shoe_ruiqiao/role_full.png',
    search: 2748,
    ceremony: 2749,
  },
  [SHOE_TYPE.SHAO_NV_QIONG_QU]: {
    makeBoard: () => new PieceShaoNvQiongQu(),
    chip: 'shao_nv_qiong_qu_chip',
    picture: 'res/ui/pnl_shao_nv_qiong_qu_shoe/art_07.png',
    search: 2615,
    ceremony: 60010,
  },
};

const CAT_SLOT = 8;
const SHARE = {
  shareIdx: 13,
  desc: '快让朋友们看看你选的水晶鞋吧！',
  descWithoutShare: '水晶鞋需要找到它的主人！',
} as const;

const NODES = {
  cc_spriteRole: 'Image',
  cc_spritePieces: 'Sprite',
  cc_spriteDialog: 'Sprite',
  cc_textDialog: 'Label',
  cc_buttonContinue: 'UIButton',
  cc_labelBtnContinue: 'Label',
  cc_buttonContract: 'UIButton',
} as const;

/** After a try: the character, and her board with the new piece. A player who has all pieces can call her. */
export class PanelShoeSelectResult extends withNodes(PanelBase<PanelContexts['PanelShoeSelectResult']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Stays undefined for an unknown type. Preloading then adds nothing, and buildUi logs an error
   * and stops.
   */
  private readonly prize: Prize | undefined = PRIZES[this.context.type];
  private board: PieceBoard | null = null;
  private isCalling = false;

  /**
   * Asks for the contract, not the number of pieces. randomAddPiece unlocks it together with the
   * last piece, so this is already true when that piece is shown here.
   */
  private get isComplete() {
    return mgrShoe.hasCharacter(this.context.type);
  }

  override addPreloadRes(loader: ResLoader) {
    if (!this.prize) return;
    // The board is made during preloading because its prefab has to be loaded along with the
    // panel. buildUi relies on finding it here.
    this.board = this.own(this.prize.makeBoard());
    loader.addPrefab2D(this.board.resourceName);
    loader.addImage(this.prize.picture);
  }

  override buildUi() {
    const { prize, board } = this;
    if (!prize || !board) return Logger.error('PanelShoeSelectResult 未知水晶鞋类型.');
    const { bSuccess, piece } = this.context;
    if (prize.picture) this.spriteRole.skin = prize.picture;
    board.addTo(this.spritePieces);
    board.callIfLoaded(() => {
      board.hideButton();
      board.refresh(piece);
    });
    playUiBackOutFrom(this.spriteRole, -350, 0, 0, 0.4);
    playUiBackOutFrom(this.spritePieces, 350, 0, 0, 0.4);
    growIn(this.spriteDialog, { delay: 0.4, seconds: 0.4 });
    // Both buttons stay hidden until showButton picks one. After a success with a new piece, that
    // is only when the piece has joined the board.
    this.buttonContinue.node.visible = this.buttonContract.node.visible = false;
    playBreathe(this.buttonContract.node);
    if (bSuccess) this.showPiece(prize, piece);
    else {
      this.textDialog.text = '很遗憾，你没有找到舞会上遗失水晶鞋的公主。';
      this.showButton();
    }
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    if (mgrVideoRecorder.canShare()) mgrAlert.offerShare(SHARE, this);
  }
  /** The player already has the piece. She first sees its picture, and then how it joins the others. */
  private showPiece({ chip }: Prize, piece: number) {
    this.textDialog.text = '恭喜你，找到了舞会上遗失水晶鞋的公主！';
    // A negative piece means that none was won, as when randomAddPiece returns -1 because the
    // character is already there. There is nothing to present, so the button comes at once.
    if (piece < 0) return this.showButton();
    const join = () => {
      // This runs 0.6 seconds after the item alert calls back, and the panel may have been closed
      // in the meantime.
      if (!this.isDisposed) this.board?.playPieceAnim(piece, () => this.showButton());
    };
    mgrAlert.alertSingleItem({ itemId: chip, count: 1 }, false, () => this.scheduleOnce(0.6, join));
  }
  /** Shows the only way on: to the next princess, or to the character herself. */
  private showButton() {
    // The end of the piece animation can arrive late, when the panel is closed or the ceremony has
    // made the buttons pointless.
    if (this.isDisposed || this.isCalling) return;
    const { isComplete } = this;
    this.buttonContinue.node.visible = !isComplete;
    this.buttonContract.node.visible = isComplete;
  }

  on_click_buttonContinue() {
    const { type, bSuccess } = this.context;
    GameStatistics.statisCommonEvent(bSuccess ? EVENT.searchesOn : EVENT.searchesAgain);
    // This event comes on top of the one above: a failed try for RUI_QIAO with pieces still
    // missing sends 60002 and then 2748.
    if (!this.isComplete) GameStatistics.statisCommonEvent(this.prize!.search);
    else if (type !== SHOE_TYPE.RUI_QIAO) GameStatistics.statisCommonEvent(COMPLETE);
    // The type is taken from this panel and kept in the callback, so the next shoe plays for the
    // same board whichever princess is chosen.
    const fOnClick = (princess: string) => openFitting(type, princess);
    this.closeWith(() => mgrAlert.openPanelLoading('PanelShoeSelectRole', { fOnClick }));
  }

  on_click_buttonContract() {
    if (!this.isComplete || this.isCalling) return;
    // Disabled while the question is open, so that a second tap cannot ask again. Only cancelling
    // enables it again.
    this.buttonContract.interactable = false;
    const cancel = () => {
      this.buttonContract.interactable = true;
    };
    askBeforeContract(mgrShoe.contractOf(this.context.type), () => this.playContractAnim(), cancel);
  }
  /** The ceremony ends on the hub. */
  private playContractAnim() {
    // The consent may come after the panel has closed, and the ceremony must not be started or
    // counted twice.
    if (this.isCalling || this.isDisposed) return;
    this.isCalling = true;
    GameStatistics.statisCommonEvent(this.prize!.ceremony);
    this.buttonContinue.interactable = false;
    mgrBannerInt.pauseBanner(this.panelName);
    callCharacter(this, mgrShoe.contractOf(this.context.type));
  }

  override on_click_buttonClose() {
    // Only leaving by the close button after a failure is counted; the continue button sends its
    // own events.
    if (!this.context.bSuccess) GameStatistics.statisCommonEvent(EVENT.leftLoser);
    this.close();
  }
}
