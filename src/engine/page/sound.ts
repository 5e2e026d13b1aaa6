import type { SoundClip } from "../assets/sound-clip";
import { limit } from "../sound/limit";
import { RATE } from "../sound/signal";
import { type SoundOutput, sound, type Voice } from "../sound/sound";

/** An effect whose samples come later than this many milliseconds is left out: it would no longer fit the picture. */
const TOO_LATE = 250;
/** Seconds in which a voice fades where it is cut, so that it does not click. */
const SOFT = 0.012;
/** Pieces of music whose samples are kept, such as menu, battle and boss; each takes some ten megabytes. */
const KEPT_MUSIC = 3;
/** Browsers let a page be heard once the player has done one of these. */
const GESTURES = ["pointerup", "touchend", "keydown"];

/** Reaches from -2 to 2, but is looked up from -1 to 1: the sum of all voices is halved on its way in. */
const LIMIT = Float32Array.from({ length: 2049 }, (_, i) => limit((i / 1024 - 1) * 2));

interface Part {
  readonly voice: Voice;
  readonly askedAt: number;
  fade: number;
  /** Place in the clip from which it goes on, and when it did so. */
  offset: number;
  startedAt: number;
  source: AudioBufferSourceNode | null;
  gain: GainNode | null;
}

/** Plays through the browser. Samples are made in a worker: what is to be heard now first, then what was prepared. */
class PageSound implements SoundOutput {
  private context: AudioContext | null = null;
  /** Where all voices meet. */
  private meeting: AudioNode | null = null;
  private isResting = false;
  private readonly parts = new Map<number, Part>();
  private readonly buffers = new Map<SoundClip, AudioBuffer>();
  private readonly worker = new Worker(new URL("./sound-worker.ts", import.meta.url), { type: "module" });
  private readonly queue: SoundClip[] = [];
  private making: SoundClip | null = null;

  constructor() {
    this.worker.onmessage = ({ data }: MessageEvent<Float32Array<ArrayBuffer>[]>) => this.take(data);
    this.worker.onerror = ({ message }) => {
      console.error(`A sound could not be made: ${message}`);
      this.take([]);
    };
    for (const gesture of GESTURES) document.addEventListener(gesture, this.unlock, true);
  }

  prepare(clips: readonly SoundClip[]): void {
    for (const clip of clips) if (!this.isMade(clip) && !this.queue.includes(clip)) this.queue.push(clip);
    this.makeNext();
  }

  start(voice: Voice, fade: number): void {
    if (!this.context && !voice.loop) return;
    const part = { voice, askedAt: Date.now(), fade, offset: 0, startedAt: 0, source: null, gain: null };
    this.parts.set(voice.id, part);
    if (!this.isMade(voice.clip)) {
      this.queue.unshift(voice.clip);
      this.makeNext();
    }
    this.sing(part);
  }

  stop(voice: Voice, fade: number): void {
    const part = this.parts.get(voice.id);
    this.parts.delete(voice.id);
    if (part) this.silence(part, fade);
  }

  pause(voice: Voice): void {
    const part = this.parts.get(voice.id);
    if (!part || !this.context) return;
    if (part.source) part.offset += (this.context.currentTime - part.startedAt) * voice.speed;
    this.silence(part, 0);
  }

  resume(voice: Voice): void {
    const part = this.parts.get(voice.id);
    if (part) this.sing(part);
  }

  changeVolume(voice: Voice): void {
    const gain = this.parts.get(voice.id)?.gain;
    if (gain && this.context) gain.gain.setTargetAtTime(voice.volume, this.context.currentTime, SOFT);
  }

  rest(isResting: boolean): void {
    this.isResting = isResting;
    if (isResting) void this.context?.suspend();
    else void this.context?.resume();
  }

  /** Also after a call or another app has taken the loudspeaker. */
  private readonly unlock = (): void => {
    if (this.isResting || this.context?.state === "running") return;
    if (this.context) {
      void this.context.resume();
      return;
    }
    const context = new AudioContext({ sampleRate: RATE, latencyHint: "interactive" });
    this.meeting = new GainNode(context, { gain: 0.5 });
    this.meeting.connect(new WaveShaperNode(context, { curve: LIMIT })).connect(context.destination);
    this.context = context;
    for (const part of this.parts.values()) this.sing(part);
  };

  /** Lets a voice be heard as soon as nothing is missing for it. */
  private sing(part: Part): void {
    const { context, meeting } = this;
    const { voice, offset, fade } = part;
    const buffer = this.buffers.get(voice.clip);
    if (!context || !meeting || !buffer || part.source || voice.isPaused) return;
    const isStart = offset === 0;
    if (isStart && !voice.loop && Date.now() - part.askedAt > TOO_LATE) {
      this.parts.delete(voice.id);
      return;
    }
    const gain = new GainNode(context, { gain: isStart && !fade ? voice.volume : 0 });
    const source = new AudioBufferSourceNode(context, { buffer, loop: voice.loop, playbackRate: voice.speed });
    gain.gain.setTargetAtTime(voice.volume, context.currentTime, (fade || SOFT) / 3);
    source.connect(gain).connect(meeting);
    source.start(0, offset % buffer.duration);
    source.onended = () => {
      gain.disconnect();
      if (part.source === source) this.parts.delete(voice.id);
    };
    Object.assign(part, { source, gain, startedAt: context.currentTime, fade: 0 });
  }

  private silence(part: Part, fade: number): void {
    const { source, gain } = part;
    part.source = null;
    part.gain = null;
    if (!source || !gain || !this.context) return;
    const length = fade || SOFT;
    gain.gain.setTargetAtTime(0, this.context.currentTime, length / 3);
    source.stop(this.context.currentTime + length * 2);
  }

  private isMade(clip: SoundClip): boolean {
    return clip === this.making || this.buffers.has(clip);
  }

  private makeNext(): void {
    if (this.making) return;
    const clip = this.queue.shift();
    if (!clip) return;
    if (this.buffers.has(clip)) {
      this.makeNext();
      return;
    }
    this.making = clip;
    this.worker.postMessage(clip.recipe);
  }

  private take(sides: readonly Float32Array<ArrayBuffer>[]): void {
    const clip = this.making;
    this.making = null;
    const length = sides[0]?.length;
    if (clip && length) {
      const buffer = new AudioBuffer({ length, numberOfChannels: sides.length, sampleRate: RATE });
      sides.forEach((side, k) => {
        buffer.copyToChannel(side, k);
      });
      this.buffers.set(clip, buffer);
      this.forgetMusic();
      for (const part of this.parts.values()) if (part.voice.clip === clip) this.sing(part);
    }
    this.makeNext();
  }

  private forgetMusic(): void {
    const music = [...this.buffers.keys()].filter((clip) => clip.isMusic);
    for (const clip of music.slice(0, -KEPT_MUSIC)) this.buffers.delete(clip);
  }
}

/** Lets the game be heard on a page. */
export function openSound(): void {
  sound.output = new PageSound();
}
