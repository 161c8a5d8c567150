import { Icon, type IconName, type IconProps, type IconSet } from "./Icon";

type FiveSets = Exclude<IconSet, "awesome">;

type VectorIconProps<Type extends FiveSets> = Omit<IconProps<Type>, "name" | "set" | "size"> & {
  iconName: IconName<Type>;
  /** The set that the name is from. */
  iconType?: Type;
  iconSize?: number;
};

/** An icon of the Material set, or of another one that is named. */
export const VectorIcon = <Type extends FiveSets = "material">({
  iconName,
  iconType,
  iconSize = 25,
  color = "#000",
  ...rest
}: VectorIconProps<Type>) => (
  <Icon {...rest} set={iconType ?? ("material" as Type)} name={iconName} size={iconSize} color={color} />
);
