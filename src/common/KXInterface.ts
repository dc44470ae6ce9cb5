import { copConfig } from './CopConfig';
import { SDKHelper } from './SDKHelper';

export { PointType } from './PointType';

/** Goes with many commands; no answer brings it back. */
export const userData = JSON.stringify({ key: '' });

const RECORDING = { isRecordVoice: false, durationTime: 300, type: 1 };

/** Builds the commands to the host and sends them. Answers come later and on their own. */
export class KXInterface {
  static SendMsgToSdk(text: string) {
    SDKHelper.sendMsgToSdk(text);
  }

  /** Sends a command; members without a value are left out. */
  static send(cmd: string, data: object = {}) {
    KXInterface.SendMsgToSdk(JSON.stringify({ cmd, data }));
  }

  static getUserCloudStorage() {
    KXInterface.send('/c/getUserCloudStorage', { userData });
  }

  static setUserCloudStorage(copy: string) {
    console.debug('SetCloudData', copy);
    KXInterface.send('/c/setUserCloudStorage', { data: copy, userData });
  }

  static CheckCDKey(code: string) {
    const { UserID, copChannelId } = copConfig;
    KXInterface.send('/c/useCdkey', { userId: UserID, cdkStr: code, channelId: copChannelId });
  }

  static installShortcut() {
    KXInterface.send('/c/installShortcut', { userData });
  }

  static getShortcutState() {
    KXInterface.send('/c/getShortcutState');
  }

  static StartRecord() {
    KXInterface.send('/c/recorderGameVideo', { action: 'start', ...RECORDING });
  }

  static StopRecord() {
    KXInterface.send('/c/recorderGameVideo', { action: 'stop', ...RECORDING });
  }

  static ShareRecord() {
    KXInterface.send('/c/shareGameVideo', { title: '分享视频', content: '', imagePath: null, userData });
  }

  static OpenAdvancedSetting() {
    KXInterface.send('/c/openAdvancedSetting');
  }

  static ExitGame() {
    KXInterface.send('/c/exitGame');
  }

  static showPrivacy() {
    KXInterface.send('/c/showPrivacy', { type: '0', userData });
  }

  static SavePhoto(imagePath: string) {
    KXInterface.send('/c/savePicToGallery', { imagePath });
  }
}
