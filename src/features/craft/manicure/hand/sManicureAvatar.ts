import type { ManicurePartId, ManicurePartTypeId } from '../../../../contracts/rows';
import { Logger } from '../../../../core/Logger';
import { db } from '../../../../data/tables/db';
import { MPartType } from '../../../../tables/manicure';
import { slotsOf } from '../layouts';

/** The part in a slot; null is none. */
export interface Slot {
  partId: ManicurePartId | null;
}
/** By part type, then by slot, which counts from 1. */
export type HandParts = Record<string, Record<string, Slot>>;

export interface SlotOrder {
  readonly partType: ManicurePartTypeId;
  readonly index: number;
}
export interface ReplaceOrder extends SlotOrder {
  readonly partId: ManicurePartId;
}
/** Orders that change a hand. Model and view take the same ones, the model first. */
interface ModelCommands {
  CMD_AVATAR_PART_REPLACE: ReplaceOrder;
  CMD_AVATAR_PART_REMOVE: SlotOrder;
}

const SERIALIZE_VERSION = 1;
const SERIALIZE_FORMAT_TYPES = [
  MPartType.SHAPE,
  MPartType.VARNISH,
  MPartType.DECAL_BOTTOM,
  MPartType.DECAL_FRONT,
  MPartType.NAIL_DECORATION,
  MPartType.RING,
  MPartType.HAND_DECORATION,
  MPartType.WRIST_DECORATION,
  MPartType.BACKGROUND,
];

/** Which part is in which slot of a hand. */
export class sManicureAvatar {
  private allParts: HandParts = {};
  private readonly commands: { [Name in keyof ModelCommands]: (order: ModelCommands[Name]) => void } = {
    CMD_AVATAR_PART_REPLACE: ({ partType, index, partId }) => {
      const slots = this.allParts[partType];
      if (slots) slots[index] = { partId };
      else Logger.warn(`sManicureAvatar: there is no part type ${partType}`);
    },
    CMD_AVATAR_PART_REMOVE: ({ partType, index }) => {
      const slots = this.allParts[partType];
      if (slots) slots[index] = { partId: db.get_manicure_part_type_db(partType)?.defaultId || null };
    },
  };

  constructor() {
    this.setToDefault();
  }
  setToDefault() {
    this.allParts = {};
    for (const { id, slotCount, defaultId } of Object.values(db.get_manicure_part_type_db_map())) {
      const slots: Record<string, Slot> = {};
      for (let slot = 1; defaultId && slot <= slotCount; slot++) slots[slot] = { partId: defaultId };
      this.allParts[id] = slots;
    }
  }

  onCmd<Name extends keyof ModelCommands>(command: Name, order: ModelCommands[Name]) {
    const run = this.commands[command];
    if (run) run(order);
    else Logger.warn(`sManicureAvatar: unknown command ${command}`);
  }

  getPartId(partType: ManicurePartTypeId, index = 1): ManicurePartId | null {
    return this.allParts[partType]?.[index]?.partId ?? null;
  }
  /** Each used part once, sorted as texts. */
  getUsedPartIds(): ManicurePartId[] {
    const ids = Object.values(this.allParts).flatMap((slots) => Object.values(slots).map(({ partId }) => partId));
    return [...new Set(ids.filter((id) => id !== null))].sort();
  }
  getUsedParts(): HandParts {
    return this.allParts;
  }
  /** @public For screens that mark what the hand wears. */
  isPartUsed(partId: ManicurePartId): boolean {
    return this.getUsedPartIds().includes(partId);
  }
  /** @public For screens that cannot save a hand before it is painted. */
  isAllUsedPartIsDefault(): boolean {
    const defaults = Object.values(db.get_manicure_part_type_db_map()).map(({ defaultId }) => defaultId);
    return this.getUsedPartIds().every((id) => defaults.includes(id));
  }

  /** Puts a part into the slots that show it completely, and returns the orders for the view. */
  showPart(partId: ManicurePartId): ReplaceOrder[] {
    const type = db.get_manicure_part_type_db(db.get_manicure_part_db(partId)?.type);
    if (!type) return [];
    const orders = type.shopDisplaySlotIndexes.map((index) => ({ partType: type.id, index, partId }));
    for (const order of orders) this.onCmd('CMD_AVATAR_PART_REPLACE', order);
    return orders;
  }
  showParts(partIds: readonly ManicurePartId[]): this {
    for (const id of partIds) this.showPart(id);
    return this;
  }

  fillByParts(parts: Readonly<Record<string, Readonly<Record<string, Readonly<Slot>>>>> = {}): this {
    for (const [type, slots] of Object.entries(parts)) {
      for (const [slot, { partId }] of Object.entries(slots)) {
        const place = { partType: Number.parseInt(type, 10), index: Number.parseInt(slot, 10) };
        if (partId === null) this.onCmd('CMD_AVATAR_PART_REMOVE', place);
        else this.onCmd('CMD_AVATAR_PART_REPLACE', { ...place, partId });
      }
    }
    return this;
  }

  /**
   * A hand as a text: "1|1004@1004@1004@1004@1004@|2001@@2003@@@|…".
   * @public For hands that are sent or stored as a text.
   */
  serializeToText(): string {
    const textOf = (partType: ManicurePartTypeId) =>
      slotsOf(partType)
        .map((slot) => `${this.getPartId(partType, slot) ?? ''}@`)
        .join('');
    return [SERIALIZE_VERSION, ...SERIALIZE_FORMAT_TYPES.map(textOf)].join('|');
  }
  /** @public For hands that are sent or stored as a text. */
  fillBySerializeText(text: string): this {
    this.setToDefault();
    const [version, ...pieces] = text.split('|');
    if (Number(version) !== SERIALIZE_VERSION || pieces.length !== SERIALIZE_FORMAT_TYPES.length) {
      Logger.warn(`sManicureAvatar: this text is not a hand: ${text}`);
      return this;
    }
    for (const [place, partType] of SERIALIZE_FORMAT_TYPES.entries()) {
      for (const [slot, element] of pieces[place]!.split('@').entries()) {
        const partId = Number.parseInt(element, 10);
        if (partId) this.onCmd('CMD_AVATAR_PART_REPLACE', { partType, index: slot + 1, partId });
      }
    }
    return this;
  }
}
