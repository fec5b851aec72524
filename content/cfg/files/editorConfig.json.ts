/** Where the developers' editors show a model, and its turn around y; models that are not listed are at 0, 0, 0. */
export default { KEY_MATERIAL_INFO_VERSION: 1, camera: {} };
