import { Node, type Prefab, ref, Sprite } from "#engine";
import { InfiniteMap_Kelm } from "../../../src/battle/arena/map/InfiniteMap_Kelm";

/** Larger than any phone shows of the arena, so that the camera never sees the ground's edge. */
const TILE = 1440;
const TILES = 16;

interface Props {
  /** Pictures without a seam, also beside each other; the tiles take them in turn. */
  grounds: readonly string[];
  /** Small things that lie about, larger ones, things that stand, and what lies in the middle of a tile. */
  scatter?: readonly Prefab[];
  flat?: readonly Prefab[];
  standing?: readonly Prefab[];
  centre?: readonly Prefab[];
}

/** A chapter's arena. */
export function ArenaMap({ grounds, scatter = [], flat = [], standing = [], centre = [] }: Props) {
  const tiles = ref(Node);
  const ornaments = ref(Node);
  return (
    <node>
      <InfiniteMap_Kelm
        tileNode={tiles}
        ornamentNode={ornaments}
        ornamentArr_bg={scatter}
        ornamentArr_bgObj={flat}
        ornamentArr_obj={standing}
        ornamentArr_bgCenter={centre}
      />
      <node name="tiles" ref={tiles}>
        {Array.from({ length: TILES }, (_, i) => (
          // From row to row the pictures are shifted, so that none stands below itself.
          <node width={TILE} height={TILE}>
            <Sprite frame={grounds[(i + Math.floor(i / 4)) % grounds.length]} />
          </node>
        ))}
      </node>
      <node name="ornaments" ref={ornaments} />
    </node>
  );
}
