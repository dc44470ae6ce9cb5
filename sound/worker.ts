import { hasClip, type RenderedClip, renderClip } from './index';

/** What the worker answers to a clip's name; `clip` is null when there is none of that name. */
export interface RenderedMessage {
  name: string;
  clip: RenderedClip | null;
}

addEventListener('message', (event: MessageEvent<string>) => {
  const name = event.data;
  const clip = hasClip(name) ? renderClip(name) : null;
  const answer: RenderedMessage = { name, clip };
  postMessage(answer, { transfer: clip ? clip.channels.map((channel) => channel.buffer) : [] });
});
