import { type Node, node } from '../../engine';
import { VideoPageUI } from '../../game/UI/VideoPageUI';
import { popUp } from '../boxes/popUp';
import { closeButton, picture, stretched, textButton } from '../kit';
import { PHOTO } from '../parts/photoPage';

const SCALE = 0.7;

/** A recording, ready to be shared. */
export function videoPage(): Node {
  const page = new VideoPageUI();
  const [width, height] = [PHOTO.width * SCALE, PHOTO.height * SCALE];
  page.mainNode = picture('mainNode', 'sign_record', { scale: 2 });
  page.width = width;
  const box = node(
    'box',
    { y: 20 },
    stretched('frame', 'photo_frame', width + 28, height + 28),
    page.mainNode,
    picture('play', 'round_play', { x: width / 2 - 70, y: 70 - height / 2, scale: 1.2 }),
    closeButton({ x: width / 2 + 6, y: height / 2 + 6 }, () => page.QuitBtnClick()),
    textButton('shareBtn', '分享', { tone: 'lavender', y: -height / 2 - 95, width: 300 }, () => page.ShareBtnClick()),
  );
  return popUp('videoPage', page, box);
}
