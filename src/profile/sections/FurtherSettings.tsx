import { navigationRef } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { SettingRow } from "./SettingRow";

/** Link to the account's own settings, such as its deletion. */
export const FurtherSettings = () => (
  <SettingRow
    title={Strings.PROFILE_SCREEN.FURTHER_ACCOUNT_SETTINGS}
    onPress={() => navigationRef.navigate("AccountDeletionScreen")}
  />
);
