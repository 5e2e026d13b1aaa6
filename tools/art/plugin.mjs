import { spawn } from "node:child_process";

/**
 * While the game is served, draws anew what changes; the page notices its new pictures by itself.
 * @returns {import("vite").Plugin}
 */
export function freshArt() {
  let isDrawing = false;
  let isStale = false;

  /** @param {import("vite").ViteDevServer} server */
  function redraw(server) {
    isStale = isDrawing;
    if (isDrawing) return;
    isDrawing = true;
    const run = spawn(process.execPath, ["tools/run.mjs", "tools/art/main.ts"], {
      stdio: ["ignore", "inherit", "pipe"],
    });
    let errors = "";
    run.stderr.on("data", (text) => {
      errors += text;
    });
    run.on("close", () => {
      isDrawing = false;
      if (errors) server.config.logger.error(errors);
      if (errors) server.ws.send({ type: "error", err: { message: errors, stack: "" } });
      if (isStale) redraw(server);
    });
  }

  return {
    name: "fresh-art",
    apply: "serve",
    configureServer(server) {
      server.watcher.on("all", (_event, file) => {
        const path = file.slice(server.config.root.length + 1).replaceAll("\\", "/");
        if (/^art\/.*\.ts$|^bundles\/.*\.(art\.ts|svg)$/.test(path)) redraw(server);
      });
    },
  };
}
