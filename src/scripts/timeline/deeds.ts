/**
 * What a film does beside its pictures, in words:
 *
 *     stops: [[voice('zx_03'), after(5.5, dissolve('xianshi'))], [after(6.7, goOn)]],
 */
import type { ContractIdx, PartId, PartType, SoundId } from '../../contracts/rows';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import type { Sprite3D } from '../../platform';
import { BoneManager } from '../../render/bones/BoneManager';
import { mgrMaterial } from '../../render/materials/mgrMaterial';
import { getComponentsInChildren } from '../../ui/helper/nodes';
import type { StoryFilm } from './StoryFilm';

export type Deed = (film: StoryFilm) => void;

/** Seconds in which a thing dissolves. It is quick, since half an animal is no pretty sight. */
const DISSOLVES = 0.6;
/** The material of a model's outline. */
const OUTLINE = 'line';

/** Later in the film, unless it has ended by then. */
export const after =
  (seconds: number, ...deeds: Deed[]): Deed =>
  (film) =>
    Timer.callLater(seconds, () => film.perform(deeds), film);
/** Later, counted in pictures of the screen. */
export const afterFrames =
  (frames: number, ...deeds: Deed[]): Deed =>
  (film) =>
    Timer.callLaterFrame(frames, () => film.perform(deeds), film);

/** Somebody speaks, and whoever spoke before falls silent. */
export const voice =
  (id: SoundId): Deed =>
  () =>
    mgrSound.playTalk(id);
export const sound =
  (id: SoundId): Deed =>
  () =>
    mgrSound.playSound(id);

/** Ends the wait at a stop that has no finger. */
export const goOn: Deed = (film) => film.goOn();
export const jump =
  (frame: number): Deed =>
  (film) =>
    film.director.jumpTo(frame);

export const dissolve =
  (...names: string[]): Deed =>
  (film) => {
    for (const name of names)
      for (const material of mgrMaterial.setDrawShader(film.director.findChild(name))) {
        // The outline lies inside out round a model, and would show dark through the holes.
        if (material.name === OUTLINE) material.setDissolved();
        else material.playDissolveOut(DISSOLVES);
      }
  };
/** The thing comes out of thin air as the film starts. This belongs to what happens when the figures are `ready`. */
export const appear =
  (name: string): Deed =>
  ({ director }) => {
    const materials = mgrMaterial.setDrawShader(director.findChild(name));
    for (const material of materials) material.setDissolved();
    director.once('START', director, () => {
      for (const material of materials) material.playDissolveIn(DISSOLVES);
    });
  };
export const hide =
  (name: string): Deed =>
  (film) => {
    const node = film.director.findChild(name);
    if (node) node.active = false;
  };

const outfitOf = (role: ContractIdx) => db.get_role_contract_db_map()[role]?.defaultParts ?? [];

/** A figure changes into the clothes of a character. What these don't replace stays on her. */
export const changeInto =
  (figure: number, role: ContractIdx): Deed =>
  (film) =>
    film.figures[figure]?.setParts(outfitOf(role));
/** What a figure wears of this type shows, or does not. */
export const showPart =
  (figure: number, type: PartType, isShown: boolean): Deed =>
  ({ figures }) => {
    const part = figures[figure]?.getPartByType(type)?.partId;
    if (!part) return;
    if (isShown) figures[figure]!.showPart(part);
    else figures[figure]!.hidePart(part);
  };
/** Hair and skirt of a figure do not swing, where the film moves her too fast for them. */
export const stiffen =
  (figure: number): Deed =>
  ({ figures }) => {
    const body = figures[figure]?.baseBody.node;
    for (const manager of body ? getComponentsInChildren<Sprite3D, BoneManager>(body, BoneManager) : [])
      manager.destroy();
  };
/** A figure wears the clothes of a character with these parts, and nothing else. */
export const wearOnly =
  (figure: number, role: ContractIdx, ...parts: PartId[]): Deed =>
  (film) =>
    film.figures[figure]?.wearOnly([...outfitOf(role), ...parts]);
