import { ClipPlayer, Sprite } from "#engine";

/** What shows that something has befallen an enemy, for as long as it lasts. */
export function BuffMark({ name }: { name: string }) {
  return (
    <node>
      <Sprite />
      <ClipPlayer clipSet={`load/prefab/ef/enemyBuff/${name}`} playOnLoad />
    </node>
  );
}
