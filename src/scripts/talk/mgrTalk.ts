import type { AnimationId, RoleId, TalkId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { roleOf } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { mgrGame } from '../../hub/game/mgrGame';
import type { RoleRow } from '../../tables/roles';

interface TalkLine {
  readonly bLeft: boolean;
  /** The speaker, or an empty text if nobody speaks. */
  readonly roleId: RoleId;
  readonly text: string;
  readonly anim: AnimationId;
}

/** The commands of a script, and how many entries each one takes. Every other entry except "talk" is a line. */
const LENGTH: Readonly<Record<string, number>> = { sound: 2, anim: 2, btn: 3 };

const PLAYER: RoleId = 'main';
/** A text with this many characters or more takes the longest time to read. */
const LONG_TEXT = 20;

const partsOf = (entry: string) => {
  const [roleId = '', text = '', anim = ''] = entry.includes(';') ? entry.split(';') : ['', entry];
  return { roleId, text, anim };
};

/** Plays the talks before levels. It plays their sounds itself, and sends their lines to the panel that shows them. */
export class mgrTalk {
  private static _cmds: readonly string[] = [];
  private static _cmdIdx = 0;
  /** The speaker of the last line that changed sides. */
  private static _lastRoleId: RoleId | null = null;
  static talkTexts: TalkLine[] = [];
  static awardItem: ItemInfo | null = null;
  static isDone = false;

  static startTalk(talkId: TalkId) {
    const { awardItem: itemId, itemCount: count = 1 } = db.get_talk_db(talkId) ?? {};
    this._lastRoleId = null;
    this.talkTexts = [];
    this.awardItem = itemId ? { itemId, count } : null;
    this.gotoTalk(talkId);
  }
  /** Continues with another script. A missing one is over at once. */
  static gotoTalk(talkId: TalkId) {
    this._cmds = db.get_talk_db(talkId)?.cmds ?? [];
    this._cmdIdx = 0;
    this.isDone = false;
    this.next();
  }

  /** Plays on until there is a new line, a choice, or the end. */
  static next() {
    for (;;) {
      const [entry, first = '', second = ''] = this._cmds.slice(this._cmdIdx);
      if (!entry) return this.endTalk();
      this._cmdIdx += LENGTH[entry] ?? 1;
      if (entry === 'sound') mgrSound.playSound(first);
      else if (entry === 'anim') _G.sendMsg('TALK_UPDATE_ANIM', first);
      else if (entry === 'btn') return this.offerChoice(first, second);
      else if (entry !== 'talk') return this.addLine(entry);
    }
  }
  private static offerChoice(first: string, second: string) {
    const buttonOf = (entry: string) => {
      const [btnText = '', cmd = ''] = entry.split(';');
      return { btnText, cmd };
    };
    // The buttons are wrapped in a second list, because `sendMsg` passes on only the first element of a list.
    _G.sendMsg('TALK_SHOW_BTN', [[buttonOf(first), buttonOf(second)]]);
  }
  /** Adds a line to the talk. A new speaker takes the other side. */
  private static addLine(entry: string) {
    const line = partsOf(entry);
    const before = this.talkTexts.at(-1);
    if (!line.roleId) this._lastRoleId = '';
    let bLeft = before?.bLeft ?? true;
    if (before && line.roleId !== this._lastRoleId) {
      this._lastRoleId = line.roleId;
      bLeft = !bLeft;
    }
    this.talkTexts.push({ ...line, bLeft });
    _G.sendMsg('TALK_UPDATE_TEXT');
  }
  /** Ends the talk, if one is open. */
  static endTalk() {
    if (this.isDone) return;
    this.isDone = true;
    _G.sendMsg('TALK_FINISH', this.awardItem ?? undefined);
  }

  /** The row of a speaker. The player speaks as the character who is under contract. */
  static getSpeaker(roleId: RoleId): Readonly<RoleRow> | undefined {
    const player = roleId === PLAYER ? roleOf(mgrGame.contractIndex) : undefined;
    return player ?? db.get_role_db(roleId);
  }
  private static speakersOf(talkId: TalkId): RoleId[] {
    const { cmds = [] } = db.get_talk_db(talkId) ?? {};
    const speakers: RoleId[] = [];
    for (let index = 0; index < cmds.length; index += LENGTH[cmds[index]!] ?? 1) {
      const { roleId } = partsOf(cmds[index]!);
      if (roleId) speakers.push(roleId);
    }
    return speakers;
  }
  /** The pictures of a talk's speakers. @public For screens that load a talk in advance. */
  static getTalkResList(talkId: TalkId): string[] {
    return [...new Set(this.speakersOf(talkId).flatMap((roleId) => this.getSpeaker(roleId)?.image ?? []))];
  }
  /** The first speaker of a talk other than the player. @public For screens that show who speaks. */
  static getTalkRoleId(talkId: TalkId): RoleId | null {
    return this.speakersOf(talkId).find((roleId) => roleId !== PLAYER) ?? null;
  }
  /** The seconds that a text takes to read. */
  static getTextShowTime(text: string): number {
    const longest = db.game_cnf.role_talk_delta;
    return Math.min(longest, (longest * text.length) / LONG_TEXT);
  }
}

registry.mgrTalk = mgrTalk;
declare module '../../core/registry' {
  interface Registry {
    mgrTalk: typeof mgrTalk;
  }
}
