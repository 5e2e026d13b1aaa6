import { Picture, prefab } from "#engine";

/** On its way to the counter. */
export default prefab(<Picture frame="bp/coin" scale={0.6} />);
