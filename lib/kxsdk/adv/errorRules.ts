import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { textOf } from '../tools/text';
import { KXErrorRuleItem } from './errorRule';

/** Why an advert did not come. Platforms add members of their own, such as `errCode`. */
export interface AdvError {
  /** Empty if the SDK itself refused. */
  code: unknown;
  msg: unknown;
  errCode?: unknown;
}

/** Finds the message that tells the player why there is no advert. */
export class KXAdvTrimErrorManager {
  /** Every rule that has been read, by its text. */
  private readonly trimRules = new Map<string, KXErrorRuleItem>();

  constructor(private readonly sdk: Pick<Sdk, 'log' | 'config' | 'channelInfo'>) {}

  /** `err` is the platform's own error, if it comes from one. */
  trimErrMessage(msg: string, err?: AdvError): string {
    const plain = msg || KXConst.ADV_FAIL_TIP_NOAD;
    if (!err) return plain;
    const code = textOf(err.code || err.errCode);
    if (this.sdk.config.number('i_sdk_trim_adv_err_switch') === 0) return `${KXConst.ADV_FAIL_TIP_NOAD} ${code}`;
    const message = this.findMessage(err);
    return message ? `${message} ${code}` : plain;
  }

  private findMessage(err: AdvError) {
    const { log, config, channelInfo } = this.sdk;
    const tree = config.get('t_sdk_trim_adv_err_object') ?? {};
    const data = { [channelInfo.channelName]: err };
    try {
      return this.getCustomMsgFromRules(tree, data);
    } catch (error) {
      log.error('KXAdvTrimErrorManager:错误整理报错-------------请检查配置', error);
      log.error('KXAdvTrimErrorManager:errJson：', tree);
      log.error('KXAdvTrimErrorManager:channelNameErrJson：', data);
      return '';
    }
  }

  /**
   * Walks the tree: its first level matches the channel, the next ones the error's members and their values. A text at
   * any level is the message.
   */
  getCustomMsgFromRules(node: unknown, data: unknown): string {
    if (typeof node === 'string') return node;
    if (typeof node !== 'object' || !data) return '';

    const members = typeof data === 'object' ? (data as Record<string, unknown>) : undefined;
    const candidates = members ? Object.keys(members) : [data];
    const rules = Object.entries(node as object).map(([text, next]) => ({ rule: this.ruleOf(text), next }));
    // The wildcard takes what no other rule of its level wants.
    rules.sort((one, other) => Number(one.rule.isWildcard) - Number(other.rule.isWildcard));
    for (const { rule, next } of rules)
      for (const candidate of candidates) {
        if (!rule.complianceTheRules(candidate, data)) continue;
        const message = this.getCustomMsgFromRules(next, members?.[candidate as string]);
        if (message) return message;
      }
    return '';
  }

  private ruleOf(text: string) {
    const known = this.trimRules.get(text);
    if (known) return known;
    const rule = new KXErrorRuleItem(text, this.sdk.log);
    this.trimRules.set(text, rule);
    return rule;
  }
}
