import { deepCopy } from '../../core/tools/lists';
import { HouseNodeEvent } from '../../features/rolehouse/constants';
import type { HouseAction, HouseEventData, NameTable, PartEvents } from '../../features/rolehouse/events/eventFile';

/** There are this many variables and switches of each kind. */
const KEYS = Array.from({ length: 48 }, (_, index) => `${index + 1}`.padStart(2, '0'));

interface Named {
  readonly id: string;
  readonly name: string;
}
/** What was copied: one action, all actions of a moment, or all of a part. */
type Copied =
  | { readonly kind: 'action'; readonly action: HouseAction }
  | { readonly kind: 'actions'; readonly actions: readonly HouseAction[] }
  | { readonly kind: 'part'; readonly part: PartEvents };

/** Lists are replaced, never changed, because a house may be in the middle of running one. */
export const without = <Item>(list: readonly Item[], index: number) => list.filter((_, place) => place !== index);
export function moved<Item>(list: readonly Item[], index: number, by: 1 | -1): readonly Item[] {
  const goal = index + by;
  return goal < 0 || goal >= list.length ? list : without(list, index).toSpliced(goal, 0, list[index]!);
}

/**
 * What developers have begun for houses without an event file, by house. It is still there when they come back from
 * another house, but the house itself follows it only once it is saved.
 */
const beginnings = new Map<string, HouseEventData>();

/** What is being edited, and what is chosen in it: a house, a part, a moment, an action. */
export class HouseEdit {
  houseId: string | null = null;
  partId: string | null = null;
  event: string | null = null;
  /** The place of the action in its list. */
  action: number | null = null;

  /** The parts of the house by their ids. */
  parts: readonly Named[] = [];
  /** How often each node name occurs in the house. */
  nodeNames: Readonly<Record<string, number>> = {};
  /** Null until a house without events gets its first ones. */
  data: HouseEventData | null = null;
  private copied: Copied | null = null;

  selectHouse(houseId: string, data: HouseEventData | null) {
    this.houseId = houseId;
    this.data = data ?? beginnings.get(houseId) ?? null;
    this.selectPart(null);
  }
  selectPart(partId: string | null) {
    this.partId = partId;
    this.event = null;
    this.action = null;
  }
  private begin(): HouseEventData {
    const data = noEvents();
    beginnings.set(this.houseId!, data);
    return data;
  }
  /** Completes the data, so that names and actions can be stored. */
  selectEvent(event: string) {
    this.event = event;
    this.action = null;
    this.data ??= this.begin();
    const { global } = this.data;
    global.vars = complete(global.vars);
    global.switchs = complete(global.switchs);
    const part = this.part ?? { events: {}, localVars: {} };
    part.localVars = complete(part.localVars);
    part.events = { ...part.events, [event]: part.events[event] ?? [] };
    this.data.houseEvents[this.partId!] = part;
  }

  /** The moments to which the chosen part can react: those of its own life, and meetings with all other parts. */
  get events(): readonly Named[] {
    const own = Object.keys(HouseNodeEvent)
      .sort()
      .map((name) => ({ id: name, name }));
    const others = this.parts.filter(({ id }) => id !== this.partId);
    return [...own, ...others.map(({ id, name }) => ({ id: `part_${id}`, name: name === id ? `part_${id}` : name }))];
  }
  get part(): PartEvents | undefined {
    return this.partId === null ? undefined : this.data?.houseEvents[this.partId];
  }
  actionsOf(event: string): readonly HouseAction[] {
    return this.part?.events[event] ?? [];
  }
  get actions(): readonly HouseAction[] {
    return this.event === null ? [] : this.actionsOf(this.event);
  }
  set actions(actions: readonly HouseAction[]) {
    if (this.part && this.event !== null) this.part.events[this.event] = actions;
  }

  /** Whether any part of the house does something. */
  get hasActions(): boolean {
    const parts = Object.values(this.data?.houseEvents ?? {});
    return parts.some(({ events }) => Object.values(events).some((actions) => actions.length > 0));
  }

  nameOfPart(partId: string): string | undefined {
    return this.parts.find(({ id }) => id === partId)?.name;
  }
  get globalVars(): NameTable {
    return this.data?.global.vars ?? {};
  }
  get switchs(): NameTable {
    return this.data?.global.switchs ?? {};
  }
  get localVars(): NameTable {
    return this.part?.localVars ?? {};
  }

  // The clipboard.

  /** Copies the smallest thing that is chosen. */
  copy(): Copied | null {
    const action = this.action === null ? undefined : this.actions[this.action];
    if (action) this.copied = { kind: 'action', action: deepCopy(action) };
    else if (this.event !== null) this.copied = { kind: 'actions', actions: deepCopy(this.actions) };
    else if (this.part) this.copied = { kind: 'part', part: deepCopy(this.part) };
    else this.copied = null;
    return this.copied;
  }
  get clipboard(): Copied['kind'] | null {
    return this.copied?.kind ?? null;
  }
  /** Adds a copied action to the chosen moment. Anything else that was copied replaces what is there. */
  paste() {
    const copied = deepCopy(this.copied);
    if (copied?.kind === 'action') this.actions = [...this.actions, copied.action];
    if (copied?.kind === 'actions') this.actions = copied.actions;
    if (copied?.kind === 'part' && this.partId !== null) {
      this.data ??= this.begin();
      this.data.houseEvents[this.partId] = copied.part;
    }
  }
}

const noEvents = (): HouseEventData => ({
  houseEvents: {},
  global: { vars: complete({}), switchs: complete({}) },
});

/** Completes a table with all keys. `true` stands for a variable without a name of its own. */
function complete(table: NameTable | undefined): NameTable {
  return { ...Object.fromEntries(KEYS.map((key) => [key, true as const])), ...table };
}
