import { preview } from "vite";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  export interface ProvidedContext {
    /** Address of the built game. */
    page: string;
  }
}

/** Serves the built game on a free port while the page tests run. */
export default async function serve(project: TestProject): Promise<() => Promise<void>> {
  const server = await preview({ preview: { port: 0, host: "127.0.0.1" }, logLevel: "error" });
  project.provide("page", server.resolvedUrls?.local[0] ?? "");
  return () => server.close();
}
