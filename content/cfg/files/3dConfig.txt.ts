/** How the meshes of each model are drawn and which bones swing; models that are not listed use the usual look. */
import { creatureMaterials } from '../../models/creatures/creature';
import { allCreatures } from '../../models/creatures/creatures';
import { figureMaterials } from '../../models/figures/figure';
import { allFigures } from '../../models/figures/figures';
import { LIGHT } from '../../models/light';
import { dynamicBoneInfos, materialInfos } from '../../models/wardrobe/wardrobe';

const ofFigures = Object.entries(await allFigures()).flatMap(([name, figure]) =>
  Object.entries(figureMaterials(name, figure)),
);
const ofCreatures = Object.values(await allCreatures()).flatMap((creature) =>
  Object.entries(creatureMaterials(creature)),
);

export default {
  KEY_MATERIAL_INFO_VERSION: 1,
  materialInfos: { ...materialInfos, ...Object.fromEntries([...ofFigures, ...ofCreatures]) },
  dynamicBoneInfos,
  lightRotation: LIGHT,
};
