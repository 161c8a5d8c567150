import type { DrawerContentComponentProps } from "@react-navigation/drawer";
import { Button, View } from "react-native";
import { logOut } from "../../accounts/data";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";

export function SideMenu({ navigation }: Pick<DrawerContentComponentProps, "navigation">) {
  const dispatch = useAppDispatch();
  return (
    <View>
      <Button
        title={Strings.ALERT_MESSAGES.SIGN_OUT}
        onPress={() => {
          navigation.closeDrawer();
          dispatch(logOut()).catch(() => undefined);
        }}
      />
    </View>
  );
}
