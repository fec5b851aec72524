import { mgrRes } from '../../../../core/load/mgrRes';
import { tween } from '../../../../core/motion/tween';
import { Mathf } from '../../../../core/tools/Mathf';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { GConfig } from '../../../../sdk/GConfig';
import type { FieldsOf } from '../../../../ui/base/withNodes';
import { fadeBack } from '../../../../ui/effects/entrances';
import { MAKING_SECONDS } from '../saved';
import { hideAtOnce } from './motions';

/** After a great tap, the next one comes after this many taps, drawn between `from` and `to`. It saves `seconds`. */
const GREAT_TAP = { from: 5, to: 10, seconds: 10 };
/** Statistics event: a great tap was praised. */
const PRAISED = 27052;

export const MAKING_NODES = {
  cc_nodeMaking: 'Sprite',
  cc_nodeProgress: 'Sprite',
  cc_barMaskMaking: 'UIBarMask',
  cc_labelMakingTime: 'Label',
  cc_layoutBtnTime: 'UIHVLayout',
  cc_buttonFinishAd: 'UIButton',
  cc_labelReduceCount: 'Label',
  cc_nodeMakeSure: 'Sprite',
} as const;

/** The controls while a baby is being made: the time that is left, and the buttons that shorten it. */
export class MakingBox {
  /** How many taps there were since the last great one. */
  private clickCount = 0;
  private readonly reduceCountY: number;

  constructor(private readonly nodes: FieldsOf<typeof MAKING_NODES>) {
    this.reduceCountY = nodes.labelReduceCount.y;
    nodes.nodeMaking.visible = false;
    // The first great tap shows it for half a second only.
    mgrRes.loadBmfontWithText(GConfig.bmf_tips2);
  }

  /** If an online parameter turns waiting off, the box leads to the baby at once. */
  open(hasAd: boolean) {
    const { nodeMaking, nodeMakeSure, nodeProgress, layoutBtnTime, labelReduceCount, buttonFinishAd } = this.nodes;
    const isWaitingOff = db.cop.b_free_make_baby_result === 1;
    nodeMakeSure.visible = isWaitingOff;
    nodeProgress.visible = !isWaitingOff;
    layoutBtnTime.node.visible = !isWaitingOff;
    labelReduceCount.visible = false;
    buttonFinishAd.node.visible = hasAd;
    fadeBack(nodeMaking);
  }
  close() {
    hideAtOnce(this.nodes.nodeMaking);
  }
  showTime(seconds: number) {
    this.nodes.labelMakingTime.text = `${Math.ceil(seconds)}秒`;
    this.nodes.barMaskMaking.progress = seconds / MAKING_SECONDS;
  }

  /** Returns how many seconds this tap saves. */
  tap(): number {
    this.clickCount += 1;
    const isGreat = this.clickCount >= Mathf.random(GREAT_TAP.from, GREAT_TAP.to);
    if (!isGreat) {
      this.showSaving('-1m', GConfig.bmf_tips1);
      return 1;
    }
    this.clickCount = 0;
    this.showSaving(`b-${GREAT_TAP.seconds}m`, GConfig.bmf_tips2);
    if (Mathf.randomEnable(db.cop.make_baby_reduce_time_tip_ratio)) {
      GameStatistics.statisCommonEvent(PRAISED);
      mgrAlert.alertText('恭喜你触发暴击，减少了10秒时间~');
    }
    return GREAT_TAP.seconds;
  }
  /** Shows the saved seconds, which rise from the button and fade. */
  private showSaving(text: string, font: string) {
    const label = this.nodes.labelReduceCount;
    Object.assign(label, { text, font, visible: true, alpha: 1, y: this.reduceCountY });
    tween(label, true)
      .to(0.5, { y: this.reduceCountY - 50, alpha: 0 })
      .start();
  }
}
