/*
 * Puts the champion's outfit on a 3D stage, with comments flying past, a list of phrases, a list
 * of her parts and a gift button. `opened` records which list is open, and the buttons go through
 * `closeList`, so two lists are never open together. A tapped phrase comes back as a message,
 * closes its list and becomes the next comment. `update` watches whether a gift can be sent and
 * shows or hides the invitation.
 */
import { HuDongPartItem } from '../../../avatar/parts/HuDongPartItem';
import { Showcase } from '../../../avatar/showcase/Showcase';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { setRocking } from '../../../ui/effects/loops';
import { mgrAlert } from '../../mgrAlert';
import { type Board, getMaxScore } from '../boards';
import { BulletChatMaker } from './BulletChatMaker';
import { HuDongTextItem } from './HuDongTextItem';
import { mgrRankHuDong } from './mgrRankHuDong';
import { PinchZoom } from './PinchZoom';

/**
 * At 0.7 seconds apart, 1000 comments last for 700 seconds, and then no more come.
 */
const MOST_COMMENTS = 1000;
const FIELD_OF_VIEW = 60;
/** The list of phrases rises from behind the input bar. */
const PHRASES = { open: { scaleY: 1, y: -184 }, closed: { scaleY: 0.3, y: 40 } };

const NODES = {
  cc_btnClose: 'UIButton',
  cc_topNode: 'Sprite',
  cc_scoreLabel: 'Label',
  cc_giftTip2: 'Sprite',
  cc_inputOption: 'Sprite',
  cc_reuseScrollInput: listOf<HuDongTextItem>(),
  cc_buttonSee: 'UIButton',
  cc_buttonInput: 'UIButton',
  cc_inputArrow: 'Sprite',
  cc_buttonGift: 'UIButton',
  cc_awardTip: 'Sprite',
  cc_giftTip: 'Sprite',
  cc_partList: 'Sprite',
  cc_reuseScrollParts: listOf<HuDongPartItem>(),
} as const;

/** The champion on her stage. Comments fly past her, and the player can add one, look at the outfit, or send a gift. */
export class PanelRankHuDong extends withNodes(PanelBase3D<Board>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * One list of parts serves the preloading, the stage and the list on screen, so what is loaded
   * matches what is shown.
   */
  private readonly parts = registry.mgrPvp.rankParts;
  private readonly comments = this.own(new BulletChatMaker(MOST_COMMENTS));
  /** Which of the two lists is open. */
  private opened: 'phrases' | 'parts' | null = null;
  /** Whether the panel invites the player to send a gift. */
  private invites = false;

  override addPreloadRes(loader: ResLoader) {
    Showcase.addPreloadRes(loader, this.parts);
  }

  override buildUi() {
    this.scoreLabel.text = `${getMaxScore(this.context)}`;
    this.fillLists();
    // The lists and tips start in the pose that their closing animations end in, so the first
    // opening grows from there.
    Object.assign(this.inputOption, PHRASES.closed);
    this.reuseScrollInput.node.alpha = 0;
    for (const node of [this.partList, this.giftTip, this.giftTip2]) Object.assign(node, PROP.SCALE_ALPHA0);

    this.own(new Showcase(this, { outfit: this.parts, fieldOfView: fieldOfViewFor(FIELD_OF_VIEW) }));
    this.own(new PinchZoom(this.camera));

    this.topNode.addChild(this.comments.root);
    this.comments.start();
    this.registerMsg({ UI_CLICK_BULLET_CHAT: (text) => this.sendPhrase(text) });
  }
  private fillLists() {
    const phrases = db.game_cnf.bullet_chat_texts;
    this.reuseScrollInput.onItemCreate = () => new HuDongTextItem();
    // The list gets exactly as many entries as there are phrases, so the index has a phrase. The
    // parts below work the same way.
    this.reuseScrollInput.onItemChange = (item, index) => item.setData(phrases[index]!);
    this.reuseScrollInput.updateList(phrases.length);
    this.reuseScrollParts.onItemCreate = () => new HuDongPartItem();
    this.reuseScrollParts.onItemChange = (item, index) => item.setHuDongPart(this.parts[index]!);
    this.reuseScrollParts.updateList(this.parts.length);
  }

  // The two lists.

  private openPhrases() {
    this.opened = 'phrases';
    this.inputArrow.scaleY = -1;
    this.inputOption.visible = true;
    tween(this.inputOption, true).to(0.3, PHRASES.open, OPTION.SINE_IN).start();
    // The words fade in shortly after the frame starts to rise. Closing runs the other way round:
    // the words go first, and the frame is hidden once it is down.
    tween(this.reuseScrollInput.node, true).delay(0.1).to(0.2, PROP.ALPHA1).start();
  }
  private closePhrases() {
    this.opened = null;
    this.inputArrow.scaleY = 1;
    tween(this.reuseScrollInput.node, true).to(0.2, PROP.ALPHA0).start();
    tween(this.inputOption, true).delay(0.1).to(0.3, PHRASES.closed, OPTION.SINE_OUT).hide().start();
  }
  private openParts() {
    this.opened = 'parts';
    popIn(this.partList);
  }
  private closeParts() {
    this.opened = null;
    popOut(this.partList);
  }
  /** Closes the open list, and returns which one it was. */
  private closeList() {
    // Read before closing, because both close methods reset `opened` at once, without waiting for
    // their animation.
    const { opened } = this;
    if (opened === 'phrases') this.closePhrases();
    if (opened === 'parts') this.closeParts();
    return opened;
  }
  on_click_buttonSee() {
    // With the parts open, a tap just closes them. With the phrases open, `closeList` returns
    // 'phrases', so they close and the parts open.
    if (this.closeList() !== 'parts') this.openParts();
  }
  on_click_buttonInput() {
    if (this.closeList() !== 'phrases') this.openPhrases();
  }
  private sendPhrase(text: string) {
    // On a second tap the list is already closing.
    if (this.opened !== 'phrases') return;
    this.closePhrases();
    // The phrase waits for the next comment that is due, and a newer phrase replaces one still
    // waiting.
    this.comments.setNext(text);
  }

  // The gift.

  override update() {
    const { canSendGift } = mgrRankHuDong;
    // Goes on just when the answer has changed. Otherwise the animations below would start anew
    // with every update.
    if (canSendGift === this.invites) return;
    this.invites = canSendGift;
    this.awardTip.visible = canSendGift;
    setRocking(this.buttonGift.node, canSendGift);
    for (const tip of [this.giftTip, this.giftTip2]) {
      if (canSendGift) popIn(tip);
      else popOut(tip);
    }
  }
  on_click_buttonGift() {
    // The open list closes even if the round is over and the player gets just the message.
    this.closeList();
    if (!mgrRankHuDong.canSendGift) return mgrAlert.alertText('本轮活动已结束，下次再来吧');
    mgrAlert.openPanelLoading('PanelEgg');
    // `invites` stays true, so `update` doesn't bring this tip back until gifts have been closed
    // and opened again. The other tip stays.
    popOut(this.giftTip2);
  }

  on_click_btnClose() {
    this.close();
  }
}

function popIn(node: Sprite) {
  // `popOut` hides the node at its end, so it must be made visible before it can grow again.
  node.visible = true;
  tween(node, true).to(0.3, PROP.SCALE_ALPHA1, OPTION.BACK_OUT).start();
}
function popOut(node: Sprite) {
  tween(node, true).to(0.3, PROP.SCALE_ALPHA0, OPTION.BACK_IN).hide().start();
}
