import { Picture, prefab } from "#engine";

export default prefab(<Picture frame="load/prefab/dropItem/bomb" />);
