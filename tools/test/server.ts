import type { TestProject } from "vitest/node";
import { serveFolder } from "./web-server";

declare module "vitest" {
  export interface ProvidedContext {
    /** Address of the built game. */
    page: string;
  }
}

/** Serves the built game on a free port while the page tests run. */
export default async function serve(project: TestProject): Promise<() => Promise<unknown>> {
  const { address, close } = await serveFolder("dist");
  project.provide("page", address);
  return close;
}
