import type { AnimationId, ContractIdx, PartId } from '../../../../contracts/rows';
import { Logger } from '../../../../core/Logger';
import { ResLoader } from '../../../../core/load/ResLoader';
import { Timer } from '../../../../core/Timer';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomGotArrayDatas, randomOne } from '../../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID as MODEL } from '../../../../data/constants/resourceIds';
import { db } from '../../../../data/tables/db';
import { iconOf } from '../../../../data/tables/items';
import { noteChipOffer } from '../../../../hub/chips/dueOffers';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { FashionShow3AnimRow, FashionShow3StageRow } from '../../../../tables/fashion-show';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../../ui/helper/taps';
import { HostedShow } from '../HostedShow';
import { mgrFashionShow3 } from '../mgrFashionShow3';
import { payWinner } from '../prize';
import { type CameraPose, FACES, WALK } from '../ShowPanel';
import { genScores } from '../scores';
import { PickBox } from '../stage/PickBox';
import { SCORE_NODES, type ScoreBox, scoreBoxes } from '../stage/ScoreBox';
import { Sections } from '../stage/Sections';
import { drawDances } from './drawDances';

const STATE = { init: 1, npcShow: 2, avatarMoving: 3, display: 4, dance: 5, finish: 6 } as const;

const POSE = {
  walk: { y: 1.3, z: -6.8, tilt: -9 },
  end: { y: 1.25, z: 17.9, tilt: -4 },
} satisfies Record<string, CameraPose>;

/** The clip for changing clothes, by round. */
const CHANGES: readonly AnimationId[] = [
  CLIP.zouxiu_huanzhuang_hz03,
  CLIP.zouxiu_huanzhuang_hz03,
  CLIP.zouxiu_huanzhuang_hz02,
  CLIP.zouxiu_huanzhuang_hz01,
  CLIP.zouxiu_huanzhuang_hz01,
];
const DANCING_FACE: AnimationId = CLIP.face_zjm_face_dianji03;
const SHOWS = [CLIP.zouxiu_show_zouxiu_show, CLIP.xz_gaoxin_gaoxin] as const;
const ROLLS_EYES: AnimationId = CLIP.xiaodongzuo_baiyan_xiaodongzuo_baiyan;

const OFFERED = 3;
const BEST_SCORE = 100;

/** How far the host is from each of the two, and how far from the winner at the end. */
const BESIDE = 0.2;
const APART = 0.3;

/** How many seconds the player has to choose a dance. */
const CHOOSES = 5;
/** A dance up to this length is danced twice. */
const SHORT_DANCE = 6;

const SHARE = { id: 58, words: '快和小伙伴们分享吧！', otherwise: '恭喜你完成了舞会公主！' };

/** Seconds for which the player can still read the last scores. */
const SCORES_STAY = 1.5;

/** The parts that each round draws from. */
const poolsOf = (row: Readonly<FashionShow3StageRow>) => [
  row.partIds1,
  row.partIds2,
  row.partIds3,
  row.partIds4,
  row.partIds5,
];

const NODES = {
  ...SCORE_NODES,
  cc_labelDesc: 'Label',
  cc_spriteChooseBox: 'Sprite',
  cc_labelStageTitle: 'Label',
  cc_barMaskCountDown: 'UIBarMask',
  ...numbered('cc_buttonItem', [1, 2, 3], 'UIButton'),
  cc_spritePosMy: 'Sprite',
  cc_spriteChooseDanceBox: 'Sprite',
  cc_barMaskCountDownDance: 'UIBarMask',
  ...numbered('cc_buttonDanceItem', [1, 2, 3], 'UIButton'),
} as const;

/**
 * The new-year show. Both guests of a ball walk to their host and dress on the way. The winner, who is asked to dance,
 * is already decided before they start.
 */
export class PanelFashionShow3 extends withNodes(HostedShow, NODES) {
  protected override readonly stageId = MODEL.fashion_show_new_year_stage;
  protected override readonly opening = POSE.walk;

  private readonly bWin = Mathf.randomEnable(this.stageData.winRate);
  private readonly scores = genScores(this.bWin);
  private readonly roundPartIds: readonly (readonly PartId[])[] = poolsOf(this.stageData).map((pool) =>
    randomGotArrayDatas(pool, OFFERED),
  );
  private pickBox!: PickBox;
  private danceBox!: PickBox;
  private myScore!: ScoreBox;
  private enemyScore!: ScoreBox;

  private sections!: Sections;
  private curRoundNum = 0;
  private hasPicked = false;

  private danceDatas: readonly Readonly<FashionShow3AnimRow>[] = [];
  private waitDanceTime = 0;

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    loader.addAnimationId(...CHANGES, ...FACES, ...SHOWS, ROLLS_EYES);
    for (const row of Object.values(db.get_fashion_show3_stage_db_map())) poolsOf(row).flat().forEach(checkPart);
    this.addOutfit(loader, poolsOf(this.stageData).flat());
    // A late picture would leave that of the round before on the button.
    loader.addImage(...this.roundPartIds.flat().map(iconOf));
    for (const { iconTexture } of Object.values(db.get_fashion_show3_anim_db_map())) loader.addImage(iconTexture);
    for (const outfit of this.outfits) this.addOutfit(loader, outfit);
  }
  private get outfits(): [PartId[], PartId[]] {
    const { myRoleIdx, enemyRoleIdx } = this.context;
    const outfitOf = (idx: ContractIdx) => [...this.ownParts(idx), ...this.ownShoes(idx)];
    return [outfitOf(myRoleIdx), outfitOf(enemyRoleIdx)];
  }

  override buildUi() {
    super.buildUi();
    const partButtons = [this.buttonItem1, this.buttonItem2, this.buttonItem3];
    for (const [place, { node }] of partButtons.entries()) addUIButtonClick(node, () => this.choosePartItem(place));
    for (const [place, { node }] of this.danceButtons.entries()) {
      addUIButtonClick(node, () => this.chooseDanceItem(place));
    }
    const { title, desc } = this.stageData;
    this.labelTitle.text = title;
    this.labelDesc.text = desc;
    this.labelStageTitle.text = title;
    this.pickBox = new PickBox({
      box: this.spriteChooseBox,
      countDown: this.barMaskCountDown,
      buttons: partButtons,
    });
    this.danceBox = new PickBox({
      box: this.spriteChooseDanceBox,
      countDown: this.barMaskCountDownDance,
      buttons: this.danceButtons,
    });
    const { mine, hers } = scoreBoxes(this);
    this.myScore = mine;
    this.enemyScore = hers;
    this.refreshChoosePartInfo();

    const { fsm } = this;
    fsm.registerState(STATE.init, this, this.enterInit);
    fsm.registerState(STATE.npcShow, this, this.enterNpcShow);
    fsm.registerState(STATE.avatarMoving, this, this.startWalk, this.exeAvatarMoving);
    fsm.registerState(STATE.display, this, this.enterDisplay);
    fsm.registerState(STATE.dance, this, this.enterDance, this.exeDance);
    fsm.registerState(STATE.finish, this, () => whenInFront(this, () => this.enterFinish()));
    fsm.setNextState(STATE.init);
  }

  private enterInit() {
    this.setUpStage();
    this.createWalkers(...this.outfits);
    this.sections = new Sections(this.stage, this.pickBox, {
      begin: (round) => this.enterRound(round),
      end: () => this.endRound(),
    });
    this.createHost();
    this.flyIn(() => {
      this.stage.flipSigns();
      this.showCloseButton(0.6);
      this.scheduleOnce(0.9, () => this.fsm.setNextState(STATE.npcShow));
    });
  }
  private enterNpcShow() {
    this.greet(() => {
      for (const box of [this.myScore, this.enemyScore]) box.slideIn(0);
      this.scheduleOnce(0.3, () => this.fsm.setNextState(STATE.avatarMoving));
    });
  }

  // The walk.

  private exeAvatarMoving() {
    this.walkOn(this.sections, () => this.fsm.setNextState(STATE.display));
  }
  private enterRound(round: number) {
    this.curRoundNum = round;
    this.refreshChoosePartInfo();
    this.pickBox.slideIn();
  }
  /** If the player has picked nothing, one of the three things is drawn. */
  private endRound() {
    this.calcScore();
    this.choosePartItem(Mathf.random(OFFERED) - 1);
    this.enemyChoosePartItem(Mathf.random(OFFERED) - 1);
  }
  /** The three things of the current round. */
  private get offered(): readonly PartId[] {
    return this.roundPartIds[this.curRoundNum] ?? [];
  }
  private refreshChoosePartInfo() {
    this.hasPicked = false;
    this.pickBox.offer(this.offered.map(iconOf));
  }

  private choosePartItem(place: number) {
    const part = this.offered[place];
    const change = CHANGES[this.curRoundNum]!;
    if (this.hasPicked || part === undefined) return;
    this.hasPicked = true;
    this.pickBox.mark(place);
    this.pickBox.slideOut();
    this.pickBox.flyTo(place, this.spritePosMy, () => {
      if (this.isDisposed) return;
      this.myRoleAvatar.playAnimation(change, true, WALK, 0.1);
      this.myRoleAvatar.playFaceAnim(FACES[place]!, 0, false);
      this.dress(this.myRoleAvatar, [part]);
      this.stage.cheer();
    });
  }
  private enemyChoosePartItem(place: number) {
    const part = this.offered[place];
    if (part !== undefined) this.dress(this.enemyRoleAvatar, [part]);
  }

  /** Adds up the scores of all rounds so far. */
  private calcScore() {
    const { selfScores, enemyScores } = this.scores;
    this.showSum(this.myScore, selfScores);
    this.showSum(this.enemyScore, enemyScores);
  }
  private showSum(box: ScoreBox, scores: readonly number[]) {
    const score = scores.slice(0, this.curRoundNum + 1).reduce((sum, one) => sum + one, 0);
    box.showScore(score);
    box.fill(score / BEST_SCORE);
  }

  // The result.

  private enterDisplay() {
    const { myRoleAvatar: me, enemyRoleAvatar: she, host, stage } = this;
    const [myIdle, herIdle] = this.idleBoth();
    this.myTitleNode.hide();
    // The host comes to where they are, and they would cover what the winner holds.
    this.scheduleOnce(SCORES_STAY, () => {
      for (const box of [this.myScore, this.enemyScore]) box.slideOut();
    });
    const [myShow, herShow] = Mathf.trueOrFalse() ? SHOWS : [SHOWS[1], SHOWS[0]];
    const { x, z } = stage.placeOf('displayPosNode');
    const mine = me.transform.localPositionX;
    const hers = she.transform.localPositionX;
    host?.judgeBoth(
      me.transform.localPositionZ + 1,
      [hers + BESIDE, mine - BESIDE],
      { x: x + APART, z },
      {
        first: () => {
          me.playAnimation(ROLLS_EYES, undefined, myIdle);
          she.playAnimation(herShow, undefined, herIdle, 0.15);
        },
        second: () => {
          me.playAnimation(myShow, undefined, myIdle, 0.15);
          she.playAnimation(ROLLS_EYES, undefined, herIdle);
        },
        arrived: () => this.callWinner({ x: x - APART, z }),
      },
    );
  }
  private callWinner(place: { readonly x: number; readonly z: number }) {
    if (this.bWin) {
      payWinner();
      noteChipOffer(ROLEIDX_NAME_MAP.DCGZ);
    }
    const [winner, loser] = this.winnerFirst(this.bWin);
    const [idle] = this.drawIdles();
    winner.playAnimation(WALK, true, null, 0.1);
    winner.playFaceAnim(FACES[2]!, 0, false);
    this.walkTo(winner, place, () => this.standStill(winner, idle));
    this.makeWay(loser);
    this.scheduleOnce(2, () => {
      this.moveCamera(POSE.end, 3);
      this.stage.cheer(8);
      if (this.bWin) this.burstRibbons();
      this.fsm.setNextState(this.bWin ? STATE.dance : STATE.finish);
    });
  }

  // The dance.

  private get danceButtons() {
    return [this.buttonDanceItem1, this.buttonDanceItem2, this.buttonDanceItem3];
  }
  private enterDance() {
    const isKnown = ({ id }: FashionShow3AnimRow) => mgrFashionShow3.isAnimShowed(id);
    this.danceDatas = drawDances(Object.values(db.get_fashion_show3_anim_db_map()), isKnown);
    this.danceBox.offer(this.danceDatas.map(({ iconTexture }) => iconTexture));
    for (const [place, { node }] of this.danceButtons.entries()) {
      const dance = this.danceDatas[place];
      node.getChildByName('spriteNew')?.setVisible(!!dance && !isKnown(dance));
    }
    this.waitDanceTime = CHOOSES;
    this.danceBox.timeLeft = 1;
    this.danceBox.slideIn();
  }
  /** If the player does not choose, she gets a dance that she does not know yet, if possible a new one. */
  private exeDance() {
    if (this.waitDanceTime <= 0) return;
    this.waitDanceTime -= Timer.deltaTime;
    this.danceBox.timeLeft = Mathf.clamp01(this.waitDanceTime / CHOOSES);
    if (this.waitDanceTime > 0) return;
    const unknown = this.danceDatas.filter(({ id }) => !mgrFashionShow3.isAnimShowed(id));
    const dance = randomOne(unknown.filter(({ bNew }) => bNew)) ?? randomOne(unknown) ?? randomOne(this.danceDatas);
    if (dance) this.dance(dance);
  }
  private chooseDanceItem(place: number) {
    const dance = this.danceDatas[place];
    if (!dance || this.waitDanceTime <= 0) return;
    this.waitDanceTime = 0;
    this.dance(dance);
  }
  private dance(dance: Readonly<FashionShow3AnimRow>) {
    const { id, avatarAnimId, faceAnimId = DANCING_FACE, npcNanAnimId, npcNvAnimId, animTime } = dance;
    this.danceBox.mark(this.danceDatas.indexOf(dance));
    this.danceBox.slideOut();
    mgrFashionShow3.markAnimShowed(id);
    const hostClip = db.get_cp_npc(this.stageData.npcId)?.bMan ? npcNanAnimId : npcNvAnimId;
    const loader = new ResLoader('PanelFashionShow3.dance');
    loader.addAnimationId(avatarAnimId, faceAnimId, hostClip);
    mgrAlert.openWait(loader, () => {
      if (this.isDisposed) return;
      this.myRoleAvatar.playAnimation(avatarAnimId, true, null, 0);
      this.myRoleAvatar.playFaceAnim(faceAnimId, 0, true);
      this.host?.dance(hostClip);
      this.scheduleOnce(animTime > SHORT_DANCE ? animTime : 2 * animTime, () => {
        this.myRoleAvatar.playAnimation(CLIP.tzzs_tz_idle02, true);
        this.host?.wait();
        this.fsm.setNextState(STATE.finish);
      });
    });
  }

  // The end.

  private enterFinish() {
    const { bWin } = this;
    this.buttonClose.node.visible = false;
    const leave = () => this.offerChip();
    const fOnClose = () => {
      if (this.isDisposed) return;
      mgrAlert.tryOpenShare(this, SHARE.id, SHARE.words, SHARE.otherwise, leave, leave, leave);
    };
    // The stage has no button of its own, so it must not wait for a dialog that fails to load.
    mgrAlert.openPanelLoading('PanelFashionShow3End', { bWin, fOnClose });
  }
  private offerChip() {
    if (this.isDisposed) return;
    const fOnClose = () => this.close();
    if (this.bWin) whenInFront(this, () => mgrAlert.openPanelLoading('PanelFashionShow3Contract', { fOnClose }));
    else fOnClose();
  }
}

function checkPart(id: PartId) {
  const row = db.get_item_db(id);
  if (!row) Logger.warn('部件不存在 partId = ', id);
  else if (!row.icon) Logger.warn('部件没有icon partId = ', id);
}
