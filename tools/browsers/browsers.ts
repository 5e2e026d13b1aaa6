import { execFileSync, spawn } from "node:child_process";
import { existsSync, mkdirSync, readdirSync, writeFileSync } from "node:fs";
import { createRequire } from "node:module";
import { join, resolve } from "node:path";
import { setTimeout as wait } from "node:timers/promises";

/** A finger on the page of some browser, and an eye. */
export interface Hand {
  goTo(address: string): Promise<unknown>;
  /** Runs a function on the page, which knows nothing of what stands around it here. */
  ask<Words extends readonly unknown[], Answer>(run: (...words: Words) => Answer, ...words: Words): Promise<Answer>;
  look(): Promise<Uint8Array>;
  press(x: number, y: number): Promise<unknown>;
  move(x: number, y: number): Promise<unknown>;
  release(): Promise<unknown>;
  close(): Promise<unknown>;
}

/** Told the errors of the page. */
type OnError = (message: string) => void;

/** What is used of the driver for Chromium and Firefox. */
interface Driver {
  launch(options: object): Promise<{ newPage(): Promise<DrivenPage>; close(): Promise<unknown> }>;
}
interface DrivenPage {
  on(event: "pageerror", hear: (error: Error) => void): void;
  setViewport(size: typeof PHONE): Promise<unknown>;
  goto(address: string): Promise<unknown>;
  evaluate: Hand["ask"];
  screenshot(): Promise<Uint8Array>;
  mouse: {
    move(x: number, y: number, options?: object): Promise<unknown>;
    down(): Promise<unknown>;
    up(): Promise<unknown>;
  };
}

const PHONE = { width: 390, height: 844 };
/** Old browsers and drivers come from the registry when somebody asks for them, and are no part of the game's packages. */
const FOLDER = "built/browsers";
const PACKAGES = ["@sparticuz/chromium@103.0.0", "puppeteer-core@24"];

function bring<T>(name: string): T {
  mkdirSync(FOLDER, { recursive: true });
  if (!existsSync(join(FOLDER, "node_modules", name))) {
    writeFileSync(join(FOLDER, "package.json"), '{ "private": true }');
    execFileSync("npm", ["install", "--no-audit", "--no-fund", ...PACKAGES], {
      cwd: FOLDER,
      stdio: "ignore",
      shell: true,
    });
  }
  return createRequire(resolve(FOLDER, "package.json"))(name) as T;
}

async function drive(options: object, onError: OnError): Promise<Hand> {
  const browser = await bring<Driver>("puppeteer-core").launch(options);
  const page = await browser.newPage();
  page.on("pageerror", ({ message }) => onError(message));
  await page.setViewport(PHONE);
  return {
    goTo: (address) => page.goto(address),
    ask: (run, ...words) => page.evaluate(run, ...words),
    look: () => page.screenshot(),
    press: async (x, y) => {
      await page.mouse.move(x, y);
      await page.mouse.down();
    },
    move: (x, y) => page.mouse.move(x, y, { steps: 5 }),
    release: () => page.mouse.up(),
    close: () => browser.close(),
  };
}

/** About as old as the oldest that can play. */
async function oldChromium(onError: OnError): Promise<Hand> {
  const { args, executablePath } = bring<{ args: string[]; executablePath: Promise<string> }>("@sparticuz/chromium");
  // made for a computer without a screen, where a page without pictures is enough
  const flags = args.filter((flag) => !/window-size|start-max|in-process-gpu|no-zygote/.test(flag));
  return drive({ executablePath: await executablePath, headless: "shell", args: flags }, onError);
}

async function firefox(onError: OnError): Promise<Hand> {
  const executablePath = ["/usr/bin/firefox-esr", "/usr/bin/firefox"].find(existsSync);
  if (!executablePath) throw new Error("is not here: apt-get install firefox-esr xvfb");
  const extraPrefsFirefox = { "webgl.force-enabled": true };
  return drive({ browser: "firefox", executablePath, headless: false, extraPrefsFirefox }, onError);
}

const LIBRARIES = "/usr/lib/x86_64-linux-gnu";

/** The engine of every iPhone. */
async function webKit(onError: OnError): Promise<Hand> {
  const folder =
    existsSync(LIBRARIES) && readdirSync(LIBRARIES).find((name) => existsSync(`${LIBRARIES}/${name}/MiniBrowser`));
  if (!folder || !existsSync("/usr/bin/WebKitWebDriver"))
    throw new Error("is not here: apt-get install webkit2gtk-driver xvfb");
  const port = 4000 + (process.pid % 1000);
  const driver = spawn("WebKitWebDriver", [`--port=${port}`], { stdio: "ignore" });
  const call = async <T>(method: string, where: string, body?: object): Promise<T> => {
    const answer = await fetch(`http://127.0.0.1:${port}/session${where}`, { method, body: JSON.stringify(body) });
    const { value } = (await answer.json()) as { value: T & { error?: string; message?: string } };
    if (value?.error) throw new Error(value.message || value.error);
    return value;
  };
  await wait(2000);
  const browser = { binary: `${LIBRARIES}/${folder}/MiniBrowser`, args: ["--automation"] };
  const capabilities = { alwaysMatch: { "webkitgtk:browserOptions": browser } };
  const { sessionId } = await call<{ sessionId: string }>("POST", "", { capabilities });
  const act = (...actions: object[]) => {
    const parameters = { pointerType: "mouse" };
    return call("POST", `/${sessionId}/actions`, { actions: [{ type: "pointer", id: "mouse", parameters, actions }] });
  };
  const run = <T>(script: string) => call<T>("POST", `/${sessionId}/execute/sync`, { script, args: [] });
  await call("POST", `/${sessionId}/window/rect`, PHONE);
  return {
    goTo: async (address) => {
      await call("POST", `/${sessionId}/url`, { url: address });
      await run("addEventListener('error', ({ message }) => (globalThis.complaint ??= message));");
    },
    ask: async (ask, ...words) => {
      const complaint = await run<string | null>("return globalThis.complaint ?? null");
      if (complaint) onError(complaint);
      return run(`return (${ask})(...${JSON.stringify(words)})`);
    },
    look: async () => Buffer.from(await call<string>("GET", `/${sessionId}/screenshot`), "base64"),
    press: (x, y) =>
      act({ type: "pointerMove", x: Math.round(x), y: Math.round(y) }, { type: "pointerDown", button: 0 }),
    move: (x, y) => act({ type: "pointerMove", duration: 300, x: Math.round(x), y: Math.round(y) }),
    release: () => act({ type: "pointerUp", button: 0 }),
    close: async () => {
      await call("DELETE", `/${sessionId}`);
      driver.kill();
    },
  };
}

/** Other browsers than today's Chromium, which the tests have. */
export const browsers: Readonly<Record<string, (onError: OnError) => Promise<Hand>>> = {
  "Chromium 103": oldChromium,
  Firefox: firefox,
  WebKit: webKit,
};
