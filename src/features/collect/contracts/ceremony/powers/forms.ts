/** The four ceremonies with a power, and their files. */
import { mgrPart } from '../../../../../avatar/parts/mgrPart';
import { partsOfPower } from '../../../../../avatar/parts/outfits';
import type { ModelId, RoleContractRow } from '../../../../../contracts/rows';
import { POWER, type Power } from '../../../../../contracts/shared';
import type { ResLoader } from '../../../../../core/load/ResLoader';
import { MODEL_DB_ID } from '../../../../../data/constants/resourceIds';
import { isHuman } from '../../../../../data/tables/characters';
import { db } from '../../../../../data/tables/db';
import { POWER_EFFECTS } from '../../../Gemstone';
import { addFiles } from '../files';
import { FIRE } from './fire';
import type { PowerForm } from './PowerForm';
import { WATER } from './water';

interface Element {
  readonly doll: PowerForm;
  readonly human: PowerForm;
  readonly spirit: readonly [body: ModelId, face: ModelId, hair: ModelId];
  /** Seconds in which the spirit becomes a spark. */
  readonly vanishes: number;
  /** The rows of `material_data_db` for the signs on the character's skin. */
  readonly signs: readonly string[];
}
export const ELEMENTS: Readonly<Record<Power, Element>> = {
  [POWER.fire]: {
    ...FIRE,
    spirit: [MODEL_DB_ID.body_npc12, MODEL_DB_ID.face_npc12, MODEL_DB_ID.toufa_npc12],
    vanishes: 0.5,
    signs: ['hlz_mianwen', 'body_fire'],
  },
  [POWER.water]: {
    ...WATER,
    spirit: [MODEL_DB_ID.body_npc01, MODEL_DB_ID.face_npc01, MODEL_DB_ID.toufa_npc01],
    vanishes: 0.3,
    signs: ['swz_mianwen', 'body_water'],
  },
};
/** The light around the book when it opens, for any power. */
export const BOOK_LIGHT = '281';

export const formOf = (role: Readonly<RoleContractRow>, power: Power): PowerForm =>
  ELEMENTS[power][isHuman(role) ? 'human' : 'doll'];

export function addPowerFiles(loader: ResLoader, role: Readonly<RoleContractRow>, power: Power) {
  const { her, spirit, gem, comes, opens, contractCamera, carrier, camera, ...form } = formOf(role, power);
  const views = [...comes, opens];
  const acts = [her, spirit].flatMap(({ arrives, waits }) => [arrives, waits]);
  addFiles(loader, {
    clips: [...views, ...acts, her.contracts, spirit.leaves, [gem.comes, gem.waits, gem.opens, contractCamera]].flat(),
    models: [carrier, camera, ...ELEMENTS[power].spirit],
    effects: [
      POWER_EFFECTS[power],
      ...form.air,
      ...[...form.arrival, ...form.contract].flatMap(({ adds }) => adds ?? []),
    ],
  });
  loader.addParticleId(gem.opens && BOOK_LIGHT, gem.shinesIn);
  mgrPart.addPartResList(partsOfPower(power), loader);
  // She puts her own clothes on again at the end.
  mgrPart.addPartResList(form.looksPlain === 'default' ? role.defaultParts : mgrPart.partsWear, loader);
  for (const key of ELEMENTS[power].signs) {
    const row = db.get_material_data_db_map()[key];
    loader.addTexture2D(row?.maskTexture, row?.renderTexture);
  }
}
