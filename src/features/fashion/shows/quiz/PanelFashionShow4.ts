import type { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { typeOf } from '../../../../avatar/parts/outfits';
import { sparkleOn } from '../../../../avatar/showcase/sparkle';
import type { AnimationId, PartId } from '../../../../contracts/rows';
import { ResLoader } from '../../../../core/load/ResLoader';
import { PROP } from '../../../../core/motion/tween';
import { registry } from '../../../../core/registry';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomGotArrayDatas, randomOne } from '../../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { PART_TYPE } from '../../../../data/constants/PART_TYPE';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID as MODEL } from '../../../../data/constants/resourceIds';
import { db } from '../../../../data/tables/db';
import { noteChipOffer } from '../../../../hub/chips/dueOffers';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { fieldOfViewFor } from '../../../../render/camera/fieldOfViewFor';
import { CAMERA_VIEW } from '../../../../room/scenes/CAMERA_VIEW';
import type { FashionShow4StageRow } from '../../../../tables/fashion-show';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { SlidingNode } from '../../../../ui/effects/SlidingNode';
import { playVerdict } from '../../../../ui/effects/verdict';
import { readingTime } from '../../../../ui/helper/readingTime';
import { addUIButtonClick } from '../../../../ui/helper/taps';
import { frameStep } from '../../track/frameStep';
import { HostedShow } from '../HostedShow';
import { mgrFashionShow } from '../mgrFashionShow';
import { payWinner } from '../prize';
import { type CameraPose, FACES, IDLES, SAD, WALK, WALK_SECONDS } from '../ShowPanel';
import { Partner } from '../stage/Partner';
import { SCORE_MARK_NODES, SCORE_NODES, type ScoreBox, scoreBoxes } from '../stage/ScoreBox';
import { drawAnswers } from './questions';

const STATE = { init: 1, npcShow: 2, avatarMoving: 3, avatarOneTurn: 4, display: 5, finish: 6 };

const POSE = {
  whole: { y: 1.3, z: -6.8, tilt: -4 },
  end: { y: 1.3, z: -9, tilt: -4 },
} satisfies Record<string, CameraPose>;
/** Her hair and what she wears on it stand below the clock. */
const HAIR_CLOSE_UP: CameraPose = { x: -0.6, y: 1.5, z: -10.3, tilt: -8 };
/** The camera for a close-up of a new part, by the part's type. */
const CLOSE_UPS: readonly [CameraPose, CameraPose, CameraPose] = [
  { x: -0.62, y: 1.5, z: -11, tilt: -8 },
  HAIR_CLOSE_UP,
  { y: 1, z: -8, tilt: -4 },
];
const OWN_CLOSE_UPS: Readonly<Record<number, CameraPose>> = {
  [PART_TYPE.headdress]: HAIR_CLOSE_UP,
  // The player's doll alone, because the gauge would hide what she holds.
  [PART_TYPE.heldInHand]: { x: -0.6, y: 1.15, z: -9, tilt: -6 },
};

const HAPPY: AnimationId = CLIP.xz_gaoxin_gaoxin;
const STILL: AnimationId = MODEL_ANIM.HUFU_IDLE;

const ROUNDS = 5;
/** How many answers fill a gauge, and the points for each answer. */
const ROUND_NUM = 10;
const SCORE = 50;
const RIGHT = 2;
const WRONG = -1;

/** How many seconds the clock counts. The round continues after that. */
const CLOCK = 40;
/** How many seconds the opponent takes in addition to the time in the table. */
const ENEMY_THINKS = 2.5;
const CHANGES = { count: 5, every: 5 } as const;
const BUTTONS_Y = [49, 104, 160, 215];

const BELOW = 500;

/** The title of the game. In a round, what the dolls have just put on stands in its place. */
const GAME = '你搭我猜';

const NODES = {
  ...SCORE_NODES,
  ...SCORE_MARK_NODES,
  cc_labelRibbon: 'Label',
  cc_nodeTime: 'Sprite',
  cc_labelTime: 'Label',
  cc_labelTurn: 'Label',
  cc_nodeAnswer: 'Sprite',
  cc_spriteEnemyHead: 'Sprite',
  cc_nodeEnemyBubble: 'Sprite',
  cc_labelEnemyBubble: 'Label',
  ...numbered('cc_buttonAnswer', [1, 2, 3, 4], 'UIButton'),
} as const;

/**
 * The quiz. Both dolls put on part after part, and the player must guess the theme before the opponent does. The one
 * with more right answers poses with a partner.
 */
export class PanelFashionShow4 extends withNodes(HostedShow, NODES) {
  protected override readonly stageId = MODEL.fashion_show_stage_ndwc;
  protected override readonly opening = POSE.whole;

  private readonly stageDataArr: readonly Readonly<FashionShow4StageRow>[] = randomGotArrayDatas(
    Object.values(db.get_fashion_show4_stage_db_map()),
    ROUNDS,
  );
  /** Four answers for each round. The first one is right. */
  private readonly titleTurnArr = drawAnswers(this.stageDataArr, Object.values(db.get_fashion_show4_title_db_map()));
  private answerBox!: SlidingNode;
  private myScore!: ScoreBox;
  private enemyScore!: ScoreBox;

  private partner: Partner | null = null;

  private curRoundNum = 0;
  private myRightCount = 0;
  private enemyRightCount = 0;
  private curChooseIdxes: readonly number[] = [];
  private bEnemyChoose = false;
  private bTurnChooseOver = true;
  /** How many seconds the round has lasted, up to the end of the clock. */
  private roundTime = 0;
  private turnPartCount = 0;
  private turnMyUsedPartIds: readonly PartId[] = [];
  private turnEnemyUsedPartIds: readonly PartId[] = [];

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    const { myRoleIdx, enemyRoleIdx } = this.context;
    Partner.addPreloadRes(loader, [myRoleIdx, enemyRoleIdx]);
    loader.addAnimationId(HAPPY, STILL);
    this.addRound(loader, 0);
    for (const outfit of this.outfits) this.addOutfit(loader, outfit);
  }
  /** The parts of all rounds together would take too much memory, so each round loads its own. */
  private addRound(loader: ResLoader, round: number) {
    this.addOutfit(loader, this.stageDataArr[round]?.showPartIds ?? []);
  }
  private get outfits(): [PartId[], PartId[]] {
    const { myRoleIdx, enemyRoleIdx } = this.context;
    return [this.ownParts(myRoleIdx), this.ownParts(enemyRoleIdx)];
  }
  private get buttons() {
    return [this.buttonAnswer1, this.buttonAnswer2, this.buttonAnswer3, this.buttonAnswer4];
  }
  private get round() {
    return this.stageDataArr[this.curRoundNum]!;
  }

  override buildUi() {
    super.buildUi();
    for (const [index, { node }] of this.buttons.entries()) addUIButtonClick(node, () => this.choosePartItem(index));
    this.labelTitle.text = db.get_role_db(this.stageData.roleId)?.name ?? '';
    this.nodeTime.visible = false;
    this.labelTurn.text = '';
    this.labelRibbon.text = GAME;
    Object.assign(this.nodeEnemyBubble, PROP.SCALE0);
    const enemy = db.get_role_contract_db(this.context.enemyRoleIdx);
    this.spriteEnemyHead.loadImage(enemy?.headIcon);
    this.answerBox = new SlidingNode(this.nodeAnswer, { below: BELOW });
    const { mine, hers } = scoreBoxes(this);
    this.myScore = mine;
    this.enemyScore = hers;
    this.refreshRightCount();

    const { fsm } = this;
    fsm.registerState(STATE.init, this, this.enterInit);
    fsm.registerState(STATE.npcShow, this, this.enterNpcShow);
    fsm.registerState(STATE.avatarMoving, this, this.enterAvatarMoving, this.exeAvatarMoving, this.leaveAvatarMoving);
    fsm.registerState(STATE.avatarOneTurn, this, this.enterAvatarOneTurn);
    fsm.registerState(STATE.display, this, this.enterDisplay);
    fsm.registerState(STATE.finish, this, () => whenInFront(this, () => this.enterFinish()));
    fsm.setNextState(STATE.init);
  }
  private refreshRightCount() {
    showRightCount(this.myScore, this.myRightCount);
    showRightCount(this.enemyScore, this.enemyRightCount);
  }

  private enterInit() {
    this.setUpStage();
    this.camera.fieldOfView = fieldOfViewFor(this.camera.fieldOfView);
    this.createWalkers(...this.outfits);
    this.createHost();
    this.flyIn(() => {
      for (const box of [this.myScore, this.enemyScore]) box.slideIn(0.3);
      this.scheduleOnce(0.6, () => {
        this.fsm.setNextState(STATE.npcShow);
        this.showCloseButton();
      });
    });
  }
  private enterNpcShow() {
    this.greet(() => {
      this.host?.avatar.destroy();
      this.scheduleOnce(0.3, () => this.fsm.setNextState(STATE.avatarMoving));
    });
  }

  // A round.

  private enterAvatarMoving() {
    this.roundTime = this.turnPartCount = 0;
    this.turnMyUsedPartIds = this.turnEnemyUsedPartIds = [];
    for (const [index, avatar] of [this.myRoleAvatar, this.enemyRoleAvatar].entries()) {
      if (avatar.isInit) avatar.dress(this.outfits[index]!);
    }
    this.resetChoosePartInfo();
    this.answerBox.slideIn();
    this.labelTurn.text = `第${this.curRoundNum + 1}轮`;
    this.labelTime.text = '';
    this.nodeTime.visible = true;
  }
  private resetChoosePartInfo() {
    const places = [...BUTTONS_Y];
    Mathf.shuffle(places);
    for (const [index, { node }] of this.buttons.entries()) {
      node.y = places[index]!;
      const words = node.getChildByName('labelDesc');
      if (words) Object.assign(words, { text: this.titleTurnArr[this.curRoundNum]![index] });
      this.markAnswer(index, null);
    }
    this.curChooseIdxes = [];
    this.bEnemyChoose = this.bTurnChooseOver = false;
    Object.assign(this.nodeEnemyBubble, PROP.SCALE0);
  }
  private markAnswer(index: number, isRight: boolean | null) {
    const { node } = this.buttons[index]!;
    node.getChildByName('spriteRight')?.setVisible(isRight === true);
    node.getChildByName('spriteWrong')?.setVisible(isRight === false);
  }

  private exeAvatarMoving() {
    this.roundTime += frameStep();
    if (!this.bTurnChooseOver && this.roundTime >= this.round.enemyAnswerTime + ENEMY_THINKS) {
      this.doEnemyChoose();
    }
    if (this.turnPartCount < CHANGES.count && this.roundTime > CHANGES.every * this.turnPartCount) this.changeParts();
    this.roundTime = Math.min(this.roundTime, CLOCK);
    this.labelTime.text = `倒计时：${Math.ceil(CLOCK - this.roundTime)}`;
  }
  private leaveAvatarMoving() {
    this.nodeTime.visible = false;
    this.labelTurn.text = '';
    this.labelRibbon.text = GAME;
  }

  /** Both put on one more part. The first one is the same for both. */
  private changeParts() {
    const parts = this.round.showPartIds;
    const isFirst = this.turnPartCount === 0;
    const draw = (worn: readonly PartId[]) =>
      isFirst ? parts[0] : randomOne(parts.filter((part) => !worn.includes(part)));
    const mine = draw(this.turnMyUsedPartIds);
    const hers = draw(this.turnEnemyUsedPartIds);
    this.turnPartCount += 1;
    if (!mine || !hers) return;
    this.turnMyUsedPartIds = [...this.turnMyUsedPartIds, mine];
    this.turnEnemyUsedPartIds = [...this.turnEnemyUsedPartIds, hers];
    const type = db.get_part_type_db(typeOf(mine));
    if (!type) return;
    const closeUp = OWN_CLOSE_UPS[type.id] ?? CLOSE_UPS[type.cameraIdx];
    const idle = 2 * this.turnPartCount;
    // In the closest picture, a lively clip would carry her face to the edge.
    const isNear = type.cameraIdx === CAMERA_VIEW.near;
    const clipOf = (index: number) => (isNear ? STILL : IDLES[index % IDLES.length]!);
    this.moveCamera(closeUp, 0.5, () => {
      this.showPart(this.myRoleAvatar, mine, clipOf(idle));
      this.showPart(this.enemyRoleAvatar, hers, clipOf(idle + 1));
      // Not as a floating text, which would cover her face.
      this.labelRibbon.text = `更换了${type.name}`;
    });
  }
  private showPart(avatar: RoleAvatar, part: PartId, clip: AnimationId) {
    this.dress(avatar, [part]);
    avatar.playAnimation(clip, true);
    avatar.playZaYang();
  }

  private choosePartItem(index: number) {
    if (this.bTurnChooseOver || this.curChooseIdxes.includes(index)) return;
    this.curChooseIdxes = [...this.curChooseIdxes, index];
    const isRight = index === 0;
    this.markAnswer(index, isRight);
    playVerdict(isRight);
    this.myRoleAvatar.playFaceAnim(FACES[index % FACES.length]!, 0, false);
    sparkleOn(this.myRoleAvatar);
    this.myRightCount = Math.max(0, this.myRightCount + (isRight ? RIGHT : WRONG));
    this.refreshRightCount();
    if (isRight) this.endRound();
  }
  private doEnemyChoose() {
    this.bEnemyChoose = true;
    this.enemyRightCount += RIGHT;
    this.refreshRightCount();
    this.endRound();
    this.labelEnemyBubble.text = this.round.rightTitle;
    growIn(this.nodeEnemyBubble);
  }
  private endRound() {
    this.bTurnChooseOver = true;
    this.fsm.setNextState(STATE.avatarOneTurn);
  }
  private enterAvatarOneTurn() {
    const [winner, loser] = this.winnerFirst(!this.bEnemyChoose);
    winner.playAnimation(HAPPY, true);
    loser.playAnimation(SAD, true);
    this.stage.cheer(4);
    this.moveCamera(POSE.whole, 0.5);
    const isLastRound = this.curRoundNum + 1 === this.stageDataArr.length;
    if (isLastRound) {
      if (this.bWin) payWinner();
      noteChipOffer(ROLEIDX_NAME_MAP.DaGZ);
      this.callPartner();
    } else {
      const next = new ResLoader('next round');
      this.addRound(next, this.curRoundNum + 1);
      this.own(next.keepFiles());
      next.loadAll();
    }
    // If the other girl was faster, the player reads her answer.
    const stays = this.bEnemyChoose ? readingTime(this.nodeEnemyBubble) : 1.5;
    this.scheduleOnce(stays, () => this.answerBox.slideOut());
    this.scheduleOnce(stays + 1, () => {
      this.curRoundNum += 1;
      this.fsm.setNextState(isLastRound ? STATE.display : STATE.avatarMoving);
    });
  }

  // The result.

  private get bWin() {
    return this.myRightCount >= this.enemyRightCount;
  }
  private enterDisplay() {
    const { bWin, stage } = this;
    const [winner, loser] = this.winnerFirst(bWin);
    const [idle] = this.drawIdles();
    this.myTitleNode.hide();
    this.face(winner, bWin ? 70 : -110);
    winner.playAnimation(WALK, true, null, 0.1);
    winner.playFaceAnim(FACES[2]!, 0, false);
    this.walkTo(winner, stage.placeOf('endPosNode'), () => this.standStill(winner, idle));
    this.makeWay(loser);

    this.partner?.comeIn();
    this.scheduleOnce(WALK_SECONDS + 2, () => {
      this.burstRibbons();
      stage.cheer(8);
      this.moveCamera(POSE.end, 3);
      this.partner?.poseWith(winner);
      this.scheduleOnce(6, () => this.fsm.setNextState(STATE.finish));
    });
  }
  /** The partner waits beside the stage while the last answer is celebrated. */
  private callPartner() {
    const { myRoleIdx, enemyRoleIdx } = this.context;
    const couple = mgrFashionShow.getNpcDataByRoleIdx(this.bWin ? myRoleIdx : enemyRoleIdx);
    const avatar = couple && this.addGuest(couple.npcId);
    if (avatar) this.partner = new Partner(avatar, couple, this.stage.placeOf('endPosNode'));
  }
  private enterFinish() {
    mgrAlert.openPanelLoading('PanelFashionShow3End', { bWin: this.bWin, fOnClose: () => this.offerChip() });
  }
  private offerChip() {
    if (this.isDisposed) return;
    const roleIdx = ROLEIDX_NAME_MAP.DaGZ;
    if (registry.mgrCollect.lacksChipsOfRole(roleIdx)) mgrAlert.openPanelLoading('PanelCollectOverRole', { roleIdx });
    this.pointAtWayOut();
  }
}

function showRightCount(box: ScoreBox, count: number) {
  box.showScore(count * SCORE);
  box.showFactor(count, ROUND_NUM);
}
