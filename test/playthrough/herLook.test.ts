/**
 * A child dresses the doll, and then goes through the screens that change the doll, in a random order: the child
 * confirms, turns back, closes the page or sleeps for a night. On the hub the doll wears what was chosen last. In the
 * makeup room, borrowed parts give back what they have covered, and nothing takes away the pet or the power.
 * `WILD_SEEDS=20 npx vitest run test/playthrough/herLook` runs twenty children.
 */
import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import type { PartId, PartType } from '../../src/contracts/rows';
import { type PartMap, POWER, ROOM_TYPE, type RoomType } from '../../src/contracts/shared';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { PanelDIYWardrobe } from '../../src/features/craft/tailor/wardrobe/PanelDIYWardrobe';
import { WEAR_KIND } from '../../src/tables/items';
import { pick, seededRandom } from '../seededRandom';
import { comeHome } from './atHome';
import type { Game } from './Game';
import { dollsIn } from './herClothes';
import { hubOf, shownPet } from './onHub';
import { press, pressUntil, tapEntry } from './presses';
import { Room } from './Room';
import { enterHub, followFinger } from './services';
import { SEEDS } from './wildTaps';

const VISITS = 16;
const FRAME_MS = 50;
const CLOTHES = [PART_TYPE.hair, PART_TYPE.dress, PART_TYPE.wings, PART_TYPE.shoes, PART_TYPE.headdress];
/** The player has every third part. */
const SHARE = 3;
/** The staff of the part lottery comes without a film. */
const STAFF = '16039';
const DEER = 1;

const ROOM = 'PanelRoom';
const LIST = 'PanelContract';
const WARDROBE = 'PanelDIYWardrobe';
const PETS = 'PanelCollectPetDetail';
/** What may open by itself on the way, and the button that closes it. */
const OFFERS = [
  'PanelOffline/cc_buttonGet',
  'PanelFreeTryPart/cc_buttonCancel',
  'PanelItemGet/cc_buttonOk',
  'PanelItemGet/cc_buttonClose',
  'PanelAccompanyPartAdv/cc_buttonCancel',
  'PanelAccompanyPartAdv/cc_buttonClose',
];

class Friend {
  /** What the doll wears on the hub, and the pet and the power that she has. */
  worn: PartMap;
  pet: string | undefined;
  hasFire = false;
  /** A dress that the player has made herself. */
  private readonly ownDress: PartId;
  /** What the borrowed parts cover. */
  private covered: PartMap = {};
  /**
   * What the player has put together in the room without confirming it, and what the doll wore then. It is still there
   * when the player comes back, unless the doll wears something else by then.
   */
  private begun: { readonly look: PartMap; readonly worn: PartMap } | null = null;

  constructor(
    public game: Game,
    readonly random: () => number,
  ) {
    const { db, mgrPart, mgrDIY, mgrPowerTest, mgrGame } = game.registry;
    const parts = Object.values(db.get_item_db_map()).filter(({ subType, gid }) => subType === WEAR_KIND.part && gid);
    for (const [index, { id }] of parts.entries()) if (index % SHARE === 0) game.give(id, 1);
    game.give(STAFF, 1);
    game.give('pet_bwcl_chip', 4);
    const [model] = Object.values(db.get_make_clothes_model_db_map());
    this.ownDress = model!.itemId;
    mgrDIY.cacheDiy(this.ownDress, [], undefined, model!.id);
    mgrDIY.saveDiy(this.ownDress);
    mgrPowerTest.setRolePower(mgrGame.contractIndex!, POWER.fire);
    this.worn = mgrPart.partsWear;
  }
  private typeOf(partId: PartId): PartType {
    return this.game.registry.db.get_item_db(partId)!.gid!;
  }
  private putOn(partId: PartId) {
    this.worn = { ...this.worn, [this.typeOf(partId)]: partId };
    delete this.covered[this.typeOf(partId)];
  }
  private lookIn(panel: string) {
    return dollsIn(this.game.find(panel)!)[0]!.getWearParts();
  }
  private get isHome() {
    return this.game.panels.join() === 'PanelMain';
  }
  goHome(...exits: readonly string[]) {
    do {
      pressUntil(this.game, () => this.isHome, [...OFFERS, ...exits]);
      this.game.run(3);
    } while (!this.isHome);
  }
  /** What is visible on the hub. */
  get atHome() {
    return { worn: hubOf(this.game).home.avatar!.getWearParts(), pet: shownPet(this.game) };
  }

  // The room.

  /** Puts on a part that the player owns, or for an ad one that she does not. */
  private dress(isLent: boolean): PartMap {
    const room = new Room(this.game);
    for (const type of [pick(CLOTHES, this.random)!, ...CLOTHES]) {
      room.openList(type);
      const entry = room.lookFor(({ menu, used, adv, partDb }) =>
        isLent ? adv.visible && !partDb?.bAdvGet : menu.data.owned && !used.visible,
      );
      if (!entry) continue;
      room.tapPart(entry.partId);
      break;
    }
    this.game.run(1);
    return this.lookIn(ROOM);
  }
  dressHer(isLent: boolean, isConfirmed: boolean) {
    this.game.tap('PanelMain/cc_buttonFree');
    this.game.waitFor(ROOM, 20);
    const found = this.lookIn(ROOM);
    const given = { ...this.worn, ...this.covered };
    const isStillBegun = isDeepStrictEqual(this.begun?.worn, this.worn);
    expect(found).toEqual(isStillBegun ? this.begun!.look : given);
    const seen = this.dress(isLent);
    if (isConfirmed) {
      const { mItem } = this.game.inside.models;
      const lent = Object.entries(seen).filter(([, partId]) => !mItem.isOwned(partId!) && !this.isOfPower(partId!));
      this.covered = Object.fromEntries(lent.map(([type]) => [type, given[Number(type)]]));
      this.worn = seen;
      this.begun = null;
      this.goHome('PanelDialog/cc_buttonYes', 'PanelRoomResult/cc_buttonBack', `${ROOM}/cc_btnOk`);
    } else {
      this.begun = { look: seen, worn: { ...this.worn } };
      this.goHome(`${ROOM}/cc_btnBack`);
    }
  }
  dressSomebody(type: RoomType) {
    this.game.registry.mgrPart.openPanelRoom(type);
    this.game.waitFor(ROOM, 20);
    this.dress(false);
    this.goHome(`${ROOM}/cc_btnBack`, 'PanelDialog/cc_buttonYes');
  }

  // The tailor's wardrobe.

  visitWardrobe(isWorn: boolean) {
    const { game } = this;
    game.registry.mgrAlert.openGameLoading(WARDROBE);
    press(game, `${WARDROBE}/cc_buttonSwitch`, 'PanelMakeClothContract/cc_buttonSur');
    game.run(2);
    expect(this.lookIn(WARDROBE)).toEqual(this.worn);
    tapEntry(game, game.view<PanelDIYWardrobe>(WARDROBE).scrollView, 0);
    if (isWorn) {
      press(game, `${WARDROBE}/cc_buttonSummit`, 'PanelDialog/cc_buttonYes');
      this.putOn(this.ownDress);
    }
    this.goHome(`${WARDROBE}/cc_btnBack`, 'PanelMakingClothes/cc_buttonBack');
  }

  // Her pet, her staff, her contract.

  takeStaff() {
    this.game.registry.mgrPanel.openPanel('PanelCollectStaffDetail');
    press(this.game, 'PanelCollectStaffDetail/cc_buttonCall');
    this.putOn(STAFF);
    this.goHome();
  }
  callPet() {
    this.game.registry.mgrPanel.openPanel(PETS, { petId: DEER });
    const button = this.pet ? 'cc_buttonCallBack' : 'cc_buttonCall';
    press(this.game, `${PETS}/${button}`);
    this.pet = this.pet ? undefined : 'bxcl';
    this.game.until(() => !this.game.playtest.isOpen(PETS), 60);
    this.game.until(() => this.game.playtest.isOpen('PanelMain'), 60);
    this.game.run(3);
    this.goHome('PanelDialog/cc_buttonYes');
  }
  private isOfPower(partId: PartId) {
    return this.game.registry.mgrPowerTest.isPowerPart(partId);
  }
  /** The current character is called once more: as she is, or with fire. */
  callAgain(withFire: boolean) {
    const { mgrPart, db } = this.game.registry;
    press(this.game, 'PanelMain/cc_buttonSwitchRole', `${LIST}/cc_button${withFire ? 'PowerFireContract' : 'Ok'}`);
    press(this.game, 'PanelDialog/cc_buttonYes');
    if (withFire && !this.hasFire) for (const partId of db.get_power_test_db(POWER.fire)!.parts) this.putOn(partId);
    if (!withFire && this.hasFire) {
      const cameIn = mgrPart.getSelectParts()!;
      for (const look of [this.worn, this.covered]) {
        const gone = Object.entries(look).filter(([, partId]) => this.isOfPower(partId!));
        for (const [type] of gone) Object.assign(look, { [type]: cameIn[Number(type)] });
      }
    }
    this.hasFire = withFire;
    followFinger(this.game);
    this.goHome('PanelDialog/cc_buttonYes');
  }

  async closePage(seconds: number) {
    this.game.run(2);
    this.game = await enterHub(this.game, seconds);
    this.game.frameMs = FRAME_MS;
    // After a night the doll is asleep.
    comeHome(this.game);
  }
}

const VISIT: Readonly<Record<string, (child: Friend) => unknown>> = {
  'dresses her': (child) => child.dressHer(false, true),
  'puts on a lent part': (child) => child.dressHer(true, true),
  'turns back in the room': (child) => child.dressHer(child.random() < 0.5, false),
  'dresses a client': (child) => child.dressSomebody(ROOM_TYPE.client),
  'dresses for the mirror': (child) => child.dressSomebody(ROOM_TYPE.likeContest),
  'tries on a dress of her own': (child) => child.visitWardrobe(false),
  'wears a dress of her own': (child) => child.visitWardrobe(true),
  'takes a staff': (child) => child.takeStaff(),
  'calls her pet or sends it away': (child) => child.callPet(),
  'calls her doll once more': (child) => child.callAgain(false),
  'calls her doll with fire': (child) => child.callAgain(true),
  'closes the page': (child) => child.closePage(60),
  'comes back the next day': (child) => child.closePage(DAY),
};
/** Every child begins with these. */
const FIRST = ['puts on a lent part', 'comes back the next day', 'turns back in the room'];

test.each(SEEDS)('child %i finds the doll as the child has left her', async (seed) => {
  const child = new Friend(await enterHub(), seededRandom(seed));
  child.game.frameMs = FRAME_MS;
  const path: string[] = [];
  for (let visit = 0; visit < VISITS; visit++) {
    const name = FIRST[visit] ?? pick(Object.keys(VISIT), child.random)!;
    path.push(name);
    await VISIT[name]!(child);
    expect(child.atHome, path.join(', ')).toEqual({ worn: child.worn, pet: child.pet });
  }
});
