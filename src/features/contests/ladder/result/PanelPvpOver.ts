import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import { clearTween, numberTo, OPTION, PROP, scaleTo, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { models } from '../../../../data/models/models';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrRank } from '../../../../hub/ranks/mgrRank';
import { type Label, Sprite, type Texture, Vector3, type XY } from '../../../../platform';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { GConfig } from '../../../../sdk/GConfig';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { ShareButton } from '../../../../services/share/ShareButton';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn, popBubble } from '../../../../ui/effects/entrances';
import { playBezierTo } from '../../../../ui/effects/flights';
import { playUpDown } from '../../../../ui/effects/loops';
import { loadTagIconWithData } from '../../../../ui/helper/icons';
import { middleOf } from '../../../../ui/helper/places';
import { readingTime } from '../../../../ui/helper/readingTime';
import { mgrPvp } from '../mgrPvp';
import { addScore } from './duelScore';

const SHARE_SLOT = 4;
const SCORE_AD = 'pvp_add_score';
/** How many crystals a player spends for help, and how many points that adds. */
const HELP = { crystals: 120, points: 10 };
const CRYSTAL = 'res/ui/pnl_pvp/icon_shuijing.png';
const STAR = 'res/icon/star.png';

const WON = { effect: '137', sound: 'zlvsd_22' } as const;
const LOST = { effect: '138', sound: 'zlvsd_23' } as const;

const EYE = { fieldOfView: 30, place: [0, 1.35, 2.24], tilt: -3 };
const DUST = 'showcase';
const PORTRAIT_SCALE = 0.6;
const HELP_SCALE = 0.8;

// Seconds.
const SLIDE = 0.3;
const COUNT = 1;
const HELP_FLIES = 0.8;
const HELP_COUNTS = 0.1;
/** Seconds from the arrival of the help to the result. */
const HELP_WORKS = 0.2;
const CHEERING = { plays: 2.5, lingers: 1 };
const BUTTONS_AFTER = 2.2;

const NODES = {
  cc_tag1: 'Image',
  cc_tag2: 'Image',
  cc_boxLeft: 'Sprite',
  cc_portraitLeft: 'Sprite',
  cc_maskLeft: 'Sprite',
  cc_crownLeft: 'Image',
  cc_labelNameLeft: 'Label',
  cc_labelScoreLeft: 'Label',
  cc_bubbleLeft: 'Sprite',
  cc_labelDeclareLeft: 'Label',
  cc_boxRight: 'Sprite',
  cc_portraitRight: 'Sprite',
  cc_maskRight: 'Sprite',
  cc_crownRight: 'Image',
  cc_labelNameRight: 'Label',
  cc_labelScoreRight: 'Label',
  cc_bubbleRight: 'Sprite',
  cc_labelDeclareRight: 'Label',
  cc_buttonBack: 'UIButton',
  cc_buttonCrystal: 'UIButton',
  cc_labelCrystal: 'Label',
  cc_buttonOk: 'UIButton',
  cc_shareLayout: 'Sprite',
  cc_buttonFullScreenShare: 'Sprite',
} as const;

/** One of the opponents: her picture, her words, and her points. */
interface Side {
  readonly box: Sprite;
  readonly bubble: Sprite;
  readonly labelScore: Label;
}

/** The duel: two portraits meet, their points count up, and the match is decided. */
export class PanelPvpOver extends withNodes(PanelBase3D<PanelContexts['PanelPvpOver']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private isDecided = false;
  private readonly scoreAd = this.own(
    new AskedAd(
      SCORE_AD,
      () => this.onAdWatched(),
      () => this.decide(),
    ),
  );

  private get duel() {
    return this.context.duel;
  }
  private get left(): Side {
    return { box: this.boxLeft, bubble: this.bubbleLeft, labelScore: this.labelScoreLeft };
  }
  private get right(): Side {
    return { box: this.boxRight, bubble: this.bubbleRight, labelScore: this.labelScoreRight };
  }

  override buildUi() {
    const hidden = [this.buttonBack.node, this.buttonOk.node, this.shareLayout, this.buttonFullScreenShare];
    for (const node of hidden) node.visible = false;
    for (const { labelScore } of [this.left, this.right]) {
      Object.assign(labelScore, { font: GConfig.bmf_over, text: '0', visible: false });
    }
    this.introduce();
    this.labelCrystal.text = `${this.duel.crystals}`;
    this.createScene3DBack(1, EYE.fieldOfView, new Vector3(...EYE.place), new Vector3(EYE.tilt, 0, 0));
    this.scene3DBack.root.addChild(new ParticleNode(DUST)).play();

    this.registerMsg({ ITEM_CHANGE: ({ itemId }) => itemId === CURRENCY.crystal && this.showCrystals() });
    this.comeIn();
  }

  private introduce() {
    const { text, selfTex, otherTex } = this.context;
    const { match, rival } = this.duel;
    this.hang(this.portraitLeft, otherTex, this.maskLeft);
    this.hang(this.portraitRight, selfTex, this.maskRight);
    this.labelNameLeft.text = rival?.name ?? '';
    this.labelDeclareLeft.text = rival?.declare ?? '';
    this.labelNameRight.text = mgrRank.playerName;
    this.labelDeclareRight.text = text;
    loadTagIconWithData(match, this.tag1, this.tag2);
  }
  /** Cuts a portrait to the shape of its side. */
  private hang(place: Sprite, texture: Texture, mask: Sprite) {
    const portrait = place.addChild(new Sprite());
    portrait.texture = texture;
    Object.assign(portrait, scaleTo(PORTRAIT_SCALE));
    portrait.pos((-texture.width * PORTRAIT_SCALE) / 2, (-texture.height * PORTRAIT_SCALE) / 2);
    place.mask = mask;
  }
  private showCrystals() {
    this.labelCrystal.text = `${models.mItem.getItemCount(CURRENCY.crystal)}`;
  }

  // The entrance.

  private comeIn() {
    for (const { bubble } of [this.left, this.right]) Object.assign(bubble, PROP.SCALE0);
    this.slideIn(this.left, -_G.canvasWidth);
    this.slideIn(this.right, _G.canvasWidth, () => this.meet());
  }
  private slideIn({ box }: Side, x: number, arrived = () => {}) {
    box.x = x;
    tween(box).to(SLIDE, { x: 0 }, OPTION.BACK_OUT).call(arrived).start();
  }
  private meet() {
    this.speakAndCount(this.left, this.duel.rivalScore, 1);
    this.speakAndCount(this.right, this.duel.score, -1, () => whenInFront(this, () => this.checkGap()));
  }
  private speakAndCount({ box, bubble, labelScore }: Side, score: number, side: 1 | -1, counted = () => {}) {
    popBubble(bubble, readingTime(bubble));
    labelScore.visible = true;
    tween(labelScore)
      .then(numberTo(COUNT, 0, score))
      .call(counted)
      .start();
    playUpDown(box, 5 * side, 5 * side, SLIDE);
  }

  // The last chance for a player who is behind.

  private checkGap() {
    if (this.duel.isWon) this.decide();
    else if (this.canWinByCrystals) this.offerCrystals();
    else if (mgrAdv.checkActive(SCORE_AD)) this.offerAd();
    else this.decide();
  }
  private get canWinByCrystals() {
    const isEnough = addScore(this.duel.score, HELP.points) >= this.duel.rivalScore;
    return isEnough && models.mItem.enoughItem(CURRENCY.crystal, HELP.crystals);
  }
  private offerCrystals() {
    mgrAlert.alertDialog({
      desc: `还差一点才能击败对手！是否消耗${HELP.crystals}水晶，为自己加${HELP.points}分？`,
      confirm: () => this.useCrystals(),
      cancel: () => this.decide(),
    });
  }
  private useCrystals() {
    // The points are only added if the crystals are really paid.
    this.help(CRYSTAL, middleOf(this.buttonCrystal.node), () =>
      models.mItem.subItem(CURRENCY.crystal, HELP.crystals) ? HELP.points : 0,
    );
  }
  private offerAd() {
    mgrAdv.statisVideoShow(SCORE_AD);
    mgrAlert.alertAdvDialog(
      this.scoreAd,
      '还差一点才能击败对手！是否看广告为自己加分？',
      '提示',
      () => this.scoreAd.play(),
      '立即加分',
      () => this.decide(),
    );
  }
  /** The player gets the crystals of the ad, even if the match has been decided meanwhile. */
  private onAdWatched() {
    models.mItem.addItem(CURRENCY.crystal, HELP.crystals);
    if (this.isDisposed || this.isDecided) return;
    this.help(STAR, _G.center, () => this.duel.rivalScore);
  }
  /**
   * Help flies to the player's points. The match is only decided after it has arrived, so nobody pays for help that
   * comes too late. `land` returns how many points it adds.
   */
  private help(picture: string, from: XY, land: () => number) {
    playBezierTo(picture, from, middleOf(this.labelScoreRight), HELP_FLIES, HELP_SCALE, () => {
      if (this.isDisposed) return;
      this.addPoints(land());
      this.scheduleOnce(HELP_WORKS, () => this.decide());
    });
  }
  private addPoints(points: number) {
    const { duel } = this;
    const before = duel.score;
    duel.addPoints(points);
    tween(this.labelScoreRight, true)
      .then(numberTo(HELP_COUNTS, before, duel.score))
      .start();
  }

  // The result.

  private decide() {
    if (this.isDecided || this.isDisposed) return;
    this.isDecided = true;
    const { isWon } = this.duel;
    this.duel.book();
    growIn(isWon ? this.crownRight : this.crownLeft);
    this.showCrystals();
    if (isWon) {
      mgrAlert.uiShuijingPos = middleOf(this.buttonCrystal.node);
      mgrPvp.showWinAward();
    }
    this.scheduleOnce(BUTTONS_AFTER, () => this.showButtons());
    const { effect, sound } = isWon ? WON : LOST;
    mgrAlert.playParticleEffect(effect, _G.center, CHEERING.plays, CHEERING.lingers);
    mgrSound.playSound(sound);
  }

  private showButtons() {
    this.own(
      new ShareButton({
        panel: this,
        copIdx: SHARE_SLOT,
        shareNode: this.shareLayout,
        fullButton: this.buttonFullScreenShare,
        buttonOK: this.buttonOk.node,
        buttonClose: this.buttonBack.node,
        onClickClose: () => this.showOk(),
        onShared: () => this.scheduleOnce(0, this.showOk),
      }),
    );
    if (mgrPvp.isPvpAwardCanReceive()) whenInFront(this, () => mgrPvp.openPanelPvpAward());
  }
  private showOk() {
    for (const node of [this.buttonFullScreenShare, this.shareLayout, this.buttonBack.node]) node.visible = false;
    Object.assign(this.buttonOk.node, PROP.SCALE1, { visible: true });
  }

  on_click_buttonOk() {
    this.close();
  }
  on_click_buttonBack() {
    this.close();
  }

  override dispose() {
    for (const { box } of [this.left, this.right]) clearTween(box);
    const { selfTex, otherTex } = this.context;
    super.dispose();
    for (const portrait of [selfTex, otherTex]) portrait.destroy(true);
    _G.sendMsg('PVP_FINISH');
  }
}
