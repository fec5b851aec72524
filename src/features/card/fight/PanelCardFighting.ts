/*
 * Plays a fight that is already decided: the context brings both fighters and `isWon` for each
 * round, and the code here animates them. A round is a series of tween chains, each starting the
 * next from a callback: `playFightingRound`, `doFightUiAction`, then `pour` or `throw`, then
 * `defeat`, which raises `curRound` and starts over. When no round is left, the result opens. The
 * two sides and the nodes are reused, so `prepareRound` has to undo what the round before did to
 * them. The chains are started on `resNode`, which lets `dispose` stop them.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { CardId, EffectId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import type { Step } from '../../../core/motion/step';
import { bezierFromTo, clearTween, numberTo, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { roleOf } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { Label, type Sprite, type XY } from '../../../platform';
import { ParticleNode } from '../../../render/models/ParticleNode';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { CARD_MUSIC } from '../constants';
import { countText } from '../showCard';
import { type Attack, addFightFiles, attackOf } from './attacks';
import { openResult } from './endFight';
import { FightSide } from './FightSide';
import { FIRST_LEVEL } from './stageOf';

const ROUNDS = [1, 2, 3] as const;
/**
 * Round 2 gives `round_02.png`. The single leading zero fits numbers below 10.
 */
const bannerOf = (round: (typeof ROUNDS)[number]) => `res/ui/pnl_card_fighting/round_0${round}.png`;
const HIT_SOUND = 'kp_gongji';

/** How far the banners are from their places. */
const BANNER_WAY = { round: 625, result: 1024 };
/** Where the copies of a card come from, and how many are shown. */
const COPY_START = { x: -300, y: 600 };
/**
 * Limits the flights, not the number that is counted on the card.
 */
const MOST_COPIES = 5;
const LUNGE = 50;
const BIG = scaleTo(1.1);
const MASK_ALPHA = 0.5;
const HALF_TURN = 180;
/** How many seconds the last pieces of an effect take to fade. */
const FADING = 0.7;

const NODES = {
  cc_mask: 'Sprite',
  cc_spriteEnemyImg: 'Sprite',
  cc_spriteMyImg: 'Sprite',
  cc_boxEnemyPromotionInfo: 'Sprite',
  cc_boxMyPromotionInfo: 'Sprite',
  cc_labelEnemyFairy: 'Label',
  cc_labelEnemyRepeat: 'Label',
  cc_labelEnemyEvolution: 'Label',
  cc_labelMyFairy: 'Label',
  cc_labelMyRepeat: 'Label',
  cc_labelMyEvolution: 'Label',
  cc_boxEnemyCard: 'Sprite',
  cc_boxMyCard: 'Sprite',
  cc_spriteEnemyRepeatCardBack: 'Sprite',
  cc_spriteMyRepeatCardBack: 'Sprite',
  cc_boxMyRepeatCard: 'Sprite',
  cc_spriteEnemyEffNode: 'Sprite',
  cc_spriteMyEffNode: 'Sprite',
  cc_spriteRound: 'Sprite',
  cc_spriteSkillName: 'Sprite',
  cc_spriteRoundResult: 'Sprite',
  cc_spriteWin: 'Sprite',
  cc_spriteLose: 'Sprite',
} as const;

/** Three rounds. In each, a card of the player meets one of the opponent, and the stronger card wins. */
export class PanelCardFighting extends withNodes(PanelBase3D<PanelContexts['PanelCardFighting']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Index into `rounds` and `ROUNDS`, from 0. The banner of index 0 is therefore that of round 1.
   */
  private curRound = 0;
  private mine!: FightSide;
  private enemy!: FightSide;
  /** The places of the nodes that belong to neither side. */
  private readonly homes = new Map<Sprite, XY>();

  override addPreloadRes(loader: ResLoader) {
    addFightFiles(loader, this.context);
    for (const { guardian } of this.context.rounds.flatMap(({ mine, enemy }) => [mine, enemy])) {
      loader.addImage(roleOf(guardian)?.image);
    }
    for (const round of ROUNDS) loader.addImage(bannerOf(round));
  }

  override buildUi() {
    const { stageId } = this.context;
    // A fight without a stage id, or with 0, isn't reported as the start of a stage.
    if (stageId) GameStatistics.statisOnStageStart(FIRST_LEVEL.fight + stageId, stageId);
    this.createScene3DEffect();
    // A side notes the places of its nodes when it is made, so both must exist before the first
    // round moves anything.
    this.mine = this.sideOf('My');
    this.enemy = this.sideOf('Enemy');
    // These places are also noted before the first move. Later offsets start from them and not
    // from the current position, so nothing drifts from round to round.
    for (const node of [this.boxMyRepeatCard, this.spriteRound, this.spriteSkillName, this.spriteRoundResult]) {
      this.homes.set(node, { x: node.x, y: node.y });
    }
    // `darken` shows the mask and fades it in from 0. `lighten` leaves it in this same state for
    // the next round.
    this.mask.visible = false;
    this.mask.alpha = 0;
    this.playFightingRound();
    mgrSound.playMusic(CARD_MUSIC.fight);
  }
  private sideOf(side: 'My' | 'Enemy') {
    // For 'My' the card is `boxMyCard` and the guardian `spriteMyImg`. A node renamed on one side
    // must keep this pattern.
    const nodes = {
      card: this[`box${side}Card`],
      pile: this[`sprite${side}RepeatCardBack`],
      guardian: this[`sprite${side}Img`],
      bonuses: this[`box${side}PromotionInfo`],
      guardianBonus: this[`label${side}Fairy`],
      copiesBonus: this[`label${side}Repeat`],
      evolutionBonus: this[`label${side}Evolution`],
      anchor: this[`sprite${side}EffNode`],
    };
    return new FightSide(nodes, side === 'My');
  }

  // A round: the cards come in, then everything that adds to their power, and then they fight.

  private playFightingRound() {
    const round = this.context.rounds[this.curRound];
    // After the last round the index is past the end: with three rounds, `rounds[3]` is undefined,
    // and the result takes over.
    if (!round) return whenInFront(this, () => openResult(() => this.close()));
    const { mine, enemy } = this;
    // Both fighters must be set before `prepareRound`, which reads their guardians, copies and
    // power.
    mine.fighter = round.mine;
    enemy.fighter = round.enemy;
    this.prepareRound();
    const winner = round.isWon ? mine : enemy;
    this.showSkill(winner.fighter.cardId);

    // Slides the same piece of both sides home at once. The next step waits for the two.
    const slide = (pick: (side: FightSide) => Sprite) =>
      tween<Sprite>().parallel(...[mine, enemy].map((side) => side.slideHome(pick(side))));
    tween(this.resNode)
      .then(slide(({ nodes }) => nodes.card))
      .then(this.copiesCome())
      .call(() => mine.showEvolution(this))
      .then(slide(({ nodes }) => nodes.copiesBonus))
      .then(slide(({ nodes }) => nodes.evolutionBonus))
      .parallel(mine.guardianComes(), enemy.guardianComes())
      .then(this.roundIsCalled())
      .call(() => this.doFightUiAction(round.isWon))
      .start();
  }
  /** The banner names what the stronger card can do. */
  private showSkill(cardId: CardId) {
    const { skillIcon = '', skillName = '' } = db.get_card_db(cardId) ?? {};
    this.spriteSkillName.getChildByName('icon')!.loadImage(skillIcon);
    this.spriteSkillName.getChildByName('name', Label)!.text = skillName;
  }
  private prepareRound() {
    const { mine, enemy } = this;
    for (const side of [mine, enemy]) {
      // Must come before `moveAway`: it gives the guardian's picture a new home that depends on
      // the role, and `moveAway` measures its offset from that home.
      side.showGuardian();
      side.moveAway();
      side.showBonuses();
    }
    // The copies of the player's card fly to it one by one.
    for (const face of [this.boxMyCard, this.boxMyRepeatCard]) mine.showCard(face, 1);
    // The opponent's copies don't fly in, so the full number, the pile and the evolution effect
    // are there from the start.
    enemy.showCard(this.boxEnemyCard, enemy.fighter.copies);
    // Appears when the first copy has landed.
    mine.nodes.pile.visible = false;
    enemy.nodes.pile.visible = enemy.fighter.copies > 1;
    enemy.showEvolution(this);

    this.spriteRound.loadImage(bannerOf(ROUNDS[this.curRound]!));
    this.moveFromHome(this.spriteRound, -BANNER_WAY.round, 0);
    this.moveFromHome(this.spriteRoundResult, 0, -BANNER_WAY.result);
    this.moveFromHome(this.boxMyRepeatCard, COPY_START.x, COPY_START.y);
    // The skill's banner stays at scale 0 until the clash makes it grow.
    Object.assign(this.spriteSkillName, PROP.SCALE0);
  }
  private moveFromHome(node: Sprite, x: number, y: number) {
    const home = this.homes.get(node)!;
    node.pos(home.x + x, home.y + y);
  }

  /** The copies of the player's card fly to it, and are counted. */
  private copiesCome(): Step {
    const { mine, boxMyRepeatCard } = this;
    const { copies } = mine.fighter;
    // One copy is the card itself. With 4 copies, 3 fly; with 9, the limit leaves 5 flights, while
    // the label still counts up to 9.
    const flights = Math.min(MOST_COPIES, copies - 1);
    if (flights <= 0) return tween();
    const fly = tween(boxMyRepeatCard)
      .delay(0.1)
      .to(0.2, this.homes.get(boxMyRepeatCard)!)
      .call(() => {
        mine.nodes.pile.visible = true;
        // Back to the start, from where the next flight sets out. After the last one the card
        // waits there, away from its place.
        this.moveFromHome(boxMyRepeatCard, COPY_START.x, COPY_START.y);
      });
    const label = this.boxMyCard.getChildByName('labelHadNum', Label)!;
    // Rounded down, so the full number appears at the very end. Five flights of 0.3 seconds take
    // 1.5, and the count takes 2.
    const count = numberTo(0.4 * flights, 1, copies, (value) => countText(Math.floor(value)));
    return tween()
      .parallel(tween().repeat(flights, fly), tween(label).then(count))
      .call(() => mine.showCard(this.boxMyCard, copies));
  }
  /** The banner slides in, rocks, and slides out on the other side. */
  private roundIsCalled(): Step {
    const home = this.homes.get(this.spriteRound)!;
    return tween(this.spriteRound)
      .to(0.3, home)
      .to(0.1, { rotation: 5 })
      .to(0.2, { rotation: -5 })
      .to(0.1, { rotation: 0 })
      .to(0.3, { x: home.x + BANNER_WAY.round })
      .set({ x: home.x - BANNER_WAY.round });
  }

  // The clash: the stronger card attacks with its element.

  private doFightUiAction(wins: boolean) {
    const [winner, loser] = wins ? [this.mine, this.enemy] : [this.enemy, this.mine];
    const attack = attackOf(winner.fighter.cardId);
    // Called after the lunge. The attack then runs on its own chains while the winner's card
    // retreats, and it is the attack that leads on to `defeat`.
    const start = () => (attack.isPoured ? this.pour(winner, loser, attack) : this.throw(winner, loser, attack));
    tween(this.resNode)
      .then(tween(winner.nodes.card).to(0.3, BIG))
      .call(() => attack.sound && mgrSound.playSound(attack.sound))
      .then(tween(this.spriteSkillName).to(0.1, BIG).to(0.1, PROP.SCALE1))
      .then(winner.lunge(LUNGE))
      .call(start)
      .then(winner.retreat())
      .start();
  }
  private darken(): Step {
    return tween(this.mask).show().to(0.3, { alpha: MASK_ALPHA });
  }
  private lighten(): Step {
    return tween(this.mask).to(0.3, PROP.ALPHA0).hide();
  }
  /** Pushes the loser's card a little. */
  private knock(loser: FightSide): Step {
    return tween().sequence(loser.lunge(-LUNGE), loser.retreat());
  }
  /** The winner's card comes to rest, with the sound of the magic that hits. */
  private calm(winner: FightSide): Step {
    return tween(winner.nodes.card)
      .call(() => mgrSound.playSound(HIT_SOUND))
      .to(0.3, PROP.SCALE1);
  }

  /** The element pours out of the winner's card, which stays where it is. */
  private pour(winner: FightSide, loser: FightSide, attack: Attack) {
    // An effect that has a direction is turned round when the opponent wins, since that card
    // attacks downwards.
    const effect = this.playAt(attack.effect, winner.nodes.anchor, attack.isTurned && !winner.isMine);
    tween(this.resNode).then(this.darken()).start();
    // This chain and the next start together, so `seconds` and `hitWait` count from the same
    // moment. Just the next one leads to `defeat`; a second call there would skip a round.
    tween(this.resNode)
      .delay(attack.seconds)
      .call(() => effect.stopAndPutback(FADING))
      .then(this.calm(winner))
      .start();
    tween(this.resNode)
      .delay(attack.hitWait)
      .call(() => {
        const hit = this.playAt(attack.hit, loser.nodes.anchor, attack.isHitTurned && !winner.isMine, attack.hitScale);
        Timer.callLater(attack.hitSeconds, () => hit.stopAndPutback(FADING), this);
      })
      .parallel(this.lighten(), tween().then(this.knock(loser)).delay(attack.loserWait))
      .call(() => this.defeat(winner, loser))
      .start();
  }
  /** The element flies over to the other card. */
  private throw(winner: FightSide, loser: FightSide, attack: Attack) {
    const { anchor } = winner.nodes;
    const from = winner.homeOf(anchor);
    // Keeps the winner's x and takes the height of the other anchor, so both ends of the flight
    // are on one vertical line.
    const to = { x: from.x, y: loser.homeOf(loser.nodes.anchor).y };
    const effect = this.playAt(attack.effect, anchor, attack.isTurned && !winner.isMine);
    tween(this.resNode).then(this.darken()).start();
    tween(this.resNode)
      .then(tween(anchor).then(bezierFromTo(0.5, from, to)))
      .call(() => {
        // The effect must let go of the anchor before the anchor jumps back, or its fading pieces
        // would jump along.
        effect.stopFollow();
        effect.stopAndPutback(FADING);
        anchor.pos(from.x, from.y);
        const hit = this.playAt(attack.hit, loser.nodes.anchor, false, attack.hitScale);
        Timer.callLater(1, () => hit.stopAndPutback(FADING), this);
      })
      .parallel(this.lighten(), this.calm(winner), tween().then(this.knock(loser)).delay(0.3))
      .call(() => this.defeat(winner, loser))
      .start();
  }
  private playAt(effectId: EffectId, anchor: Sprite, isTurned: boolean, scale = 1) {
    const effect = ParticleNode.over(this, effectId, anchor, scale);
    // Set in both cases, so that no earlier turn can remain on the effect.
    effect.transform.localRotationEulerZ = isTurned ? HALF_TURN : 0;
    effect.play();
    return effect;
  }

  /** The loser's card whirls away, and the winner moves to the middle. */
  private defeat(winner: FightSide, loser: FightSide) {
    const { card, guardian, bonuses } = loser.nodes;
    const fade = (node: Sprite) => tween(node).to(0.3, PROP.ALPHA0);
    // Besides removing the picture, this clears the field that would keep `showEvolution` from
    // making an effect for the next fighter.
    loser.hideEvolution();
    // Leaves the loser's card at scale 0 and both boxes of bonuses transparent. `moveAway`
    // restores them for the next round.
    tween(this.resNode)
      .parallel(
        fade(guardian),
        fade(bonuses),
        fade(winner.nodes.bonuses),
        tween(card)
          .to(0.3, { ...PROP.SCALE0, rotation: 360 })
          .set({ rotation: 0 }),
      )
      .call(() => this.showVerdict(winner.isMine))
      .then(tween(this.spriteSkillName).to(0.1, PROP.SCALE0))
      .parallel(
        tween(winner.nodes.card).to(0.3, { y: 0 }),
        tween(this.spriteRoundResult).to(0.3, this.homes.get(this.spriteRoundResult)!),
      )
      .delay(0.5)
      .call(() => {
        winner.hideEvolution();
        // Must be raised before the call, which picks the round by this index.
        this.curRound += 1;
        this.playFightingRound();
      })
      .start();
  }
  private showVerdict(wins: boolean) {
    this.spriteWin.visible = wins;
    this.spriteLose.visible = !wins;
  }

  override dispose() {
    // Without this, the animation would go on and play the next rounds.
    clearTween(this.resNode);
    // Replaces the fight music that `buildUi` started.
    mgrSound.playMusic(CARD_MUSIC.hall);
    super.dispose();
  }
}
