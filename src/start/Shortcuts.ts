import { pairResult, partnerResult } from '../avatar/partners/acts';
import { mgrPart } from '../avatar/parts/mgrPart';
import { _G } from '../core/_G';
import { endFreshness } from '../core/load/freshness';
import { mgrPanel } from '../core/panel/mgrPanel';
import { FileRecord } from '../core/save/FileRecord';
import type { PetName } from '../data/constants/collectIds';
import { models } from '../data/models/models';
import { db } from '../data/tables/db';
import { mgrPet } from '../features/collect/pets/mgrPet';
import { mgrDIY } from '../features/craft/garments/mgrDIY';
import { mgrTwoAnniversary } from '../features/events/anniversaries/mgrTwoAnniversary';
import { mgrDailyQuest } from '../features/events/quests/mgrDailyQuest';
import { mgrSign, PRESENTS } from '../features/events/signIn/mgrSign';
import { PanelCpTest } from '../features/quizzes/couples/PanelCpTest';
import { HouseCenter } from '../features/rolehouse/scene/HouseCenter';
import { mgrGame } from '../hub/game/mgrGame';
import { mgrJumpPanel } from '../hub/game/mgrJumpPanel';
import { mgrOffline } from '../hub/game/mgrOffline';
import { SAVED as HUB_SAVED } from '../hub/saved';
import { mgrGuide } from '../scripts/guide/mgrGuide';
import { SDKBridge } from '../sdk/bridge/SDKBridge';
import { mgrSdk } from '../services/channel/mgrSdk';
import { JUMP_PANEL } from '../tables/codes';

/** The chance of something that comes every time, in percent, and more slots than any online parameter has. */
const ALWAYS = 100;
const MOST_SLOTS = 200;

/**
 * What a test may do and a player cannot: skip what is not being tested, and bring the game to the starting point.
 * @public For tests.
 */
export class Shortcuts {
  /** Acts as if the player had looked at the open screen for half a minute: its files may be freed when it closes. */
  stayAWhile(): void {
    endFreshness();
  }
  /** Ends the current guide, and no other one starts. Call this at the title, to start after the tutorial. */
  skipTutorial(): void {
    mgrGuide.forceClose();
    mgrGuide.skipAll();
  }
  /**
   * Acts as if the player had not been away: the doll is awake, and there are no coins to collect. Call this at the
   * title.
   */
  comeStraightBack(): void {
    mgrOffline.resetOfflineTime();
  }
  /**
   * Collects today's presents and drops today's quests, so that neither opens automatically in the hub. Unless they are
   * kept, all quests of the anniversary are completed and paid.
   */
  skipGreetings(keepsAnniversary = false): void {
    if (!keepsAnniversary) this.endAnniversary();
    mgrSign.signData = { ...mgrSign.signData, index: PRESENTS };
    for (const id of mgrDailyQuest.getCurQuests()) models.mQuest.cancel(id);
  }
  /** Completes and pays all quests of the anniversary. */
  endAnniversary(): void {
    const quests = Object.values(db.get_two_anniversary_online_db_map());
    for (const { day } of quests) {
      const ids = quests.filter((quest) => quest.day === day).map(({ id }) => id);
      const ended = { endQuestIds: ids, rewardEndIds: ids };
      mgrTwoAnniversary.signDatas = { ...mgrTwoAnniversary.signDatas, [day]: ended };
    }
  }
  /** Lets guides start again, to test those of one feature. */
  allowGuides(): void {
    mgrGuide.skipAll(false);
  }
  /** Puts a pet beside the doll. Hubs that are opened later show it. */
  callPet(pet: PetName): void {
    mgrPet.call(undefined, pet);
  }
  /** Scrolls the open house, from 0 at the top to 1 at the bottom, and removes what closes its floors. */
  showFloors(share: number): void {
    const house = HouseCenter.instance;
    house?.scrollToPercent(share, 0);
    for (const closer of ['2chuanlian', '3chuanlian', '2mask', '3mask']) house?.findChildByName(closer)?.destroy();
  }
  /** Lets this many friends come into the open house at once. */
  inviteFriends(count: number): void {
    const house = HouseCenter.instance;
    const partId = house && db.get_house_db(house.houseId)?.rolePartId;
    if (!partId) return;
    for (const [index, { spineId }] of Object.values(db.get_house_role_db_map()).slice(0, count).entries()) {
      const { x, y } = house.houseTopNode.globalToLocal({ x: (_G.canvasWidth * (index + 1)) / (count + 1), y: 700 });
      house.createRole(partId, spineId)?.pos(x, y);
    }
  }
  /** Makes two friends act in the open partner test. The first number is the partner or the pair. */
  playAct(kind: 'partner' | 'pair', id: number, act: number): void {
    const result = kind === 'pair' ? pairResult(db.get_cp_npc_fixed(id)!, act) : partnerResult(db.get_cp_npc(id)!, act);
    mgrPanel.findPanel(PanelCpTest)?.playAct(result);
  }
  /** Saves what was made on the tailor's workbench, and puts it on the doll. */
  wearDesigns(): void {
    for (const partId of Object.keys(mgrDIY.diyPartMap)) if (mgrDIY.saveDiy(partId)) mgrPart.setWearPart(partId);
  }
  /** Leads back to the hub, as games do at their end. */
  goHome(): void {
    mgrGame.tryEnterMain();
  }
  /** Leads to a feature without a button in the hub, as quests and parts do. */
  jumpTo(feature: keyof typeof JUMP_PANEL): void {
    mgrJumpPanel.jumpTo(JUMP_PANEL[feature]);
  }
  /** Opens a promotion, as if it had come by itself in the hub. */
  promote(slot: number): void {
    const { cop } = db;
    const chances = new Array<number>(slot + 1).fill(ALWAYS);
    Object.assign(cop, { alert_hud_prompt_list_v2: [slot], alert_hud_prompt_ratios_v2: chances });
    mgrGame.tryOpenAdvertisingTips();
    cop.alert_hud_prompt_list_v2 = [];
  }
  /** Makes this the game that the doll wants to play, at once. */
  wish(gameId: string): void {
    FileRecord.setData(HUB_SAVED.ACCOMPANY_GAME_ID, gameId);
    FileRecord.setData(HUB_SAVED.NEXT_ACCOMPANY_GAME_TIME, 0);
  }
  /** Sets online parameters, as if the channel had sent them. */
  setParameters(parameters: Readonly<Record<string, string | number>>): void {
    mgrSdk.hotfixCop_V6(JSON.stringify(parameters));
  }
  /** The online parameters that are off, in all their slots. */
  get offParameters(): string[] {
    const isOff = (value: unknown) => value === 0 || value === false;
    const isAllOff = (value: unknown) => (Array.isArray(value) ? value.length > 0 && value.every(isOff) : isOff(value));
    return Object.entries(db.cop).flatMap(([name, value]) => (isAllOff(value) ? name : []));
  }
  /**
   * Switches online parameters on, in all their slots; "share_mode=2" sets them to 2. Returns their previous values,
   * for `setParameters`.
   */
  switchOn(...settings: readonly string[]): Record<string, string> {
    const cop = db.cop as unknown as Readonly<Record<string, unknown>>;
    const before: Record<string, string> = {};
    const after: Record<string, string> = {};
    for (const setting of settings) {
      const [name = '', value = name.includes('ratio') ? ALWAYS : 1] = setting.split('=');
      before[name] = [cop[name]].flat().join(';');
      after[name] = new Array(Array.isArray(cop[name]) ? MOST_SLOTS : 1).fill(value).join(';');
    }
    this.setParameters(after);
    return before;
  }
  /** Sends the channel a request, as if it came from the game. */
  askChannel(...request: Parameters<typeof SDKBridge.sendToSdk>): void {
    SDKBridge.sendToSdk(...request);
  }
}
