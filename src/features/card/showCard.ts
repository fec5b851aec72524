/** Fills the face that all screens of the card game share. In views it is a `cardFace`. */
import type { CardId } from '../../contracts/rows';
import { getChild } from '../../core/tools/nodes';
import { db } from '../../data/tables/db';
import type { Label, Sprite } from '../../platform';
import { mgrCard } from './mgrCard';

/** What a face tells besides the card itself. What is left out stays hidden. */
export interface CardLook {
  /** Without one the card shows the power that it has by nature. */
  readonly power?: number;
  /** How many copies there are. Stars tell how far they have let the card evolve. */
  readonly count?: number;
  readonly isInBattle?: boolean;
  readonly hasGuardian?: boolean;
  readonly isNew?: boolean;
}

/** A face as code sees it; `names` of its children stand in `cardFace`. */
const labelOf = (face: Sprite, name: string) => getChild(face, name) as Label | null;

function write(face: Sprite, name: string, text: string) {
  const label = labelOf(face, name);
  if (label) label.text = text;
}
function mark(face: Sprite, name: string, isShown = false) {
  const node = getChild(face, name);
  if (node) node.visible = isShown;
}

/** The number font draws the letters as the word for power. */
const powerText = (power: number) => `xlm${Math.floor(power)}`;
export const countText = (count: number) => `${count}z`;

export function showCard(face: Sprite, cardId: CardId, look: CardLook = {}): void {
  const card = db.get_card_db(cardId);
  if (!card) return;
  const { power = card.power, count, isInBattle, hasGuardian, isNew } = look;
  getChild(face, 'spriteIcon')?.loadImage(card.img);
  getChild(face, 'spriteFrame')?.loadImage(card.cardFrame);
  getChild(face, 'spriteSkillIcon')?.loadImage(card.skillIcon);
  write(face, 'labelRoleName', card.cardName);
  write(face, 'labelSkillName', card.skillName);
  write(face, 'labelPower', powerText(power));
  write(face, 'labelHadNum', count === undefined ? '' : countText(count));
  mark(face, 'star1', (count ?? 0) >= card.evolutionNum);
  mark(face, 'star2', (count ?? 0) >= card.superEvolutionNum);
  mark(face, 'spriteBInBattle', isInBattle);
  mark(face, 'spriteInFairy', hasGuardian);
  mark(face, 'spriteNewFlag', isNew && !isInBattle);
}

/** Lets the power of a face run from one number to another. */
export function writePower(face: Sprite, power: number): void {
  write(face, 'labelPower', powerText(power));
}

/** Shows a card of the player's with all that she has made of it. */
export function showOwnCard(face: Sprite, cardId: CardId): void {
  showCard(face, cardId, {
    power: mgrCard.calcCardPower(cardId),
    count: mgrCard.getCardNum(cardId),
    isInBattle: mgrCard.checkInBattleCard(cardId),
    hasGuardian: mgrCard.getCardFairy(cardId) !== undefined,
    isNew: db.get_card_db(cardId)?.bNewFlag,
  });
}
