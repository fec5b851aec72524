import { deepCopy } from '../../core/tools/lists';
import { host } from '../../platform';
import { CVSDK } from '../console/CVSDK';
import { type SdkSettings, settings } from './settings';

type Values = Readonly<Record<string, unknown>>;

/**
 * The settings in force. A build brings its own addresses and ids in `VITE_SDK_SETTINGS`, the JSON of an object, and the
 * online parameters may change any setting while the game runs.
 */
export class CVConfig {
  private static base: SdkSettings | undefined;
  private static currConfig: SdkSettings | undefined;

  /** Begins with the settings of the build. */
  static init(ofBuild: Values = readBuildSettings()) {
    this.base = overlay(settings, ofBuild);
    this.currConfig = this.base;
    return this.base;
  }

  /** Ask again at each use: new online parameters bring a new object. */
  static getConfig(): SdkSettings {
    return this.currConfig ?? this.init();
  }

  /** Begins anew from the build's settings, so that a parameter that has gone leaves no trace. */
  static updateValueByCop(cop: Values) {
    this.currConfig = overlay(this.base ?? this.init(), cop);
  }

  /** Until the game is closed, or the online parameters bring another level. */
  static setDebugMode(level: number) {
    for (const config of [this.base, this.currConfig]) if (config) config.i_sdk_debug_mode = level;
  }
}

function readBuildSettings(): Values {
  const text: unknown = import.meta.env.VITE_SDK_SETTINGS;
  if (!text) return {};
  try {
    return JSON.parse(String(text));
  } catch {
    // The console itself asks for the settings.
    host.defer(() => CVSDK.console.error('VITE_SDK_SETTINGS is no JSON'));
    return {};
  }
}

function overlay(base: SdkSettings, values: Values): SdkSettings {
  const result: Record<string, unknown> = deepCopy(base);
  for (const [key, value] of Object.entries(values)) {
    const converted = convert(value, result[key]);
    if (converted !== undefined) result[key] = converted;
  }
  return result as SdkSettings;
}

/** The value in the type of the setting that it replaces; undefined when it has none. "nil" empties a text. */
function convert(value: unknown, current: unknown) {
  if (value === null || value === undefined) return undefined;
  if (typeof current === 'string' && typeof value === 'object') return undefined;
  if (typeof current === 'string') return value === 'nil' ? '' : String(value);
  if (current === undefined) return value;
  const isTable = typeof current === 'object' && current !== null;
  return typeof value === (isTable ? 'object' : 'number') ? value : undefined;
}
