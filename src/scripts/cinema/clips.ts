/**
 * The commands of story scripts: the data that each reads from its row, and the form of a script once it has been read.
 */
import type { CinemaId } from '../../contracts/rows';
import { db } from '../../data/tables/db';
import {
  toBoolean,
  toColor,
  toData,
  toEase,
  toInteger,
  toList,
  toNumber,
  toPosition,
  toResourceIds,
  toScales,
} from './fields';

/** The texts of a row that follow its command. */
type Texts = readonly (string | undefined)[];

/** Reads what all commands share that change something over time. Their third text is the target value. */
const change = ([, duration, , ease]: Texts) => ({ duration: toNumber(duration), ease: toEase(ease) });
const nodeChange = (texts: Texts) => ({ nodeId: texts[0] ?? '', ...change(texts) });
const actorChange = (texts: Texts) => ({ actorId: texts[0] ?? '', ...change(texts) });
const oneShotSpine = ([spineId = '', movName = '', position, scale]: Texts) => ({
  spineId,
  movName,
  startPos: toPosition(position),
  scale: toNumber(scale) || 1,
});

export const CLIP_DATA_LOADERS = {
  menuJump: ([texts, steps, conditions]: Texts) => ({
    texts: toList(texts).map(String),
    jumpSteps: toList(steps).map((step) => toInteger(String(step))),
    objectiveLogicExpressionArrays: toList(conditions),
  }),
  setNextStep: ([step]: Texts) => ({ step: toInteger(step) }),
  sendMsg: ([cmd = '', data]: Texts) => ({ cmd, cmdData: toData(data) }),
  skipWaitClick: ([cmd = '']: Texts) => ({ cmd }),
  waitDialogClose: ([viewName = '']: Texts) => ({ viewName }),

  talk: ([name = '', content = '', speed, position, style, flip]: Texts) => ({
    name,
    content,
    speed: toInteger(speed) || db.get_cinema_module_config_db(1).defaultTalkSpeed,
    nameBoxPos: toPosition(position),
    style: toInteger(style) || 0,
    bFlipDialog: toBoolean(flip),
  }),
  endTalk: (_texts: Texts) => ({}),
  playSound: ([soundId = '']: Texts) => ({ soundId }),

  // The commands for actors are read, but never played: the figures of a story are resource nodes.
  loadActor: ([actorId = '', spineId = '', movName = '', position, facing, order]: Texts) => ({
    actorId,
    spineId,
    movName,
    startPos: toPosition(position),
    bFaceRight: facing === 'right',
    order: toInteger(order),
  }),
  unloadActor: ([actorId = '']: Texts) => ({ actorId }),
  moveActor: (texts: Texts) => ({ ...actorChange(texts), targetPos: toPosition(texts[2]) }),
  scaleActor: (texts: Texts) => ({ ...actorChange(texts), targetScale: toNumber(texts[2]) }),
  colorActor: (texts: Texts) => ({ ...actorChange(texts), targetColor: toColor(texts[2]) }),
  rotateActor: (texts: Texts) => ({ ...actorChange(texts), targetRotation: toNumber(texts[2]) }),
  orderActor: ([actorId = '', order]: Texts) => ({ actorId, order: toInteger(order) }),

  loadRes: ([nodeId = '', kind, ids, position, order]: Texts) => ({
    nodeId,
    resType: toInteger(kind),
    ...toResourceIds(ids),
    startPos: toPosition(position),
    order: toInteger(order),
  }),
  unloadRes: ([nodeId = '']: Texts) => ({ nodeId }),
  moveRes: (texts: Texts) => ({ ...nodeChange(texts), targetPos: toPosition(texts[2]) }),
  scaleRes: (texts: Texts) => ({ ...nodeChange(texts), ...toScales(texts[2]) }),
  colorRes: (texts: Texts) => ({ ...nodeChange(texts), targetColor: toColor(texts[2]) }),
  alphaRes: (texts: Texts) => ({ ...nodeChange(texts), targetAlpha: toNumber(texts[2]) }),
  rotateRes: (texts: Texts) => ({ ...nodeChange(texts), targetRotation: toNumber(texts[2]) }),
  rotateByRes: (texts: Texts) => ({ ...nodeChange(texts), deltaAngle: toNumber(texts[2]) }),
  orderRes: ([nodeId = '', order]: Texts) => ({ nodeId, order: toInteger(order) }),

  playSpineOnce: oneShotSpine,
  playSpineLoop: oneShotSpine,
  playParticleOnce: ([particleId = '', position, scale]: Texts) => ({
    particleId,
    startPos: toPosition(position),
    scale: toNumber(scale) || 1,
  }),
};

export type Command = keyof typeof CLIP_DATA_LOADERS;
export type ClipData<Name extends Command> = ReturnType<(typeof CLIP_DATA_LOADERS)[Name]>;

/** A clip is a command that starts this many seconds after the start of its step. */
export type Clip<Name extends Command = Command> = {
  [Each in Name]: { readonly cmd: Each; readonly beginTime: number; readonly clipData: ClipData<Each> };
}[Name];

export interface CinemaStep {
  readonly clips: Clip[];
}

export interface CinemaData {
  readonly cinemaId: CinemaId;
  /** The steps by their numbers, with gaps. A story ends when it reaches a gap. */
  readonly steps: CinemaStep[];
}

/** The skip button stops at a step with one of these commands. */
export const CINEMA_IGNORE_SKIP_CMDS: readonly Command[] = ['menuJump', 'sendMsg', 'waitDialogClose'];
/** A tap does not leave a step with one of these commands. */
export const CINEMA_DISABLE_CLICK_TO_NEXT_CMDS: readonly Command[] = ['menuJump'];
