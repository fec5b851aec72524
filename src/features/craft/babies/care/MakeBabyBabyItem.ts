/*
 * Draws one saved baby and lets its owner set a mood, a direction, an ornament and a wish. The
 * baby is looked up by its index in the list of `mgrMakeBaby`, and only a changed ornament is
 * written back. Methods that touch nodes wait through `callIfLoaded`, while the wish ids and the
 * direction are set at once. Food and ornament wishes share one pair of bubbles, of which the side
 * opposite to the flip is put away.
 */
import { mgrSound } from '../../../../core/sound/mgrSound';
import { db } from '../../../../data/tables/db';
import { BABY_PART_TYPE, type BabyFoodId, type BabyPartId, type BabyPartTypeId } from '../../../../tables/make-baby';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn, shrinkOut } from '../../../../ui/effects/entrances';
import { addClickEvent } from '../../../../ui/helper/taps';
import { mgrMakeBaby } from '../mgrMakeBaby';

/** The baby's scale on a screen of its own. It is smaller on the floor of the room. */
export const LARGE = 2.15;
const POP = 0.3;
const MOODS = {
  happy: { face: 'res/icon_baby/face_happy.png', sound: 'fx_baby_laugh' },
  unhappy: { face: 'res/icon_baby/face_unhappy.png', sound: 'fx_baby_pout' },
} as const;

interface Context {
  /** The baby's index in the saved list. */
  readonly idx: number;
  /** Only the babies on the floor answer taps on their wishes. */
  readonly fOnClickBubble?: (item: MakeBabyBabyItem) => void;
}

const NODES = {
  cc_nodeBaby: 'Sprite',
  cc_spriteBaby: 'Sprite',
  cc_spriteFace: 'Sprite',
  cc_spritePart: 'Sprite',
  cc_nodeTalkLeft: 'Sprite',
  cc_nodeTalkRight: 'Sprite',
  cc_nodeEatLeft: 'Sprite',
  cc_nodeEatRight: 'Sprite',
  cc_nodeWearLeft: 'Sprite',
  cc_nodeWearRight: 'Sprite',
  cc_spriteFoodLeft: 'Sprite',
  cc_spriteFoodRight: 'Sprite',
  cc_spritePartLeft: 'Sprite',
  cc_spritePartRight: 'Sprite',
  cc_labelName: 'Label',
} as const;

/** A baby with its ornament and name, and a bubble that shows what it wants. */
export class MakeBabyBabyItem extends withNodes(ViewBase<Context>, NODES) {
  /**
   * The current wishes, for the owner to read. They are set before the bubble is drawn, and
   * `hideBubble` clears both.
   */
  curWantFoodId: BabyFoodId | null = null;
  curWantPartId: BabyPartId | null = null;
  private isFlipped = false;

  constructor(context: Context) {
    super(context);
    // Creation starts here and not in the base constructor, so the field initialisers above have
    // already run and cannot overwrite what it sets.
    this.create();
  }

  get curIdx() {
    return this.context.idx;
  }
  /**
   * Looked up anew on each access, so it reflects saved changes. It is undefined when the list has
   * no entry at this index, which is why its readers use `?.` or check it first.
   */
  private get baby() {
    return mgrMakeBaby.getBabyDatas()[this.curIdx];
  }

  override onCreateComplete() {
    const { baby } = this;
    const bubbles = [this.nodeTalkLeft, this.nodeTalkRight];
    for (const node of [this.spriteFace, ...bubbles]) node.visible = false;
    // Both sides report the same item, so the owner need not know which bubble is showing.
    for (const bubble of bubbles) addClickEvent(bubble, () => this.context.fOnClickBubble?.(this));
    this.spriteBaby.loadImage(db.get_make_baby_baby_db_map()[baby?.babyId ?? '']?.texture);
    this.labelName.text = baby?.name ?? '';
    this.showOrnament(baby?.parts?.[BABY_PART_TYPE.TOU_SHI] ?? null);
  }
  /**
   * Only draws and saves nothing, so `onCreateComplete` can use it for the stored ornament. Null,
   * or an id without a texture, hides the sprite.
   */
  private showOrnament(partId: BabyPartId | null) {
    const texture = db.get_make_baby_part_db_map()[partId ?? '']?.texture;
    this.spritePart.visible = !!texture;
    if (texture) this.spritePart.loadImage(texture);
  }

  showFace(isHappy: boolean) {
    const { face, sound } = isHappy ? MOODS.happy : MOODS.unhappy;
    // Face and sound wait together, so the sound is not heard before the face can be shown.
    this.callIfLoaded(() => {
      this.spriteFace.visible = true;
      this.spriteFace.loadImage(face);
      mgrSound.playSound(sound);
    });
  }
  hideFace() {
    this.callIfLoaded(() => {
      this.spriteFace.visible = false;
    });
  }
  /** Turns the baby to the left. The bubble is then on that side. */
  setFlip(isFlipped: boolean) {
    // Kept apart from the scale because `showBubble` picks its side from it. A bubble that is
    // already open stays where it is until the next wish is shown.
    this.isFlipped = isFlipped;
    this.callIfLoaded(() => {
      this.nodeBaby.scaleX = isFlipped ? -1 : 1;
    });
  }
  /** Puts an ornament on, or takes it off. A change is saved, and all figures of this baby are told. */
  setPart(type: BabyPartTypeId, partId: BabyPartId | null) {
    // Other part types are neither drawn nor saved here.
    if (type !== BABY_PART_TYPE.TOU_SHI) return;
    this.callIfLoaded(() => {
      this.showOrnament(partId);
      const { baby } = this;
      // Saves only a real difference, so setting the stored ornament again does not send another
      // change. The comparison is strict: null for a type with no entry yet counts as a change and
      // is stored.
      if (baby && baby.parts?.[type] !== partId) {
        // The copy keeps the other part types and replaces just this one.
        mgrMakeBaby.babyChangeParts(this.curIdx, { ...baby.parts, [type]: partId });
      }
    });
  }

  // Wishes.

  showWantFood(foodId: BabyFoodId) {
    this.curWantFoodId = foodId;
    this.callIfLoaded(() => {
      const icon = db.get_make_baby_food_db(foodId)?.icon ?? '';
      // Both sides get the picture, because the side is chosen only in `showBubble`.
      for (const picture of [this.spriteFoodLeft, this.spriteFoodRight]) picture.loadImage(icon);
      this.showBubble('food');
    });
  }
  showWantPart(partId: BabyPartId) {
    this.curWantPartId = partId;
    this.callIfLoaded(() => {
      const icon = db.get_make_baby_part_db(partId)?.icon ?? '';
      for (const picture of [this.spritePartLeft, this.spritePartRight]) picture.loadImage(icon);
      this.showBubble('part');
    });
  }
  private showBubble(wish: 'food' | 'part') {
    for (const box of [this.nodeEatLeft, this.nodeEatRight]) box.visible = wish === 'food';
    for (const box of [this.nodeWearLeft, this.nodeWearRight]) box.visible = wish === 'part';
    // A baby that is not flipped has its left bubble hidden and its right one grown; a flipped
    // baby has it the other way round.
    const other = this.isFlipped ? this.nodeTalkRight : this.nodeTalkLeft;
    other.visible = false;
    growIn(this.isFlipped ? this.nodeTalkLeft : this.nodeTalkRight);
  }
  hideBubble() {
    // Cleared before the bubbles shrink, so a tap during the animation finds no wish.
    this.curWantFoodId = null;
    this.curWantPartId = null;
    this.callIfLoaded(() => {
      // Both sides are shrunk, since the baby may have been flipped after the bubble opened.
      for (const bubble of [this.nodeTalkLeft, this.nodeTalkRight]) shrinkOut(bubble, POP);
    });
  }
}
