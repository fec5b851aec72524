import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { BABY_PART_TYPE, type BabyPartId, type BabyPartTypeId } from '../../../../tables/make-baby';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { mgrMakeBaby } from '../mgrMakeBaby';
import { LARGE, MakeBabyBabyItem } from './MakeBabyBabyItem';
import { MakeBabyPartItem } from './MakeBabyPartItem';
import { MakeBabyPartTypeItem } from './MakeBabyPartTypeItem';
import { isPartLocked, lineUp } from './wishes';

const AD = 'make_baby_unlock_part';
/** Statistics event: an ad has unlocked an ornament. */
const PART_WON = 27061;
const SHARE_SLOT = 36;
const FACE_SECONDS = 1;

const NODES = {
  cc_nodeBaby: 'Sprite',
  cc_nodeBtns: 'Sprite',
  cc_buttonLast: 'UIButton',
  cc_buttonNext: 'UIButton',
  cc_listType: listOf<MakeBabyPartTypeItem>(),
  cc_listPart: listOf<MakeBabyPartItem>(),
} as const;

/** The player puts ornaments on the babies' heads. */
export class PanelMakeBabyChangePart extends withNodes(PanelBase<PanelContexts['PanelMakeBabyChangePart']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly ad = this.own(new AskedAd(AD, (partId) => this.onPartWon(partId)));
  private readonly types = Object.values(db.get_make_baby_part_type_db_map());
  /** The babies in the order in which they are shown, and the index of the current one in that list. */
  private allIdx: number[] = [];
  private curIndex = -1;
  private bAdv = false;
  private babyItem!: MakeBabyBabyItem;
  private selectedType: BabyPartTypeId = '';
  private selectedPart: BabyPartId | null = null;
  private partArr: BabyPartId[] = [];

  override buildUi() {
    mgrVideoRecorder.startRecordGameVideo();
    this.bAdv = mgrAdv.checkActive(AD);
    this.allIdx = lineUp(this.context.curIdx, this.context.wantPartData);
    this.prepareLists();
    this.onClickType(BABY_PART_TYPE.TOU_SHI);
    this.createBaby(0);
    this.nodeBtns.visible = this.allIdx.length > 1;
  }
  private prepareLists() {
    this.listType.onItemCreate = () => new MakeBabyPartTypeItem({ fOnClickType: (type) => this.onClickType(type) });
    this.listType.onItemChange = (item, index) => {
      const type = this.types[index]!;
      item.setData(type, type.id === this.selectedType);
    };
    this.listPart.onItemCreate = () =>
      new MakeBabyPartItem({ fOnClickPart: (partId, isAd) => this.onClickPart(partId, isAd) });
    this.listPart.onItemChange = (item, index) => item.setData(this.partArr[index]!, this.bAdv);
    this.registerMsg({ ADV_SHOW_SUC: () => this.listPart.updateItems() });
  }

  private createBaby(index: number) {
    const idx = this.allIdx[index]!;
    this.curIndex = index;
    this.babyItem?.dispose();
    this.babyItem = this.own(new MakeBabyBabyItem({ idx }));
    this.babyItem.setParent(this.nodeBaby);
    this.babyItem.setScale(LARGE);
    const wish = this.context.wantPartData[idx];
    if (wish) this.babyItem.showWantPart(wish);
    this.selectedPart = mgrMakeBaby.getBabyDatas()[idx]!.parts?.[BABY_PART_TYPE.TOU_SHI] ?? null;
  }
  private turnTo(step: 1 | -1) {
    const { length } = this.allIdx;
    this.createBaby((this.curIndex + step + length) % length);
  }
  on_click_buttonLast() {
    this.turnTo(-1);
  }
  on_click_buttonNext() {
    this.turnTo(1);
  }

  private onClickType(type: BabyPartTypeId) {
    if (type === this.selectedType) return;
    this.selectedType = type;
    this.listType.updateList(this.types.length);
    const parts = Object.values(db.get_make_baby_part_db_map());
    this.partArr = parts.filter((row) => row.type === type).map(({ id }) => id);
    this.listPart.updateList(this.partArr.length, 0);
    if (this.bAdv && this.partArr.some(isPartLocked)) mgrAdv.statisVideoShow(AD);
  }
  private onClickPart(partId: BabyPartId, isAd: boolean) {
    if (isAd) return this.ad.play(partId);
    const { babyItem } = this;
    this.selectedPart = partId === this.selectedPart ? null : partId;
    babyItem.setPart(this.selectedType, this.selectedPart);
    if (!babyItem.curWantPartId || !this.selectedPart) return;
    babyItem.showFace(this.selectedPart === babyItem.curWantPartId);
    this.scheduleOnce(FACE_SECONDS, this.calmDown);
  }
  private calmDown() {
    this.babyItem.hideFace();
  }
  private onPartWon(partId: BabyPartId) {
    GameStatistics.statisCommonEvent(PART_WON, Number(partId));
    mgrMakeBaby.setPartAdvGet(partId);
    mgrAlert.alertText(`恭喜你解锁了【${db.get_make_baby_part_db(partId)?.name}】`);
  }

  override on_click_buttonClose() {
    this.closeWith(() =>
      mgrAlert.tryOpenShare(mgrMakeBaby, SHARE_SLOT, '快叫小伙伴一起来给你的玩偶装扮吧！', '快给玩偶装扮吧！'),
    );
  }
}
