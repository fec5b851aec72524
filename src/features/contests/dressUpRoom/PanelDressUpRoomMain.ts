/*
 * Runs the doll's room in its two states. In the finished room the player changes the character,
 * takes a saved room from the album or goes to the wheel. In the editor she works on a second
 * picture, so the saved one stays as it was and comes back if she leaves. A tap on the shelf leads
 * to an ad, a purchase or straight into the editor, and each change there refreshes the shelf and
 * the counts. A draft keeps unfinished work for the next visit. isEditing separates the states,
 * and most handlers check it first.
 */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { ContractIdx } from '../../../contracts/rows';
import type { Done, ItemInfo } from '../../../contracts/shared';
import { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { Draft } from '../../../core/save/Draft';
import { FileRecord } from '../../../core/save/FileRecord';
import type { Saved } from '../../../core/save/keys';
import { mgrSound } from '../../../core/sound/mgrSound';
import { PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../../../tables/codes';
import { type DressUpRoomPartRow, ROOM_ITEM, DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../../tables/dress-up-room';
import { showCount } from '../../../ui/helper/showCount';
import { addClickEvent } from '../../../ui/helper/taps';
import { FOX_CHIP } from './constants';
import { DollsRoomView, FIRST_SIGHT } from './DollsRoomView';
import { mgrDressUpRoom } from './mgrDressUpRoom';
import { PartShelf, TRIAL_AD } from './PartShelf';
import { Resident } from './Resident';
import { RoomEditor } from './RoomEditor';
import { RoomPicture } from './RoomPicture';
import { ROOM_DRAFT, type RoomDesign } from './saved';

/** Statistics events. */
const EVENT = {
  opened: 28002,
  album: 28003,
  characters: 28004,
  characterChanged: 28005,
  wheel: 28006,
  edit: 28007,
  editLeft: 28008,
  back: 28009,
  coins: 28019,
  save: 28020,
  albumRoom: 28022,
  fox: 36004,
};
/** Statistics: the visit as a stage. */
const STAGE = 28021;
const CAT_SLOT = 38;
const SHARE_SLOT = 38;

const CAMERA = { fieldOfView: 25, position: [0.02, 1.41, 4.76], rotation: [-6, 0, 0] } as const;

/** The doll's room. The doll stands in it, and walks out while the player furnishes it. */
export class PanelDressUpRoomMain extends DollsRoomView {
  /** The room as it is saved. */
  private room!: RoomPicture;
  /**
   * Has its own picture, apart from the room above. Saving exchanges the two, leaving clears the
   * one of the editor.
   */
  private editor!: RoomEditor;
  private shelf!: PartShelf;
  private resident!: Resident;
  /**
   * Who stands in the room now. After a switch this may differ from the character the player has
   * in the game.
   */
  private curRoleIdx: ContractIdx | null = null;
  /** The other characters who have been here since the room was saved. */
  private readonly guests: ContractIdx[] = [];
  /** Whether the player furnishes the room, or the buttons for that are sliding in. */
  private isEditing = false;
  /** The unsaved room while it is being furnished. */
  private draft: Draft<NonNullable<Saved<typeof ROOM_DRAFT>>> | null = null;

  private readonly trialAd = this.own(
    new AskedAd(TRIAL_AD, ({ partId }) => {
      // The ad may end after the player has left the editor or the panel. Then no part is lent.
      if (!this.isEditing || this.isDisposed) return false;
      this.useTrial(partId);
      return true;
    }),
  );

  override addPreloadRes(loader: ResLoader) {
    Resident.addPreloadRes(loader);
    // With a draft the editor opens at once and hides the saved room, so the pictures of the draft
    // are the ones needed first.
    RoomPicture.addPreloadRes(this.begunRoom?.design ?? mgrDressUpRoom.getCurRoomData(), loader);
  }

  override buildUi() {
    this.curRoleIdx = mgrGame.contractIndex;
    this.layOutRoom();
    mgrSound.playSound('zbfj');
    this.room = new RoomPicture(this);
    this.room.show(mgrDressUpRoom.getCurRoomData());
    // Editor and shelf depend on each other: a change in the room refreshes the shelf, and the
    // shelf asks the editor what is used. Both look the other up when called, so both must exist
    // before on_click_buttonStart opens them.
    this.editor = new RoomEditor(this, () => this.onRoomChanged());
    this.shelf = new PartShelf({
      listType: this.listType,
      listPart: this.listPart,
      hasAd: mgrAdv.checkActive(TRIAL_AD),
      isUsed: (partId) => this.editor.isUsed(partId),
      onPart: (part, isLent) => this.onClickPart(part, isLent),
      onType: () => this.refreshProgress(),
    });

    this.createScene3DBack(
      1,
      fieldOfViewFor(CAMERA.fieldOfView),
      new Vector3(...CAMERA.position),
      new Vector3(...CAMERA.rotation),
    );
    this.resident = this.own(new Resident(this, this.touchNode));
    addClickEvent(this.touchNode, () => this.resident.react(), '');

    this.bottomNode2.visible = false;
    this.uiFadeIn(FIRST_SIGHT);
    // A draft leads straight back into the editor, and the doll comes in after saving or leaving.
    // This has to follow uiFadeIn, which would otherwise hide the way back and bring the buttons
    // in over the lists.
    if (this.begunRoom) this.on_click_buttonStart();
    else this.resident.comeIn();
    this.startBubble();
    this.refreshCount();
    addClickEvent(this.nodeExchangeEnergy, () => {
      GameStatistics.statisCommonEvent(EVENT.coins);
      mgrAlert.openPanelLoading('PanelDressUpRoomLottery');
    });
    GameStatistics.statisCommonEvent(EVENT.opened);
    this.own(GameStatistics.stay(STAGE));
    this.registerMsg({ ITEM_CHANGE: ({ itemId }) => itemId === ROOM_ITEM.coin && this.refreshCount() });
    this.buttonPetDNDH.node.visible = this.isFoxWanted;
  }
  /** The room that the player has begun to furnish, and has neither saved nor thrown away. */
  private get begunRoom() {
    return FileRecord.getDataFromFile(ROOM_DRAFT);
  }
  private get isFoxWanted() {
    return registry.mgrCollect.getCollectPetId() === PETID_NAME_MAP.DNDH;
  }

  // The finished room.

  on_click_buttonBack() {
    GameStatistics.statisCommonEvent(EVENT.back);
    // While the fox is what the player collects, the way back leads to its page instead of the
    // main screen.
    if (this.isFoxWanted) this.backToFox();
    else mgrGame.tryEnterMain(() => this.close());
  }
  private backToFox() {
    mgrAlert.openGameLoading('PanelCollectPetDetail', { doJump: true }, () => this.close());
  }
  on_click_buttonPetDNDH() {
    GameStatistics.statisCommonEvent(EVENT.fox);
    mgrJumpPanel.jumpTo(JUMP_PANEL.PET_DNDH, null, { bDressUpRoom: true });
  }
  on_click_buttonLottery() {
    GameStatistics.statisCommonEvent(EVENT.wheel);
    mgrAlert.openPanelLoading('PanelDressUpRoomLottery');
  }

  on_click_buttonAlbum() {
    // Editing begins while the buttons are still sliding away, so a late tap on one has to be
    // ignored.
    if (this.isEditing) return;
    GameStatistics.statisCommonEvent(EVENT.album);
    mgrAlert.openPanelLoading('PanelDressUpRoomAlbum', { fOnChangeBg: (index) => this.onChangeBg(index) });
  }
  private onChangeBg(index: number) {
    // The album reports a place in this same list. If nothing is there, the room stays as it is.
    const design = mgrDressUpRoom.getAllRoomDatas()[index];
    if (!design) return;
    GameStatistics.statisCommonEvent(EVENT.albumRoom);
    // Makes the design the current one, so the editor also starts from it next time.
    mgrDressUpRoom.changeCurRoomData(design);
    this.room.show(design);
  }

  on_click_buttonSwitchRole() {
    if (this.isEditing || this.curRoleIdx === null) return;
    GameStatistics.statisCommonEvent(EVENT.characters);
    mgrAlert.openPanelLoading('PanelDressUpSwitchRole', {
      curRoleIdx: this.curRoleIdx,
      fOnSwitchRole: (idx) => this.switchRole(idx),
    });
  }
  /**
   * The steps wait for each other: the doll walks out, is dressed as the new character while out
   * of sight, and walks in again, and then the buttons return. The new index counts from the
   * moment the old character has left.
   */
  private switchRole(idx: ContractIdx) {
    GameStatistics.statisCommonEvent(EVENT.characterChanged);
    // Noted so that saving or closing the panel can clear the trial of this character.
    this.guests.push(idx);
    this.uiFadeOut();
    this.resident.leave(() => {
      this.curRoleIdx = idx;
      this.resident.dress(mgrGame.lookOf(idx), () => this.welcomeBack());
    });
  }
  private welcomeBack() {
    this.resident.comeIn(() => this.uiFadeIn());
  }

  // Furnishing the room.

  on_click_buttonStart() {
    if (this.isEditing) return;
    this.isEditing = true;
    GameStatistics.statisCommonEvent(EVENT.edit);
    this.uiFadeOut();
    // The way back and the save button wait until the doll has walked out, so welcomeBack cannot
    // bring her in while she is still leaving.
    this.resident.leave(() => {
      this.nodeBack2.visible = true;
      this.buttonSave.node.visible = true;
    });
    this.buttonSave.node.visible = false;
    this.openEditor();
    const { editor, shelf } = this;
    const begun = this.begunRoom;
    // The draft comes first. Without one, the work starts from the current room.
    editor.open(begun?.design ?? mgrDressUpRoom.getCurRoomData());
    this.room.visible = false;
    shelf.open(begun?.lent ?? []);
    // Gives nothing while pictures are loading, since a part without a size has no place in the
    // design yet. The lent parts are kept too, so they are still free when the player goes on
    // later.
    const take = () => (editor.room.isComplete ? { design: editor.room.design, lent: shelf.lent } : null);
    this.draft = this.own(new Draft(ROOM_DRAFT, take));
    mgrVideoRecorder.startRecordGameVideo();
  }
  private onRoomChanged() {
    this.refreshProgress();
    this.shelf.refresh();
  }
  private refreshProgress() {
    const bars = [
      [
        TYPE.WALL_HANGINGS,
        this.nodeProgressWallHangings,
        this.barMaskProgressWallHangings,
        this.labelProgressWallHangings,
      ],
      [TYPE.FURNITURE, this.nodeProgressFurniture, this.barMaskProgressFurniture, this.labelProgressFurniture],
    ] as const;
    // Both bars are filled, but only the one of the selected type is visible. For another type
    // both are hidden.
    for (const [type, node, bar, label] of bars) {
      node.visible = type === this.shelf.selectedType;
      showCount(bar, label, this.editor.countOf(type), mgrDressUpRoom.limitOf(type));
    }
  }

  /**
   * Chooses what a tap on a part does. A part with the ad mark plays the ad, a part that is free
   * or has no price goes into the room, and any other opens the dialog to buy it.
   */
  private onClickPart(row: Readonly<DressUpRoomPartRow>, isLent: boolean) {
    if (!this.isEditing) return;
    const { id, costItemId, costCount = 0 } = row;
    if (isLent) {
      // No ad lends a part for which there is no room.
      if (!this.isFull(row)) this.trialAd.play({ partId: id });
    } else if (this.shelf.isFree(id) || !costItemId) this.place(row);
    else this.offerPart(id, { itemId: costItemId, count: costCount });
  }
  private useTrial(partId: string) {
    // Lending comes first and does not depend on the placing: if the room has filled up meanwhile,
    // the part is still lent and can be placed later.
    this.shelf.lend(partId);
    const row = db.get_dress_up_room_part_db(partId);
    if (row) this.place(row);
  }
  private place(row: Readonly<DressUpRoomPartRow>) {
    if (this.isFull(row)) return;
    // A limit of 0 means that the type is not counted. Only counted types refuse a part that is
    // already in the room.
    const isOnce = mgrDressUpRoom.limitOf(row.type) > 0;
    if (isOnce && this.editor.isUsed(row.id)) return mgrAlert.alertDialog('已经使用了该部件！');
    this.editor.place(row);
  }
  /** Whether the room holds no more parts of this type, which a dialog then says. */
  private isFull({ type }: Readonly<DressUpRoomPartRow>): boolean {
    const limit = mgrDressUpRoom.limitOf(type);
    // With a limit of 10, a room with 9 parts still takes one, and a room with 10 opens the
    // dialog.
    if (limit === 0 || this.editor.countOf(type) < limit) return false;
    mgrAlert.openPanelLoading('PanelDressUpRoomFullTip', { type });
    return true;
  }
  private offerPart(partId: string, price: ItemInfo) {
    mgrAlert.openPanelLoading('PanelDressUpRoomPartBuyDialog', {
      partId,
      fOnYes: () => {
        // The part is unlocked only once the price is paid. It is not placed by this: the shelf
        // now shows it as free, and another tap puts it in.
        if (!mgrAlert.pay(price.itemId, price.count)) return;
        mgrDressUpRoom.unlockPart(partId);
        this.shelf.refresh();
        mgrAlert.alertText('购买成功！');
        PanelDialogCat.tryOpenPanel(CAT_SLOT);
      },
    });
  }

  on_click_buttonDelete() {
    this.editor.delete();
  }
  on_click_buttonFlip() {
    this.editor.flip();
  }
  on_click_buttonScaleUp() {
    this.editor.scale(1);
  }
  on_click_buttonScaleDown() {
    this.editor.scale(-1);
  }

  on_click_buttonSave() {
    if (!this.isEditing) return;
    GameStatistics.statisCommonEvent(EVENT.save);
    const { editor } = this;
    editor.select(null);
    // The question gets the design as it is now, but saving reads it again, so a part added in
    // between is saved as well.
    const ask = () => {
      // An ad may still lend a part while the question is open.
      const save = () => this.whenShown(() => this.save(editor.room.design));
      mgrAlert.openPanelLoading('PanelDressUpRoomSaveTip', { partDatas: editor.room.design, fOnClickSave: save });
    };
    this.whenShown(ask);
  }
  /**
   * Waits until all pictures are loaded. Before that, a new part has no size, and so no place in the design. If the
   * player gives up waiting, she can go on with the room.
   */
  private whenShown(call: Done) {
    const { room } = this.editor;
    // With everything loaded the call follows at once, without a waiting screen.
    if (room.isComplete) return call();
    const loader = new ResLoader('DressUpRoom');
    for (const { row } of room.partItems) loader.addImage(row.texture);
    mgrAlert.openWait(loader, (hasWaited) => {
      if (hasWaited) call();
    });
  }
  /**
   * Makes the furnished room the current one and returns to the finished state, with the player's
   * own character in it. The offer of fox chips and the sharing come last, when the room is
   * already saved.
   */
  private save(design: RoomDesign) {
    // Taking all guests out of the list also empties it, so dispose does not clear them a second
    // time.
    mgrDressUpRoom.clearTrialedRoleId(...this.guests.splice(0));
    mgrDressUpRoom.saveRoomData(design);
    this.room.clear();
    // The picture just furnished becomes the shown one without being loaded again. The editor gets
    // an empty one, or its next changes would go into the saved picture.
    this.room = this.editor.room;
    this.editor.room = new RoomPicture(this);
    this.stopEditing();
    // Guests stay only until the room is saved, so the index and the clothes go back to those of
    // the player's character.
    this.curRoleIdx = mgrGame.contractIndex;
    this.resident.dress(mgrPart.partsWear, () => this.welcomeBack());
    mgrSound.playSound('mm');
    if (this.lacksFoxChips) {
      noteChipOffer(FOX_CHIP);
      mgrAlert.openPanelLoading('PanelPetChipGetRewardDNDH', {
        bDressUpRoom: true,
        fOnBackToCollect: () => this.goOnWithFox(),
      });
    }
    mgrAlert.tryOpenShare(this, SHARE_SLOT, '快叫小伙伴们来看看你装扮的房间吧！', '你装扮得真好看！');
  }
  private get lacksFoxChips() {
    return registry.mgrCollect.lacksChipsOf(FOX_CHIP);
  }
  /**
   * Runs when the player comes back from the panel with the chips. If she still lacks some, she
   * returns to the page of the fox, otherwise she goes to the fox itself. Without the fox as her
   * goal she stays here.
   */
  private goOnWithFox() {
    if (!this.isFoxWanted) return;
    if (this.lacksFoxChips) this.backToFox();
    else mgrJumpPanel.jumpTo(JUMP_PANEL.PET_DNDH);
  }

  on_click_buttonBack2() {
    if (!this.isEditing) return;
    GameStatistics.statisCommonEvent(EVENT.editLeft);
    this.editor.select(null);
    // Runs once the player agrees. The saved room was merely hidden, so showing it undoes all
    // changes, and the character who was here before comes back in the same clothes.
    const leave = () => {
      this.editor.room.clear();
      this.room.visible = true;
      this.stopEditing();
      this.welcomeBack();
      mgrVideoRecorder.stopRecordGameVideo();
    };
    mgrAlert.askBeforeLeaving('退出不会保存当前的装扮，确定退出吗？', leave);
  }
  /** The room was saved, or the player does not want the changes. */
  private stopEditing() {
    this.draft?.end();
    // From here on an ad that ends late lends nothing, and the buttons for the album and the
    // characters answer again.
    this.isEditing = false;
    this.editor.close();
    this.closeEditor();
  }

  override dispose() {
    // Clears the guests who came after the last save. If there were none, the list is empty.
    mgrDressUpRoom.clearTrialedRoleId(...this.guests);
    super.dispose();
  }
}
