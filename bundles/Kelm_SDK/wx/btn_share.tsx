import { prefab } from "#engine";
import { HostButton } from "../parts/HostButton";

export default prefab(<HostButton name="btn_share" icon="ui/icon/share" text="分享" />);
