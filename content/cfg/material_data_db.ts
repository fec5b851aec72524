/** The glow on the skin of characters with a power: signs on the body and on the face. */
import type { MaterialDataRow } from '../../src/tables/looks';
import type { TableContent } from '../../src/tables/registry';
import { type Power, powerPicture } from '../models/doll/powers';
import { byKey } from '../pipeline/byId';

const row = (modelId: string, power: Power, place: 'body' | 'face'): MaterialDataRow => ({
  modelId,
  state: power,
  maskTexture: powerPicture(power, place),
  renderTexture: powerPicture(power, 'flow'),
  noiseTexture: 'res/texture/sf_noise_clouds_01.png',
  speed: 0.25,
});

export default byKey('modelId', [
  row('body_fire', 'fire', 'body'),
  row('hlz_mianwen', 'fire', 'face'),
  row('body_water', 'water', 'body'),
  row('swz_mianwen', 'water', 'face'),
]) satisfies TableContent<'material_data_db'>;
