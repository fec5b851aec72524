/** Writes the two tables of a scene: how its things react, and which of them ignore each other. */
import type { HouseCheckRow, HousePartRow } from '../../../src/tables/house-scenes';
import { restingPartOf, type Step, withoutReturn } from '../deeds';
import { BONES, type Manners } from '../scene';
import { type Cast, type Member, partIdsOf, placeName } from './cast';

export type TriggerTable = Record<string, HousePartRow>;

/** A slot on a friend is as large as she is, so that a hat gets onto her head wherever it is dropped on her. */
const SLOT = '170';
/** Glasses sit lower than the middle of the head. */
const AT_EYES = ['', '0', '20'];

const classOf = ({ kind = 'HousePartBase' }: Manners) => kind;

/**
 * The order matters: every picture needs its row before addMeetings writes into it, and resting
 * rows come last because they depend on what all the chains name.
 */
export function buildTriggers(cast: Cast): TriggerTable {
  const rows: TriggerTable = {};
  for (const member of cast.members) {
    partIdsOf(member).forEach((id, look) => {
      rows[id] = rowOf(cast, member, id, look);
    });
  }
  for (const onto of cast.members) {
    for (const dragged of cast.members) addMeetings(cast, rows, dragged, onto);
  }
  // Collects every word used in the rows. A resting row is written only if some chain changes to
  // it, and it holds no reactions and no bDrag, so the thing stays inert.
  const named = new Set(Object.values(rows).flatMap((row) => Object.values(row).flat()));
  for (const { name, manners } of cast.members) {
    const id = restingPartOf(name);
    if (named.has(id)) rows[id] = { id, className: classOf(manners) };
  }
  return rows;
}

function rowOf(cast: Cast, member: Member, id: string, look: number): HousePartRow {
  const { name, body, manners, isFriend } = member;
  const tap = cast.tapped(member, look);
  const letGo = cast.letGo(member, look);
  // Wobble, puff and sways all put "scale" into the chain, so this one word finds them.
  if (manners.drags && tap?.chain.includes('scale')) {
    throw new Error(`"${name}" can be dragged, which stops its own motions: it must not wobble or puff when tapped`);
  }
  const seats = manners.isToy ? Object.entries(body.places) : [];
  const attached = isFriend
    ? BONES.map((bone) => [bone, SLOT, ...(bone === 'tou' ? AT_EYES : [])])
    : seats.map(([place, { width }]) => [placeName(member, place), `${Math.round(width)}`]);
  // The first point has no number: three points get the keys guadian, guadian1 and guadian2.
  const bones = attached.map((point, i) => [`guadian${i || ''}`, point]);
  return {
    id,
    className: classOf(manners),
    ...(manners.drags && { bDrag: true }),
    ...(manners.isGround && { bGround: true }),
    ...Object.fromEntries(bones),
    ...(isFriend && { bAutoFlip: true }),
    ...(seats.length && { ownedEvent: ['anim', 'play'], nothingEvent: ['anim', 'idle'] }),
    ...(tap && { touchDownEvent: withoutReturn(tap.chain) }),
    ...(letGo && { touchUpEvent: withoutReturn(letGo.chain) }),
    ...(manners.layer && { initEvent: ['setOrder', `${manners.layer}`] }),
  };
}

function addMeetings(cast: Cast, rows: TriggerTable, dragged: Member, onto: Member): void {
  partIdsOf(onto).forEach((ontoId, look) => {
    // Asked for each picture of the receiver, because a place or a deed may be available only
    // while a certain one is visible.
    const meeting = cast.meeting(dragged, onto, look);
    if (!meeting) return;
    const { taking } = meeting;
    const chain = withoutReturn(meeting.chain);
    partIdsOf(dragged).forEach((draggedId, draggedLook) => {
      // The way decides whose row gets the chain: the receiver's for "keeps", the dragged thing's
      // for "holds" and "eats", and both for "uses".
      switch (taking.way) {
        case 'keeps': {
          const mode = `${cast.modeOf(onto, taking.place)}_${placeName(onto, taking.place)}`;
          rows[ontoId]![draggedId] = ['put', mode, ...chain];
          // This cell may also say what happens when the other thing is dropped on the friend.
          // That reaction wins in either order: it is kept here if it came first, and overwrites
          // this pose if it comes later.
          if (dragged.isFriend) rows[draggedId]![ontoId] ??= cast.poseAt(onto, taking.place).chain;
          break;
        }
        case 'holds':
          rows[draggedId]![ontoId] = [
            'moveOn',
            placeName(onto, taking.place),
            ...withoutReturn([...cast.settled(dragged).chain, 'triggerNodeEvent', onto.name, ...chain]),
          ];
          break;
        case 'uses':
          rows[ontoId]![draggedId] = chain;
          rows[draggedId]![ontoId] = goesBack(cast.itself(dragged, draggedLook, taking.itself));
          break;
        case 'eats':
          rows[draggedId]![ontoId] = ['destroy', 'triggerNodeEvent', onto.name, ...chain];
      }
    });
  });
}
/**
 * Without a reaction of its own, for instance because it has only one picture, the thing just goes
 * back.
 */
const goesBack = (itself: Step | null) => (itself ? ['goBack2', ...itself.chain] : ['goBack']);

export function buildChecks(cast: Cast): Record<string, HouseCheckRow> {
  const rows: Record<string, HouseCheckRow> = {};
  for (const member of cast.members) {
    const { drags, ignores = [] } = member.manners;
    // Things touch the ground only if nothing else takes them.
    const grounds = drags ? cast.members.filter(({ manners }) => manners.isGround) : [];
    // Ignored things are listed with all their pictures, because a changed picture means another
    // part id. An unknown name in `ignores` throws in cast.member.
    const others = [...ignores.map((name) => cast.member(name)), ...grounds].flatMap(partIdsOf);
    // A member that ignores nothing gets no row at all.
    if (others.length === 0) continue;
    for (const id of partIdsOf(member)) rows[id] = Object.fromEntries(others.map((other) => [other, 'false']));
  }
  return rows;
}
