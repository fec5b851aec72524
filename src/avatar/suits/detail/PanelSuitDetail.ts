/*
 * Runs the page on which a doll wears a suit or an outfit while the player looks through its
 * parts. addPreloadRes decides what is shown, buildUi sets up the doll and the list, and fill
 * draws the page and selects a part. Selecting moves the camera and lets the base class show the
 * part's details and buttons. Later changes, such as a new item or a turned page, go through fill
 * again, so the suit and its parts must be set before it is called.
 */
import type { PartId, SuitId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';
import { db } from '../../../data/tables/db';
import { MoreGameIcon } from '../../../services/otherGames/MoreGameIcon';
import { ITEM_TYPE } from '../../../tables/items';
import { CurrencyBar2 } from '../../../ui/widgets/CurrencyBar2';
import { UITip } from '../../../ui/widgets/UITip';
import { hasPartLottery, offerPartLottery, openPartLottery } from '../../lottery/offers';
import { buyPart } from '../../parts/buyPart';
import { partsOfSuit, typeOf } from '../../parts/outfits';
import { freePartAd } from '../../parts/partAds';
import { type Framing, Showcase } from '../../showcase/Showcase';
import { slideUp } from '../../showcase/slideUp';
import { mgrSuit } from '../mgrSuit';
import { leaveForPart } from './leaveForPart';
import { SuitDetailView } from './SuitDetailView';
import { shownFirst } from './shownParts';
import { vSuitDetailPartItem } from './vSuitDetailPartItem';

/** What the camera shows for the `cameraIdx` of a part's type. */
const FRAMINGS: readonly Framing[] = [
  { fov: 30, distance: 1.8, offset: [0.12, 1.35, 0] },
  { fov: 30, distance: 3.05, offset: [0.18, 1.2, 0] },
  { fov: 30, distance: 6, offset: [0.35, 0.65, 0] },
];
const WHOLE_DOLL = FRAMINGS[2]!;

/** The place of this page in `jump_icon_switch`. */
const ICON_SLOT = 3;
/** The dress that the tutorial speaks of. */
const GUIDED_PART: PartId = '12015';

/**
 * A suit, or any outfit, on a doll that the player can turn. The camera glides to each part that the player selects.
 */
export class PanelSuitDetail extends SuitDetailView {
  /**
   * Null for an outfit that is no suit; the page then has no reward to claim and cannot be turned.
   */
  private suitId: SuitId | null = null;
  private parts: readonly PartId[] = [];
  /**
   * Empty while nothing is selected, which fill uses to force a fresh selection.
   */
  private selectedPartId: PartId = '';

  private showcase!: Showcase;
  private awardTip!: UITip;

  override addPreloadRes(loader: ResLoader) {
    // Settled here, before buildUi, because the showcase needs the parts to know what to load.
    const { suitId, parts } = shownFirst(this.context);
    this.suitId = suitId;
    this.parts = parts;
    Showcase.addPreloadRes(loader, this.parts);
  }

  override buildUi() {
    const { mgrGuide } = registry;
    if (!mgrGuide.isAllGuideFinished()) mgrGuide.dispatchGuide('ENTER_SUIT_DETAIL');
    mgrGuide.registerGuideNode('PanelSuitDetail.buttonGo', this.buttonGo.node, true);
    this.showHead();
    if (!_G.isGuiding) offerPartLottery();

    this.showcase = this.own(new Showcase(this, { outfit: this.parts, touchNode: this.touchNode }));
    this.showcase.frame(WHOLE_DOLL);
    this.showcase.actWithMirror();
    // fill comes after the showcase, the reward tip from showHead and the list's callbacks,
    // because it uses all three.
    this.prepareList();
    this.fill();
    slideUp(this.bottomNode);

    this.registerMsg({
      ITEM_CHANGE: ({ itemDb }) => {
        // Owning a part changes its button and the suit's progress. The refill also moves the
        // selection back to the part that partToChoose picks.
        if (itemDb.type === ITEM_TYPE.wear) this.fill();
      },
      SUIT_UPDATE: () => this.fill(),
      OPEN_ROLE_DETAIL_FROM_SUITDETAIL: () => this.close(),
    });
  }
  /** What stands above and beside the doll. */
  private showHead() {
    const { suitIds } = this.context;
    // Without a list of suits the arrows go through all suits of the type. PanelSuitType passes a
    // list of one, so no arrows show then.
    const hasNeighbours = !suitIds || suitIds.length > 1;
    this.buttonPre1.node.visible = hasNeighbours;
    this.buttonNext1.node.visible = hasNeighbours;
    this.buttonSuitLottery.node.visible = !!db.cop.b_show_suit_lottery_btn && hasPartLottery();
    this.own(MoreGameIcon.addTo(this.gameIcon, ICON_SLOT));
    this.own(new CurrencyBar2(true)).setParent(this.spriteBar);
    this.awardTip = this.own(new UITip(this.buttonAward.node, () => this.hasAward()));
  }
  private prepareList() {
    const onTap = { fOnClickPartItem: (partId: PartId) => this.select(partId) };
    this.reuseScrollParts.onItemCreate = () => new vSuitDetailPartItem(onTap);
    // Reads the parts and the selection when a cell is drawn, so a change of either only needs the
    // list to be updated.
    this.reuseScrollParts.onItemChange = (cell, index) => {
      const partId = this.parts[index]!;
      cell.setHuDongPart(partId, partId === this.selectedPartId);
    };
  }
  /** Shows the suit or the outfit, and selects its dress. The list stays where it is, unless `firstPart` is given. */
  private fill(firstPart?: number) {
    if (this.suitId) this.showSuit(this.suitId);
    else this.hideSuit();
    this.awardTip.updateTip();
    this.reuseScrollParts.updateList(this.parts.length, firstPart);
    // Otherwise select would return early when the same part is chosen again, and a part just
    // bought would keep its old button.
    this.selectedPartId = '';
    const first = this.partToChoose();
    if (first) this.select(first);
  }
  private partToChoose(): PartId | undefined {
    // The tutorial's dress is chosen only if it is among the parts. Without any dress the first
    // part is taken, and an empty list selects nothing.
    if (_G.isGuiding && this.parts.includes(GUIDED_PART)) return GUIDED_PART;
    return this.parts.find((partId) => typeOf(partId) === PART_TYPE.dress) ?? this.parts[0];
  }

  private select(partId: PartId) {
    if (partId === this.selectedPartId) return;
    this.selectedPartId = partId;
    // A type without a row gives -1, which finds no framing, and the camera stays where it is.
    const framing = FRAMINGS[db.get_part_type_db(typeOf(partId))?.cameraIdx ?? -1];
    if (framing) this.showcase.frame(framing);
    this.showPart(partId);
    this.reuseScrollParts.updateItems();
  }

  on_click_buttonGo() {
    // The jumpType was set by showPart when the part was selected.
    leaveForPart(this.suitId, this.selectedPartId, this.jumpType, () => this.close());
  }
  on_click_buttonBuy() {
    // When the part arrives, the page fills itself again.
    buyPart(this.selectedPartId);
  }
  on_click_buttonAd() {
    freePartAd.play({ partId: this.selectedPartId });
  }

  private hasAward() {
    const { suitId } = this;
    return !!suitId && mgrSuit.hasAward(suitId);
  }
  on_click_buttonAward() {
    const { mgrAlert } = registry;
    const { suitId } = this;
    if (!suitId) return;
    if (!mgrSuit.hasSuit(suitId)) mgrAlert.alertText('集齐套装可以获得丰厚奖励~');
    else if (mgrSuit.isSuitAwarded(suitId)) mgrAlert.alertText('你已经领取过奖励了，去收集其它套装吧~');
    else mgrAlert.openPanelLoading('PanelSuitAward', suitId);
  }
  on_click_buttonSuitLottery() {
    openPartLottery();
  }

  on_click_buttonPre1() {
    this.turnPage(-1);
  }
  on_click_buttonNext1() {
    this.turnPage(1);
  }
  private turnPage(step: 1 | -1) {
    const { suitIds, suitType } = this.context;
    const cycle = suitIds ?? mgrSuit.getAllSuits(suitType);
    // An outfit has no suit id, so the search for an empty one finds nothing and the page stays.
    const index = cycle.indexOf(this.suitId ?? '');
    if (index < 0) return;
    // Wraps at both ends: in a cycle of 3, index 2 with step 1 gives 3 % 3 = 0, and index 0 with
    // step -1 gives -1, which at() reads as the last one.
    this.suitId = cycle.at((index + step) % cycle.length)!;
    this.parts = partsOfSuit(this.suitId);
    // The showcase was built with the first outfit, so it has to be given the new one. The 0 below
    // sends the list back to its start.
    this.showcase.dress(this.parts);
    this.fill(0);
  }

  override on_click_buttonClose() {
    // The list of suits opens at the suit it is given. For an outfit it gets undefined and chooses
    // its own start.
    registry.mgrAlert.openInstead(this, 'PanelSuitType', this.suitId ?? undefined);
  }
}
