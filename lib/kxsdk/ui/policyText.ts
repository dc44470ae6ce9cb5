import type { Sdk } from '../sdk';
import { parseObject } from '../tools/records';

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
