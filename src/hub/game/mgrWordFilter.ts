import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';

/** Replaces a forbidden word. */
const REP_STR = '**';
const REP_NO_SYMBOL = /[!#$%^&*()~<>,./?;:'[\]{}\\|\-=_+@`"\n\r\t\b ]/g;

/** Finds hurtful words and symbols in texts that are used as names or messages. */
export class mgrWordFilter extends _mgrBase {
  private static badwords: readonly string[] = [];

  static override onload() {
    this.badwords = db.get_badword_db_arr().flatMap(({ word }) => word || []);
  }

  /** Whether the text contains no forbidden word. */
  static checkStr(text?: string): boolean {
    return !text || !this.badwords.some((word) => text.includes(word));
  }
  /** Replaces the forbidden words one after the other. */
  static filterStr(text: string, replacement = REP_STR): string {
    return this.badwords.reduce((clean, word) => clean.replaceAll(word, () => replacement), text);
  }

  /** @public For names that may only contain letters. */
  static hasSymbol(text: string): boolean {
    return text.search(REP_NO_SYMBOL) >= 0;
  }
  /** @public For names that may only contain letters. */
  static filterSymbol(text?: string): string {
    return text?.replace(REP_NO_SYMBOL, '') ?? '';
  }
}

registry.mgrWordFilter = mgrWordFilter;
declare module '../../core/registry' {
  interface Registry {
    mgrWordFilter: typeof mgrWordFilter;
  }
}
