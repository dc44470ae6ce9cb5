import { PlatformTool } from '../../common/PlatformTool';
import { RecordManager } from '../../common/RecordManager';
import { SDKHelper } from '../../common/SDKHelper';
import {
  Button,
  Component,
  capture,
  director,
  type Frame,
  type Node,
  type Point,
  releaseCapture,
  type Size,
  Sprite,
  screen,
  system,
} from '../../engine';
import { instantGames } from '../../host/instantGames';
import { miniGame, wechat } from '../../host/miniGames';
import { CommonFun } from '../../tools/CommonFun';
import { canvasOf } from '../../tools/canvasOf';
import { Tools } from '../../tools/Tools';
import { ChapterDress } from '../chapter/ChapterDress';
import { GamePersonData } from '../DataMgr/GamePersonData';

/** Over the highest hair on a photo. */
const AIR = 30;

const SHARE_TITLES = ['普通女生的逆袭之旅', '想变美你就来这里', '帮她成为明星你能做到吗？'];

/** On something that stands before the people: photos leave it out, as they do with buttons. */
export class NotOnPhotos extends Component {}

/** Takes photos of the scene. The latest one can be saved and shared. */
export class ShotFun extends Component {
  /** What the photos show, without the buttons in it; the whole scene if it is not set. */
  subject?: Node;
  private photo?: Frame;
  /** The file of the photo that was last written into one. */
  private path?: string;

  onDestroy() {
    this.release();
  }

  /**
   * Takes the middle of the screen, as large as the area node, and hands over the picture at once. High hair and hats lift
   * the view a little, so that they aren't cut off, and nobody blinks.
   */
  ShotArea(area: Node, onTaken: (photo: Frame) => void) {
    const people = [...(this.subject?.walk() ?? [])].flatMap((node) => {
      const person = node.isSeen && node.getComponent(ChapterDress);
      return person || [];
    });
    for (const person of people) person.lookAtCamera();
    const tops = people.map(({ node, top }) => node.toWorld({ x: 0, y: top }).y + AIR);
    this.take(area, { x: 0, y: Math.max(0, ...tops.map((top) => top - area.height / 2)) }, onTaken);
  }

  /** Takes the place where the area node stands. On WeChat the photo stays as a file, whose path is stored. */
  SaveTexByKey(area: Node, key: string, onTaken: (photo: Frame) => void) {
    this.take(area, area, onTaken);
    const file = PlatformTool.isWechat ? this.GetTexPath() : undefined;
    if (file) wechat()?.keepFile(file, (path) => system.store.setItem(key, path));
  }

  /** Saves the latest photo: to the album of a platform, or wherever the host keeps pictures. */
  SaveArea() {
    const platform = miniGame();
    if (!platform) {
      const canvas = this.draw();
      if (canvas && SDKHelper.host?.savePicture?.(canvas)) Tools.showMessage('照片下载成功');
      return;
    }
    const file = this.GetTexPath();
    if (!file) return;
    platform.saveToAlbum(file, (error) => {
      if (error) console.warn('Error', error);
      else platform.toast('照片下载成功', 2000);
    });
  }

  /** Sends the latest photo to friends on WeChat. */
  ShareArea() {
    const title = SHARE_TITLES[CommonFun.Instance.GetRandNum(0, SHARE_TITLES.length - 1)];
    const platform = wechat();
    if (!PlatformTool.isWechat || !platform) return;
    platform.share({ title, imageUrl: this.GetTexPath() }, (error) =>
      platform.toast(error ? '照片分享失败' : '照片分享成功', 2000),
    );
  }

  /** Writes the latest photo into a file of the platform. */
  AreaToTempFilePathSync() {
    const canvas = this.draw();
    if (canvas) this.path = miniGame()?.writePicture(canvas) ?? this.path;
  }

  GetTexPath() {
    this.AreaToTempFilePathSync();
    return this.path;
  }

  // The same with the whole screen; no page offers it

  shot(onTaken: (photo: Frame) => void = () => {}) {
    this.take(screen.size, { x: 0, y: 0 }, onTaken);
  }

  toTempFilePathSync() {
    this.shot();
    this.AreaToTempFilePathSync();
  }

  savePhoto() {
    this.shot();
    this.SaveArea();
  }

  /** On ByteDance the last recording is shared. */
  share() {
    if (PlatformTool.isByte) return RecordManager.Instance.shareVideo();
    if (!PlatformTool.isWechat) return;
    this.toTempFilePathSync();
    wechat()?.share({ imageUrl: this.path });
  }

  /** Shares a picture, given as base64, where the game runs on Facebook. */
  shareOnFacebook(image: string) {
    const message = { image, text: 'X is asking for your help!', data: { myReplayData: '...' } };
    instantGames()
      ?.shareAsync({ intent: 'SHARE', ...message })
      .then(
        () => console.debug('share image done'),
        (error) => console.warn('share failed: ', error),
      );
  }

  private take({ width, height }: Size, { x, y }: Point, onTaken: (photo: Frame) => void) {
    this.release();
    const left = [...(this.subject?.walk() ?? [])].filter(
      (node) => node.isDrawn && (node.getComponent(Button) || node.getComponent(NotOnPhotos)),
    );
    for (const node of left) node.isDrawn = false;
    this.photo = capture({ x, y, width, height }, this.subject);
    for (const node of left) node.isDrawn = true;
    onTaken(this.photo);
  }

  /** Photos are large: one that nobody needs any more gives its memory back. */
  private release() {
    const { photo } = this;
    if (!photo || photo === GamePersonData.Instance.tempHeartSprite) return;
    for (const node of director.scene?.walk() ?? []) if (node.getComponent(Sprite)?.frame === photo) return;
    releaseCapture(photo);
  }

  private draw() {
    return this.photo && canvasOf(this.photo);
  }
}
