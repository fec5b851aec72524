import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { fromUtf8, loader, unzipFile } from '../../platform';
import { ITEM_TYPE, WEAR_KIND } from '../../tables/items';
import { REPEATED_TEXTS } from '../../tables/levels';
import { QUEST_TYPE } from '../../tables/progress';
import type { Configuration } from '../../tables/registry';
import { db } from './db';

export const TABLES_FILE = 'res/cfg/allCfgDb.txt';
const PLAIN_FILE = 'res/cfg/allCfgDb.json';

/** Reads all configuration tables, which are in one file. */
export class CfgLoader {
  // How the content was built: all tables in one file, and that file compressed.
  static merged_cfg = true;
  static compress_cfg = true;
  private static loaded = false;

  /** Loads the tables. Once they have loaded it calls back at once; after a failure it tries again. */
  static init(loaded: (success: boolean) => void) {
    const finish = (success: boolean) => {
      CfgLoader.loaded = success;
      _G.sendMsg('CFG_LOAD_FINISH');
      loaded(success);
    };
    if (!CfgLoader.merged_cfg) Logger.console_error('暂时未接入非合并配置表的读取方式!!!');
    else if (CfgLoader.loaded) finish(true);
    else if (CfgLoader.compress_cfg) CfgLoader.loadFromText(finish);
    else CfgLoader.loadFromJson(finish);
  }

  static loadFromText(loaded: (success: boolean) => void) {
    mgrRes.loadBuffer(TABLES_FILE, (bytes) => {
      if (!bytes) return loaded(false);
      // Tables that are not compressed are read as they are.
      unzipFile(bytes, (plain) => loaded(CfgLoader.readText(fromUtf8(plain ?? bytes))));
    });
  }
  static loadFromJson(loaded: (success: boolean) => void) {
    mgrRes.loadJson(PLAIN_FILE, (configuration) => {
      if (configuration) CfgLoader.initCfg(configuration);
      loaded(!!configuration);
    });
  }
  private static readText(text: string) {
    try {
      CfgLoader.initCfg(JSON.parse(text));
      return true;
    } catch (error) {
      Logger.catchError('CfgLoader.readText', error);
      // The next try requests the file again.
      loader.clearRes(TABLES_FILE);
      return false;
    }
  }

  static initCfg(configuration: Partial<Configuration>) {
    db.setAllDbs(configuration);
    CfgLoader.processCfg(configuration);
  }

  /** Adds the shoe parts to the items, the colour eggs to the quests, and to repeated levels their texts. */
  private static processCfg({ item_db, shoe_part_db, quest_db, color_egg_db, level_db = [] }: Partial<Configuration>) {
    join(shoe_part_db, item_db, { type: ITEM_TYPE.wear, subType: WEAR_KIND.shoePart }, '物品重复 itemId = ');
    join(color_egg_db, quest_db, { type: QUEST_TYPE.colorEgg }, '任务重复 questId = ');
    for (const level of level_db) {
      const { repeats } = level;
      if (repeats !== undefined) for (const text of REPEATED_TEXTS) level[text] = level_db[repeats]![text];
    }
  }
}

type Rows = Record<string, object>;

/** Marks the rows and also puts them into the other table. */
function join(rows: Rows = {}, into: Rows = {}, mark: object, clash: string) {
  for (const [id, row] of Object.entries(rows)) {
    if (into[id]) Logger.console_error(clash, id);
    into[id] = Object.assign(row, mark);
  }
}
