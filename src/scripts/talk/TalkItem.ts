import type { RoleId } from '../../contracts/rows';
import { clearTween } from '../../core/motion/tween';
import { mgrSound } from '../../core/sound/mgrSound';
import type { Image, Label } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { playFadein } from '../../ui/effects/entrances';
import { mgrTalk } from './mgrTalk';

/** How much larger a bubble is than its text. */
const EDGES = { width: 60, height: 40 };
const ROW_HEIGHT = 30;
/** The label fills the bubble but for this height, and its text is in the middle. */
const LABEL_MARGIN = 14;

const NEW_LINE = 'fx_message';
/** The "read" mark appears this many seconds after the time needed to read the line. */
const READ_PAUSE = 0.1;

const NODES = {
  cc_leftPnl: 'Sprite',
  cc_leftBg: 'Image',
  cc_leftText: 'Label',
  cc_leftHead: 'Sprite',
  cc_rightPnl: 'Sprite',
  cc_rightBg: 'Image',
  cc_rightText: 'Label',
  cc_rightHead: 'Sprite',
  /** The mark that says that the other person has read the line. */
  cc_readed: 'Label',
} as const;

/** A line of a talk: a bubble with the speaker's head, on the speaker's side. */
export class TalkItem extends withNodes(ViewBase<void>, NODES) {
  /** Shows a line. A new one fades in, after a delay if others come before it. */
  setData(isLeft: boolean, roleId: RoleId, text: string, isNew: boolean, delay: number) {
    this.callIfLoaded(() => {
      this.leftPnl.visible = isLeft;
      this.rightPnl.visible = !isLeft;
      const [bubble, label, picture] = isLeft
        ? [this.leftBg, this.leftText, this.leftHead]
        : [this.rightBg, this.rightText, this.rightHead];
      fillBubble(bubble, label, text);
      this.rightText.align = isShort(this.rightText) ? 'right' : 'left';
      const head = mgrTalk.getSpeaker(roleId)?.head;
      picture.visible = !!head;
      if (head) picture.loadImage(head);

      this.unschedule(this.showReadMark);
      this.unschedule(this.announce);
      this.readed.visible = !isLeft && !isNew;
      clearTween(this.resNode);
      this.resNode.alpha = 1;
      if (!isNew) return;
      if (!isLeft) this.scheduleOnce(delay + mgrTalk.getTextShowTime(text) + READ_PAUSE, this.showReadMark);
      this.scheduleOnce(delay, this.announce);
      playFadein(this.resNode, delay);
    });
  }
  private announce() {
    mgrSound.playSound(NEW_LINE);
  }
  private showReadMark() {
    this.readed.visible = true;
  }
}

/** The width of a label's text in one line, as if every character were square. */
const lengthOf = ({ text, fontSize }: Label) => text.length * fontSize;
const isShort = (label: Label) => lengthOf(label) <= label.width;

function fillBubble(bubble: Image, label: Label, text: string) {
  label.text = text;
  bubble.width = Math.min(lengthOf(label), label.width) + EDGES.width;
  bubble.height = Math.ceil(lengthOf(label) / label.width) * ROW_HEIGHT + EDGES.height;
  label.height = bubble.height - LABEL_MARGIN;
}
