/**
 * The fields of a patch-information file, with their values when nothing is known. The hosts are settings of the build.
 * @public For code that has no such file. The update reads the one in its package.
 */
export const PATCH_INFO = {
  PATCH_LIST: [] as string[],
  PATCH_PATH: '',
  PATCH_INFO_FILENAME: 'patch_info.json',
  B_ID: 0,
  P_ID: 1,
  APP: '',
  CHANNEL: '',
  VERSION: '',
  GIT_HASH: '',
  HOST: String(import.meta.env.VITE_PATCH_HOST ?? ''),
  HOST_CDN: String(import.meta.env.VITE_PATCH_HOST_CDN ?? ''),
  CONF: {
    CONFIG_VERSION: '',
    PUBLISH_CHANNEL: '',
    B_SKIP_PAYMENT: true,
    LOGO_TEXTURES: [] as string[],
    PATCH_FILTER: {},
    B_DISABLE_DEVTEST_BUTTON: false,
  },
};
