/*
 * Runs the singing lesson as a state machine. After the singers walk in and a song is chosen, each
 * turn goes from stepping up through an offer, the song and the mark to stepping back, and
 * callNext() then picks the next singer or ends the lesson. Timers, arrival callbacks, dialogs and
 * buttons move it on by calling go(). The board shows the controls and the record, while this
 * panel keeps the singers, the music and the effects. An ad can unlock a singer on her turn, or
 * the player can have her replaced.
 */
import type { CourseMusicRoleId, EffectId, SoundId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { showGiftBag } from '../../../hub/game/showGiftBag';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { fillAnew, type Sprite } from '../../../platform';
import { ParticleNode } from '../../../render/models/ParticleNode';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { mgrClassRoom } from '../mgrClassRoom';
import { showProgress } from '../progress';
import { askToLeave } from './askToLeave';
import { CourseMusicRoleItem, type SongEffect } from './CourseMusicRoleItem';
import { mgrCourseMusic } from './mgrCourseMusic';
import { SongBoard } from './SongBoard';

const STAGE = 13019;
/** Statistics events: a singer is marked (the numbers of the next ones follow), and the lesson is left. */
const EVENT = { marked: 20107, left: 20110 };
const SINGER_AD = 'unlock_course_music_role';
const SUPER_AD = 'course_music_super_sing';
const EFFECTS: readonly EffectId[] = ['295', '296', '300', '301', '302', '303', '304'];
const APPLAUSE: EffectId = '303';
/** What a boy and a girl say when it is their turn. */
const TURN = {
  Boy: ['24-n', '25-n', '26-n'],
  Girl: ['24', '25', '26'],
} as const;
const FIRST_SONG = '1';
/**
 * A singer starts at x + step * idx and walks to 0. The first three start at -300, -480 and -660;
 * a replacement for those places starts at -300, -410 or -520.
 */
const DOOR = { x: -300, step: -180, newStep: -110 };

/** The steps of the lesson. */
const STATE = {
  start: 0,
  ready: 1,
  chooseSong: 2,
  stepUp: 3,
  offerSong: 4,
  offerAd: 5,
  replace: 6,
  sing: 7,
  superSing: 8,
  score: 9,
  result: 10,
  stepBack: 11,
  end: 12,
};

const NODES = {
  ...numbered('cc_nodeStand', [1, 2, 3], 'Sprite'),
  ...numbered('cc_spriteProgress', [1, 2, 3], 'Sprite'),
  cc_spriteSupperSing: 'Sprite',
  cc_spriteLight: 'Sprite',
  cc_nodeGiftBag1: 'Sprite',
  cc_nodeGiftBag2: 'Sprite',
  cc_spriteRoleHead: 'Sprite',
  cc_nodeInfo: 'Sprite',
  cc_labelSongName: 'Label',
  cc_spriteMusic1: 'Sprite',
  cc_spriteMusic2: 'Sprite',
  cc_spriteMusic: 'Sprite',
  cc_spriteMusicLineAniNode: 'Sprite',
  cc_imageIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_labelCourseName: 'Label',
  cc_labelScore: 'Label',
  cc_buttonStart: 'UIButton',
  cc_nodeAd: 'Sprite',
  cc_buttonChange: 'UIButton',
  cc_buttonStartAd: 'UIButton',
  cc_nodeScore: 'Sprite',
  cc_nodeSlidingBlock: 'Sprite',
  cc_buttonScoreSure: 'UIButton',
  cc_nodeResult: 'Sprite',
  cc_buttonBad: 'UIButton',
  cc_buttonGood: 'UIButton',
} as const;

/** A singing lesson: three classmates sing the chosen song, and the player marks them. */
export class PanelCourseMusic extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly fsm = this.own(new SimpleFSM());
  /**
   * The order here is not the order on stage, because a replacement is added at the end. Use
   * getIndex() to find a singer's stand.
   */
  private singers: CourseMusicRoleItem[] = [];
  private selected: CourseMusicRoleItem | null = null;
  private selectedSongId: string | null = null;
  /** The classmate who may be offered a great performance. */
  private superRoleId: CourseMusicRoleId | null = null;
  /** How many classmates have sung. */
  private curProgress = 0;
  private bgmMusicId: SoundId | undefined;
  private board!: SongBoard;
  /**
   * The answer can arrive after the lesson has moved on, so onSingerWon() checks whose turn it is.
   */
  private readonly singerAd = this.own(new AskedAd(SINGER_AD, (params) => this.onSingerWon(params.roleId)));
  /**
   * At most one running effect for each singer. showEffect() keeps this true.
   */
  private readonly singerEffects = new Map<CourseMusicRoleItem, ParticleNode>();

  private get stands() {
    return [this.nodeStand1, this.nodeStand2, this.nodeStand3];
  }
  /** Whose turn it is, from the first step up to the last step back. */
  private get singer() {
    // Only valid during a turn: callNext() clears the selection before it chooses again.
    return this.selected!;
  }
  private get others() {
    return this.singers.filter((singer) => singer !== this.selected);
  }
  private get song() {
    // Only valid once a song has been chosen, which callNext() ensures before the first turn.
    return db.get_course_music_song_db(this.selectedSongId)!;
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(...EFFECTS);
  }
  override buildUi() {
    showGiftBag([this.nodeGiftBag1, this.nodeGiftBag2], this.spriteRoleHead);
    this.bgmMusicId = mgrSound.getPlayingMusicSoundId();
    this.own(mgrVideoRecorder.record());
    this.own(GameStatistics.stay(STAGE));
    this.registerMsg({
      // Any successful ad may have unlocked a singer, so all the signs are checked again.
      ADV_SHOW_SUC: () => {
        for (const singer of this.singers) singer.refreshAd();
      },
    });
    this.createScene3DEffect();
    this.registerStates();
    // The state handlers look up the board when they run, and the first one, beginLesson(), does
    // not need it. That is why it can be created after they are registered.
    this.board = new SongBoard(this);
  }

  private registerStates() {
    this.fsm.registerState(STATE.start, this, this.beginLesson);
    this.fsm.registerState(STATE.ready, this, this.callNext);
    this.fsm.registerState(STATE.chooseSong, this, this.chooseSong);
    this.fsm.registerState(STATE.stepUp, this, this.stepUp);
    this.fsm.registerState(STATE.offerSong, this, () => this.board.slideIn({ start: true }));
    this.fsm.registerState(STATE.offerAd, this, () => this.board.slideIn({ ad: true }));
    this.fsm.registerState(STATE.replace, this, this.replaceSinger);
    this.fsm.registerState(STATE.sing, this, this.sing);
    this.fsm.registerState(STATE.superSing, this, this.superSing);
    this.fsm.registerState(STATE.score, this, () => this.board.proposeMark());
    this.fsm.registerState(STATE.result, this, this.showResult);
    this.fsm.registerState(STATE.stepBack, this, this.stepBack);
    this.fsm.registerState(STATE.end, this, this.endLesson);
    this.fsm.setNextState(STATE.start);
  }
  override update() {
    this.fsm.updateState(0);
  }
  private go(state: number, data?: unknown) {
    this.fsm.setNextState(state, data);
  }

  // Choosing the singer.

  private beginLesson() {
    this.nodeInfo.visible = false;
    this.spriteSupperSing.visible = false;
    for (const [idx, roleId] of mgrCourseMusic.randomRoles().entries()) {
      this.bringIn(roleId, idx, DOOR.step);
      // The first singer is taken for certain, and each later one replaces the choice on a coin
      // toss. With three singers and a fair coin, the chances are 1/4, 1/4 and 1/2.
      if (idx === 0 || Mathf.trueOrFalse()) this.superRoleId = roleId;
    }
    this.refreshProgress();
    // Gives the singers time to walk in before the first turn.
    this.scheduleOnce(2, () => this.go(STATE.ready));
  }
  private bringIn(roleId: CourseMusicRoleId, idx: number, step: number) {
    const singer = this.own(
      new CourseMusicRoleItem({
        roleId,
        idx,
        fOnClickRole: (id) => this.onClickRole(id),
        showEffect: (who, effect) => this.showEffect(who, effect),
      }),
    );
    this.singers.push(singer);
    singer.addTo(this.stands[idx]!);
    singer.x = DOOR.x + step * idx;
    singer.refreshAd();
    singer.moveToSeat();
  }
  private callNext() {
    this.nodeInfo.visible = false;
    this.selected = null;
    // The song is asked for once. Choosing it leads back to this step, and later turns keep the
    // same song.
    if (!this.selectedSongId) return this.go(STATE.chooseSong);
    // Restores the stacking to 3, 2, 1 from the first stand to the last, undoing the 100 that
    // stepUp() gave to the previous singer.
    for (const [idx, stand] of this.stands.entries()) stand.zOrder = this.stands.length - idx;
    const waiting = this.singers.filter(({ bFinished }) => !bFinished);
    // The lowest role id sings first. The ids are compared as numbers, since as text "10" would
    // come before "9".
    const next = waiting.toSorted((one, other) => Number(one.getRoleId()) - Number(other.getRoleId()))[0];
    this.selected = next ?? null;
    this.go(next ? STATE.stepUp : STATE.end);
  }
  private chooseSong() {
    const fOnSelectSong = (songId: string) => {
      // An empty choice falls back to the first song, because callNext() would otherwise ask
      // again.
      this.selectedSongId = songId || FIRST_SONG;
      this.go(STATE.ready);
    };
    const context = { fOnClick: () => this.fromCollectClose(), fOnSelectSong };
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelCourseMusicSongSelect', context));
  }
  private stepUp() {
    const { singer } = this;
    // Above the 3, 2, 1 of the stands, so that the singer in front is not covered by the others.
    this.stands[singer.getIndex()]!.zOrder = 100;
    // The last singer must not stay on the board until the pictures of this one have loaded.
    fillAnew(() => this.board.fill(singer, this.song));
    // The singing only lasts a few seconds, so the song must be loaded when it starts.
    mgrSound.prepare(this.soundOf('normal', singer));
    singer.moveToUp(() => {
      mgrSound.playSound(randomOne(TURN[this.voiceOf(singer)]));
      singer.showTalkBubble('等不及要唱歌了！');
      // Ends the walking motion and its effect. The last argument of the next call then plays the
      // clip without an effect.
      singer.stopAnimTween();
      singer.playAnim('happy', true, false);
      // A singer who is still locked gets the choice between an ad and a replacement; an unlocked
      // one can start right away.
      this.go(singer.isAdRole() ? STATE.offerAd : STATE.offerSong);
    });
  }
  private voiceOf(singer: CourseMusicRoleItem) {
    // Any other type, and a missing row, counts as a girl.
    return singer.row?.type === '1' ? 'Boy' : 'Girl';
  }
  private replaceSinger() {
    const { singer } = this;
    this.board.slideOut();
    // The singer who leaves is still among the ids passed here. If no new id comes back, nobody
    // takes her place and the lesson goes on with fewer singers.
    const newRoleId = mgrCourseMusic.replaceRole(this.singers.map((each) => each.getRoleId()));
    if (newRoleId) {
      // The chance of a great performance passes to the replacement, or it would be lost with the
      // singer who leaves.
      if (this.superRoleId === singer.getRoleId()) this.superRoleId = newRoleId;
      this.bringIn(newRoleId, singer.getIndex(), DOOR.newStep);
    }
    singer.closeAllBubble();
    singer.moveToOut(() => {
      // The new singer is already in the list, so for the length of the walk it holds both. The
      // old one must be gone before callNext() runs, or she could be picked again.
      this.singers = this.others;
      singer.dispose();
      this.go(STATE.ready);
    });
  }
  private onSingerWon(roleId: CourseMusicRoleId) {
    // The unlock is stored first, whatever the lesson is doing by now. The rest only decides
    // between starting the song and showing a message.
    mgrCourseMusic.unlockRole(roleId);
    const singer = this.singers.find((each) => each.getRoleId() === roleId);
    const isHerTurn = singer !== undefined && singer === this.selected && this.fsm.getState() === STATE.offerAd;
    // If the panel is gone, or another singer was unlocked, the player is just told about it.
    if (isHerTurn && !this.isDisposed) this.go(STATE.sing);
    else mgrAlert.alertText('恭喜你解锁了一个角色');
  }

  // The song.

  private sing() {
    const { singer } = this;
    this.board.showControls({});
    singer.closeAllBubble();
    singer.randomSingAnim();
    mgrSound.playMusic(this.soundOf('normal', singer));
    this.board.playRecord();
    for (const other of this.others) other.randomListenAnim();
    this.scheduleOnce(3, () => {
      // The timer only counts if the song is still in progress.
      if (this.fsm.getState() !== STATE.sing) return;
      const isOffered = singer.getRoleId() === this.superRoleId && mgrAdv.offer(SUPER_AD);
      if (!isOffered) return this.go(STATE.score);
      // The special version is prepared before the player decides, so that it can start soon after
      // the offer is accepted.
      mgrSound.prepare(this.soundOf('special', singer));
      const fOnCancel = () => this.go(STATE.score);
      // Both answers lead on: a refusal goes to the mark, and a paid offer to superSing(), which
      // reaches the mark after three more seconds.
      const context = { roleId: singer.getRoleId(), fOnCancel, fOnPaid: () => this.go(STATE.superSing) };
      whenInFront(this, () => mgrAlert.openPanelLoading('PanelCourseMusicSuperSing', context));
    });
  }
  private soundOf(way: 'normal' | 'special', singer: CourseMusicRoleItem): SoundId {
    // Builds the column name: 'special' for a girl reads specialGirlSoundId.
    return this.song[`${way}${this.voiceOf(singer)}SoundId`];
  }
  private superSing() {
    const { singer } = this;
    singer.stopAnimTween();
    singer.playAnim('sing2');
    this.spriteSupperSing.visible = true;
    // The method itself is passed, not a new arrow function, because showResult() has to stop it
    // with the same reference.
    this.schedule(0.1, this.flicker);
    mgrSound.playMusic(this.soundOf('special', singer));
    for (const other of this.others) other.randomUnHappyAnim();
    this.scheduleOnce(3, () => this.go(STATE.score));
  }
  private flicker() {
    // Mirrors the picture ten times a second without changing its size: 1, -1, 1 and so on.
    this.spriteSupperSing.scaleX *= -1;
  }

  // The mark.

  private showResult() {
    this.board.showControls({ result: true });
    // Also reached after a normal song, when the flicker was not started.
    this.unschedule(this.flicker);
    this.spriteSupperSing.visible = false;
    if (this.bgmMusicId) mgrSound.playMusic(this.bgmMusicId);
    this.board.stopRecord();
    mgrAlert.playParticleEffect(APPLAUSE);
    for (const singer of this.singers) {
      singer.stopAnimTween();
      singer.playAnim('idle');
    }
  }
  private stepBack(isPraised: boolean) {
    const { singer } = this;
    // Must come before curProgress rises: the three turns send 20107, 20108 and 20109, just below
    // the 20110 for leaving.
    GameStatistics.statisCommonEvent(EVENT.marked + this.curProgress);
    this.board.slideOut();
    if (isPraised) singer.playAnim('happy');
    // Set before the next ready step, where callNext() would otherwise choose the same singer
    // again.
    singer.bFinished = true;
    // A praised singer has a second to show her joy before she walks back. Otherwise she goes
    // without that pause.
    this.scheduleOnce(isPraised ? 1 : 0, () =>
      singer.moveToBack(() => {
        // Raised only when she is back in her place, so the progress marks change at the end of
        // the turn.
        this.curProgress += 1;
        this.refreshProgress();
        this.go(STATE.ready);
      }),
    );
  }
  private refreshProgress() {
    showProgress(
      [this.spriteProgress1, this.spriteProgress2, this.spriteProgress3],
      (mark) => mark <= this.curProgress,
    );
  }
  /** The lesson is over. It counts as one of today's courses, and may bring a piece of a character. */
  private endLesson() {
    models.mGoal.commit('CLASS_ROOM');
    // Only a lesson that reaches this step is counted; leaving by the close button does not come
    // through here.
    mgrClassRoom.finishCourse();
    mgrVideoRecorder.stopRecordGameVideo();
    noteChipOffer(ROLEIDX_NAME_MAP.TGZ);
    whenInFront(this, () => this.offerChip());
  }
  /** Offers a piece of the character who is won here. A player who has her goes back to the classroom. */
  private offerChip() {
    const roleIdx = ROLEIDX_NAME_MAP.TGZ;
    if (!registry.mgrCollect.lacksChipsOfRole(roleIdx)) return mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM);
    const leave = () => this.fromCollectClose();
    // Both buttons of the offer leave the lesson in the same way.
    mgrAlert.openPanelLoading('PanelCollectOverRole', { roleIdx, fOnClick1: leave, fOnClick2: leave });
  }

  // Effects.

  addParticle(id: EffectId, target: Sprite, rise = 0) {
    const effect = ParticleNode.over(this, id, target, 1, rise);
    effect.play();
    return effect;
  }
  private showEffect(singer: CourseMusicRoleItem, effect: SongEffect | null) {
    const shown = this.singerEffects.get(singer);
    // A motion with the same effect keeps it running instead of restarting it: sing1 and sing4
    // share 304. A null effect matches nothing, so it ends the one that is shown.
    if (shown && shown.effectId === effect?.id) return;
    shown?.destroy();
    this.singerEffects.delete(singer);
    if (effect && singer.callable) {
      this.singerEffects.set(singer, this.addParticle(effect.id, singer.node, effect.rise));
    }
  }

  // Buttons.

  /** A button only counts in its own step, and once the board has stopped moving. */
  private answer(state: number, next: number, data?: unknown) {
    // A tap on Good while the mark is still being proposed does nothing, for example, because the
    // step is score and not result.
    if (this.fsm.getState() === state && !this.board.isMoving) this.go(next, data);
  }
  on_click_buttonStart() {
    this.answer(STATE.offerSong, STATE.sing);
  }
  on_click_buttonChange() {
    this.answer(STATE.offerAd, STATE.replace);
  }
  on_click_buttonStartAd() {
    // Does not change the step itself. onSingerWon() starts the song once the ad has paid off.
    if (!this.board.isMoving) this.singerAd.play({ roleId: this.singer.getRoleId() });
  }
  on_click_buttonScoreSure() {
    this.answer(STATE.score, STATE.result);
  }
  on_click_buttonBad() {
    this.answer(STATE.result, STATE.stepBack, false);
  }
  on_click_buttonGood() {
    this.answer(STATE.result, STATE.stepBack, true);
  }
  private onClickRole(roleId: CourseMusicRoleId) {
    const state = this.fsm.getState();
    // In these steps a singer is walking to or from the front, so taps on the classmates are
    // ignored.
    const isBusy = state === STATE.stepUp || state === STATE.replace || state === STATE.stepBack;
    const tapped = this.singers.find((singer) => singer.getRoleId() === roleId);
    // The tapped classmate need not be the one whose turn it is. Unlocking another one leaves the
    // current step as it is.
    if (!isBusy && tapped?.isAdRole()) this.singerAd.play({ roleId });
  }
  override on_click_buttonClose() {
    askToLeave(() => {
      GameStatistics.statisCommonEvent(EVENT.left);
      this.fromCollectClose();
    });
  }
  /**
   * Leads back to where the player started if she is collecting the character who is won here. Otherwise to the
   * classroom.
   */
  private fromCollectClose() {
    // Several dialogs can lead here, and a second call would jump twice.
    if (this.isClosing) return;
    const { mgrCollect } = registry;
    const { TGZ } = ROLEIDX_NAME_MAP;
    const isCollected = mgrCollect.getCollectRoleIdx() === TGZ && mgrCollect.getRoleSystemType();
    this.close();
    if (isCollected) backToCollection(TGZ);
    else mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM);
  }

  override dispose() {
    // A player who leaves in the middle of a song never reaches showResult(), so the earlier music
    // is brought back here as well.
    if (this.bgmMusicId) mgrSound.playMusic(this.bgmMusicId);
    super.dispose();
  }
}
