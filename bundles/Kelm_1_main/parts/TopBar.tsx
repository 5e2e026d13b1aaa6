import { Align } from "#engine";
import { CurrencyBars } from "../../Kelm_3_common/parts/CurrencyBars";
import { SettingButton } from "../../Kelm_3_common/parts/SettingButton";

/** What the player has to spend, above all pages, and the way to the settings. */
export const TopBar = () => (
  <node name="topBar" height={56}>
    <Align target="safe" top={24} left={0} right={0} />
    <CurrencyBars>
      <Align left={20} right={86} centerY={0} />
    </CurrencyBars>
    <SettingButton>
      <Align right={4} centerY={0} />
    </SettingButton>
  </node>
);
