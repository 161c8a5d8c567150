import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";

interface ExpertPictureProps {
  id?: string | null;
  size: number;
  label?: string;
}

export const ExpertPicture = ({ id, size, label }: ExpertPictureProps) => (
  <Picture
    of={pictureAddress(id)}
    otherwise={Images.NO_EXPERT}
    label={label}
    fit="cover"
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: Colors.IMAGE_BACKGROUND_COLOR,
    }}
  />
);
