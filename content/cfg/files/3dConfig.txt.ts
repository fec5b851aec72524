/** How the meshes of each model are drawn and which bones swing; models that are not listed use the usual look. */
export default {
  KEY_MATERIAL_INFO_VERSION: 1,
  materialInfos: {},
  dynamicBoneInfos: {},
  lightRotation: [-5, -11, 0],
};
