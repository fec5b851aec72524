/*
 * Fills one row of a customer list and passes a tap on its ad button to the callback in the
 * context. The tap sends the stage id of the latest refresh, so a row that is filled again reports
 * the customer it shows now.
 */
import type { ManicureShopStageRow } from '../../../../tables/manicure';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { INK } from '../../../../ui/widgets/inks';
import { mgrManicure } from '../mgrManicure';

interface BookItemContext {
  /** Runs with the customer whom the player wants to call. */
  readonly fOnClickAdv: (stageId: number) => void;
}
/**
 * Each entry is copied onto the label as a whole, so its keys must be names of label properties.
 */
const STATE = {
  waiting: { text: '等待美甲', color: INK.bright },
  away: { text: '未光顾', color: INK.soft },
} as const;

const NODES = {
  cc_imageIcon: 'Sprite',
  cc_labelStageName: 'Label',
  cc_labelState: 'Label',
  cc_buttonAdv: 'UIButton',
} as const;

/** A customer in the book, who may be waiting in the shop already. */
export class ManicureShopBookItem extends withNodes(ViewBase<BookItemContext>, NODES) {
  private stageId!: number;

  /**
   * The waiting state is read anew on each refresh. A waiting customer has no ad button, even if
   * `hasAds` is true.
   */
  refreshItem({ stageId, iconUrl, name }: Readonly<ManicureShopStageRow>, hasAds: boolean) {
    this.callIfLoaded(() => {
      this.stageId = stageId;
      this.imageIcon.loadImage(iconUrl);
      this.labelStageName.text = name;
      const isWaiting = Object.values(mgrManicure.getShopStageIds()).includes(stageId);
      Object.assign(this.labelState, isWaiting ? STATE.waiting : STATE.away);
      this.buttonAdv.node.visible = !isWaiting && hasAds;
    });
  }
  on_click_buttonAdv() {
    this.context.fOnClickAdv(this.stageId);
  }
}
