import { MODEL_ANIM } from '../../../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../../../data/constants/resourceIds';
import { BOX_COMES, ON_BOX, ON_DOOR } from '../steps';
import type { PowerForm } from './PowerForm';

/** The frame of the contract at which the wave breaks over the character. */
const WAVE = 84;

export const WATER: { readonly doll: PowerForm; readonly human: PowerForm } = {
  doll: {
    carrier: MODEL_DB_ID.wawahe,
    camera: MODEL_DB_ID.shexiangji_come,
    air: ['221'],
    comes: BOX_COMES,
    tapToOpen: ON_BOX,
    opens: [MODEL_ANIM.WAWAHE_COME03, MODEL_ANIM.SHEXIANGJI_COME03_SQY],
    goneAt: 45,
    her: {
      arrives: [MODEL_ANIM.SHENTI_COME_SQY, MODEL_ANIM.FACE_COME_SQY],
      waits: [MODEL_ANIM.SHENTI_IDLE_SQY, MODEL_ANIM.FACE_IDLE_SQY],
      contracts: [MODEL_ANIM.COME_ZHANSHI_SQY, MODEL_ANIM.FACE_ZHANSHI_SQY],
    },
    looksPlain: 'worn',
    spirit: {
      arrives: [MODEL_ANIM.NPC_SHENTI_COME_SQY, MODEL_ANIM.NPC_FACE_COME_SQY],
      waits: [MODEL_ANIM.NPC_SHENTI_IDLE_SQY, MODEL_ANIM.NPC_FACE_IDLE_SQY],
      leaves: [MODEL_ANIM.NPC_COME_ZHANSHI_SQY, MODEL_ANIM.NPC_FACE_ZHANSHI_SQY],
    },
    gem: { comes: MODEL_ANIM.GEMSTONE_COME_HQY, waits: MODEL_ANIM.GEMSTONE_IDLE_HQY },
    arrival: [
      { frame: 0, does: 'showSpirit' },
      { frame: 0, adds: '218', on: 'hands' },
      { frame: 0, adds: '219', on: 'spiritsBack' },
      { frame: 91, does: 'showGem' },
    ],
    waitsFrom: 100,
    tapToContract: { finger: [100, 30], below: 60 },
    greeting: 'zlv_34',
    contract: [
      { frame: 0, adds: '220' },
      { frame: 9, says: 'sqy' },
      { frame: WAVE, does: 'wearPower' },
    ],
    contractCamera: MODEL_ANIM.SHEXIANGJI_ZHANSHI_SQY,
  },
  human: {
    carrier: MODEL_DB_ID.tmzm,
    camera: MODEL_DB_ID.shexiangji_rl_shuiqy,
    fieldOfView: 80,
    air: ['256', '257', '221'],
    comes: [[ANIMATION_DB_ID.tmzm_rl_shuiqy_huoqy01, ANIMATION_DB_ID.shexiangji_rl_shuiqy_shuiqy01]],
    tapToOpen: ON_DOOR,
    opens: [ANIMATION_DB_ID.tmzm_rl_shuiqy_huoqy02, ANIMATION_DB_ID.shexiangji_rl_shuiqy_shuiqy02],
    her: {
      arrives: [ANIMATION_DB_ID.rl_shuiqy_shuiqy02, ANIMATION_DB_ID.face_rl_shuiqy_shuiqy02],
      waits: [ANIMATION_DB_ID.rl_shuiqy_shuiqy03, ANIMATION_DB_ID.face_rl_shuiqy_shuiqy03],
      contracts: [ANIMATION_DB_ID.rl_shuiqy_shuiqy04, ANIMATION_DB_ID.face_rl_shuiqy_shuiqy04],
    },
    looksPlain: 'default',
    spirit: {
      arrives: [ANIMATION_DB_ID.npc_rl_shuiqy_shuiqy02, ANIMATION_DB_ID.npc_rl_shuiqy_face_shuiqy02],
      waits: [ANIMATION_DB_ID.npc_rl_shuiqy_shuiqy03, ANIMATION_DB_ID.npc_rl_shuiqy_face_shuiqy03],
      leaves: [ANIMATION_DB_ID.npc_rl_shuiqy_shuiqy04, ANIMATION_DB_ID.npc_rl_shuiqy_face_shuiqy04],
    },
    gem: {
      comes: ANIMATION_DB_ID.mb_shuiqy_shuiqy02,
      waits: ANIMATION_DB_ID.mb_shuiqy_shuiqy03,
      opens: ANIMATION_DB_ID.mb_shuiqy_shuiqy04,
    },
    arrival: [
      { frame: 0, does: 'showSpirit' },
      { frame: 0, adds: '277' },
      { frame: 20, ends: ['256', '257'], says: 'qy-sw-01' },
      { frame: 114, does: 'showGem' },
    ],
    waitsFrom: 150,
    tapToContract: ON_DOOR,
    contract: [
      { frame: 0, ends: ['277'] },
      { frame: 0, adds: '278' },
      { frame: WAVE, does: 'wearPower' },
    ],
    contractCamera: ANIMATION_DB_ID.shexiangji_rl_shuiqy_shuiqy04,
  },
};
