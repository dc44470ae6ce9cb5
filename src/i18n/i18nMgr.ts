import { ResourceManager } from '../common/ResourceManager';
import { Component, director, type Frame, type Label, system } from '../engine';
import type { i18nLabel } from './i18nLabel';
import type { i18nSprite } from './i18nSprite';

/** The names are also those of the columns in the language table and of the folders with pictures. */
export enum I18nLanguage {
  English = 1,
  Dutch = 2,
  Portuguese = 3,
  French = 4,
  German = 5,
  Spanish = 6,
  Russian = 7,
  Italian = 8,
  ChineseSimplified = 9,
  ChineseTraditional = 10,
  Korean = 11,
  Japanese = 12,
}

/** Texts by key and language. */
type LanguageTable = Record<string, Record<string, string>>;

const STORE_KEY = 'game_i18nLan';

/** Chooses the language, and gives labels and sprites their texts and pictures in it. */
export class i18nMgr extends Component {
  private static instance?: i18nMgr;
  private static isStarted = false;
  private static language?: I18nLanguage;
  private static table?: LanguageTable;
  private static readonly labels = new Set<i18nLabel>();
  private static readonly sprites = new Set<i18nSprite>();

  /** The game's fonts differ in their weight. */
  englishFont: Label['weight'] = 700;
  otherFont: Label['weight'] = 700;

  onLoad() {
    i18nMgr.instance = this;
    director.keep(this.node);
  }

  /** Starts with the language of the last time. */
  static init(table?: LanguageTable) {
    i18nMgr.table = table;
    const stored = Number(system.store.getItem(STORE_KEY));
    i18nMgr.isStarted = true;
    i18nMgr.setLanguage(stored in I18nLanguage ? stored : I18nLanguage.ChineseSimplified);
  }

  static get Inited() {
    return i18nMgr.isStarted;
  }

  static setLanguage(language: I18nLanguage, isSaved = false) {
    if (language === i18nMgr.language) return;
    i18nMgr.language = language;
    i18nMgr.reloadLabel();
    i18nMgr.reloadSprite();
    if (isSaved) system.store.setItem(STORE_KEY, String(language));
  }

  static getLanguage() {
    return i18nMgr.language;
  }

  static getLanStr() {
    return nameOf(i18nMgr.language);
  }

  /** The font for texts in the present language; nothing where no scene has brought any. */
  static getFont() {
    const fonts = i18nMgr.instance;
    return i18nMgr.language === I18nLanguage.English ? fonts?.englishFont : fonts?.otherFont;
  }

  /** The text of a key. "#0", "#1" and so on stand for the parameters. Without a text the key itself is shown. */
  static getLabelByLan(key: string, params: string[] | undefined, language = i18nMgr.language) {
    const row = i18nMgr.table?.[key];
    if (!row) console.warn(`[i18n]no language[${i18nMgr.getLanStr()}] word [${key}]`);
    const text = row?.[nameOf(language)] || key;
    return params?.length ? text.replace(/#(\d+)/g, (mark, index) => params[index] ?? mark) : text;
  }

  static _getLabel(key: string, params?: string[]) {
    return i18nMgr.getLabelByLan(key, params);
  }

  static _getSprite(name: string, onLoaded: (picture?: Frame) => void) {
    onLoaded(ResourceManager.Instance.getSprite(`i18n/sprite/${i18nMgr.getLanStr()}/${name}`));
  }

  static _addOrDelLabel(label: i18nLabel, isAdded: boolean) {
    if (isAdded) i18nMgr.labels.add(label);
    else i18nMgr.labels.delete(label);
  }

  static _addOrDelSprite(sprite: i18nSprite, isAdded: boolean) {
    if (isAdded) i18nMgr.sprites.add(sprite);
    else i18nMgr.sprites.delete(sprite);
  }

  static reloadLabel() {
    for (const label of i18nMgr.labels) label._resetValue();
  }

  static reloadSprite() {
    for (const sprite of i18nMgr.sprites) sprite._resetValue();
  }
}

const nameOf = (language?: I18nLanguage) => (language ? I18nLanguage[language] : '');
