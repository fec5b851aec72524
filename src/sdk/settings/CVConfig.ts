import { parseJson } from '../../core/tools/json';
import { deepCopy, isPresent } from '../../core/tools/lists';
import { fromBase64, fromUtf8, host, toBase64, toUtf8 } from '../../platform';
import { CONSOLE_OUTPUT_LEVEL } from '../CVConst';
import { CVSDK } from '../console/CVSDK';
import { convert } from './convert';
import { type SdkSettings, settings } from './settings';

type Values = Readonly<Record<string, unknown>>;

/**
 * The current settings. A build has its own addresses and ids in `VITE_SDK_SETTINGS`, the JSON of an object, and the
 * online parameters may change any setting while the game runs.
 */
export class CVConfig {
  private static base: SdkSettings | undefined;
  private static currConfig: SdkSettings | undefined;

  /** Starts with the settings of the build. */
  static init(ofBuild: Values = readBuildSettings()) {
    this.base = packAndUnpack(overlay(settings, ofBuild));
    this.currConfig = this.base;
    return this.base;
  }

  /** Returns the current settings. Call this at each use: new online parameters create a new object. */
  static getConfig(): SdkSettings {
    return this.currConfig ?? this.init();
  }

  /** @public For the modules of channels. */
  static get<Key extends keyof SdkSettings>(key: Key): SdkSettings[Key] {
    return this.getConfig()[key];
  }

  /** Returns the settings of the build, whatever the online parameters say. */
  static getBuildConfig(): SdkSettings {
    return this.base ?? this.init();
  }

  /** Whether the SDK logs each of its steps. */
  static isInnerDebug() {
    return this.getConfig().i_sdk_debug_mode >= CONSOLE_OUTPUT_LEVEL.innerDebug;
  }

  /** Starts again from the build's settings, so that a parameter that no longer exists has no effect. */
  static updateValueByCop(cop: Values) {
    this.currConfig = overlay(this.getBuildConfig(), cop);
  }

  /** The level applies until the game is closed, or until the online parameters change it. */
  static setDebugMode(level: number) {
    this.getBuildConfig().i_sdk_debug_mode = level;
    this.getConfig().i_sdk_debug_mode = level;
  }
}

/** `npm run build` and `npm start` have already checked them. */
function readBuildSettings(): Values {
  return Object(parseJson(import.meta.env.VITE_SDK_SETTINGS ?? ''));
}

/**
 * Converts the settings to their packed form, the Base64 of their JSON, and back, so that they contain only what that
 * form can hold.
 */
function packAndUnpack(plain: SdkSettings): SdkSettings {
  // The console has no gate yet.
  const log = plain.i_sdk_debug_mode >= CONSOLE_OUTPUT_LEVEL.log ? CVSDK.console.log : null;
  const packed = toBase64(toUtf8(JSON.stringify(plain)));
  log?.('cConfig压缩测试');
  const unpacked: SdkSettings = JSON.parse(fromUtf8(fromBase64(packed)!));
  log?.('cConfig解压缩测试');
  return unpacked;
}

function overlay(base: SdkSettings, values: Values): SdkSettings {
  const result: Record<string, unknown> = deepCopy(base);
  for (const [key, value] of Object.entries(values)) {
    if (!isPresent(value)) continue;
    const converted = convert(value, result[key]);
    if (converted !== undefined) result[key] = converted;
    // The console's gate may be reading the settings right now.
    else host.defer(() => CVSDK.console.warn('CVConfig: the value does not fit this setting:', key));
  }
  return result as SdkSettings;
}
