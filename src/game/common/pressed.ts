import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';

/** A button was pressed: it sounds and, with an event, is reported. */
export function pressed(eventId?: string) {
  AudioManager.Instance.playSound('button');
  if (eventId) BIManager.Instance.BICommonEvent(eventId);
}
