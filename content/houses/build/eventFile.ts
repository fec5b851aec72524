/** Writes the same reactions as the trigger table for a house that follows an event file. */
import {
  HouseConditionCompareType,
  HouseEventConditionType,
  HouseNodeEvent,
} from '../../../src/features/rolehouse/constants';
import type { Action, Command, CommandName, Condition, EventFile, PartEvents } from '../events';
import { type Cast, type Member, partIdsOf, placeName } from './cast';

const command = (name: CommandName, ...params: string[]): Command => ({ name, params });
const condition = (type: keyof typeof HouseEventConditionType, key: string): Condition => ({
  type: HouseEventConditionType[type],
  key,
  value: 0,
  compare: HouseConditionCompareType.Equal,
});
/** A second tap waits until the first has done all it does. */
const ONCE_AT_A_TIME = [condition('RunSingle', '1')];

export function buildEventFile(cast: Cast): EventFile {
  const parts: Record<string, Record<string, Action[]>> = {};
  const add = (part: string, event: string, action: Action) => {
    parts[part] ??= {};
    parts[part][event] = [...(parts[part][event] ?? []), action];
  };
  for (const member of cast.members) {
    partIdsOf(member).forEach((id, look) => {
      const tap = cast.tapped(member, look);
      if (tap) add(id, HouseNodeEvent.TouchDown, { condition: ONCE_AT_A_TIME, cmd: tap.commands });
      for (const [event, actions] of Object.entries(member.manners.events ?? {}))
        for (const action of actions) add(id, event, action);
    });
    for (const dragged of cast.members) addMeetings(cast, dragged, member, add);
  }
  const houseEvents = Object.entries(parts).map(([id, events]): [string, PartEvents] => [
    id,
    { events, localVars: {} },
  ]);
  return { houseEvents: Object.fromEntries(houseEvents), global: { vars: {}, switchs: {} } };
}

/** All of them belong to the dragged thing, since only that can be put somewhere. */
function addMeetings(
  cast: Cast,
  dragged: Member,
  onto: Member,
  add: (part: string, event: string, action: Action) => void,
): void {
  partIdsOf(onto).forEach((ontoId, look) => {
    const meeting = cast.meeting(dragged, onto, look);
    if (!meeting) return;
    const { taking, commands } = meeting;
    const others = [command('switchNode', onto.name), ...commands];
    for (const draggedId of partIdsOf(dragged)) {
      const meets = (...cmd: Command[]) => add(draggedId, `part_${ontoId}`, { condition: [], cmd });
      switch (taking.way) {
        case 'keeps': {
          const place = placeName(onto, taking.place);
          meets(command('put', cast.modeOf(onto, taking.place), place, '1', '0', '0'));
          // The place may be taken. What the other thing does waits until this one has really come there.
          if (commands.length)
            add(draggedId, HouseNodeEvent.ParentChange, { condition: [condition('NodeName', place)], cmd: others });
          break;
        }
        case 'uses':
          meets(command('goBack', '0'), ...others);
          break;
        case 'eats':
          meets(...others);
          meets(command('destory'));
      }
    }
  });
}
