import { claimFree } from "../../../src/progression/market/currencyShop";
import type { Offer } from "./Offer";

export default {
  "fragments from the kittens": { again: "at midnight", take: () => void claimFree(0) },
} satisfies Record<string, Offer>;
