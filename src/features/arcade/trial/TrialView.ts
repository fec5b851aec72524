/*
 * Holds the named nodes of the trial panel and the motions that bring a turn on and off the
 * screen. It is abstract and makes no game decisions: a subclass passes in the texts, counts and
 * boxes. A turn enters through fadeIn, which first puts everything at its waiting place, and
 * leaves through fadeOut. Both hand their callback to the tween of the tips, so that tween decides
 * when the next step may start.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { OPTION, tween } from '../../../core/motion/tween';
import type { Sprite } from '../../../platform';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { growIn, playMoveIn, shrinkOut } from '../../../ui/effects/entrances';
import { showUpTo } from '../../../ui/helper/showUpTo';

/**
 * A key is read without its prefix: cc_nodeBubble becomes this.nodeBubble. A numbered entry stands
 * for one node per number, so cc_heart gives heart1, heart2 and heart3.
 */
const NODES = {
  cc_nodeBubble: 'Sprite',
  cc_labelQuestion: 'Label',
  ...numbered('cc_heart', [1, 2, 3], 'Sprite'),
  cc_nodeLevel: 'Sprite',
  cc_imageLevel: 'Sprite',
  cc_labelLevel: 'Label',

  ...numbered('cc_nodeInfo', [1, 2], 'Sprite'),
  ...numbered('cc_buttonInfo', [1, 2], 'UIButton'),
  ...numbered('cc_spriteIcon', [1, 2], 'Sprite'),
  ...numbered('cc_labelName', [1, 2], 'Label'),
  ...numbered('cc_nodeText', [1, 2], 'Sprite'),
  ...numbered('cc_nodeAd', [1, 2], 'Sprite'),
  ...numbered('cc_labelSource', [1, 2], 'Label'),
  cc_nodeTips: 'Sprite',
  cc_buttonTipsAd: 'UIButton',

  cc_nodePartReward: 'Sprite',
  cc_spritePartReward: 'Sprite',
  cc_layoutPartReward: 'Sprite',
  cc_buttonGiveUp: 'UIButton',
  cc_buttonPartRewardAd: 'UIButton',
  cc_nodeLevelChange: 'Sprite',
  cc_nodeLevelUp: 'Sprite',
  cc_nodeLevelDown: 'Sprite',
  cc_buttonContinue: 'UIButton',
  cc_nodeStageSuc: 'Sprite',
  cc_buttonStageReward: 'UIButton',
  cc_nodeStageFail: 'Sprite',
  cc_buttonFinish: 'UIButton',
  cc_buttonContinueAd: 'UIButton',

  cc_nodeHead: 'Sprite',
  cc_labelHead: 'Label',
  cc_barMaskHead: 'UIBarMask',
  cc_labelProgressHead: 'Label',
} as const;

const SECONDS = 0.3;
/** Where cards and tips stand, and where they wait outside the screen. */
const CARD = { home: 170, away: 570 };
/**
 * Cards use their values as x, negated for the left one: it rests at -170 and waits at -570. Tips
 * use theirs as y, with the sign as written.
 */
const TIPS = { home: -235, away: 100 };

/** The nodes of the trial, and how they come and go. */
export abstract class TrialView extends withNodes(
  PanelBase3D<PanelContexts['PanelSelectPartGameStage'] | undefined>,
  NODES,
) {
  /** The two cards, the left one first. */
  protected get cards() {
    return [this.cardAt(1), this.cardAt(2)] as const;
  }
  /**
   * The type 1 | 2 lets the compiler check the built names, such as spriteIcon2, against NODES.
   */
  private cardAt(place: 1 | 2) {
    return {
      icon: this[`spriteIcon${place}`],
      name: this[`labelName${place}`],
      plain: this[`nodeText${place}`],
      ad: this[`nodeAd${place}`],
      source: this[`labelSource${place}`],
    };
  }
  /**
   * A new box must be added here too, or popUp would leave it open behind the next one.
   */
  private get boxes() {
    return [this.nodePartReward, this.nodeLevelChange, this.nodeStageSuc, this.nodeStageFail];
  }

  protected hideBoxes() {
    for (const box of this.boxes) box.visible = false;
  }
  /** Only one box shows at a time. */
  protected popUp(box: Sprite) {
    // This hides the requested box as well, so growIn has to come second.
    this.hideBoxes();
    growIn(box);
  }
  protected say(words: string) {
    this.labelQuestion.text = words;
    growIn(this.nodeBubble);
  }
  /** Moves the cards outside at once. */
  protected clearTurn() {
    this.nodeInfo1.x = -CARD.away;
    this.nodeInfo2.x = CARD.away;
    this.nodeTips.y = TIPS.away;
  }

  protected fadeIn(done: Done) {
    this.clearTurn();
    growIn(this.nodeBubble);
    playMoveIn(this.nodeInfo1, -CARD.home);
    playMoveIn(this.nodeInfo2, CARD.home);
    // The tips wait 0.3 seconds and then move for 0.3, so done is called about 0.6 seconds after
    // the start.
    this.moveTips(SECONDS, TIPS.home, OPTION.BACK_OUT, done);
  }
  protected fadeOut(done: Done) {
    this.shrinkBubble();
    tween(this.nodeInfo1, true).to(SECONDS, { x: -CARD.away }, OPTION.BACK_IN).start();
    tween(this.nodeInfo2, true).to(SECONDS, { x: CARD.away }, OPTION.BACK_IN).start();
    // With no delay the tips leave together with the cards, and done follows after 0.3 seconds.
    this.moveTips(0, TIPS.away, OPTION.BACK_IN, done);
  }
  private moveTips(delay: number, y: number, option: object, done: Done) {
    tween(this.nodeTips, true).delay(delay).to(SECONDS, { y }, option).call(done).start();
  }
  protected shrinkBubble(done?: Done) {
    shrinkOut(this.nodeBubble, SECONDS, done);
  }

  protected showHearts(count: number) {
    showUpTo([this.heart1, this.heart2, this.heart3], count);
  }
  protected showLevel(icon: string, name: string) {
    this.imageLevel.loadImage(icon);
    this.labelLevel.text = name;
  }
  protected changeLevel(icon: string, name: string) {
    // Icon and name are swapped in the callback, while the node is shrunk, so the old level stays
    // readable until then.
    shrinkOut(this.nodeLevel, SECONDS, () => {
      this.showLevel(icon, name);
      growIn(this.nodeLevel);
    });
  }
}
