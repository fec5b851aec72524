/** Fills the card face that all screens of the card game share. In views it is a `cardFace`. */
import type { CardId } from '../../contracts/rows';
import { db } from '../../data/tables/db';
import { Label, type Sprite } from '../../platform';
import { mgrCard } from './mgrCard';

/** What a face shows besides the card itself. What is missing here stays hidden. */
interface CardLook {
  /** Without this, the card shows its basic power. */
  readonly power?: number;
  /** How many copies there are. Stars show how far the card has evolved by them. */
  readonly count?: number;
  readonly isInBattle?: boolean;
  readonly hasGuardian?: boolean;
  readonly isNew?: boolean;
}

function write(face: Sprite, name: string, text: string) {
  const label = face.getChildByName(name, Label);
  if (label) label.text = text;
}
function mark(face: Sprite, name: string, isShown = false) {
  face.getChildByName(name)?.setVisible(isShown);
}

/** The number font draws these letters as the word for power. */
const powerText = (power: number) => `xlm${Math.floor(power)}`;
export const countText = (count: number) => `${count}z`;
/** Says how many copies of a card the player has. */
export const ownedText = (count: number) => (count > 0 ? `我有${count}张` : '我没有');

export function showCard(face: Sprite, cardId: CardId, look: CardLook = {}): void {
  const card = db.get_card_db(cardId);
  if (!card) return;
  const { power = card.power, count, isInBattle, hasGuardian, isNew } = look;
  face.getChildByName('spriteIcon')?.loadImage(card.img);
  face.getChildByName('spriteFrame')?.loadImage(card.cardFrame);
  face.getChildByName('spriteSkillIcon')?.loadImage(card.skillIcon);
  write(face, 'labelRoleName', card.cardName);
  write(face, 'labelSkillName', card.skillName);
  writePower(face, power);
  write(face, 'labelHadNum', count === undefined ? '' : countText(count));
  mark(face, 'star1', (count ?? 0) >= card.evolutionNum);
  mark(face, 'star2', (count ?? 0) >= card.superEvolutionNum);
  mark(face, 'spriteBInBattle', isInBattle);
  mark(face, 'spriteInFairy', hasGuardian);
  mark(face, 'spriteNewFlag', isNew && !isInBattle);
}

/** Writes another power on a face, for instance while it counts up. */
export function writePower(face: Sprite, power: number): void {
  write(face, 'labelPower', powerText(power));
}

/** The effect that shows how far a card has evolved. Without `evolution`, it is one of the player's own. */
export function effectOf(cardId: CardId, evolution: number = mgrCard.getCardDegreeOfEvolution(cardId)) {
  const card = db.get_card_db(cardId);
  const rarity = db.get_card_type_db(card?.type);
  return [undefined, rarity?.evolutionEffName, rarity?.superEvolutionEffName][evolution];
}

/** Shows one of the player's cards, with everything that strengthens it, unless `look` says something else. */
export function showOwnCard(face: Sprite, cardId: CardId, look?: CardLook): void {
  showCard(face, cardId, {
    power: mgrCard.calcCardPower(cardId),
    count: mgrCard.getCardNum(cardId),
    isInBattle: mgrCard.checkInBattleCard(cardId),
    hasGuardian: mgrCard.getCardFairy(cardId) !== undefined,
    isNew: db.get_card_db(cardId)?.bNewFlag,
    ...look,
  });
}
