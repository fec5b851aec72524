import type { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { typeOf } from '../../../../avatar/parts/outfits';
import type { AnimationId, ContractIdx, PartId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { Logger } from '../../../../core/Logger';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { PART_TYPE } from '../../../../data/constants/PART_TYPE';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID as MODEL } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { Vector3 } from '../../../../platform';
import type { OutfitUnitId } from '../../../../tables/fashion-show';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { playPopup } from '../../../../ui/effects/flights';
import { middleOf } from '../../../../ui/helper/places';
import { addUIButtonClick } from '../../../../ui/helper/taps';
import { mgrFashionShow } from '../mgrFashionShow';
import { type CameraPose, FACES, ShowPanel, WALK, WALK_SECONDS } from '../ShowPanel';
import { getJudgeScoresByTotalScore } from '../scores';
import { Partner } from '../stage/Partner';
import { PickBox } from '../stage/PickBox';
import { SCORE_MARK_NODES, SCORE_NODES, type ScoreBox, scoreBoxes } from '../stage/ScoreBox';
import { Sections } from '../stage/Sections';
import { type DuelRound, ROUND_NUM, roundsOf, scoreOf } from './duelRounds';
import { JudgeRow } from './JudgeRow';
import { payDuel } from './payDuel';

const STATE = { init: 1, avatarMoving: 2, display: 3, finish: 4 } as const;

/** Statistics events: the time spent in the duel, and leaving it before or after its end. */
const EVENT = { stage: 80018, leaves: 80016 };

/** The camera during the walk, during the winner's dance, and at its end. */
const POSE = {
  walk: { y: 1.3, z: -6.8, tilt: -9 },
  dance: { y: 1.3, z: 19.5, tilt: -9 },
  end: { y: 1.25, z: 17.9, tilt: -4 },
} satisfies Record<string, CameraPose>;

/** Whoever poses stays this far on her own side. Otherwise what she holds would hide the other one's face. */
const OWN_SIDE = 0.25;

const SLIDE = 0.3;
const ENEMY_PICKS_EVERY = 2;

/** The sound of the best pick. */
const BEST = 'zlvsd_02';
const PRAISE = [0, 1, 2].map((i) => `res/ui/pnl_inside/text${i}.png`);

/** The poses in front of the judges, one for each of the two. */
const POSES = [CLIP.zouxiu_show_zouxiu_show, CLIP.xz_gaoxin_gaoxin] as const;
/** How the player's doll and the opponent look at each other, whoever wins. */
const MOODS = [CLIP.xiaodongzuo_huaixiao_xiaodongzuo_huaixiao, CLIP.xiaodongzuo_baiyan_xiaodongzuo_baiyan] as const;

const NODES = {
  ...SCORE_NODES,
  ...SCORE_MARK_NODES,
  cc_imageStageSign: 'Image',
  cc_labelStageTitle: 'Label',
  cc_spriteChooseBox: 'Sprite',
  cc_barMaskCountDown: 'UIBarMask',
  ...numbered('cc_buttonItem', [1, 2, 3], 'UIButton'),
  cc_spritePosMy: 'Sprite',
  ...numbered('cc_spriteJudgeHead', [1, 2, 3], 'Sprite'),
  ...numbered('cc_labelJudgeScore', [1, 2, 3], 'Label'),
} as const;

/** One of the two: who she is, what she has chosen, and where her score is shown. */
interface Side {
  readonly idx: ContractIdx;
  readonly picks: (OutfitUnitId | null)[];
  readonly box: ScoreBox;
  score: number;
  /** The score without the factors, on which the judges base theirs. */
  plain: number;
}

/**
 * The runway duel. Both walk towards the judges, and on each of five sections the player picks what fits the theme
 * best. The winner dances with her partner, and gets a reward.
 */
export class PanelFashionShow extends withNodes(ShowPanel, NODES) {
  protected override readonly stageId = MODEL.fashion_show_stage;
  protected override readonly opening = POSE.walk;

  private readonly stageData = randomOne(Object.values(db.get_fashion_show_stage_db_map()));
  private readonly rounds: readonly DuelRound[] = this.stageData ? roundsOf(this.stageData) : [];
  private sections!: Sections;
  private curRoundNum = 0;
  private mine!: Side;
  private hers!: Side;
  private judges!: JudgeRow;

  /** False while a chosen piece is flying. */
  private bCanChoose = true;
  private pickBox!: PickBox;
  private partner: Partner | null = null;

  /** Shows what the duel has paid. Null once the player has seen it. */
  private pay: Done | null = null;

  private get round() {
    return this.rounds[this.curRoundNum];
  }
  private get buttons() {
    return [this.buttonItem1, this.buttonItem2, this.buttonItem3];
  }
  private get config() {
    return db.get_fashion_show_config_db(1);
  }
  private partsOf(unit: OutfitUnitId): readonly PartId[] {
    return db.get_fashion_show_part_unit_mapping_db(unit)?.partIds ?? [];
  }
  private iconOf(unit: OutfitUnitId | undefined) {
    return db.get_fashion_show_part_unit_mapping_db(unit)?.icon;
  }

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    const characters = [this.context.myRoleIdx, this.context.enemyRoleIdx];
    Partner.addPreloadRes(loader, characters);
    loader.addAnimationId(...POSES, ...MOODS);
    loader.addImage(this.stageData?.sign, ...PRAISE);
    for (const unit of this.rounds.flatMap(({ units }) => units)) {
      this.addOutfit(loader, this.partsOf(unit));
      // A late picture would leave that of the round before on the button.
      loader.addImage(this.iconOf(unit));
    }
    for (const idx of characters) this.addOutfit(loader, this.getOriginPartIds(idx));
  }
  /** The character's own look, but with a plain dress, so that everything she picks is visible. */
  private getOriginPartIds(idx: ContractIdx): PartId[] {
    const parts = this.ownParts(idx);
    const dress = parts.findLastIndex((id) => typeOf(id) === PART_TYPE.dress);
    if (dress >= 0) parts.splice(dress, 1);
    return [...parts, ...this.config.originPartIds, ...this.ownShoes(idx)];
  }

  override buildUi() {
    super.buildUi();
    for (const [place, { node }] of this.buttons.entries()) addUIButtonClick(node, () => this.choosePartItem(place));
    this.imageStageSign.loadImage(this.stageData?.sign);
    this.labelStageTitle.text = this.stageData?.title ?? '';
    for (const unit of this.rounds.flatMap(({ units }) => units)) {
      if (!db.get_fashion_show_part_unit_mapping_db_map()[unit]) {
        Logger.warn('fashion_show_part_unit_mapping_db找不到id', unit);
      }
    }
    this.setUpUi();
    this.refreshChoosePartInfo();

    const { fsm } = this;
    fsm.registerState(STATE.init, this, this.enterInit);
    fsm.registerState(STATE.avatarMoving, this, this.startWalk, this.exeAvatarMoving);
    fsm.registerState(STATE.display, this, this.enterDisplay);
    fsm.registerState(STATE.finish, this, () => whenInFront(this, () => this.enterFinish()));
    fsm.setNextState(STATE.init);
    this.own(GameStatistics.stay(EVENT.stage));
  }
  private setUpUi() {
    const { myRoleIdx, enemyRoleIdx } = this.context;
    const side = (idx: ContractIdx, box: ScoreBox): Side => ({ idx, picks: [], box, score: 0, plain: 0 });
    const { mine, hers } = scoreBoxes(this);
    this.mine = side(myRoleIdx, mine);
    this.hers = side(enemyRoleIdx, hers);
    for (const { box } of [this.mine, this.hers]) box.showFactor(1, ROUND_NUM);
    this.judges = new JudgeRow([
      { head: this.spriteJudgeHead1, mark: this.labelJudgeScore1 },
      { head: this.spriteJudgeHead2, mark: this.labelJudgeScore2 },
      { head: this.spriteJudgeHead3, mark: this.labelJudgeScore3 },
    ]);
    this.pickBox = new PickBox({
      box: this.spriteChooseBox,
      countDown: this.barMaskCountDown,
      buttons: this.buttons,
    });
  }

  private enterInit() {
    this.setUpStage();
    const { myRoleIdx, enemyRoleIdx } = this.context;
    this.createWalkers(this.getOriginPartIds(myRoleIdx), this.getOriginPartIds(enemyRoleIdx));
    this.sections = new Sections(this.stage, this.pickBox, {
      begin: (round) => this.enterRound(round),
      end: (round) => this.endRound(round),
    });
    this.flyIn(() => {
      this.stage.flipSigns();
      for (const { box } of [this.mine, this.hers]) box.slideIn(SLIDE);
      this.showCloseButton(0.6);
      this.scheduleOnce(0.6, () => this.fsm.setNextState(STATE.avatarMoving));
    });
  }

  // The walk.

  private exeAvatarMoving() {
    this.walkOn(this.sections, () => this.fsm.setNextState(STATE.display));
  }
  private enterRound(round: number) {
    this.curRoundNum = round;
    this.refreshChoosePartInfo();
    if (round > 0) return;
    this.pickBox.slideIn();
    this.schedule(ENEMY_PICKS_EVERY, this.pickForEnemy);
  }
  private endRound(round: number) {
    this.calcScore();
    if (round === this.stage.ranges.length - 1) this.pickBox.slideOut();
  }

  /** Shows what the current round offers. The three buttons change places. */
  private refreshChoosePartInfo() {
    const places = this.buttons.map(({ node }) => node.x);
    Mathf.shuffle(places);
    for (const side of [this.mine, this.hers]) side.picks[this.curRoundNum] = null;
    for (const [i, { node }] of this.buttons.entries()) node.x = places[i]!;
    this.pickBox.offer(places.map((_, i) => this.iconOf(this.round?.units[i])));
  }

  /** Between two sections, a pick still changes the last round. It counts from the next scoring on. */
  private choosePartItem(place: number) {
    const unit = this.round?.units[place];
    if (!this.bCanChoose || !unit) return;
    this.bCanChoose = false;
    this.pickBox.mark(place);
    this.mine.picks[this.curRoundNum] = unit;
    this.pickBox.flyTo(place, this.spritePosMy, () => {
      if (this.isDisposed) return;
      this.bCanChoose = true;
      playPopup(PRAISE[place]!, middleOf(this.spritePosMy));
      this.myRoleAvatar.playFaceAnim(FACES[place]!, 0, false);
      this.dress(this.myRoleAvatar, this.partsOf(unit));
      if (unit !== this.round?.best) return;
      mgrSound.playSound(BEST);
      this.stage.cheer();
    });
  }
  private pickForEnemy() {
    const unit = randomOne(this.round?.units);
    if (!unit) return;
    this.hers.picks[this.curRoundNum] = unit;
    this.dress(this.enemyRoleAvatar, this.partsOf(unit));
  }

  private calcScore() {
    for (const side of [this.mine, this.hers]) {
      const { total, plain, rightCount } = scoreOf(this.rounds, side.picks);
      side.score = total;
      side.plain = plain;
      side.box.showScore(total);
      side.box.showFactor(rightCount + 1, ROUND_NUM);
    }
  }

  // In front of the judges.

  private get bWin() {
    return this.mine.score > this.hers.score;
  }

  private enterDisplay() {
    this.pay = payDuel();
    this.unschedule(this.pickForEnemy);
    const { myRoleAvatar: me, enemyRoleAvatar: she, stage } = this;
    const [myIdle, herIdle] = this.idleBoth();
    const [myPose, herPose] = Mathf.trueOrFalse() ? POSES : [POSES[1], POSES[0]];
    const display = stage.placeOf('displayPosNode');
    const beside = (x: number) => ({ x: display.x + x, z: display.z });
    const end = stage.placeOf('endPosNode');
    const myPlace = { x: stage.placeOf('originPosMyNode2').x, z: end.z };
    const herPlace = { x: stage.placeOf('originPosEnemyNode2').x, z: end.z };

    this.scheduleOnce(1, () => {
      this.myTitleNode.hide();
      this.goTo(me, beside(-OWN_SIDE));
    });
    this.scheduleOnce(2.2, () => this.present(me, myPose, this.mine));
    this.scheduleOnce(5.7, () => {
      this.goTo(me, myPlace);
      this.judges.goOut();
    });
    this.scheduleOnce(6.9, () => {
      this.standStill(me, myIdle);
      this.goTo(she, beside(OWN_SIDE));
    });
    this.scheduleOnce(8.1, () => this.present(she, herPose, this.hers));
    this.scheduleOnce(11.6, () => {
      this.goTo(she, herPlace);
      this.judges.goOut();
      this.callPartner(display.z);
    });
    this.scheduleOnce(12.8, () => {
      this.standStill(she, herIdle);
      me.playAnimation(MOODS[0], false);
      she.playAnimation(MOODS[1], false);
    });
    this.scheduleOnce(14.8, () => this.honour(display, myIdle));
    this.scheduleOnce(19.8, () => this.fsm.setNextState(STATE.finish));
  }
  private goTo(avatar: RoleAvatar, place: { readonly x: number; readonly z: number }) {
    const { localPositionX: x, localPositionZ: z } = avatar.transform;
    avatar.playAnimation(WALK, true, null, 0.1);
    this.face(avatar, Math.atan2(place.x - x, place.z - z) * Mathf.Rad2Deg);
    this.walkTo(avatar, place);
  }
  /** The character poses, and the judges hold up their scores. */
  private present(avatar: RoleAvatar, pose: AnimationId, side: Side) {
    this.face(avatar, 0);
    avatar.playAnimation(pose, false, null, 0.15);
    this.applaud();
    const marks = getJudgeScoresByTotalScore(side.plain);
    side.score += marks.reduce((sum, mark) => sum + mark, 0);
    side.box.showScore(side.score);
    this.judges.comeIn(this.config.npcRoleIds, marks);
  }

  /** The winner steps forward, and her partner joins her. */
  private honour(display: { readonly x: number; readonly z: number }, idle: AnimationId) {
    const [winner, loser] = this.winnerFirst(this.bWin);
    this.makeWay(loser);
    this.moveCamera(POSE.dance, WALK_SECONDS);
    this.goTo(winner, display);
    winner.playFaceAnim(FACES[2]!, 0, false);
    this.scheduleOnce(WALK_SECONDS, () => this.standStill(winner, idle));
    this.partner?.comeIn();
    this.scheduleOnce(2, () => {
      this.burstRibbons();
      this.applaud(8);
      this.moveCamera(POSE.end, 3);
      this.partner?.poseWith(winner);
    });
  }
  /** The partner already comes before the winner knows that she has won. */
  private callPartner(z: number) {
    const couple = mgrFashionShow.getNpcDataByRoleIdx(this.bWin ? this.mine.idx : this.hers.idx);
    const avatar = couple && this.addGuest(couple.npcId);
    if (avatar) this.partner = new Partner(avatar, couple, new Vector3(0, 0, z));
  }

  private enterFinish() {
    this.showPay();
    this.pointAtWayOut();
  }

  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(EVENT.leaves);
    // A player who does not wait for the end of the applause sees it now.
    this.closeWith(() => this.showPay());
  }
  private showPay() {
    const { pay } = this;
    this.pay = null;
    pay?.();
  }
}
