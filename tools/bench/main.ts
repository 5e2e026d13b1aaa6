import type { Benchmark, Check } from "./benchmark";
import { runBenchmarks } from "./run";

await runBenchmarks(import.meta.glob<Benchmark | Check>("./*.bench.{ts,tsx}", { eager: true, import: "default" }));
