/** A scene as the other builders see it: everything in it, and what each thing takes. */
import { type Deed, facesRight, keepsActing, partIdOf, perform, type SceneFacts, type Step, settles } from '../deeds';
import type { Place } from '../playthings/plaything';
import { ANYWHERE, BONES, type Body, bodyOf, GUEST_BODY, type Manners, type Scene, type Taking } from '../scene';
import { seatBone } from '../toys';

export interface Member {
  readonly name: string;
  readonly body: Body;
  readonly manners: Manners;
  readonly isFriend: boolean;
}
/** The part id and name of invited friends. The guide uses it. */
export const GUEST = 'jue_se';

export class Cast implements SceneFacts {
  readonly members: readonly Member[];

  constructor(
    readonly scene: Scene,
    readonly goals = 0,
  ) {
    const things = Object.entries(scene.things).map(
      ([name, thing]): Member => ({
        name,
        body: bodyOf(thing),
        manners: thing,
        isFriend: typeof thing.what !== 'string',
      }),
    );
    const guest: Member | undefined = scene.guest && {
      name: GUEST,
      body: GUEST_BODY,
      manners: { drags: true, ...scene.guest },
      isFriend: true,
    };
    this.members = guest ? [...things, guest] : things;
  }
  get hasEvents() {
    return this.scene.hasEvents;
  }

  member(name: string): Member {
    const found = this.members.find((each) => each.name === name);
    if (!found) throw new Error(`There is no "${name}" in the scene`);
    return found;
  }

  looksOf = (name: string) => this.member(name).body.looks;
  isFigure = (name: string) => this.member(name).isFriend;
  isAlive = (name: string) => this.member(name).body.isAlive;
  get onlookers() {
    return this.members
      .filter(({ body, manners }) => body.isAlive && !manners.drags && !manners.takes && !manners.isUnseen)
      .map(({ name }) => name);
  }
  /** What happens to a thing that has been dropped where it stays for good. */
  settled = (member: Member) => this.does(member, 0, [settles])!;

  private does({ name, body }: Member, look: number, deeds: readonly Deed[] | undefined): Step | null {
    return deeds ? perform(deeds, { name, look, looks: body.looks }, this) : null;
  }

  /** What a tap does while this picture is visible. */
  tapped = (member: Member, look: number) => this.does(member, look, member.manners.tap);
  letGo = (member: Member, look: number) => this.does(member, look, member.manners.whenLetGo);

  /** What happens when one thing is dropped on another that shows this picture. */
  meeting(dragged: Member, onto: Member, look: number): (Step & { taking: Taking }) | null {
    const takes = onto.manners.takes ?? {};
    const offer = takes[dragged.name] ?? takes['*'];
    const taking = offer && (dragged.isFriend ? withRoom(offer, onto) : offer);
    if (!taking || !dragged.manners.drags || dragged === onto) return null;
    if ('place' in taking && (this.placeOf(onto, taking.place)?.look ?? look) !== look) return null;
    const step = this.does(onto, look, taking.deeds);
    return step && { ...step, taking };
  }

  /** What the dropped thing itself does while it shows this picture. */
  itself(member: Member, look: number, deeds: readonly Deed[] | undefined): Step | null {
    return member.body.looks > 1 ? this.does(member, look, deeds) : null;
  }

  placeOf({ name, body, isFriend }: Member, place: string): Place | null {
    if (isFriend && isBone(place)) return null;
    const found = place === ANYWHERE ? Object.values(body.places)[0] : body.places[place];
    if (!found) throw new Error(`"${name}" has no place "${place}"`);
    return found;
  }

  /** What a friend does at a place of another thing. */
  poseAt(owner: Member, place: string): Step {
    const pose = this.placeOf(owner, place)?.pose ?? 'idle';
    // Pillows are on the left. After a drag to the left, her feet would lie there.
    const deeds = pose === 'sleep' ? [facesRight, keepsActing(pose)] : [keepsActing(pose)];
    return perform(deeds, { name: GUEST, look: 0, looks: 0 }, this)!;
  }

  /** How things are put there: alone, or beside others. */
  modeOf(owner: Member, place: string): 'single' | 'on' {
    const box = this.placeOf(owner, place);
    return !box || box.isSingle ? 'single' : 'on';
  }
}

/** On a thing with places for things only, a friend can only be put on the other place. */
function withRoom(taking: Taking, { body: { places } }: Member): Taking | null {
  const isAnywhere = taking.way === 'keeps' && taking.place === ANYWHERE;
  if (!isAnywhere || !Object.values(places).some(({ isForThings }) => isForThings)) return taking;
  const place = Object.keys(places).find((name) => !places[name]!.isForThings);
  return place ? { ...taking, place } : null;
}

const isBone = (place: string) => BONES.some((bone) => bone === place);

/** Chains use "_" to separate what they say about a place, so its name must not contain any. */
export function placeName({ name, body, manners, isFriend }: Member, place: string) {
  if ((isFriend && isBone(place)) || place === ANYWHERE) return place;
  if (manners.isToy) return seatBone(body.places, place);
  return body.places[place]?.node ?? `${name.replaceAll('_', '')}-${place}`;
}

export const partIdsOf = ({ name, body }: Member) =>
  Array.from({ length: body.looks }, (_, look) => partIdOf(name, look));
