import { SDKHelper } from '../common/SDKHelper';

const userData = JSON.stringify({ key: '' });

/** Builds the commands to the host and sends them. Answers come later and on their own. */
export class KXInterface {
  static SendMsgToSdk(text: string) {
    SDKHelper.sendMsgToSdk(text);
  }

  static getUserCloudStorage() {
    send('/c/getUserCloudStorage', { userData });
  }

  static setUserCloudStorage(copy: string) {
    send('/c/setUserCloudStorage', { data: copy, userData });
  }
}

function send(cmd: string, data: object) {
  KXInterface.SendMsgToSdk(JSON.stringify({ cmd, data }));
}
