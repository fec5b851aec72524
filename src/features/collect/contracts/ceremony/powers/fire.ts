import { MODEL_ANIM } from '../../../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../../../data/constants/resourceIds';
import type { TapPlace } from '../Stage';
import { BOX_COMES, ON_BOX, ON_DOOR } from '../steps';
import type { PowerForm } from './PowerForm';

/** The sky, and the ring of flames on the ground. */
const AIR = ['203', '202'] as const;
const FIELD_OF_VIEW = 70;
/** The tap on the flame, which floats low in front of the character. */
const LOW: TapPlace = { finger: [100, 280], below: 360 };
const LARGE = [1.4, 1.2, 1.2] as const;

export const FIRE: { readonly doll: PowerForm; readonly human: PowerForm } = {
  doll: {
    carrier: MODEL_DB_ID.wawahe,
    camera: MODEL_DB_ID.shexiangji_come,
    fieldOfView: FIELD_OF_VIEW,
    air: AIR,
    comes: BOX_COMES,
    tapToOpen: ON_BOX,
    opens: [MODEL_ANIM.WAWAHE_COME03, MODEL_ANIM.SHEXIANGJI_COME03_HQY],
    goneAt: 45,
    her: {
      arrives: [MODEL_ANIM.SHENTI_COME_HQY, MODEL_ANIM.FACE_COME_HQY],
      waits: [MODEL_ANIM.SHENTI_IDLE_HQY, MODEL_ANIM.FACE_IDLE_HQY],
      contracts: [MODEL_ANIM.COME_ZHANSHI_HQY, MODEL_ANIM.FACE_ZHANSHI_HQY],
    },
    spirit: {
      arrives: [MODEL_ANIM.NPC_SHENTI_COME_HQY, MODEL_ANIM.NPC_FACE_COME_HQY],
      waits: [MODEL_ANIM.NPC_SHENTI_IDLE_HQY, MODEL_ANIM.NPC_FACE_IDLE_HQY],
      leaves: [MODEL_ANIM.NPC_COME_ZHANSHI_HQY, MODEL_ANIM.NPC_FACE_ZHANSHI_HQY],
      place: [0, 0.04, 0.3],
      scale: LARGE,
    },
    gem: { comes: MODEL_ANIM.GEMSTONE_COME_HQY, waits: MODEL_ANIM.GEMSTONE_IDLE_HQY },
    arrival: [
      { frame: 0, adds: '207', on: 'fingers' },
      { frame: 56, adds: '204', on: 'spirit' },
      { frame: 86, does: 'showSpirit' },
      { frame: 112, does: 'showGem' },
      { frame: 122, adds: '205', on: 'spirit' },
      { frame: 126, ends: ['207'] },
    ],
    waitsFrom: 126,
    tapToContract: LOW,
    greeting: 'zlv_34',
    contract: [
      { frame: 0, ends: ['205'] },
      { frame: 0, adds: '206', on: 'spirit' },
      { frame: 0, adds: '208' },
      { frame: 0, adds: '209', on: 'leftFingers' },
      { frame: 161, ends: ['209'] },
    ],
    contractCamera: MODEL_ANIM.SHEXIANGJI_ZHANSHI_HQY,
  },
  human: {
    carrier: MODEL_DB_ID.tmzm,
    camera: MODEL_DB_ID.shexiangji_rl_huoqy,
    fieldOfView: FIELD_OF_VIEW,
    air: ['256', '257', ...AIR],
    comes: [[ANIMATION_DB_ID.tmzm_rl_huoqy_huoqy01, ANIMATION_DB_ID.shexiangji_rl_huoqy_huoqy01]],
    tapToOpen: ON_DOOR,
    opens: [ANIMATION_DB_ID.tmzm_rl_huoqy_huoqy02, ANIMATION_DB_ID.shexiangji_rl_huoqy_huoqy02],
    her: {
      arrives: [ANIMATION_DB_ID.rl_huoqy_huoqy02, ANIMATION_DB_ID.face_rl_huoqy_huoqy02],
      waits: [ANIMATION_DB_ID.rl_huoqy_huoqy03, ANIMATION_DB_ID.face_rl_huoqy_huoqy03],
      contracts: [ANIMATION_DB_ID.rl_huoqy_huoqy04, ANIMATION_DB_ID.face_rl_huoqy_huoqy04],
    },
    spirit: {
      arrives: [ANIMATION_DB_ID.npc_rl_huoqy_huoqy02, ANIMATION_DB_ID.npc_rl_huoqy_face_huoqy02],
      waits: [ANIMATION_DB_ID.npc_rl_huoqy_huoqy03, ANIMATION_DB_ID.npc_rl_huoqy_face_huoqy03],
      leaves: [ANIMATION_DB_ID.npc_rl_huoqy_huoqy04, ANIMATION_DB_ID.npc_rl_huoqy_face_huoqy04],
      scale: LARGE,
    },
    gem: {
      comes: ANIMATION_DB_ID.mb_huoqy_huoqy02,
      waits: ANIMATION_DB_ID.mb_huoqy_huoqy03,
      opens: ANIMATION_DB_ID.mb_huoqy_huoqy04,
      shinesIn: '272',
    },
    arrival: [
      { frame: 0, adds: '276', on: 'fingers' },
      { frame: 0, adds: '271', on: 'spirit' },
      { frame: 50, does: 'showSpirit' },
      { frame: 69, ends: ['256', '257'] },
      { frame: 79, does: 'showGem' },
      { frame: 126, adds: '273' },
      { frame: 126, ends: ['276'] },
    ],
    waitsFrom: 126,
    tapToContract: LOW,
    contract: [
      { frame: 0, ends: ['273'] },
      { frame: 0, adds: '275', on: 'spirit' },
      { frame: 0, adds: '274' },
    ],
    contractCamera: ANIMATION_DB_ID.shexiangji_rl_huoqy_huoqy04,
  },
};
