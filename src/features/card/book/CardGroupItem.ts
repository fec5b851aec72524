/*
 * Draws a group of cards as figures on one background and lets the player take the group's reward.
 * Each refresh stores the group's id, then goes through all five places and the reward once the
 * nodes are loaded; a tap on the reward later uses the stored id. Ownership and the state of the
 * reward come from `mgrCard`. In developer mode a layout helper is attached, which must be told
 * about each new group.
 */
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { ColorFilter, Label, Rectangle } from '../../../platform';
import type { CardGroupRow, CardInGroup } from '../../../tables/cards';
import { ViewBase } from '../../../ui/base/ViewBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { removeBreathe, setBreathing } from '../../../ui/effects/loops';
import { showOnly } from '../../../ui/helper/showOnly';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { INK } from '../../../ui/widgets/inks';
import { mgrCard } from '../mgrCard';
import { GroupLayout } from './GroupLayout';

/** Statistics event: a group's reward is taken. */
const REWARD_TAKEN = 35016;

/** A picture has room for this many cards. */
const PLACES = [1, 2, 3, 4, 5] as const;
/**
 * The part of the picture that players see; developers see all of it, with a frame in place of the
 * cut.
 */
const PICTURE = new Rectangle(0, 0, 505, 266);
const NAME_COLOR = { owned: INK.plain, missing: INK.soft };
/** The lilac tone of a missing card. */
const missing = new ColorFilter().adjustSaturation(-100).adjustBrightness(-60).color(84, 62, 130);

const NODES = {
  cc_spriteCardGroupBg: 'Sprite',
  ...numbered('cc_spriteCardDrawing', PLACES, 'Sprite'),
  cc_imageGroupBox: 'Image',
  cc_spriteGroupName: 'Sprite',
  ...numbered('cc_spriteCardName', PLACES, 'Sprite'),
  cc_boxDebug: 'Sprite',
  cc_buttonCollectionReward: 'Sprite',
  cc_spriteCollectionReward: 'Sprite',
  cc_boxReward1: 'Sprite',
  cc_spriteCurrency: 'Sprite',
  cc_boxReward2: 'Sprite',
  cc_spriteLittleIcon: 'Sprite',
  cc_boxReward3: 'Sprite',
  cc_spriteCardDrawIcon: 'Sprite',
  cc_rewardCount: 'Label',
  cc_spriteRewardGot: 'Sprite',
} as const;

/** Cards that belong together, on one picture. It gains colour with each card, and pays a reward when it is full. */
export class CardGroupItem extends withNodes(ViewBase<void>, NODES) {
  private groupId = 0;
  private layout: GroupLayout | null = null;

  private get drawings() {
    return PLACES.map((place) => this[`spriteCardDrawing${place}`]);
  }
  private get names() {
    return PLACES.map((place) => this[`spriteCardName${place}`]);
  }

  override onCreateComplete() {
    addScrollViewClick(this.buttonCollectionReward, () => this.takeReward());
    this.boxDebug.visible = mgrCard.bCardDev;
    if (mgrCard.bCardDev) {
      // `scrollRect` is not set here, because a figure may be dragged across the edge and the
      // frame marks where the cut would be.
      this.layout = new GroupLayout(this.resNode, this.spriteCardGroupBg, this.imageGroupBox, this.drawings);
    } else this.spriteCardGroupBg.scrollRect = PICTURE;
  }

  refreshItem(group: Readonly<CardGroupRow>) {
    this.groupId = group.id;
    this.callIfLoaded(() => {
      this.spriteGroupName.loadImage(group.cardGroupNameIcon);
      this.spriteCardGroupBg.loadImage(group.imgBg);
      const members = Object.values(group.cardGroupContent);
      // Goes over the places, not the members: with three members, places 4 and 5 get undefined
      // and are hidden, so nothing stays from a group shown before.
      for (const index of this.drawings.keys()) this.showMember(index, members[index]);
      this.layout?.show(group);
      this.showReward(group);
    });
  }

  private showMember(index: number, member: CardInGroup | undefined) {
    const drawing = this.drawings[index]!;
    const name = this.names[index]!;
    const card = member && db.get_card_db(member.cardId);
    // A place is also hidden when its card is not in the table.
    drawing.visible = name.visible = !!card;
    if (!card) return;
    const { posX, posY, zOrder, scale = 1 } = member;
    const isOwned = mgrCard.getCardNum(card.id) > 0;
    drawing.loadImage(card.drawing);
    // A negative scale mirrors the figure without turning it upside down: -0.8 gives `scaleX` -0.8
    // and `scaleY` 0.8.
    Object.assign(drawing, { x: posX, y: posY, zOrder, scaleX: scale, scaleY: Math.abs(scale) });
    // The empty list matters as much as the filter: it gives the colour back when the card has
    // been gained since the last refresh.
    drawing.filters = isOwned ? [] : [missing];
    const label = name.getChildByName('labelCardName', Label)!;
    label.text = `${card.levelName}${card.cardName}`;
    label.color = isOwned ? NAME_COLOR.owned : NAME_COLOR.missing;
  }

  /** Shows the first reward that the group has. */
  private showReward({ id, collectReward1: item, collectReward2: card, collectReward3: packs }: CardGroupRow) {
    const rewards = [item, card, packs];
    // An absent and an empty reward both count as none. If the first is empty and the second is
    // [12, 3], `shown` is 1, the second box is chosen and the text becomes "*3". Without any
    // reward `shown` is -1 and the text is empty.
    const shown = rewards.findIndex((reward) => reward?.length);
    const boxes = [this.boxReward1, this.boxReward2, this.boxReward3];
    showOnly(boxes, boxes[shown]);
    if (item?.length) this.spriteCurrency.loadImage(iconOf(item[0]));
    if (card?.length) this.spriteLittleIcon.loadImage(db.get_card_db(card[0])?.icon);
    if (packs?.length) this.spriteCardDrawIcon.loadImage(mgrCard.getCardDraw(packs[0])?.img);
    this.rewardCount.text = shown < 0 ? '' : `*${rewards[shown]![1]}`;

    this.spriteRewardGot.visible = mgrCard.isCardGroupRewardGot(id);
    setBreathing(this.spriteCollectionReward, mgrCard.isCardGroupRewardWaiting(id));
  }

  private takeReward() {
    // When `mgrCard` hands out nothing, the display stays as it is and no event is sent.
    if (!mgrCard.obtainCardGroupReward(this.groupId)) return;
    removeBreathe(this.spriteCollectionReward);
    // Changed here directly, since the book answers the reward message by updating its tip, not
    // its groups.
    this.spriteRewardGot.visible = true;
    GameStatistics.statisCommonEvent(REWARD_TAKEN, this.groupId);
  }
}
