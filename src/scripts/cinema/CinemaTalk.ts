/*
 * Puts a story line either into a box that types it out or into a bubble that pops up. `start`
 * begins the line and returns its typing time, `finish` jumps to its final state, and `hide` hides
 * both displays. For the bubble, `finish` relies on `start` having set the text.
 */
import { OPTION, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';
import type { ClipData } from './clips';
import { ORDER_TALK_BOX, TALK_STYLE } from './constants';
import { vCinemaTalkBox } from './vCinemaTalkBox';
import { vCinemaTalkDialog } from './vCinemaTalkDialog';

type Line = ClipData<'talk'>;

const POP_SECONDS = 0.3;
const TINY = 0.0001;

/**
 * A flipped bubble is mirrored by a negative horizontal scale.
 */
const sizeOfBubble = ({ bFlipDialog }: Line) => ({ scaleX: bFlipDialog ? -1 : 1, scaleY: 1 });

/** Shows the lines of a story, in the talk box or in the speech bubble. */
export class CinemaTalk {
  private readonly box = new vCinemaTalkBox();
  private readonly bubble = new vCinemaTalkDialog();

  constructor(boxLayer: Sprite, bubbleLayer: Sprite) {
    this.box.setParent(boxLayer);
    this.box.setZorder(ORDER_TALK_BOX);
    this.bubble.setParent(bubbleLayer);
    this.bubble.setZorder(ORDER_TALK_BOX);
    this.hide();
  }

  /** Returns how many seconds the line takes. */
  start(line: Line): number {
    if (line.style !== TALK_STYLE.box) {
      this.popBubble(line);
      // The 0.3 seconds of the pop are not part of the returned time.
      return 0;
    }
    // A text 600 wide at speed 300 takes 2 seconds. A speed of 0 in the script has already become
    // the default.
    const seconds = this.fillBox(line) / line.speed;
    this.box.playTyping(seconds);
    return seconds;
  }
  /** Shows the complete line. */
  finish(line: Line) {
    if (line.style === TALK_STYLE.box) {
      this.fillBox(line);
      this.finishTyping();
    } else {
      const { scaleX, scaleY } = sizeOfBubble(line);
      this.bubble.clearTween();
      this.bubble.setScale(scaleX, scaleY);
    }
  }
  finishTyping() {
    this.box.showAllContentInstant();
  }
  hide() {
    this.box.hide();
    this.bubble.hide();
  }

  /** Returns the width of the text. */
  private fillBox({ name, content, nameBoxPos }: Line): number {
    this.box.show();
    this.box.setNameBox(name, nameBoxPos);
    return this.box.setRichString(content);
  }
  private popBubble(line: Line) {
    const { bubble } = this;
    bubble.show();
    bubble.setRichString(line.content);
    // Ends the pop of the previous line, which would otherwise go on changing the scale set next.
    bubble.clearTween();
    bubble.setScale(TINY);
    bubble.flipText(line.bFlipDialog);
    bubble.runTween(tween<Sprite>().to(POP_SECONDS, sizeOfBubble(line), OPTION.BACK_OUT));
    if (line.nameBoxPos) bubble.setPosition(line.nameBoxPos);
  }

  dispose() {
    this.box.dispose();
    this.bubble.dispose();
  }
}
