import { isHuman } from '../../../data/tables/characters';
import type { Label, Sprite } from '../../../platform';
import type { RoleContractRow } from '../../../tables/roles';

/** The outlines of the names of dolls and of humans. */
const DOLL_STROKE = '#1da9fb';
const HUMAN_STROKE = '#fe82d9';

interface Card {
  readonly roleName: Label;
  readonly spriteIcon: Sprite;
  readonly spriteBoderDoll: Sprite;
  readonly spriteBoderHuman: Sprite;
}

/** Shows a character's name and picture on her card, in a frame for dolls or for humans. */
export function showCharacter(card: Card, row: Readonly<RoleContractRow>) {
  const isPerson = isHuman(row);
  card.roleName.text = row.name;
  card.roleName.strokeColor = isPerson ? HUMAN_STROKE : DOLL_STROKE;
  card.spriteIcon.loadImage(row.contractImage);
  card.spriteBoderDoll.visible = !isPerson;
  card.spriteBoderHuman.visible = isPerson;
}
