import { Text } from "react-native";
import { typography } from "../../components";

export const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={typography.heading}>
    {children}
  </Text>
);
