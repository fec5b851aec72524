/*
 * Runs a loop of votes. A tap takes a ticket, adds a like, makes the doll react and draws the next
 * contestant, whose clothes load meanwhile; then the scene changes the doll and voting opens
 * again. isBusy stays true from the vote until that change is over, so votes cannot overlap. The
 * likes live in mgrSzz and the tickets in models; refreshTickets and refreshMeter copy them to the
 * screen. Without a ticket the vote is handed to an ad and repeated once the ad has paid for it.
 */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { PART_SOURCE } from '../../../avatar/sources/PART_SOURCE';
import type { AnimationId, EffectId, PartId, SoundId } from '../../../contracts/rows';
import { type Done, ROOM_TYPE } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { formatTime } from '../../../core/tools/dates';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToSuitFrom } from '../../../hub/wayBack/backToSuit';
import { WayOn } from '../../../hub/wayBack/WayOn';
import { type Sprite, Vector2 } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playBezierTo } from '../../../ui/effects/flights';
import { setRocking } from '../../../ui/effects/loops';
import { middleOf } from '../../../ui/helper/places';
import { addClickEvent } from '../../../ui/helper/taps';
import { UITip } from '../../../ui/widgets/UITip';
import { POSES } from '../poses';
import { ContestantScene } from './ContestantScene';
import { type Contestant, mgrSzz } from './mgrSzz';

const TICKET = CURRENCY.likeTicket;
const AD_POINT = 'free_like';

/** The place of a voting button, from the left. */
type Vote = 1 | 2 | 3;
/** How the doll reacts to each vote. All votes are worth the same to the player. */
const REACTIONS: Readonly<Record<Vote, { clip: AnimationId; sound: SoundId }>> = {
  1: { clip: MODEL_ANIM.ZBS_BU_XI_HUAN, sound: 'zlv_14' },
  2: { clip: MODEL_ANIM.HUFU_ZANTONG1, sound: 'zlv_15' },
  3: { clip: MODEL_ANIM.ZBS_XI_HUAN, sound: 'zlv_16' },
};
const GREETING: SoundId = 'zlv_13';

/** The effects when a vote is given, and when the next doll comes. */
const EFFECT = { vote: '130', change: '113' } satisfies Record<string, EffectId>;
/**
 * The effect starts 0.4 seconds after the vote and is given 1 second, so it ends at 1.4, just
 * before the doll starts to change at 1.5 (REACTS). It is placed 50 below the middle of the
 * screen.
 */
const VOTE_SHINES = { delay: 0.4, seconds: 1, below: 50 };
const CHANGE_SHINES = 2;
/** Seconds from a vote until the doll dissolves. */
const REACTS = 1.5;

const STAR = 'res/icon/star.png';
/** How many seconds each star flies. */
const STARS = [1, 1.05, 1.1];

const STAGE = 7503;
const EVENT = { vote: 3012, lottery: 3013, join: 7021, rank: 7025 };
const SHARE = {
  shareIdx: 7,
  desc: '她们的妆容好看吗？让大家都来看看吧！',
  descWithoutShare: '她们的妆容真好看！',
};
/** The player can share the screen after this many votes. */
const SHARE_EVERY = 5;

/**
 * Where the two menus start from before they slide to 0. They arrive 0.9 seconds after the panel
 * is built (0.5 + 0.4), and only then does the meter fill with an animation.
 */
const MENU = { left: -150, below: 380, delay: 0.5, seconds: 0.4 };

const NODES = {
  cc_bg: 'Sprite',
  cc_roleName: 'Label',
  cc_topLeftNode: 'Sprite',
  cc_buttonRank: 'UIButton',
  cc_bottomNode: 'Sprite',
  cc_buttonJoin: 'UIButton',
  cc_buttonSzzAward: 'UIButton',
  cc_barMaskLike: 'UIBarMask',
  cc_likeValue: 'Label',
  cc_nodeBtn: 'Sprite',
  ...numbered('cc_buttonYes', [1, 2, 3], 'UIButton'),
  ...numbered('cc_adv', [1, 2, 3], 'Sprite'),
  cc_likeCount: 'Label',
  cc_likeTime: 'Label',
} as const;

/** The magic mirror shows one doll after the other, and the player votes on each. Twelve votes win a prize. */
export class PanelSzz extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private scene!: ContestantScene;
  private contestant!: Contestant;
  /** True while dolls change, when no vote is possible. */
  private isBusy = true;
  private isWobbling = false;
  private awardTip!: UITip;
  /** An ad gives a ticket, which pays at once for the vote that needed it. */
  private readonly ad = this.own(
    new AskedAd(AD_POINT, (vote) => {
      // The ticket is added even if the panel has gone meanwhile, so a watched ad is not lost.
      // Otherwise clickLike takes it off again at once. A tap on the background passes 0 instead
      // of a vote, and then the ticket simply stays.
      models.mItem.addItem(TICKET, 1);
      if (vote && !this.isDisposed) this.clickLike(vote);
    }),
  );

  private get voteButtons() {
    // In the order of Vote, so vote 2 is found at index 1.
    return [this.buttonYes1, this.buttonYes2, this.buttonYes3];
  }
  private get adFlags() {
    return [this.adv1, this.adv2, this.adv3];
  }

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    // Contestants are dressed only from parts that the wardrobe has been told about, so this comes
    // before getNextSzz draws the first look.
    mgrSzz.setLoadedParts(mgrPart.partsWear);
    loader.addCall((next) => mgrSzz.loadFirstClothes(next));
    loader.addCall((next) => {
      this.contestant = mgrSzz.getNextSzz();
      // What was loaded for an earlier visit may be gone.
      loadClothes(this.contestant.parts, next);
    });
    loader.addTexture2D('res/texture/sf_noise_clouds_01.png');
    for (const { clip } of Object.values(REACTIONS)) loader.addAnimationId(clip);
    loader.addAnimationId(...POSES);
    loader.addParticleId(...Object.values(EFFECT));
  }

  override buildUi() {
    // A player who does not wait for the files sees somebody all the same.
    this.contestant ??= mgrSzz.getNextSzz();
    this.own(GameStatistics.stay(STAGE));
    this.scene = this.own(
      new ContestantScene(this, this.contestant.parts, () => {
        // Until the scene calls this, clickLike and clickMask ignore every tap, although nothing
        // has disabled the voting buttons yet.
        this.isBusy = false;
      }),
    );
    this.roleName.text = this.contestant.name;
    this.awardTip = this.own(new UITip(this.buttonSzzAward.node, () => mgrSzz.canLottery()));
    if (db.cop.b_adv_full_screen) addClickEvent(this.bg, () => this.clickMask(), '');
    new WayOn(this, () => backToSuitFrom(PART_SOURCE.weeklyShow) || mgrGame.tryEnterMain());
    // PanelLottery sends this after makeLottery has set the likes back to 0, so the meter runs
    // empty and the award button stops rocking.
    this.registerMsg({ LOTTERY_SUC: () => this.refreshMeter(true) });
    this.refreshTickets();
    this.refreshMeter(false);
    // Repeated each second, which moves the countdown on and shows tickets that arrive while the
    // panel is open.
    this.schedule(1, this.refreshTickets);
    this.slideIn();
  }
  override regGuide() {
    // The spoken greeting is left out when a guide starts, so that the two do not compete.
    if (!mgrGuide.dispatchGuide('ENTER_SZZ')) mgrSound.playTalk(GREETING);
    mgrGuide.registerGuideNode('PanelSzz.buttonYes', this.buttonYes2.node, true);
    mgrGuide.registerGuideNode('PanelSzz.buttonAward', this.buttonSzzAward.node, true);
  }
  private slideIn() {
    const { topLeftNode, bottomNode } = this;
    const { delay, seconds } = MENU;
    topLeftNode.x = MENU.left;
    bottomNode.y = MENU.below;
    tween(topLeftNode).delay(delay).to(seconds, { x: 0 }, OPTION.SINE_IN).start();
    tween(bottomNode)
      .delay(delay)
      .to(seconds, { y: 0 }, OPTION.SINE_IN)
      .call(() => this.refreshMeter(true))
      .start();
  }

  // Refreshing the screen.

  private readonly refreshTickets = () => {
    const count = models.mItem.getItemCount(TICKET);
    const most = models.mAutoIncreaseItem.getMaxCount(TICKET);
    this.likeCount.text = `剩余次数：${count}/${most}`;
    const wait = models.mAutoIncreaseItem.getNextTime(TICKET) - Timer.time;
    // The wait is held at 0 or above, in case the time is up before the new ticket has been
    // counted. With a full stock there is nothing to wait for, so the label is empty.
    this.likeTime.text = count < most ? formatTime(Math.max(0, wait)) : '';

    const needsAd = count === 0;
    // With no ticket left, the voting buttons stay only while an ad can provide one. The ad marks
    // on them are left out in strict mode, where askForTicket opens a dialog about the ad first.
    this.nodeBtn.visible = !needsAd || mgrAdv.getActive(AD_POINT);
    for (const flag of this.adFlags) flag.visible = needsAd && !mgrAdv.isStrict;
    if (needsAd && this.nodeBtn.visible) mgrAdv.statisVideoShowOnce(this, AD_POINT);
  };

  private refreshMeter(isAnimated: boolean) {
    this.awardTip.updateTip();
    this.wobble(mgrSzz.canLottery());
    const most = db.game_cnf.like_lottery_count;
    // With 9 likes out of 12 the share is 0.75. addLike stops at the maximum, so the share does
    // not exceed 1.
    const share = mgrSzz.likeCount / most;
    if (isAnimated) this.barMaskLike.progressTo(share);
    else this.barMaskLike.progress = share;
    this.likeValue.text = `${mgrSzz.likeCount}/${most}`;
  }
  private wobble(isOn: boolean) {
    // refreshMeter runs once for each star that lands, so three times per vote. Without this check
    // the rocking would be started anew each time.
    if (isOn === this.isWobbling) return;
    this.isWobbling = isOn;
    const { node } = this.buttonSzzAward;
    Object.assign(node, PROP.SCALE1);
    setRocking(node, isOn);
  }

  // Votes.

  on_click_buttonYes1() {
    this.clickLike(1);
  }
  on_click_buttonYes2() {
    this.clickLike(2);
  }
  on_click_buttonYes3() {
    this.clickLike(3);
  }
  private clickLike(vote: Vote) {
    if (this.isBusy || this.isClosing) return;
    // Counts taps that get past the check above, even those that find no ticket. A vote repeated
    // after an ad is counted a second time.
    GameStatistics.statisCommonEvent(EVENT.vote);
    // subItem both checks and pays: when it fails, nothing below runs, so no like is added and the
    // doll does not change.
    if (!models.mItem.subItem(TICKET, 1)) return this.askForTicket(vote);
    mgrSzz.addLike();
    this.refreshTickets();
    this.playLike(vote);
    // The meter is not refreshed here. It moves when the stars reach it, about a second later.
    this.throwStars(this.voteButtons[vote - 1]!.node);
    // likedCount starts at 0 with each start of the game and is not saved, so the offer comes at
    // the 5th, 10th and 15th vote of a session, and so on.
    if (mgrSzz.likedCount % SHARE_EVERY === 0) mgrAlert.offerShare(SHARE, this);
  }
  private askForTicket(vote: Vote) {
    // The meter is full, so another vote would add nothing.
    if (mgrSzz.canLottery()) return mgrAlert.alertText('心心已经集满啦，先去抽奖吧！');
    const play = () => this.ad.play(vote, false);
    // In strict mode the ad may play only after the player agrees in a dialog. Otherwise the tap
    // on a voting button starts it directly.
    if (mgrAdv.isStrict) {
      mgrAlert.alertAdvDialog(this.ad, '今天的投票次数用完啦，要看广告免费投票吗？', '提示', play, '免费投票');
    } else play();
  }
  /** On some channels a tap anywhere plays the ad for a ticket. */
  private clickMask() {
    const needsAd = !models.mItem.isOwned(TICKET) && !mgrSzz.canLottery();
    if (!this.isBusy && needsAd && mgrAdv.getActive(AD_POINT)) this.ad.play(0, false);
  }

  private throwStars(button: Sprite) {
    const bar = this.barMaskLike;
    // The target is worked out once, before this vote has moved the bar, so all three stars fly to
    // the same point at the old end of the filling.
    const end = bar.node.localToGlobal(new Vector2(bar.progressPosition, bar.node.height / 2));
    for (const seconds of STARS) {
      playBezierTo(STAR, middleOf(button), end, seconds, 1, () => {
        // A star flies for up to 1.1 seconds, and the player can close the panel in that time.
        if (!this.isDisposed) this.refreshMeter(true);
      });
    }
  }

  private playLike(vote: Vote) {
    this.setVotable(false);
    const { clip, sound } = REACTIONS[vote];
    this.scene.avatar.playAnimation(clip, false);
    mgrSound.playSound(sound);
    const { delay, seconds, below } = VOTE_SHINES;
    const place = { x: _G.centerX, y: _G.centerY + below };
    this.scheduleOnce(delay, () => mgrAlert.playParticleEffect(EFFECT.vote, place, seconds));
    // The next doll's clothes load while this one still reacts.
    const next = mgrSzz.getNextSzz(this.contestant.parts);
    // Nothing waits for this loader here: showNext follows 1.5 seconds after the vote whether or
    // not the clothes have arrived.
    loadClothes(next.parts);
    this.scheduleOnce(REACTS, () => this.showNext(next));
  }
  private showNext(next: Contestant) {
    this.contestant = next;
    const appears = () => mgrAlert.playParticleEffect(EFFECT.change, _G.center, CHANGE_SHINES);
    this.scene.changeTo(next.parts, appears, () => {
      // After each change one more piece is loaded, so the looks become more varied the longer the
      // player votes.
      mgrSzz.randomLoad();
      this.roleName.text = next.name;
      this.setVotable(true);
    });
  }
  private setVotable(isOn: boolean) {
    // The flag and the buttons must change together: clickLike and clickMask check the flag, while
    // the buttons show the state to the player.
    this.isBusy = !isOn;
    for (const button of this.voteButtons) button.interactable = isOn;
    tween(this.nodeBtn, true)
      .to(0.2, isOn ? PROP.ALPHA1 : { alpha: 0.5 })
      .start();
  }

  // The other buttons.

  on_click_buttonRank() {
    GameStatistics.statisCommonEvent(EVENT.rank);
    mgrAlert.openPanelLoading('PanelRank');
  }
  /** The mirror stays open below the makeup room, and is visible again after the player's own show. */
  on_click_buttonJoin() {
    GameStatistics.statisCommonEventOnce(EVENT.join);
    // getMyParts gives null until the player has entered a look. JOIN_SZZ is sent from the
    // callback, not when the room is opened.
    mgrPart.openPanelRoom(ROOM_TYPE.likeContest, mgrSzz.getMyParts(), () => _G.sendMsg('JOIN_SZZ'));
  }
  on_click_buttonSzzAward() {
    GameStatistics.statisCommonEvent(EVENT.lottery);
    mgrAlert.openPanelLoading('PanelLottery');
  }
}

/**
 * Unlike the method of the same name in mgrSzz, this adds nothing to the wardrobe, because the
 * parts passed in were drawn from it. The callback may be left out when nobody waits for the
 * files.
 */
function loadClothes(parts: readonly PartId[], loaded: Done = () => {}) {
  const loader = new ResLoader('PanelSzz');
  mgrPart.addPartResList(parts, loader);
  loader.setLoadingCallback(loaded);
  loader.loadAll();
}
