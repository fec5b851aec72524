/*
 * Leads through three choices for a rice dumpling and collects their pictures on a plate. Each tap
 * marks an entry and sends its picture flying from the list to the slot of the current step, where
 * land makes it appear. The next button starts the following step, or after the last one calls
 * pack, which merges the three pictures and shows the gift box. The box stays for a moment before
 * the panel for giving it away opens. The ids of the choices are not kept from step to step: only
 * the pictures in the slots remain.
 */
import type { EffectId, SoundId } from '../../../contracts/rows';
import { clearTween, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { LEVEL_STAGE } from '../../../data/statistics/levels';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { leaveCandyBox } from '../../../hub/wayBack/fromFestivals';
import type { Sprite } from '../../../platform';
import { type MakeZongziRow, ZONGZI_STEP } from '../../../tables/events';
import type { ValueOf } from '../../../tables/types';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry, growIn } from '../../../ui/effects/entrances';
import { ZongZiItem } from './ZongZiItem';

type Step = ValueOf<typeof ZONGZI_STEP>;

/**
 * The word completes the hint of the second next button: in the filling step it reads 请选择馅料.
 */
const TIPS: Readonly<Record<Step, { readonly picture: string; readonly word: string }>> = {
  [ZONGZI_STEP.filling]: { picture: 'res/ui/pnl_make_zongzi/art_06.png', word: '馅料' },
  [ZONGZI_STEP.flavour]: { picture: 'res/ui/pnl_make_zongzi/art_07.png', word: '口味' },
  [ZONGZI_STEP.shape]: { picture: 'res/ui/pnl_make_zongzi/art_05.png', word: '形状' },
};

const OPENS: SoundId = 'duanwu_01';
const BURST: EffectId = '116_ui_once_bao_10';

/** Statistics event of the first step. The numbers of the others follow. */
const STEP_DONE = 67003;

/** The list is a grid with three columns. Choices fly from its cells to the plate. */
const GRID = { columns: 3, left: 185, columnWidth: 185, rows: [338, 498] };
const FLIGHT = 0.3;
const FADE = 0.2;
const BOX_SHOWS = 0.2;
const BOX_STAYS = 2;

const NODES = {
  cc_scrollView: listOf<ZongZiItem>(),
  cc_boxBg: 'Sprite',
  cc_spritePanzi: 'Sprite',
  cc_spriteFilling: 'Sprite',
  cc_spriteFlavour: 'Sprite',
  cc_spriteShape: 'Sprite',
  cc_spriteAnimIcon: 'Sprite',
  cc_spriteMerge: 'Sprite',
  cc_spriteBox: 'Sprite',
  cc_spriteTitle: 'Sprite',
  cc_imageTip: 'Sprite',
  cc_buttonNext: 'UIButton',
  cc_buttonNext2: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** The player makes a rice dumpling from a filling, a flavour and a shape, and packs it into a gift box. */
export class PanelMakeZongZi extends withNodes(PanelBase3D<null>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private selectType: Step = ZONGZI_STEP.filling;
  /** The choice in this step; null until something is tapped. */
  private selectId: number | null = null;
  /** The picture that flies to the plate. What it stands for appears there when it arrives. */
  private arriving: Sprite | null = null;

  /**
   * The index of an entry in the list is its position in this filtered array, so it is only valid
   * for the step in selectType.
   */
  private get choices() {
    return Object.values(db.get_make_zongzi_db_map()).filter(({ type }) => type === this.selectType);
  }
  private get slots(): Readonly<Record<Step, Sprite>> {
    return {
      [ZONGZI_STEP.filling]: this.spriteFilling,
      [ZONGZI_STEP.flavour]: this.spriteFlavour,
      [ZONGZI_STEP.shape]: this.spriteShape,
    };
  }

  override buildUi() {
    mgrSound.playSound(OPENS);
    // The box must start at scale zero, because it stays in the scene through all the steps and is
    // only grown in showBox.
    Object.assign(this.spriteBox, PROP.SCALE0);
    this.spriteAnimIcon.visible = false;
    this.createScene3DEffect();
    const { scrollView } = this;
    scrollView.onItemCreate = () =>
      fadeInEntry(new ZongZiItem({ onTap: (choice, index) => this.choose(choice, index) }));
    scrollView.onItemChange = (item, index) => {
      const choice = this.choices[index]!;
      item.refreshItem(choice, index, choice.id === this.selectId);
    };
    this.startStep(ZONGZI_STEP.filling);
  }

  /**
   * The step is set first, because the choices depend on it. A picture still flying is not
   * stopped: it lands in the slot of the step it came from.
   */
  private startStep(step: Step) {
    this.selectType = step;
    this.selectId = null;
    this.imageTip.loadImage(TIPS[step].picture);
    this.showNext(false);
    this.scrollView.updateList(this.choices.length);
  }
  /**
   * Exactly one of the two buttons is visible during a step: the one that goes on, or the one that
   * tells what is still to be chosen.
   */
  private showNext(isChosen: boolean) {
    this.buttonNext.node.visible = isChosen;
    this.buttonNext2.node.visible = !isChosen;
  }

  private choose({ id, icon }: Readonly<MakeZongziRow>, index: number) {
    this.selectId = id;
    this.showNext(true);
    this.scrollView.updateItems();
    this.flyToPlate(icon, index);
  }
  /**
   * The slot gets the new picture at once but at scale zero, so that it seems to arrive with the
   * flying one.
   */
  private flyToPlate(picture: string, index: number) {
    // A second tap can come before the first picture has arrived. Its flight is finished here,
    // before the same sprite is used again.
    this.land();
    const slot = this.slots[this.selectType];
    const flying = this.spriteAnimIcon;
    this.arriving = slot;
    slot.loadImage(picture);
    Object.assign(slot, PROP.SCALE0);
    flying.loadImage(picture);
    // Index 4 gives column 1, so x is 185 + 185 = 370, and y is 498 as it is past the first three
    // entries. The two rows have room for six choices.
    const column = index % GRID.columns;
    const x = GRID.left + GRID.columnWidth * column;
    const y = GRID.rows[index < GRID.columns ? 0 : 1];
    Object.assign(flying, { x, y, ...PROP.SCALE1, visible: true });
    tween(flying, true)
      .to(FLIGHT, { x: slot.x, y: slot.y })
      .call(() => this.land())
      .start();
  }
  /**
   * Ends a flight, whether it arrived or was cut short. Without one it only hides the flying
   * sprite, so it can be called repeatedly. The slot comes from arriving and not from selectType,
   * which may already be a step further.
   */
  private land() {
    if (this.arriving) Object.assign(this.arriving, PROP.SCALE1);
    this.arriving = null;
    this.spriteAnimIcon.visible = false;
  }

  on_click_buttonNext2() {
    mgrAlert.alertText(`请选择${TIPS[this.selectType].word}`);
  }
  on_click_buttonNext() {
    const { selectType } = this;
    // The filling step gives 67003, as the difference is 0, and a step numbered one higher gives
    // 67004. The numbers of the steps must therefore stay consecutive.
    GameStatistics.statisCommonEvent(STEP_DONE + selectType - ZONGZI_STEP.filling);
    if (selectType === ZONGZI_STEP.filling) this.startStep(ZONGZI_STEP.flavour);
    else if (selectType === ZONGZI_STEP.flavour) this.startStep(ZONGZI_STEP.shape);
    else this.pack();
  }

  /** The three choices become one dumpling, which is put into the gift box. */
  private pack() {
    // The last picture may still be in the air. Its flight is replaced by an immediate landing, or
    // the shape would join the others at scale zero.
    clearTween(this.spriteAnimIcon);
    this.land();
    this.hideControls();
    const { x, y } = this.spriteMerge;
    for (const slot of [this.spriteFilling, this.spriteFlavour]) tween(slot, true).to(FLIGHT, { x, y }).start();
    // All three take equally long, so it is enough that one of them calls showBox.
    tween(this.spriteShape, true)
      .to(FLIGHT, { x, y })
      .call(() => this.showBox())
      .start();
  }
  /**
   * With the next button hidden, a second tap cannot start the packing again.
   */
  private hideControls() {
    const { boxBg, scrollView, buttonClose, spritePanzi, imageTip, spriteTitle } = this;
    for (const node of [boxBg, scrollView.node, buttonClose.node, spritePanzi, imageTip, spriteTitle]) {
      node.visible = false;
    }
    for (const button of [this.buttonNext, this.buttonNext2]) button.node.visible = false;
  }
  private showBox() {
    for (const slot of Object.values(this.slots)) Object.assign(slot, PROP.SCALE0);
    this.playEffectOn(BURST, this.spriteBox);
    growIn(this.spriteBox, { delay: BOX_SHOWS, seconds: FADE });
    const giveAway = () => mgrAlert.openPanelLoading('PanelSendZongZi', undefined, () => this.close());
    // Counted from showBox, the box grows from 0.2 to 0.4 seconds, and the next panel is due at
    // 2.2, once this one is in front.
    this.scheduleOnce(BOX_SHOWS + BOX_STAYS, () => whenInFront(this, giveAway));
  }

  override on_click_buttonClose() {
    leaveCandyBox(() => this.close());
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.candyBoxTalk);
  }
}
