/** What the doll does by herself on the hub, and when she is tapped. */
import type { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import type { ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { calcWheelTarget } from '../../core/tools/picks';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import type { UiRoleAnimRow } from '../../tables/looks';

/** From this level on, a student wears an armband. */
const ARMBAND_LEVEL = 2;

/** The character under contract as a student of the classroom, if she is one. */
export const getStudent = () => {
  const { contractIndex } = registry.mgrGame;
  return Object.values(db.get_class_room_role_db_map()).find((row) => row.contractIdx === contractIndex);
};
const owns = (id: ItemId) => () => models.mItem.isOwned(id);

/** The conditions that rows of `ui_role_anim_db` can name in `checkFunName`. */
const CHECKS: Readonly<Record<string, (avatar: RoleAvatar) => boolean>> = {
  checkShowZhiJia: () => registry.mgrGame.getUsedManicureStageData() !== null,
  checkWantXiuBiao: () => getStudent() !== undefined,
  checkShowXiuBiao: () => {
    const student = getStudent();
    return student !== undefined && registry.mgrClassRoom.getRoleLevel(student.id) >= ARMBAND_LEVEL;
  },
  checkPiJuan: () => registry.mgrGame.isPiJuan,
  checkShouChi: (avatar) => {
    const inHand = db.get_special_part_anim_db_map();
    return Object.values(avatar.getWearParts()).some((partId) => partId && Object.hasOwn(inHand, partId));
  },
  checkNewYear1: owns('cp_new_year_anim2'),
  checkNewYear2: owns('cp_new_year_anim3'),
  checkNewYear3: owns('cp_new_year_anim4'),
  checkNewYear4: owns('cp_new_year_anim1'),
  checkNewYear5: owns('cp_new_year_anim5'),
  /** The class queen is open to everyone. */
  checkClassQueen: () => true,
};

/** The name under which it is noted when an animation was last played. */
const keyOf = ({ animId, animFuncName = '' }: UiRoleAnimRow) => animId || animFuncName;
/** When each animation was last played. This is not saved. */
const playedAt: Record<string, number> = {};

export const getPanelMainRoleAnimLastPlayTime = (key: string) => playedAt[key] ?? 0;
export function markPanelMainRoleAnimPlayed(key: string) {
  playedAt[key] = Timer.time;
}

/** Plays an animation of the group that is possible now, drawn by weight. */
export function playRandomAnim(avatar: RoleAvatar, group: 'panelmain' | 'dianji') {
  const methodOf = (name: string) => Reflect.get(avatar, name) as Done | undefined;
  const rows = (db.get_ui_role_anim_db_map()[group] ?? []).filter((row) => {
    const { animFuncName, checkFunName, cd } = row;
    if (animFuncName && typeof methodOf(animFuncName) !== 'function') return false;
    if (checkFunName && Object.hasOwn(CHECKS, checkFunName) && !CHECKS[checkFunName]!(avatar)) return false;
    return !cd || getPanelMainRoleAnimLastPlayTime(keyOf(row)) + cd < Timer.time;
  });
  const row = calcWheelTarget(rows, 'weight');
  if (!row) return;
  const { animId, animFuncName, soundId } = row;
  if (animId) avatar.playAnimation(animId, false, MODEL_ANIM.MAIN_IDLE);
  else if (animFuncName) methodOf(animFuncName)?.call(avatar);
  if (soundId) mgrSound.playSound(soundId);
  markPanelMainRoleAnimPlayed(keyOf(row));
}
