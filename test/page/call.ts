import { SoundClip, sound } from "#engine";

const effect = (tone: number): SoundClip => new SoundClip({ level: -20, layers: [{ tone, attack: 0, fall: 0.3 }] });

/** How many effects have begun to sound since the last question. */
let begun = 0;
const count = (): number => {
  const now = begun;
  begun = 0;
  return now;
};

/**
 * Plays a battle's effects on a page that has been touched, while a call has the loudspeaker for as many seconds. Tells
 * how many effects begin before the call, when it is over, and with the next hit.
 */
export async function call(seconds: number): Promise<number[]> {
  const { start } = AudioBufferSourceNode.prototype;
  let tell = (_: BaseAudioContext): void => {};
  AudioBufferSourceNode.prototype.start = function (...when) {
    begun++;
    tell(this.context);
    start.apply(this, when);
  };
  const hits = [300, 400, 500, 600].map(effect);
  const context = (await new Promise<BaseAudioContext>((resolve) => {
    tell = resolve;
    sound.play(effect(200));
  })) as AudioContext;
  const heard = [count()];
  await context.suspend();
  const fire = sound.play(effect(100), true);
  for (let i = 0; i < seconds * 10; i++) {
    sound.play(hits[i % hits.length] as SoundClip);
    await __game?.step(6);
  }
  // what was asked for just now is still in time
  await __game?.step(20);
  const isBack = new Promise((resolve) => context.addEventListener("statechange", resolve, { once: true }));
  await context.resume();
  await isBack;
  heard.push(count());
  sound.play(hits[0] as SoundClip);
  heard.push(count());
  sound.stop(fire);
  AudioBufferSourceNode.prototype.start = start;
  return heard;
}
