import type { Sdk } from '../sdk';
import { isJsonObject, parseObject } from '../tools/records';
import { textOf } from '../tools/text';
import type { TextPiece } from './drawing';
import type { PolicyDocument } from './renderer';

export const LINK_COLOUR = '#6495ED';
const INDENT = ' '.repeat(8);

export function readDocuments(documents: unknown): PolicyDocument[] {
  const list: unknown[] = Array.isArray(documents) ? documents : [];
  return list.filter(isJsonObject).map(({ name, url }) => ({ name: textOf(name), url: textOf(url) }));
}

/** Fetches the text of a policy document. Nothing is reported if there is none. */
export function loadPolicyText(sdk: Sdk, url: string, show: (text: string) => void) {
  sdk.http.httpGet({
    url,
    timeout: 5,
    success: (reply) => {
      const { policyText } = parseObject(reply);
      if (typeof policyText === 'string') show(policyText);
    },
  });
}

/** What the dialog says around the names of the documents. */
export function privacyWords({ config }: Sdk) {
  const contacts = config.get('t_customer_service_info');
  const contact =
    Array.isArray(contacts) && contacts.length ? `我们。${contacts.map(textOf).join('，')}` : '游戏客服。';
  return {
    opening: '亲爱的玩家，欢迎来到游戏！开始之前，请您仔细阅读开发者的',
    rest: [
      '，了解我们怎样对待您的个人信息。主要内容如下：',
      `${INDENT}1. 为了带给您更好的游戏体验，我们会收集必要的个人信息；`,
      `${INDENT}2. 我们会采取安全措施，保护您的个人信息；`,
      `${INDENT}3. 经您同意后，我们才会获取以下权限和信息：`,
      '设备信息：设备型号、系统版本、设备标识；',
      '网络信息：网络类型、IP 地址；',
      '使用信息：游戏进度、操作记录。',
      `${INDENT}如果您对本政策有任何疑问，请联系${contact}`,
      INDENT,
    ].join('\n'),
  };
}

/** The whole text, in which each document's name can be pressed. */
export function privacyPieces(
  sdk: Sdk,
  documents: readonly PolicyDocument[],
  open: (name: string, url: string) => void,
): TextPiece[] {
  const { opening, rest } = privacyWords(sdk);
  const links = documents.flatMap(({ name, url }, i): TextPiece[] => [
    ...(i ? [{ text: '、' }] : []),
    { text: `《${name}》`, colour: LINK_COLOUR, onPress: () => open(name, url) },
  ]);
  return [{ text: opening }, ...links, { text: rest }];
}
