/** What packages and the server say about patches. */

export interface Patch {
  readonly pid: number | string;
  /** The version of the game after this patch. */
  readonly version?: string;
  readonly sha256: string;
}

/** The package contains this as "patch_info.json". The server has such a file too, with the list of patches. */
export interface PatchInfo {
  readonly VERSION?: string;
  /** The newest patch in the package or on the server. */
  readonly P_ID: number | string;
  readonly CHANNEL: string;
  readonly APP: string;
  readonly HOST: string;
  readonly HOST_CDN?: string;
  readonly PATCH_PATH: string;
  readonly PATCH_INFO_FILENAME: string;
  readonly CONF?: object;
  readonly PATCH_LIST?: readonly Patch[];
  /** The key that must have signed the server's list. Only the one in the package counts. */
  readonly PUBLIC_KEY?: string;
}

export const numberOf = (pid: unknown) => Number.parseInt(String(pid), 10) || 0;

/**
 * The patches that are newer than the installed one, in the order of the list. Their ids become file names, so they
 * must be numbers.
 */
export const findNewer = ({ PATCH_LIST = [] }: PatchInfo, installed: number) =>
  PATCH_LIST.filter(({ pid }) => /^\d+$/.test(`${pid}`) && numberOf(pid) > installed);

export const addressOf = ({ PATCH_PATH, APP, CHANNEL }: PatchInfo, host: string, file: string) =>
  `https://${[host, PATCH_PATH, APP, CHANNEL, file].join('/')}`;
