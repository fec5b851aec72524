import type { SuitId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { clearTween, scaleTo } from '../../../core/motion/tween';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { Image } from '../../../platform';
import { playTipRot } from '../../../ui/effects/loops';
import { addClickEvent } from '../../../ui/helper/taps';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';
import { mgrPart } from '../../parts/mgrPart';
import { mgrSuit } from '../mgrSuit';

const SIZE = { width: 174, height: 249 };
/** The figure stands this far above the row, so that the caption leaves her shoes free. */
const CAPTION_HEIGHT = 30;
const FIGURE_SCALE = (SIZE.height - CAPTION_HEIGHT) / SIZE.height;
/** How far the caption hangs below the row, and where its text and the red dot stand. */
const CAPTION_DROP = 2;
const COUNT = { x: 30, y: 4, fontSize: 18, color: '#ff8003', strokeColor: '#ffffff' };
const DOT = { x: 110, y: 224 };
/** Statistics event: a suit is chosen in the album. */
const CHOSEN = 7053;

/** A suit on a page of the album. Its bottom edge stands on the row's line. */
export class SuitItem extends Image {
  private suitId: SuitId = '';
  private readonly figure = new Image();
  private readonly count = new SimpleRichText('', COUNT);
  private readonly dot = new Image();

  /** `leave` closes the album while the curtain hides the screen. */
  constructor(private readonly leave: Done) {
    super();
    Object.assign(this, SIZE, { anchorX: 0.5, anchorY: 1 });
    Object.assign(this.addChild(this.figure), SIZE, { x: SIZE.width / 2, anchorX: 0.5 }, scaleTo(FIGURE_SCALE));
    const caption = this.addChild(new Image());
    caption.skin = 'res/ui/pnl_suit/text_bg.png';
    Object.assign(caption, { anchorX: 0.5, anchorY: 1, x: SIZE.width / 2, y: SIZE.height + CAPTION_DROP });
    caption.addChild(this.count);
    this.dot.skin = 'res/ui/btns/tip.png';
    Object.assign(this.dot, DOT);
    this.addChild(this.dot);
    addClickEvent(this, () => this.choose());
  }

  setSuitId(suitId: SuitId) {
    this.suitId = suitId;
    this.figure.skin = db.get_suit_db(suitId)?.icon ?? '';
    this.refresh();
  }
  refresh() {
    const [owned, all] = mgrSuit.getSuitTypeTitle(this.suitId);
    this.count.text = `<>${owned}/</><color:#00b415>${all}</>`;
    this.dot.visible = mgrSuit.hasAward(this.suitId);
    if (this.dot.visible) playTipRot(this.dot);
    else clearTween(this.dot);
  }

  private choose() {
    GameStatistics.statisCommonEvent(CHOSEN);
    const event = db.get_suit_db(this.suitId)?.fromSuitStatistics;
    if (event) GameStatistics.statisCommonEvent(event);
    mgrPart.openPanelSuitDetal(this.suitId, this.leave);
  }
}
