/** Where the developers' editors show a model, and its turn about y; models that are not listed stand at 0, 0, 0. */
export default { KEY_MATERIAL_INFO_VERSION: 1, camera: {} };
