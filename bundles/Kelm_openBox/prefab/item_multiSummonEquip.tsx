import { prefab, ref } from "#engine";
import { Piece } from "../../../src/progression/equipment/Piece";
import { PieceFrame } from "../../Kelm_1_main/parts/role/PieceFrame";

export default prefab(<PieceFrame ref={ref(Piece)} />);
