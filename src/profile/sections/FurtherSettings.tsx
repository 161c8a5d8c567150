import { navigationRef } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { SettingRow } from "./SettingRow";

/** Leads to what concerns the account itself. */
export const FurtherSettings = () => (
  <SettingRow
    title={Strings.PROFILE_SCREEN.FURTHER_ACCOUNT_SETTINGS}
    onPress={() => navigationRef.navigate("AccountDeletionScreen")}
  />
);
