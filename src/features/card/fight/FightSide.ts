import type { CardId, ContractIdx } from '../../../contracts/rows';
import type { Step } from '../../../core/motion/step';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { roleOf } from '../../../data/tables/characters';
import type { Label, Sprite, XY } from '../../../platform';
import { ParticleNode } from '../../../render/models/ParticleNode';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { mgrCard } from '../mgrCard';
import { effectOf, showCard } from '../showCard';

/** One card of a round, with what makes it strong. */
export interface Fighter {
  readonly cardId: CardId;
  readonly copies: number;
  readonly power: number;
  readonly guardian?: ContractIdx;
  /** How often it has evolved. */
  readonly evolution: number;
}

interface SideNodes {
  readonly card: Sprite;
  /** The back of the copies below the card. */
  readonly pile: Sprite;
  readonly guardian: Sprite;
  /** The box of the three lines that tell what adds power. */
  readonly bonuses: Sprite;
  readonly guardianBonus: Label;
  readonly copiesBonus: Label;
  readonly evolutionBonus: Label;
  /** Where effects play. */
  readonly anchor: Sprite;
}

/** How far the pieces are from their places before a round. */
const AWAY = { card: 1024, guardian: 576, bonus: 300 };
const SLIDE = 0.3;
const GUARDIAN_PAUSE = 0.1;
const EVOLUTION_SCALE = 0.72;

/** One side of the fight: a card with its copies, its guardian, and what these add to its power. */
export class FightSide {
  private readonly homes: Map<Sprite, XY>;
  private evolutionEffect: ParticleNode | null = null;
  fighter!: Fighter;

  constructor(
    readonly nodes: SideNodes,
    readonly isMine: boolean,
  ) {
    this.homes = new Map(Object.values(nodes).map((node) => [node, { x: node.x, y: node.y }]));
  }

  /** Which way is forward: up for the player's card, down for the other. */
  get ahead() {
    return this.isMine ? -1 : 1;
  }
  homeOf(node: Sprite): XY {
    return this.homes.get(node)!;
  }

  /** Moves everything to where it comes from in a new round. */
  moveAway() {
    const { card, guardian, guardianBonus, copiesBonus, evolutionBonus, bonuses } = this.nodes;
    // The guardian stands on the outer side of the card, and the bonuses on the other side.
    const outwards = this.isMine ? 1 : -1;
    this.place(card, 0, -this.ahead * AWAY.card);
    this.place(guardian, outwards * AWAY.guardian, 0);
    for (const bonus of [guardianBonus, copiesBonus, evolutionBonus]) this.place(bonus, -outwards * AWAY.bonus, 0);
    Object.assign(card, PROP.SCALE1, { rotation: 0 });
    guardian.alpha = 1;
    bonuses.alpha = 1;
  }
  private place(node: Sprite, x: number, y: number) {
    const home = this.homeOf(node);
    node.pos(home.x + x, home.y + y);
  }

  // What a side does: steps for the chain of a round.

  slideHome(node: Sprite): Step {
    return tween(node).to(SLIDE, this.homeOf(node), OPTION.BACK_OUT);
  }
  /** The guardian comes in, followed by what she adds. */
  guardianComes(): Step {
    const { guardian, guardianBonus } = this.nodes;
    return tween().sequence(this.slideHome(guardian), tween().delay(GUARDIAN_PAUSE), this.slideHome(guardianBonus));
  }
  /**
   * The card moves this far towards the other one in a tenth of a second. With a negative distance it is pushed back.
   */
  lunge(way: number): Step {
    const { card } = this.nodes;
    return tween(card).to(0.1, { y: this.homeOf(card).y + this.ahead * way });
  }
  retreat(): Step {
    return this.lunge(0);
  }

  // What a round shows.

  /** Fills a face with the card and its number of copies. */
  showCard(face: Sprite, count: number) {
    const { cardId, power, guardian } = this.fighter;
    showCard(face, cardId, { power, count, hasGuardian: this.isMine && guardian !== undefined });
  }
  /** Shows the guardian, who looks at her card. */
  showGuardian() {
    const { guardian: picture } = this.nodes;
    const row = roleOf(this.fighter.guardian);
    picture.visible = Boolean(row);
    if (!row) return;
    picture.loadImage(row.image);
    const [x, y] = (this.isMine ? row.cardPosMy : row.cardPosEnemy) ?? [0, 0];
    this.homes.set(picture, { x, y });
    picture.scaleX = (this.isMine ? row.bFlipMy : row.bFlipEnemy) ? -1 : 1;
  }

  // The effect round an evolved card.

  showEvolution(panel: PanelBase3D) {
    const { cardId, evolution } = this.fighter;
    const effect = effectOf(cardId, evolution);
    if (this.evolutionEffect || !effect) return;
    this.evolutionEffect = ParticleNode.over(panel, effect, this.nodes.card, EVOLUTION_SCALE);
    this.evolutionEffect.play();
  }
  hideEvolution() {
    this.evolutionEffect?.destroy();
    this.evolutionEffect = null;
  }

  /** Writes down what adds power to the card. */
  showBonuses() {
    const { cardId, copies, guardian } = this.fighter;
    const { guardianBonus, copiesBonus, evolutionBonus } = this.nodes;
    const liked = guardian === undefined ? 0 : mgrCard.getPromotionRateByCardRoleIdAndCardId(cardId, guardian);
    guardianBonus.text = `仙子守护：+${liked}%`;
    copiesBonus.text = `重复卡牌：+${mgrCard.getRepeatCardPromotionRate(cardId, copies)}%`;
    evolutionBonus.text = `进化卡牌：+${mgrCard.getEvolutionCardPromotionRate(cardId, copies)}%`;
  }
}
