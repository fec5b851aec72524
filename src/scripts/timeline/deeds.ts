/**
 * What a film does besides its pictures, as functions:
 *
 *     stops: [[voice('zx_03'), after(5.5, dissolve('xianshi'))], [after(6.7, goOn)]],
 */
import type { ContractIdx, PartId, PartType, SoundId } from '../../contracts/rows';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { defaultPartsOf } from '../../data/tables/characters';
import type { Sprite3D } from '../../platform';
import { BoneManager } from '../../render/bones/BoneManager';
import { mgrMaterial } from '../../render/materials/mgrMaterial';
import { getComponentsInChildren } from '../../ui/helper/nodes';
import type { StoryFilm } from './StoryFilm';

export type Deed = (film: StoryFilm) => void;

/** Frames per second of a film. */
export const FPS = 30;

/** Seconds in which a thing dissolves. It is quick, because half an animal is not a pretty sight. */
const DISSOLVES = 0.6;
/** The material of a model's outline. */
const OUTLINE = 'line';

/** Does something later in the film, unless the film has ended by then. */
export const after =
  (seconds: number, ...deeds: Deed[]): Deed =>
  (film) =>
    Timer.callLater(seconds, () => film.perform(deeds), film);
/** The same, counted in frames. */
export const afterFrames =
  (frames: number, ...deeds: Deed[]): Deed =>
  (film) =>
    Timer.callLaterFrame(frames, () => film.perform(deeds), film);

/** Somebody speaks; the previous speaker falls silent. */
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
    for (const name of names) {
      for (const material of mgrMaterial.setDrawShader(film.director.findChild(name))) {
        // The outline is an inside-out shell around a model, and would show dark through the holes.
        if (material.name === OUTLINE) material.setDissolved();
        else material.playDissolveOut(DISSOLVES);
      }
    }
  };
/** The thing appears out of thin air as the film starts. Use this in `ready`. */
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

/** A figure changes into the clothes of a character, but keeps on what these do not replace. */
export const changeInto =
  (figure: number, role: ContractIdx): Deed =>
  (film) =>
    film.figures[figure]?.setParts(defaultPartsOf(role));
/** Shows or hides what a figure wears of this type. */
export const showPart =
  (figure: number, type: PartType, isShown: boolean): Deed =>
  ({ figures }) => {
    const avatar = figures[figure];
    const part = avatar?.getPartByType(type)?.partId;
    if (!avatar || !part) return;
    if (isShown) avatar.showPart(part);
    else avatar.hidePart(part);
  };
/** Stops the hair and skirt of a figure from swinging, for films that move her too fast for them. */
export const stiffen =
  (figure: number): Deed =>
  ({ figures }) => {
    const body = figures[figure]?.baseBody.node;
    for (const manager of body ? getComponentsInChildren<Sprite3D, BoneManager>(body, BoneManager) : []) {
      manager.destroy();
    }
  };
/** A figure wears the clothes of a character with these parts, and nothing else. */
export const wearOnly =
  (figure: number, role: ContractIdx, ...parts: PartId[]): Deed =>
  (film) =>
    film.figures[figure]?.wearOnly([...defaultPartsOf(role), ...parts]);
