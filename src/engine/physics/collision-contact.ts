import type { Collider } from "./collider";

/** What the components of both nodes hear of a contact, by the name of their handler. */
export type ContactNews = "onCollisionEnter" | "onCollisionStay" | "onCollisionExit";

/** Two colliders that touch. The one that registered later comes first. */
export class CollisionContact {
  declare collider1: Collider;
  declare collider2: Collider;
  news: ContactNews = "onCollisionEnter";
  /** The components know of the contact, and must hear of its end. */
  isKnown = false;
  isOver = false;
  /** Among those of the same first collider. */
  next: CollisionContact | null = null;
}
