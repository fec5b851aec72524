/*
 * Draws one stage in a row that has two mirrored halves. Once the nodes exist, `onCreateComplete`
 * gathers them into `halves`; a subclass then calls `showStage` with the stage, the player's
 * current stage and a lookup for packs. `showStage` picks the half, marks how far the player is,
 * and leaves the reward to `showReward`. It also stores `stageId`, which the tap handlers pass to
 * the subclass's `challenge`.
 */
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import type { Box, Label, Sprite } from '../../../platform';
import type { CardOpponent } from '../../../tables/card-stages';
import type { CardDrawRow, PackId } from '../../../tables/cards';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import type { UIButton } from '../../../ui/components/UIButton';
import { removeBreathe, setBreathing } from '../../../ui/effects/loops';
import { previewOf } from './rewardPreview';

/**
 * Each node exists once per side, and `halfOf` builds its name from the side, so a renamed node
 * must change on both sides and there. Of the reward boxes, 1 holds an item, 2 a card and 3 a
 * pack.
 */
const NODES = {
  cc_boxLeft: 'Box',
  cc_imageStageIconLeft: 'Sprite',
  cc_labelStageNameLeft: 'Label',
  cc_boxRewardLeft1: 'Box',
  cc_spriteCurrencyLeft: 'Sprite',
  cc_labelCurrencyLeft: 'Label',
  cc_boxRewardLeft2: 'Box',
  cc_spriteLittleIconLeft: 'Sprite',
  cc_boxRewardLeft3: 'Box',
  cc_spriteCardDrawIconLeft: 'Sprite',
  cc_spriteSelectedLeft: 'Sprite',
  cc_buttonChallengeLeft: 'UIButton',

  cc_boxRight: 'Box',
  cc_imageStageIconRight: 'Sprite',
  cc_labelStageNameRight: 'Label',
  cc_boxRewardRight1: 'Box',
  cc_spriteCurrencyRight: 'Sprite',
  cc_labelCurrencyRight: 'Label',
  cc_boxRewardRight2: 'Box',
  cc_spriteLittleIconRight: 'Sprite',
  cc_boxRewardRight3: 'Box',
  cc_spriteCardDrawIconRight: 'Sprite',
  cc_spriteSelectedRight: 'Sprite',
  cc_buttonChallengeRight: 'UIButton',
} as const;

/** The tags of the rarities that have one; `CardRow.levelName` picks one of them. */
const TAGS = ['SR', 'SSR', 'UR'];

/** One side of a row. A row shows only the side on which its stage lies. */
interface Half {
  readonly box: Box;
  readonly icon: Sprite;
  readonly name: Label;
  readonly selected: Sprite;
  readonly challenge: UIButton;
  readonly currencyBox: Box;
  readonly currency: Sprite;
  readonly count: Label;
  readonly cardBox: Box;
  readonly card: Sprite;
  readonly packBox: Box;
  readonly pack: Sprite;
}

/** Finds a pack in the table of an edition. */
type PackOf = (packId: PackId) => Readonly<CardDrawRow> | undefined;
/**
 * Only the fields that a row reads, so stages from the different tables all fit.
 */
type Stage = Readonly<Pick<CardOpponent, 'id' | 'name' | 'icon'>> & Parameters<typeof previewOf>[0];

/**
 * A stage on a path. The path winds: odd stages are on the left, even ones on the right. The list reuses its rows, so
 * `showStage` sets everything.
 */
export abstract class StageRow extends withNodes(ViewBase<void>, NODES) {
  protected stageId = 0;
  /**
   * Empty until `onCreateComplete`, so `showStage` must not run earlier; the subclasses wrap it in
   * `callIfLoaded`.
   */
  private halves!: { readonly left: Half; readonly right: Half };

  override onCreateComplete() {
    this.halves = { left: this.halfOf('Left'), right: this.halfOf('Right') };
  }
  private halfOf(side: 'Left' | 'Right'): Half {
    return {
      box: this[`box${side}`],
      icon: this[`imageStageIcon${side}`],
      name: this[`labelStageName${side}`],
      selected: this[`spriteSelected${side}`],
      challenge: this[`buttonChallenge${side}`],
      currencyBox: this[`boxReward${side}1`],
      currency: this[`spriteCurrency${side}`],
      count: this[`labelCurrency${side}`],
      cardBox: this[`boxReward${side}2`],
      card: this[`spriteLittleIcon${side}`],
      packBox: this[`boxReward${side}3`],
      pack: this[`spriteCardDrawIcon${side}`],
    };
  }

  /** Runs when the player wants to play this stage. */
  protected abstract challenge(stageId: number): void;
  /**
   * Both sides can use the one `stageId`, since only one half is visible at a time.
   */
  on_click_buttonChallengeLeft() {
    this.challenge(this.stageId);
  }
  on_click_buttonChallengeRight() {
    this.challenge(this.stageId);
  }

  /** `current` is the stage that the player has reached; undefined when she has passed them all. */
  protected showStage(stage: Stage, current: number | undefined, packOf: PackOf) {
    this.stageId = stage.id;
    const { left, right } = this.halves;
    // Stage 7 has remainder 1 and lies on the left; stage 8 has remainder 0 and lies on the right.
    const [shown, other] = stage.id % 2 ? [left, right] : [right, left];
    other.box.visible = false;
    // This row may have shown the current stage on the other side before, and its button would go
    // on breathing while hidden.
    removeBreathe(other.challenge.node);

    const isCurrent = stage.id === current;
    // With `current` 5, stage 7 is locked, 5 can be played and 4 is neither. When `current` is
    // undefined, no stage is locked or playable.
    const isLocked = current !== undefined && current < stage.id;
    shown.box.visible = true;
    shown.box.gray = isLocked;
    shown.selected.visible = isCurrent;
    shown.challenge.node.visible = isCurrent;
    setBreathing(shown.challenge.node, isCurrent);

    shown.name.text = stage.name;
    shown.icon.loadImage(stage.icon);
    this.showReward(shown, stage, packOf);
  }

  private showReward(half: Half, stage: Stage, packOf: PackOf) {
    const preview = previewOf(stage);
    // All three boxes are set before the early return, so a reused row does not keep the reward of
    // its last stage.
    half.currencyBox.visible = preview !== null && 'item' in preview;
    half.cardBox.visible = preview !== null && 'card' in preview;
    half.packBox.visible = preview !== null && 'pack' in preview;
    if (!preview) return;
    if ('item' in preview) {
      half.currency.loadImage(iconOf(preview.item));
      half.count.text = preview.count;
    } else if ('card' in preview) {
      const card = db.get_card_db(preview.card);
      if (card) half.card.loadImage(card.icon);
      // A card with `levelName` 'SSR' shows `spriteTypeSSR` and hides the other two. A missing
      // card, or a level without a tag, hides all three.
      for (const tag of TAGS) {
        half.cardBox.getChildByName(`spriteType${tag}`)?.setVisible(tag === card?.levelName);
      }
    } else {
      // Each path brings its own lookup, because the new year's packs are in a separate table.
      half.pack.loadImage(packOf(preview.pack)?.img);
    }
  }
}
