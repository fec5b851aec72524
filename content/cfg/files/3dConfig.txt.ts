/** How the meshes of each model are drawn and which bones swing; models that are not listed use the usual look. */
import { figureMaterials } from '../../models/figures/figures';
import { dynamicBoneInfos, materialInfos } from '../../models/wardrobe/wardrobe';

export default {
  KEY_MATERIAL_INFO_VERSION: 1,
  materialInfos: { ...materialInfos, ...figureMaterials },
  dynamicBoneInfos,
  lightRotation: [-5, -11, 0],
};
