/** Writes the same reactions as the trigger table for a house that uses an event file. */
import { HouseNodeEvent } from '../../../src/features/rolehouse/constants';
import type { HouseAction, HouseCommand, HouseEventData } from '../../../src/features/rolehouse/events/eventFile';
import { type Cast, type Member, partIdsOf, placeName } from './cast';
import { command, condition } from './commands';

/** A second tap waits until the first has finished everything. */
const ONCE_AT_A_TIME = [condition('RunSingle', '1')];
/** The local variable that says whether a friend is in a thing that rocks. */
const TAKEN = '01';
const DRIFT_SECONDS = 3.6;

type Add = (part: string, event: string, action: HouseAction) => void;

export function buildEventFile(cast: Cast): HouseEventData {
  const houseEvents: HouseEventData['houseEvents'] = {};
  const add: Add = (part, event, action) => {
    houseEvents[part] ??= { events: {}, localVars: {} };
    const { events } = houseEvents[part];
    events[event] = [...(events[event] ?? []), action];
  };
  for (const member of cast.members) {
    partIdsOf(member).forEach((id, look) => {
      const tap = cast.tapped(member, look);
      if (tap) {
        add(id, HouseNodeEvent.TouchDown, { condition: ONCE_AT_A_TIME, cmd: tap.commands });
        if (!member.manners.drags) standsStraight(id, member.manners.drifts, add);
      }
      const letGo = cast.letGo(member, look);
      if (letGo) add(id, HouseNodeEvent.TouchUp, { cmd: letGo.commands });
      if (member.manners.isToy) addPlaying(id, add);
      if (member.manners.rocks) addRocking(id, member.manners.rocks, add);
      for (const [event, actions] of Object.entries(member.manners.events ?? {})) {
        for (const action of actions) add(id, event, action);
      }
    });
    for (const dragged of cast.members) addMeetings(cast, dragged, member, add);
  }
  return { houseEvents, global: { vars: {}, switchs: {} } };
}

/** The player may have left the house, and saved it, while something in it was moving. */
function standsStraight(id: string, drifts: number | undefined, add: Add): void {
  const turns = drifts ? command('rotatePingPong', -drifts, drifts, DRIFT_SECONDS) : command('rotateTo', 0, 0.1, 0);
  add(id, HouseNodeEvent.StartGame, { cmd: [command('scaleTo', 1, 1, 0.1, 0), turns] });
}

/** A toy moves as long as a friend is in it. */
function addPlaying(id: string, add: Add): void {
  const plays = (motion: string, friends: number) =>
    add(id, HouseNodeEvent.ContainerChanged, {
      condition: [condition('ChildNum', '1', friends)],
      cmd: [command('playAnim', motion, 1)],
    });
  plays('play', 1);
  plays('idle', 0);
}

function addRocking(id: string, angle: number, add: Add): void {
  const rock = command('rotatePingPong', -angle, angle, 1.6);
  add(id, HouseNodeEvent.ContainerChanged, {
    condition: [condition('ChildNum', '1', 1)],
    cmd: [command('stopTween'), rock, command('setLocalVar', TAKEN, '=', 1)],
  });
  add(id, HouseNodeEvent.ContainerChanged, {
    condition: [condition('ChildNum', '1', 0)],
    cmd: [command('stopTween'), command('rotateTo', 0, 0.3, 0), command('setLocalVar', TAKEN, '=', 0)],
  });
  add(id, HouseNodeEvent.StartGame, {
    condition: [condition('LocalVar', TAKEN, 1)],
    cmd: [command('stopTween'), rock],
  });
}

function addMeetings(cast: Cast, dragged: Member, onto: Member, add: Add): void {
  partIdsOf(onto).forEach((ontoId, look) => {
    const meeting = cast.meeting(dragged, onto, look);
    if (!meeting) return;
    const { taking, commands } = meeting;
    partIdsOf(dragged).forEach((draggedId, draggedLook) => {
      const meets = (...cmd: HouseCommand[]) => add(draggedId, `part_${ontoId}`, { cmd });
      // Several friends can have the same name, so each reacts only for herself.
      const answers = () => {
        if (commands.length) add(ontoId, `part_${draggedId}`, { cmd: commands });
      };
      switch (taking.way) {
        case 'keeps': {
          const place = placeName(onto, taking.place);
          meets(command('put', cast.modeOf(onto, taking.place), place, 1, 0, 0));
          // She may also be the one onto whom a seat is dropped, and then she does not sit down.
          if (dragged.isFriend) {
            add(draggedId, HouseNodeEvent.ParentChange, {
              condition: [condition('PartId', ontoId)],
              cmd: cast.poseAt(onto, taking.place).commands,
            });
          }
          if (onto.isFriend) answers();
          else if (commands.length) {
            // The place may be taken. The other thing reacts only after this one has really arrived there.
            add(draggedId, HouseNodeEvent.ParentChange, {
              condition: [condition('NodeName', place)],
              cmd: [command('switchNode', onto.name), ...commands],
            });
          }
          break;
        }
        case 'holds':
          meets(
            command('moveOnContainer', placeName(onto, taking.place), 1),
            ...cast.settled(dragged).commands,
            command('switchNode', onto.name),
            ...commands,
          );
          break;
        case 'uses':
          meets(command('goBack', 0), ...(cast.itself(dragged, draggedLook, taking.itself)?.commands ?? []));
          answers();
          break;
        case 'eats':
          meets(command('switchNode', onto.name), ...commands);
          meets(command('destory'));
      }
    });
  });
}
