import { ClipPlayer, Label, type NodeProps, Picture, type Ref, ref, Sprite, Text } from "#engine";
import { Piece } from "../../../../src/progression/equipment/Piece";
import { ItemShine } from "../../../Kelm_3_common/parts/ItemShine";

/** What a piece of equipment is shown with. */
export const pieceParts = () => ({ bg: ref(Sprite), icon: ref(Sprite), lbl_lv: ref(Label), shine: ref(ClipPlayer) });

/** The pictures of a piece, in a frame of 118 units. */
export const PiecePictures = ({ bg, icon, lbl_lv, shine }: ReturnType<typeof pieceParts>) => (
  <>
    <ItemShine ref={shine} />
    <Picture name="bg" ref={bg} width={118} height={118} />
    <Picture name="icon" ref={icon} y={6} width={82} height={82} />
    <Text name="lbl_lv" ref={lbl_lv} y={-38} fontSize={24} color={0xfff6df} outline={4} />
  </>
);

/** A piece of equipment that is shown somewhere. */
export function PieceFrame({ ref: piece, children, ...place }: Omit<NodeProps, "ref"> & { ref: Ref<Piece> }) {
  const parts = pieceParts();
  return (
    <node width={118} height={118} {...place}>
      <Piece ref={piece} {...parts} />
      <PiecePictures {...parts} />
      {children}
    </node>
  );
}
