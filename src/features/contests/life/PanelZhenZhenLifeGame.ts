/*
 * Runs one life as a chain of six rounds: drop lets two choices fall, catch scores the one on the
 * girl's side, the tree and the bar grow, and onGrown starts the next drop or finishes. A round
 * takes 3 seconds of falling and 1 of growing. The points gather in scoreData and go to endLife at
 * the sixth catch, which saves the card. The panel then opens that card and closes itself when the
 * card is done.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { SoundId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { TAP_DISTANCE } from '../../../core/TAP_DISTANCE';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import type { ValueOf } from '../../../tables/types';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { MoveHint, toBothSides } from '../../../ui/effects/MoveHint';
import { followPointer } from '../../../ui/helper/followPointer';
import { middleOf } from '../../../ui/helper/places';
import { Spine } from '../../../ui/spine/Spine';
import { type Choice, DROPS, drawChoices, endLife, GIRL, openLifeCard } from './lifeStory';

/** The girl's place in the node that is dragged. */
const GIRL_PLACE = { x: 100, y: 350 };
/** The choices fall from this height to 0. */
const TOP = -800;
const FALL = 3;
/** How many seconds the bar and the tree take to grow. */
const GROW = 1;
/** How many seconds the player has to look at the grown tree. */
const ADMIRE = 2;

const CAUGHT_SOUNDS: readonly SoundId[] = ['xtzz_2', 'xtzz_1'];
const CAUGHT_EFFECTS = { choice: 'eff_ui_star_xiaosan', girl: 'eff_ui_wawa_sj' } as const;

const NODES = {
  cc_nodeLeftItem: 'Sprite',
  cc_nodeRightItem: 'Sprite',
  cc_spriteLeftItem: 'Sprite',
  cc_spriteRightItem: 'Sprite',
  cc_nodeRole: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_spriteTreeSmall: 'Sprite',
  cc_spriteTreeBig: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/**
 * Two choices fall, six times, and the girl catches the one that falls on her. Together they decide how she will live.
 */
export class PanelZhenZhenLifeGame extends withNodes(
  PanelBase<PanelContexts['PanelZhenZhenLifeGame'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private dropCount = 0;
  /**
   * Points by category, as endLife expects them. A category gets its key with the first choice
   * caught for it.
   */
  private readonly scoreData: Record<string, number> = {};
  private leftData!: Choice;
  private rightData!: Choice;
  private hint!: MoveHint;

  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(GIRL);
    loader.addParticleId(...Object.values(CAUGHT_EFFECTS));
    for (const { iconUrl } of Object.values(db.get_zhenzhen_life_item_db_map())) loader.addImage(iconUrl);
  }
  override buildUi() {
    // Tells the opener that the game has begun, which is when the entry screen takes off a play.
    this.context?.fOnBegin?.();
    const girl = this.takeFromPool(Spine, GIRL);
    girl.setParent(this.nodeRole);
    girl.setPosition(GIRL_PLACE.x, GIRL_PLACE.y);
    girl.play('idle');
    this.barMaskProgress.progress = 0;
    this.labelProgress.text = `0/${DROPS}`;
    this.followFinger();
    this.drop();
    this.own(mgrVideoRecorder.record());
  }

  /** The girl follows the finger, even when it moves away from her. */
  private followFinger() {
    const girl = this.nodeRole;
    let last = 0;
    this.hint = new MoveHint(this.resNode, () => toBothSides(middleOf(girl)));
    followPointer(girl, {
      press: ({ stageX }) => {
        last = stageX;
      },
      drag: ({ stageX }) => {
        // Half of the free width on each side of the middle. With a canvas of 750 and a girl 150
        // wide, x stays between -300 and 300.
        const room = (_G.canvasWidth - girl.width) / 2;
        girl.x = Mathf.clamp(girl.x + stageX - last, -room, room);
        // This follows the finger even while the girl is held at the edge, so she turns back as
        // soon as the finger does.
        last = stageX;
        if (Math.abs(girl.x) > TAP_DISTANCE) this.hint.destroy();
      },
    });
  }

  // The choices.

  private drop() {
    this.dropCount += 1;
    [this.leftData, this.rightData] = drawChoices(this.dropCount);
    this.spriteLeftItem.loadImage(this.leftData.iconUrl);
    this.spriteRightItem.loadImage(this.rightData.iconUrl);
    this.fall(this.nodeRightItem).start();
    // Both sides fall for the same time, but only the left one calls catch. If both did, each drop
    // would be scored twice.
    this.fall(this.nodeLeftItem)
      .call(() => this.catch())
      .start();
  }
  private fall(holder: Sprite) {
    // The same two nodes are used for each drop, so they go back to the top and become visible
    // again after catch has hidden them.
    Object.assign(holder, { y: TOP, visible: true });
    return tween(holder, true).to(FALL, { y: 0 });
  }
  private catch() {
    // Only the girl's side of the middle counts, not her distance from the choice. At exactly 0
    // she catches the left one, so no drop is missed.
    const isLeft = this.nodeRole.x <= 0;
    const { category, score } = isLeft ? this.leftData : this.rightData;
    this.scoreData[category] = (this.scoreData[category] ?? 0) + score;
    this.glitter(CAUGHT_EFFECTS.choice, isLeft ? this.nodeLeftItem : this.nodeRightItem);
    this.glitter(CAUGHT_EFFECTS.girl, this.nodeRole);
    for (const sound of CAUGHT_SOUNDS) mgrSound.playSound(sound);
    this.nodeLeftItem.visible = this.nodeRightItem.visible = false;
    if (this.dropCount === DROPS) {
      // The life is noted at the last catch, before the tree has finished growing. If the game is
      // cut short after this, openWaiting still finds the card on the entry screen. The close
      // button is hidden so that the player stays for the ending.
      this.buttonClose.node.visible = false;
      endLife(this.scoreData);
    }
    // After the third catch the share is 0.5: the bar is half full and the small tree grows to 1.5
    // times its size. After the sixth it is 1, and the tree reaches double size.
    const share = this.dropCount / DROPS;
    tween(this.spriteTreeSmall, true)
      .to(GROW, scaleTo(1 + share), OPTION.BACK_OUT)
      .start();
    this.barMaskProgress.progressTo(share, () => this.onGrown(), GROW);
  }
  private glitter(effect: ValueOf<typeof CAUGHT_EFFECTS>, node: Sprite) {
    mgrAlert.playParticleEffect(effect, middleOf(node));
  }
  private onGrown() {
    this.labelProgress.text = `${this.dropCount}/${DROPS}`;
    // The next drop waits for the bar, so two rounds never overlap and dropCount stays fixed while
    // a catch is shown.
    if (this.dropCount < DROPS) return this.drop();
    this.spriteTreeSmall.visible = false;
    Object.assign(this.spriteTreeBig, scaleTo(0.6), { visible: true });
    tween(this.spriteTreeBig).to(0.5, PROP.SCALE1, OPTION.BACK_OUT).start();
    const leave = () => this.close();
    // With a card, this panel stays open beneath it and leave runs when the card closes. Without
    // one, openLifeCard returns false and leave runs at once.
    this.scheduleOnce(ADMIRE, () => whenInFront(this, () => openLifeCard(leave) || leave()));
  }

  override dispose() {
    // Stops a fall that is still under way, so that its end does not call catch on a closed panel.
    for (const node of [this.nodeLeftItem, this.nodeRightItem]) clearTween(node);
    super.dispose();
  }
}
