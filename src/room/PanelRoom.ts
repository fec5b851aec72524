import { RoleAvatar } from '../avatar/doll/RoleAvatar';
import { mgrPart } from '../avatar/parts/mgrPart';
import { byType, partsOf, typeOf } from '../avatar/parts/outfits';
import { scoreOutfit } from '../avatar/parts/scores';
import { RoleOperate } from '../avatar/showcase/RoleOperate';
import type { PartId } from '../contracts/rows';
import { ROOM_TYPE } from '../contracts/shared';
import { _G } from '../core/_G';
import { Logger } from '../core/Logger';
import type { ResLoader } from '../core/load/ResLoader';
import { mgrPanel } from '../core/panel/mgrPanel';
import { registry } from '../core/registry';
import { mgrSound } from '../core/sound/mgrSound';
import { MODEL_ANIM } from '../data/constants/MODEL_ANIM';
import { MUSIC } from '../data/constants/MUSIC';
import { db } from '../data/tables/db';
import { isMakeupOnly } from '../data/tables/editions';
import { mgrGame } from '../hub/game/mgrGame';
import { mgrLevel } from '../hub/game/mgrLevel';
import { mgrAlert } from '../hub/mgrAlert';
import { OptPaintPart } from '../render/paint/OptPaintPart';
import { mgrVideoRecorder } from '../services/share/mgrVideoRecorder';
import { loadTagIconWithData } from '../ui/helper/icons';
import { keepLook } from './keepLook';
import type { TypeMenu } from './menu/NestedMenu';
import { playPop } from './menu/playPop';
import { RoomMenuItem } from './menu/RoomMenuItem';
import { RoomMenus } from './menu/RoomMenus';
import { RoomPartItem } from './menu/RoomPartItem';
import { SHORT_ROOMS } from './menu/shortRooms';
import { addPraiseFiles, playPraise } from './praise';
import { RoomBrush } from './RoomBrush';
import { RoomLook } from './RoomLook';
import { RoomView } from './RoomView';
import { endClientLevel, firstResult, roomModes, settle } from './roomModes';
import { CAMERA_VIEW } from './scenes/CAMERA_VIEW';
import { RoomBath } from './scenes/RoomBath';
import { PartTrials } from './trials/PartTrials';

/** Seconds in which only the doll shows, before the view slides in. */
const SLIDE_DELAY = 2;
/** The next mood of the score appears from these shares of the level's target on. */
const MOODS = [0.5, 0.8, 1];

const SHARE_SLOT = 5;
const RANK_TIPS_SLOT = 2;

/** The makeup room: the player dresses the doll, sees the score, and finishes whenever the look is right. */
export class PanelRoom extends RoomView {
  private look!: RoomLook;
  private trials!: PartTrials;
  private readonly room = this.own(new RoomBath());
  // These are set once the scene has loaded.
  private avatar: RoleAvatar | null = null;
  private operatePaint: OptPaintPart | null = null;
  private brush: RoomBrush | null = null;
  private menus: RoomMenus | null = null;
  /** Whether the player has put on a part. */
  private ifChose = false;
  private mood = 0;

  private get roomType() {
    return this.context.type;
  }
  private get mode() {
    return roomModes[this.roomType];
  }

  private static get open() {
    return mgrPanel.findPanel(PanelRoom);
  }
  /** Whether the player is in a room that has this part in its lists. */
  static canLend(partId: PartId): boolean {
    const { open } = this;
    return !!open && !open.isClosing && !!open.menus?.listOf(partId);
  }

  // The other static members are for the guides. They do nothing while no room is open.

  /** While this is set, strokes on the right half do not count. */
  static set lockRight(isLocked: boolean) {
    const painter = this.open?.operatePaint;
    if (painter) painter.lockRight = isLocked;
  }
  static set lockTouch(isLocked: boolean) {
    const { open } = this;
    if (open) open.lockToucNode.visible = isLocked;
  }
  static resetMenu() {
    this.open?.menus?.resetMenu();
  }

  override addPreloadRes(loader: ResLoader) {
    const preset = { ...mgrPart.powerParts, ...byType(this.context.parts) };
    this.look = new RoomLook(this.roomType, this.roomType === ROOM_TYPE.free ? mgrPart.keptParts : preset);
    mgrPart.addPartResList(this.look.wearParts, loader, true);
    loader.addPrefab2D(RoomPartItem.RESOURCE);
    loader.addModel(this.room.resourceName);
    for (const { icon } of Object.values(db.get_part_type_db_map())) loader.addImage(icon);
    addPraiseFiles(loader);
  }
  /** The buttons come only with the room. */
  protected override get canStand() {
    return this.room.isLoaded;
  }

  override buildUi() {
    this.buttonShop.node.visible = !isMakeupOnly();
    // A player who knows the room sees the score and the buttons only after the first change.
    if (registry.mgrGuide.isAllGuideFinished()) this.showResultNodes(false);
    // The guide needs the tabs for eyebrows and eye shadow, which a short room may lack.
    const hasGuide = !SHORT_ROOMS.includes(this.roomType);
    this.lockToucNode.visible = hasGuide && registry.mgrGuide.dispatchGuide('ENTER_ROOM');
    this.placeOutside();

    this.trials = new PartTrials(this.look);
    this.trials.refresh();
    this.startMode();
    this.room.load(() => this.onRoomLoaded());
    this.showOffers();
    this.listen();
    mgrVideoRecorder.startRecordGameVideo();
  }

  private startMode() {
    const { mode, roomType, look } = this;
    if (!mode) Logger.error('未知房间类型:', roomType);
    mgrSound.playMusic(MUSIC.makeupRoom);
    look.partWeight = mode?.start?.();
    if (look.partWeight) loadTagIconWithData(look.partWeight, this.tag1, this.tag2);
    // Without a level the stars could never rise, whatever the player puts on.
    else this.scoreNode.visible = false;
    this.ifChose = keepLook(this, look, () => this.ifChose);
    if (roomType === ROOM_TYPE.free) {
      mgrGame.tryOpenPanelRankVideoTips(RANK_TIPS_SLOT);
      this.btnOk.node.visible = false;
    }
    if (this.ifChose) this.showResultNodes(true);
    this.showScore();
  }

  private onRoomLoaded() {
    const { room, look, resNode, trials } = this;
    resNode.addChildAt(room.scene, 0);
    room.chagneToRoom();
    const avatar = room.root.addChild(new RoleAvatar(look.wearParts));
    this.avatar = this.own(avatar);
    this.operatePaint = this.own(new OptPaintPart(avatar, room.scene.root, room.camera));
    const roleOpt = this.own(new RoleOperate(this.touchNode, avatar));
    const menus = new RoomMenus(look, trials, this.scrollMenu, this.scrollPart);
    this.menus = menus;
    this.brush = new RoomBrush(this, avatar, this.operatePaint, roleOpt, () => menus.subMenu.data);
    this.moveCamera(menus.subMenu);
    this.scheduleOnce(SLIDE_DELAY, this.slideIn);
    const isReturned = (partId: PartId) => !look.isWorn(partId);
    if (this.roomType === ROOM_TYPE.free && !this.ifChose && partsOf(mgrPart.partsWear).some(isReturned)) {
      this.scheduleOnce(SLIDE_DELAY, () => mgrAlert.alertText('借来的衣服还回去啦~'));
    }
    avatar.checkPowerState();
  }

  private listen() {
    this.registerMsg({
      UI_SELECT_MENU: (menu) => this.selectMenu(menu as TypeMenu),
      SET_PART: ({ partId }) => this.setPart(partId),
      REMOVE_PART: ({ partId }) => this.removePart(partId),
      SET_BRUSH: ({ partId }) => this.brush?.take(partId),
      REMOVE_BRUSH: () => this.brush?.take(null),
      PLAY_ZANTONG_ANIM: () => this.brush?.praise(),
      TRY_PART: (partId) => this.tryPart(partId),
      FREE_TRY_PART: () => this.menus?.resetMenu(),
      ADV_SHOW_SUC: ({ advName, params }) => {
        if (advName === 'try_part' && params && PanelRoom.canLend(params)) {
          this.trials.onWatched(params, () => this.tryPart(params));
        }
      },
      ITEM_CHANGE: ({ itemId }) => this.onItemChange(itemId),
      SDK_COP_CHANGED: () => this.showMoreGamesButton(),
      CLOSE_ROOM: () => this.close(),
      GM_LEVEL_SUC: () => this.passLevel(),
    });
  }

  private selectMenu(menu: TypeMenu) {
    if (!this.menus || menu === this.menus.subMenu) return;
    this.brush?.putAway();
    this.menus.select(menu);
    this.moveCamera(menu);
  }
  /** Moves the camera close for the doll's face, and farther away for her clothes. */
  private moveCamera({ data: type }: TypeMenu) {
    const { room, avatar, operatePaint } = this;
    const cameraIdx = db.get_part_type_db(type)?.cameraIdx ?? CAMERA_VIEW.near;
    const arrived = () => {
      operatePaint?.syncCamera();
      if (cameraIdx === CAMERA_VIEW.near) avatar?.playAnimation(MODEL_ANIM.HUFU_IDLE);
      else avatar?.playIdle();
    };
    if (cameraIdx === CAMERA_VIEW.near) room.moveCamerToNear(arrived);
    else if (cameraIdx === CAMERA_VIEW.mid) room.moveCamerToMid(arrived);
    else room.moveCamerToFar(arrived);
  }

  // What the doll wears.

  private setPart(partId: PartId) {
    const type = typeOf(partId);
    if (!this.avatar?.isInit || type === undefined) return;
    if (!this.ifChose) this.showResultNodes(true);
    this.ifChose = true;
    this.look.wearParts[type] = partId;
    this.avatar.dress(this.look.wearParts);
    this.onPartsChange(partId);
    playPraise(this.avatar, type);
  }
  private removePart(partId: PartId) {
    const type = typeOf(partId);
    if (!this.avatar?.isInit || type === undefined) return;
    const usual = this.look.originPars[type];
    if (usual) return this.setPart(usual);
    delete this.look.wearParts[type];
    this.avatar.dress(this.look.wearParts);
    this.onPartsChange();
  }
  private onPartsChange(partId?: PartId) {
    this.showScore();
    this.menus?.showTicks();
    const idleAnim = db.get_item_db(partId)?.idleAnim;
    if (idleAnim) this.avatar?.playAnimation(idleAnim, false, null, 0.1);
  }
  /** Puts on a part through its list. Selecting a part there toggles it, so one that is already worn is left alone. */
  private wear(partId: PartId) {
    if (this.look.isWorn(partId)) return;
    this.menus?.reveal(partId);
    _G.sendMsg('UI_SELECT_PART', partId);
  }
  private tryPart(partId: PartId) {
    const { menus } = this;
    const menu = menus?.listOf(partId);
    const entry = menu?.getMenu(partId);
    if (!menus || !menu || !entry) return;
    // While the ad was playing, the player may have switched to another list.
    if (menu !== menus.subMenu) RoomMenuItem.open(menu);
    this.trials.lend(entry, menus.curMenu);
    menus.showParts();
    this.wear(partId);
  }
  private onItemChange(partId: PartId) {
    if (this.menus?.refreshOwned(partId, this.isCovered)) this.wear(partId);
  }

  private showResultNodes(isShown: boolean) {
    this.scoreNode.visible = isShown && !!this.look.partWeight;
    this.btnOk.node.visible = isShown;
    this.btnReset.node.visible = isShown;
  }
  private showScore() {
    const { partWeight, wearParts } = this.look;
    // Not with `mgrPart`, which keeps the result: the level may have ended already, with points from an ad.
    const share = partWeight ? scoreOutfit(wearParts, partWeight).totalScore / partWeight.score : 0;
    if (Number.isNaN(share)) return;
    const mood = 1 + MOODS.filter((least) => share >= least).length;
    if (mood === this.mood) return;
    this.barScore.skin = `res/ui/pnl_room/bar_score${mood}.png`;
    this.imageScore.skin = `res/ui/pnl_room/art_score${mood}.png`;
    if (mood > this.mood && this.mood) playPop(this.scoreNode);
    this.mood = mood;
  }

  // The buttons that reset the look, finish it and leave the room.

  on_click_btnReset() {
    if (!this.avatar?.isInit) return;
    this.brush?.putAway();
    this.look.reset();
    this.avatar.dress(this.look.wearParts);
    this.menus?.showParts();
    this.onPartsChange();
  }
  on_click_btnOk() {
    const commit = () => this.mode?.commit(this.look.wearParts, () => this.close());
    if (_G.isGuiding) return this.scheduleOnce(0.1, commit);
    if (this.roomType === ROOM_TYPE.client) return commit();
    const ask = () =>
      mgrAlert.alertDialog({
        desc: '准备好了提交装扮吗？',
        confirmText: '确定',
        confirm: commit,
        close: () => {},
      });
    if (this.roomType !== ROOM_TYPE.free || !mgrVideoRecorder.canShare()) return ask();
    const context = { shareIdx: SHARE_SLOT, descWithoutShare: '真漂亮！', closeCallback: ask, shareSucCallback: ask };
    mgrAlert.offerShare(context, this);
  }
  on_click_btnBack() {
    mgrVideoRecorder.stopRecordGameVideo();
    const close = () => this.close();
    if (this.mode) this.mode.back(close);
    else close();
  }
  /** For developers: the client is happy, whatever the doll wears. */
  private passLevel() {
    const level = db.get_level_db(mgrLevel.getLastLevel());
    if (!level) return;
    settle(this.look.wearParts, level, false);
    mgrPart.partScoreResult.suc = true;
    mgrAlert.openPanelLoading(firstResult(), {});
    endClientLevel(true);
  }

  override regGuide() {
    registry.mgrGuide.registerGuideNode('PanelRoom.btnOk', this.btnOk.node);
  }

  override close(immediately?: boolean) {
    if (!this.isClosing) {
      this.stopProcMsg();
      this.mode?.end?.();
    }
    super.close(immediately);
  }
}

registry.PanelRoom = PanelRoom;
declare module '../core/registry' {
  interface Registry {
    PanelRoom: typeof PanelRoom;
  }
}
