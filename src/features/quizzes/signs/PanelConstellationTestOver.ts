/*
 * Plays a paid show as a state machine of five acts. Entering an act shows its block of buttons, a
 * press starts an effect, and when that is over actionNext fills a card whose button sets the next
 * act. Two steps differ: the entrance goes to its card at once, and the dress act passes to the
 * end without one. The dress and the dance are drawn on the way and kept in partId and dance for
 * the later acts and cards. The gifts arrive in the context and are shown once, at the end or on
 * leaving.
 */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../contracts/panels';
import type { PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { Timer } from '../../../core/Timer';
import { randomOne } from '../../../core/tools/picks';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { Label } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import type { DanceAnimRow } from '../../../tables/dance';
import type { ValueOf } from '../../../tables/types';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { fadeIn } from '../../../ui/effects/entrances';
import { playBreathe } from '../../../ui/effects/loops';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';
import { closeWithHall } from '../fate/hall';
import { mgrRoleTest } from '../mgrRoleTest';
import { CHIP_GIVER, STAGE, SUIT } from './constants';
import { GuardianShow } from './GuardianShow';
import { mgrConstellationTest } from './mgrConstellationTest';
import { offerShare } from './offerShare';
import { SAVED } from './saved';

/** The acts of the show, in order. */
const ACT = { entrance: 1, box: 2, dance: 3, dress: 4, end: 5 } as const;
/**
 * The numbers 1 to 5, which serve both as states of the machine and as keys of NEXT_EVENTS.
 */
type Act = ValueOf<typeof ACT>;

const AD_POINT = 'video_role_test_start_suit';
/** How many percent each act adds to the sign. */
const STEP = 10;
/** Statistics events: the card before an act was pressed. */
const NEXT_EVENTS: Readonly<Partial<Record<Act, number>>> = {
  [ACT.box]: 20843,
  [ACT.dance]: 20844,
  [ACT.dress]: 20845,
};
/** Statistics events: the dress was refused or worn; the player starts again. */
const EVENT = { dress: 20840, again: 20846 };
const DRESS = { refused: 0, worn: 1 };
const CAT_SLOT = 25;
const OTHER_GAMES = { slot: 22, height: 350 };

const BOX_BURSTS = EFFECT_DB_ID['83_ui_once_openbox_01'];
/**
 * The only effect that is removed by hand, in putOnDress.
 */
const TRAIL = EFFECT_DB_ID['83_ui_loop_trailparticle_02'];
const SHINES = EFFECT_DB_ID['83_ui_once_flash_02'];
/** Where the dress stops, measured from the middle of the screen. */
const DRESS_PLACE = { x: 70, y: -46 };
/** Where the bubble is: beside the head of a guardian, or above that of a spirit, who stands on the right. */
const BUBBLE = { alone: { x: 364, y: 306 }, withSpirit: { x: 236, y: 232 } };

const FADE = 0.3;
/** Seconds after the box is pressed. */
const OPENING = { icon: 1, trailWaits: 0.5, trailFlies: 1, trailStays: 0.5 };

const PINK = '#ff4f9e';
const BLUE = '#3f86e8';
const BROWN = '#8a5638';
const MAGENTA = '#d92fb0';
/**
 * For example, words(BLUE, 'a') gives <color:#3f86e8>a</>, the markup that SimpleRichText is given
 * here.
 */
const words = (color: string, text: string) => `<color:${color}>${text}</>`;
const OUTLINE = { align: 'center', stroke: 2, strokeColor: '#ffffff' } as const;

/** A dance has the same id as its clip. */
const clipOf = ({ id }: DanceAnimRow): string => id;

const NODES = {
  cc_nodeBubble: 'Sprite',
  cc_spriteBubble: 'Sprite',
  cc_spritePartIcon: 'Sprite',
  cc_spriteEffcet: 'Sprite',
  cc_spriteDescBg: 'Sprite',
  cc_labelTestCurDesc: 'Label',
  cc_spriteOpenBox: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_spriteStartDance: 'Sprite',
  cc_buttonStartDance: 'UIButton',
  cc_spriteStartSuits: 'Sprite',
  cc_buttonStartSuit: 'UIButton',
  cc_buttonStartSuitAd: 'UIButton',
  cc_spriteTestEnd: 'Sprite',
  cc_buttonPlayAgin: 'UIButton',
  cc_spriteNext: 'Sprite',
  cc_buttonNext: 'UIButton',
  cc_spriteNextContellIcon: 'Sprite',
  cc_labelNextConstellName: 'Label',
  cc_labelNextAge: 'Label',
  cc_imageNext: 'Sprite',
  cc_spriteRoleTest: 'Sprite',
  cc_labelTestName: 'Label',
  cc_spriteHead: 'Sprite',
  cc_nodeProgress: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgressLeft: 'Label',
  cc_labelProgressRight: 'Label',
  cc_labelRoleName: 'Label',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/**
 * The show of a star sign in five acts: a guardian comes, a gift box opens, she dances in the lucky dress, the player
 * can keep the dress, and a reward follows. A card leads from one act to the next.
 */
export class PanelConstellationTestOver extends withNodes(
  PanelBase3D<PanelContexts['PanelConstellationTestOver']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The guardian who comes. */
  private readonly roleId = this.context.guardian;
  /**
   * Empty until openBox draws the dress, and also after a draw that finds nothing; wearDress then
   * puts nothing on.
   */
  private partId: PartId = '';
  /**
   * Null until the dance button is pressed, so the first two cards have no dance to show.
   */
  private dance: DanceAnimRow | null = null;

  /**
   * Made in buildUi before the first act is set, because every act works on it.
   */
  private stage!: GuardianShow;
  private readonly fsm = this.own(new SimpleFSM());
  /** Whether a button of the act was pressed, and its effect is still going on. */
  private bClickStart = false;
  /** The act that the card leads to. */
  private curNext: Act = ACT.entrance;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.wearDress()));
  /**
   * Made by the first call of describe and used again by the later ones.
   */
  private description: SimpleRichText | null = null;
  /** Whether the player has seen what the test has given. */
  private isGiftShown = false;

  private get sign() {
    return mgrConstellationTest.getConstellationId();
  }
  private get signName() {
    return mgrConstellationTest.getConstellationDb(this.sign)?.name ?? '';
  }
  private get role() {
    return db.get_role_contract_db(this.roleId);
  }
  /**
   * One block for each act except the entrance, which has no buttons.
   */
  private get blocks() {
    return [this.spriteOpenBox, this.spriteStartDance, this.spriteStartSuits, this.spriteTestEnd];
  }

  /**
   * The dress is not loaded here, because it is drawn only when the box act begins.
   */
  override addPreloadRes(loader: ResLoader) {
    GuardianShow.addPreloadRes(loader, this.roleId);
    loader.addParticleId(BOX_BURSTS, TRAIL, SHINES);
    for (const dance of this.dances()) loader.addAnimationId(clipOf(dance));
  }
  /**
   * Only dances with tips take part. Preloading and drawing share this filter, so the clip that is
   * drawn is among the loaded ones; a separate filter in either place could break that.
   */
  private dances() {
    return Object.values(db.get_dance_anim_db_map()).filter(({ tips }) => tips);
  }

  override buildUi() {
    // The bubble and the dress icon start at scale 0, from which actionSpeak and openPartBox let
    // them grow.
    Object.assign(this.nodeBubble, PROP.SCALE0);
    Object.assign(this.spritePartIcon, PROP.SCALE0);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    this.offerAd();
    this.refreshUi();
    this.showRole();
    this.stage = this.own(new GuardianShow(this, this.roleId));

    this.registerMsg({
      ADV_SHOW_FAIL: ({ advName }) => {
        // When this panel's ad fails, the buttons of the dress act must work again, or the player
        // would be stuck there. Failures of other ads do not matter here.
        if (advName === AD_POINT) this.bClickStart = false;
      },
    });

    const { fsm } = this;
    // All acts share clearAct, so that no block or text of one act stays on screen in the next.
    fsm.registerState(ACT.entrance, this, this.init3d, null, this.clearAct);
    fsm.registerState(ACT.box, this, this.openBox, null, this.clearAct);
    fsm.registerState(ACT.dance, this, this.startDance, null, this.clearAct);
    fsm.registerState(ACT.dress, this, this.startSuit, null, this.clearAct);
    fsm.registerState(ACT.end, this, this.startTestEnd, null, this.clearAct);
    // Must come last: the entrance uses the stage at once, and its state has to be registered.
    fsm.setNextState(ACT.entrance);
  }
  override update() {
    this.fsm.updateState(Timer.deltaTime);
  }
  private offerAd() {
    // Without an ad the dress can only be refused, and buttonStartSuit is then the way on to the
    // end.
    const hasAd = mgrAdv.offer(AD_POINT);
    this.buttonStartSuitAd.node.visible = hasAd;
    if (hasAd) playBreathe(this.buttonStartSuitAd.node, 0.96, 1.04);
  }
  private refreshUi() {
    const icon = mgrConstellationTest.getConstellationDb(this.sign)?.icon;
    for (const node of [this.spriteNextContellIcon, this.spriteRoleTest]) node.loadImage(icon);
    this.labelNextConstellName.text = this.signName;
    this.labelNextAge.text = `${mgrConstellationTest.getConstellationAge()}岁`;
    this.labelTestName.text = mgrConstellationTest.getProgressText(this.sign);
  }
  /** Shows the guardian's name, and how many of her chips the player has. */
  private showRole() {
    const { role } = this;
    // Without a row for the guardian, as when none was drawn, the name, the head and the chips are
    // left alone.
    if (!role) return;
    this.labelRoleName.text = role.name;
    this.spriteHead.loadImage(role.headIcon);
    // Most guardians have no chips, because they are won elsewhere.
    const { contractIdx, unlockTestCount: wanted } = role;
    this.nodeProgress.visible = !!wanted && contractIdx !== mgrGame.contractIndex;
    // Leaves before the division below, which needs a number above zero.
    if (!wanted) return;
    // Capped, so that 7 of 5 wanted chips fill the bar exactly and read 5/5.
    const count = Math.min(mgrRoleTest.getRoleTestedCount(contractIdx), wanted);
    this.barMaskProgress.progress = count / wanted;
    this.labelProgressLeft.text = `${count}`;
    this.labelProgressRight.text = `/${wanted}`;
  }
  private addSignProgress() {
    // Called on entering the box, dance and dress acts. Together with the step from the start of
    // the test, that makes 10 + 3 × 10 = 40 percent. The labels are refreshed afterwards, so the
    // card shows the new value.
    mgrConstellationTest.addConstellationProgress(this.sign, STEP);
    this.refreshUi();
  }
  /**
   * Runs between acts, and also in the middle of the dance act, where startDanceEnd calls it to
   * clear the view.
   */
  private clearAct() {
    for (const block of this.blocks) block.visible = false;
    this.spriteDescBg.visible = false;
  }

  // The card between two acts.

  private actionNext(next: Act) {
    // The effect of the last press is over, so the buttons of the next act may be pressed.
    this.bClickStart = false;
    this.curNext = next;
    const part = db.get_item_db(this.partId);
    // The slots fill up from card to card: the first has the guardian, the second also the dress,
    // the third also the dance.
    this.fillSlot(0, this.role?.headIcon, this.role?.name);
    this.fillSlot(1, part?.icon, part?.name);
    this.fillSlot(2, this.dance?.iconTexture, this.dance?.name);
    fadeIn(this.spriteNext);
  }
  private fillSlot(index: number, icon: string | undefined, name: string | undefined) {
    const slot = this.imageNext.children[index];
    // A slot whose icon or name is not known yet keeps its hint.
    if (!slot || !icon || !name) return;
    slot.getChildByName('hint')!.visible = false;
    slot.getChildByName('icon')?.loadImage(icon);
    slot.getChildByName('name', Label)!.text = name;
  }
  on_click_buttonNext() {
    // Off until the card has faded out. A second press in that time would otherwise report and set
    // the act twice. It is turned on again because the same card serves the next act.
    this.buttonNext.interactable = false;
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    tween(this.spriteNext, true)
      .to(FADE, PROP.ALPHA0)
      .call(() => {
        this.buttonNext.interactable = true;
        this.spriteNext.visible = false;
        const { curNext } = this;
        // The card leads only to the box, dance and dress acts, and each of them has an event.
        const event = NEXT_EVENTS[curNext];
        if (event) GameStatistics.statisCommonEvent(event);
        this.fsm.setNextState(curNext);
      })
      .start();
  }

  // The acts.

  private init3d() {
    this.stage.enter();
    this.actionNext(ACT.box);
  }

  private openBox() {
    // From the box act on, the show no longer counts as due. For a player who closes the panel
    // earlier, dispose does this.
    markSeen();
    // The block with the button appears only when bringBox calls back, so the box cannot be opened
    // before that.
    this.stage.bringBox(() => fadeIn(this.spriteOpenBox));
    const { hasSpirit } = this.stage;
    // With a spirit on the stage the bubble is mirrored and moves to its second place.
    this.spriteBubble.scaleX = hasSpirit ? -1 : 1;
    this.actionSpeak(hasSpirit ? BUBBLE.withSpirit : BUBBLE.alone);
    // Drawn once for the whole show: the icon from the box, the card, the dance text and the part
    // that is worn all refer to it.
    this.partId = mgrConstellationTest.randowPartId() ?? '';
    this.loadDress();
    this.addSignProgress();
  }
  /** The dress loads while the player looks at the box, so that she does not have to wait for it later. */
  private loadDress() {
    const loader = new ResLoader();
    mgrPart.addPartResList([this.partId], loader);
    // Handed to the panel before loading starts, so that the files are tied to its life even if it
    // closes early.
    this.own(loader.keepFiles());
    loader.loadAll();
  }
  /**
   * Adds a new text to the bubble on each call, so it must stay at one call per show, which
   * openBox makes.
   */
  private actionSpeak({ x, y }: { readonly x: number; readonly y: number }) {
    const speech = words(PINK, '我是你的守护\n仙子，给你带来\n了') + words(BLUE, '星座服装') + words(PINK, '哦！');
    this.nodeBubble.addChild(new SimpleRichText(speech, { ...OUTLINE, x: 100, y: 40, fontSize: 21 }));
    this.nodeBubble.pos(x, y);
    tween(this.nodeBubble, true).to(0.5, PROP.SCALE1).start();
  }
  private hushBubble() {
    tween(this.nodeBubble, true).to(0.2, PROP.SCALE0).start();
  }
  on_click_buttonStart() {
    if (this.bClickStart) return;
    this.bClickStart = true;
    this.openPartBox();
  }
  /**
   * Two chains run side by side. The icon grows for 1 second, and then the box is hidden. The
   * trail waits 0.5, flies 1 and stays 0.5 seconds, so putOnDress comes after 2 seconds, when the
   * box is gone. Changed times should keep that order.
   */
  private openPartBox() {
    const { spritePartIcon, spriteEffcet } = this;
    this.hushBubble();
    this.spriteOpenBox.visible = false;
    this.stage.openBox();
    spritePartIcon.loadImage(iconOf(this.partId));
    if (this.stage.hasSpirit) spritePartIcon.pos(DRESS_PLACE.x, DRESS_PLACE.y);
    tween(spritePartIcon, true)
      .to(OPENING.icon, PROP.SCALE1)
      .call(() => this.stage.hideBox())
      .start();
    this.playEffectOn(BOX_BURSTS, spritePartIcon);

    this.playEffectOn(TRAIL, spriteEffcet);
    tween(spriteEffcet, true)
      .delay(OPENING.trailWaits)
      .to(OPENING.trailFlies, DRESS_PLACE)
      .delay(OPENING.trailStays)
      .call(() => this.putOnDress())
      .start();
  }
  private putOnDress() {
    const { spritePartIcon, stage } = this;
    this.removeEffect(TRAIL);
    this.playEffectOn(SHINES, spritePartIcon);
    spritePartIcon.visible = false;
    // The stage is cleared only after the dress is on, and the card comes last, since it allows
    // the next press.
    stage.dress(this.partId);
    stage.clear();
    this.actionNext(ACT.dance);
  }

  private startDance() {
    this.addSignProgress();
    fadeIn(this.spriteStartDance);
    const part = db.get_item_db(this.partId)?.name ?? '';
    this.describe(
      18,
      words(MAGENTA, this.signName) +
        words(BROWN, '今天的幸运服装是') +
        words(BLUE, part) +
        words(BROWN, '，\n穿着它，跳出属于你的专属舞蹈吧！'),
    );
  }
  private describe(y: number, text: string) {
    // One text object is kept and only its place and words change, so that repeated calls do not
    // stack texts on the background.
    this.description ??= this.spriteDescBg.addChild(
      new SimpleRichText('', { ...OUTLINE, x: 220, fontSize: 26, lineHeight: 8 }),
    );
    Object.assign(this.description, { y, visible: true });
    this.description.text = text;
    // This label and the rich text share the background. Whoever shows one must hide the other, as
    // startSuit does the other way round.
    this.labelTestCurDesc.visible = false;
    fadeIn(this.spriteDescBg);
  }
  on_click_buttonStartDance() {
    if (this.bClickStart) return;
    this.bClickStart = true;
    this.startDanceEnd();
  }
  private startDanceEnd() {
    // The machine stays in the dance act while she dances, so the block and the text have to be
    // cleared by hand.
    this.clearAct();
    this.dance = randomOne(this.dances());
    // If no dance could be drawn, the stage gets null instead of a clip. The card to the dress act
    // waits for the callback in either case.
    this.stage.dance(this.dance && clipOf(this.dance), () => this.actionNext(ACT.dress));
  }

  private startSuit() {
    this.addSignProgress();
    if (this.description) this.description.visible = false;
    this.labelTestCurDesc.visible = true;
    this.labelTestCurDesc.text = '有星座守护的幸运服装，要在主界面穿上吗？';
    fadeIn(this.spriteDescBg);
    fadeIn(this.spriteStartSuits, FADE, FADE);
  }
  on_click_buttonStartSuit() {
    if (this.bClickStart) return;
    // Stays set to the end of the show, which also blocks the ad button while the act changes.
    this.bClickStart = true;
    GameStatistics.statisCommonEvent(EVENT.dress, DRESS.refused);
    this.stage.beSad();
    this.fsm.setNextState(ACT.end);
  }
  on_click_buttonStartSuitAd() {
    if (this.bClickStart) return;
    GameStatistics.statisCommonEvent(EVENT.dress, DRESS.worn);
    // If the ad does not start, the flag stays false and both buttons can be used. If it starts,
    // they are blocked until wearDress runs or ADV_SHOW_FAIL arrives.
    this.bClickStart = this.ad.play();
  }
  /** The ad is over. The player gets the dress even if she has left meanwhile. */
  private wearDress() {
    const part = this.partId;
    if (part) {
      // Set first, because the hub looks for the lucky part as soon as it is worn.
      mgrConstellationTest.setLuckPartId(part);
      mgrPart.setWearPart(part);
    }
    // The dress is already on by now. Only the rest of the show is skipped if the panel is gone or
    // the act has changed while the ad was playing.
    if (this.isDisposed || this.fsm.getState() !== ACT.dress) return;
    this.bClickStart = true;
    this.stage.rejoice();
    this.fsm.setNextState(ACT.end);
  }

  // The reward.

  private startTestEnd() {
    // A chip leads back to the collection once the player has seen it. Otherwise she stays on the
    // end screen, which is built below without waiting for her.
    this.showGift(() => {
      if (this.isChip) this.goBackWithChip();
    });
    this.hushBubble();
    this.describe(38, words(BROWN, '表演完成！') + words(MAGENTA, this.signName) + words(BROWN, '今天也要加油哦！'));
    fadeIn(this.spriteTestEnd, FADE, FADE);
  }
  /** Shows the gifts, which the player has had since she paid for the test. */
  private showGift(seen: Done) {
    const { chip, gift } = this.context;
    // Drops what is null: no chip and one gift give a list of one, and two nulls give an empty
    // list.
    const gifts = [chip, gift].flatMap((item) => item ?? []);
    // With nothing to show, or after the first time, seen runs at once. Closing after the end act
    // therefore leaves directly.
    if (gifts.length === 0 || this.isGiftShown) return seen();
    this.isGiftShown = true;
    mgrAlert.alertItems(gifts, !this.isChip, seen);
  }
  /**
   * Looks only at the gift. A guardian's own chip, which comes in context.chip, does not count.
   */
  private get isChip() {
    return this.context.gift?.itemId === db.get_role_contract_db(CHIP_GIVER)?.chipId;
  }
  private goBackWithChip() {
    // The player may close the gift message after the panel is gone. Sharing is still offered
    // then, but no way back is taken.
    if (!this.isDisposed) this.backToCollectFunc();
    offerShare();
  }

  // Leaving.

  private backToCollectFunc() {
    const { mgrCollect } = registry;
    const character = mgrCollect.getCollectRoleIdx();
    // A character takes precedence over the suit only if there is also a role system type. With no
    // character and the suit SUIT, the suit panel opens; with neither, the collection of
    // CHIP_GIVER does.
    const collectsCharacter = character !== null && mgrCollect.getRoleSystemType();
    if (!collectsCharacter && mgrCollect.getCollectSuitId() === SUIT) {
      mgrAlert.openInstead(this, 'PanelSuitDetail', { suitIds: [SUIT] });
    } else backToCollection(character ?? CHIP_GIVER, () => closeWithHall(this));
  }
  private backToBook() {
    mgrAlert.openInstead(this, 'PanelConstellationTestBook');
  }
  on_click_buttonPlayAgin() {
    GameStatistics.statisCommonEvent(EVENT.again);
    this.backToBook();
  }
  override on_click_buttonClose() {
    // A player who leaves early still sees what she has won.
    this.showGift(() => this.leave());
  }
  private leave() {
    // Runs as a callback of the gift message, so the panel may have been closed in the meantime.
    if (this.isDisposed) return;
    if (registry.mgrCollect.getCollectRoleIdx() === CHIP_GIVER) return this.backToCollectFunc();
    // Sharing is offered here only to a player who leaves before the end act.
    if (this.fsm.getState() !== ACT.end) offerShare();
    this.backToBook();
  }

  override dispose() {
    markSeen();
    // Must come before the panel is torn down: a trail still in flight would otherwise call
    // putOnDress on a panel that is gone.
    for (const node of [this.spriteEffcet, this.spritePartIcon]) clearTween(node);
    super.dispose();
    GameStatistics.statisOnStageEnd(STAGE);
  }
}

/**
 * Defined below the class, which works because the methods call it only after the whole module has
 * run.
 */
const markSeen = () => FileRecord.setData(SAVED.sign_show_due, null);
