import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';

/** What takes the place of a forbidden word. */
const REP_STR = '**';
const REP_NO_SYMBOL = /[!#$%^&*()~<>,./?;:'[\]{}\\|\-=_+@`"\n\r\t\b ]/g;

/** Finds hurtful words and symbols in what is to be a name or a message. */
export class mgrWordFilter extends _mgrBase {
  private static badwords: readonly string[] = [];

  static override onload() {
    this.badwords = db.get_badword_db_arr().flatMap(({ word }) => word || []);
  }

  /** Whether the text holds no forbidden word. */
  static checkStr(text?: string): boolean {
    return !text || !this.badwords.some((word) => text.includes(word));
  }
  /** Replaces the forbidden words one after the other. */
  static filterStr(text: string, replacement = REP_STR): string {
    return this.badwords.reduce((clean, word) => clean.replaceAll(word, () => replacement), text);
  }

  /** @public For names that may hold letters only. */
  static hasSymbol(text: string): boolean {
    return text.search(REP_NO_SYMBOL) >= 0;
  }
  /** @public For names that may hold letters only. */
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
