import { readFile } from "node:fs/promises";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, join, normalize } from "node:path";
import { gzipSync } from "node:zlib";

const TYPES: Record<string, string> = {
  ".html": "text/html",
  ".js": "text/javascript",
  ".json": "application/json",
  ".svg": "image/svg+xml",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
};
/** Pictures and fonts are compressed already. */
const TEXTS = [".html", ".js", ".json", ".svg"];

export interface WebServer {
  address: string;
  close(): Promise<unknown>;
}

/** Serves the built game as any plain web server does: over HTTP/1.1, texts compressed, and kept for a while by browsers. */
export async function serveFolder(folder: string): Promise<WebServer> {
  const server = createServer(async ({ url = "/" }, answer) => {
    const path = normalize(decodeURIComponent(url.split("?", 1)[0] as string));
    const file = join(folder, path.endsWith("/") ? `${path}index.html` : path);
    const end = extname(file);
    try {
      const content = await readFile(file);
      const isText = TEXTS.includes(end);
      answer.setHeader("content-type", TYPES[end] ?? "application/octet-stream");
      answer.setHeader("cache-control", "max-age=600");
      if (isText) answer.setHeader("content-encoding", "gzip");
      answer.end(isText ? gzipSync(content) : content);
    } catch {
      answer.writeHead(404).end();
    }
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://127.0.0.1:${port}/`,
    close: () => {
      server.closeAllConnections();
      return new Promise((resolve) => server.close(resolve));
    },
  };
}
