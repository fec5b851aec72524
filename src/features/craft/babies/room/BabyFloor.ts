import { Mathf } from '../../../../core/tools/Mathf';
import { randomGotArrayDatas } from '../../../../core/tools/picks';
import type { Sprite } from '../../../../platform';
import { MakeBabyBabyItem } from '../care/MakeBabyBabyItem';
import { drawFoodWish, drawPartWish } from '../care/wishes';
import { mgrMakeBaby } from '../mgrMakeBaby';
import type { Baby } from '../saved';

const PLACES = 10;
/** How many babies can have a wish at the same time. */
const WISHES = 3;
/** How often, in percent, a baby wants food. Otherwise it wants an ornament. */
const HUNGRY = 50;

type Wishes = Record<number, string>;

/** The babies on the floor of the room, and their wishes. There is room for the ten youngest. */
export class BabyFloor {
  private babyItems: MakeBabyBabyItem[] = [];
  private bBubble = false;

  /** `floor` has the places "pos0" to "pos9". */
  constructor(
    private readonly floor: Sprite,
    private readonly onTapWish: (item: MakeBabyBabyItem) => void,
  ) {}

  get isEmpty() {
    return this.babyItems.length === 0;
  }

  /** Brings in the youngest babies, with the youngest of all at the first place. */
  fill() {
    const { length } = mgrMakeBaby.getBabyDatas();
    this.bBubble = false;
    for (let place = 0; place < Math.min(length, PLACES); place++) this.sitDown(length - 1 - place, place);
  }
  private sitDown(idx: number, place: number) {
    const slot = this.floor.getChildByName(`pos${place}`)!;
    const item = new MakeBabyBabyItem({ idx, fOnClickBubble: this.onTapWish });
    item.setParent(this.floor);
    item.setPosition(slot.x, slot.y);
    item.setZorder(slot.y);
    item.setFlip(slot.x >= this.floor.width / 2);
    item.setName(`baby${place}`);
    this.babyItems[place] = item;
  }
  /** Adds the newest baby. If the room is full, it takes the place of the oldest one there. */
  welcome() {
    const babies = mgrMakeBaby.getBabyDatas();
    const bornAt = ({ curIdx }: MakeBabyBabyItem) => babies[curIdx]?.bornTime ?? 0;
    let place = this.babyItems.length;
    if (place >= PLACES) {
      const oldest = this.babyItems.reduce((one, other) => (bornAt(other) < bornAt(one) ? other : one));
      place = this.babyItems.indexOf(oldest);
      oldest.dispose();
    }
    this.sitDown(babies.length - 1, place);
  }
  /** Updates a baby that was dressed on another screen. */
  dress(idx: number, parts: NonNullable<Baby['parts']>) {
    const item = this.babyItems.find(({ curIdx }) => curIdx === idx);
    for (const [type, partId] of Object.entries(parts)) item?.setPart(type, partId);
  }

  /** Hides the wishes, or lets some babies have new ones. */
  toggleWishes = () => {
    this.bBubble = !this.bBubble;
    if (!this.bBubble) {
      for (const item of this.babyItems) item.hideBubble();
      return;
    }
    for (const item of randomGotArrayDatas(this.babyItems, WISHES)) {
      const foodId = Mathf.randomEnable(HUNGRY) ? drawFoodWish() : null;
      const partId = foodId ? null : drawPartWish();
      if (foodId) item.showWantFood(foodId);
      else if (partId) item.showWantPart(partId);
    }
  };
  /** The visible wishes, by the babies' indexes in the saved list. */
  get foodWishes(): Wishes {
    return this.wishes(({ curWantFoodId }) => curWantFoodId);
  }
  get partWishes(): Wishes {
    return this.wishes(({ curWantPartId }) => curWantPartId);
  }
  private wishes(wishOf: (item: MakeBabyBabyItem) => string | null): Wishes {
    const wishes: Wishes = {};
    for (const item of this.babyItems) {
      const wish = wishOf(item);
      if (wish) wishes[item.curIdx] = wish;
    }
    return wishes;
  }

  dispose() {
    for (const item of this.babyItems) item.dispose();
    this.babyItems = [];
  }
}
