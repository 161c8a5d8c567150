import { Icon, type IconName, type IconProps, type IconSet } from "./Icon";

type FiveSets = Exclude<IconSet, "awesome">;

type VectorIconProps<Type extends FiveSets> = Omit<IconProps<Type>, "name" | "set" | "size"> & {
  iconName: IconName<Type>;
  iconType?: Type;
  iconSize?: number;
};

/** Like `Icon`, but the default set is Material. */
export const VectorIcon = <Type extends FiveSets = "material">({
  iconName,
  iconType,
  iconSize = 25,
  color = "#000",
  ...rest
}: VectorIconProps<Type>) => (
  <Icon {...rest} set={iconType ?? ("material" as Type)} name={iconName} size={iconSize} color={color} />
);
