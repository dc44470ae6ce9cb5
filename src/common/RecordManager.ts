import { system } from '../engine';
import { type ByteRecorder, byteDance, type KuaishouRecorder, kuaishou } from '../host/miniGames';
import { PlatformTool } from './PlatformTool';

const LONGEST = 300;
const SHORTEST_TO_SHARE = 5;

/** Records the screen with the recorders of ByteDance and Kuaishou. Elsewhere the host records. */
export class RecordManager {
  private static instance?: RecordManager;

  /** Seconds that are kept from the end of a ByteDance recording. */
  readonly maxTime = 30;
  isRecording = false;
  private byteRecorder?: ByteRecorder;
  private kuaishouRecorder?: KuaishouRecorder;
  private startDate = 0;
  private endDate = 0;
  private videoPath = '';

  static get Instance() {
    this.instance ??= new RecordManager();
    return this.instance;
  }

  init() {
    console.debug('初始录像工具');
    if (PlatformTool.isKs) this.kuaishouRecorder = kuaishou()?.recorder;
    if (!PlatformTool.isByte) return;
    this.byteRecorder = byteDance()?.recorder;
    this.byteRecorder?.onStop(({ videoPath }) => this.clip(videoPath));
  }

  startRecord() {
    if (this.isRecording || !(this.byteRecorder || this.kuaishouRecorder)) return;
    console.debug('开始录屏');
    this.isRecording = true;
    this.startDate = system.now();
    this.byteRecorder?.start({ duration: LONGEST });
    this.kuaishouRecorder?.start();
  }

  stopRecord() {
    if (!this.isRecording) return;
    this.isRecording = false;
    this.endDate = system.now();
    this.byteRecorder?.stop();
    this.kuaishouRecorder?.stop();
  }

  getVideoPath() {
    return this.videoPath;
  }

  /** Shares the last recording. The callback runs after a share on Kuaishou. */
  shareVideo(onShared?: () => void) {
    if (PlatformTool.isByte) this.shareByteVideo();
    this.kuaishouRecorder?.publishVideo({
      callback: (error) => {
        if (error) return console.warn('分享录屏失败: ' + JSON.stringify(error));
        console.debug('分享录屏成功');
        onShared?.();
      },
    });
  }

  private shareByteVideo() {
    // Without a recording the length is 0.
    if ((this.endDate - this.startDate) / 1000 < SHORTEST_TO_SHARE) {
      byteDance()?.toast('视频时间小于5秒', 2000);
      return;
    }
    byteDance()?.shareVideo('分享视频', this.videoPath, (error) =>
      error ? console.warn('分享视频失败', error) : console.debug('分享视频成功'),
    );
  }

  private clip(path: string) {
    console.debug('录屏结束');
    this.byteRecorder?.clipVideo({
      path,
      timeRange: [this.maxTime, 0],
      success: ({ videoPath }) => {
        this.videoPath = videoPath;
      },
      fail: (error) => console.warn(error),
    });
  }
}
