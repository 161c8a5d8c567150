import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { Constants } from "../../core/Constants";
import { Strings } from "../../core/texts";
import Colors from "../Colors";
import { InfoTip } from "../dialogs/InfoTip";
import type { FieldOfForm } from "../fields/useFields";
import { WritingArea } from "../fields/WritingArea";
import { space } from "../spacing";
import { typography } from "../typography";
import { EthnicityField } from "./EthnicityField";
import type { Ethnicity } from "./ethnicities";
import { GenderField } from "./GenderField";
import { SELF_DESCRIBED } from "./genders";

interface PersonalDetailsProps {
  /** From the form's `useFields`. */
  field?: (name: "gender" | "genderDescription" | "ethnicity") => FieldOfForm;
  gender: string | null | undefined;
  onGender: (gender: string | null) => void;
  genderDescription: string;
  onGenderDescription: (text: string) => void;
  /** Name of the choice in the current language. */
  ethnicity: string;
  onEthnicity: (ethnicity: Ethnicity) => void;
  /** For forms whose other fields have icons. */
  withIcons?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Fields for gender and ethnicity, with explanations why they are asked. */
export function PersonalDetails({ style, field, withIcons, ...details }: PersonalDetailsProps) {
  const { GENDER, GENDER_DESCRIPTION, ETHINICITY, ETHINICITY_DESCRIPTION } = Strings.SIGN_UP_SCREEN;
  return (
    <View style={[styles.column, style]}>
      <Question about={GENDER} reason={GENDER_DESCRIPTION}>
        <GenderField
          {...field?.("gender")}
          icon={withIcons ? "venus-mars" : undefined}
          gender={details.gender}
          onChoose={details.onGender}
        />
        {details.gender === SELF_DESCRIBED && (
          <WritingArea
            {...field?.("genderDescription")}
            placeholder={Strings.PLACEHOLDERS.GENDER_DESCRIPTION}
            aria-label={Constants.PLACEHOLDER.GENDER_DESCRIPTION}
            value={details.genderDescription}
            onChangeText={details.onGenderDescription}
            style={styles.description}
          />
        )}
      </Question>
      <Question about={ETHINICITY} reason={ETHINICITY_DESCRIPTION}>
        <EthnicityField
          {...field?.("ethnicity")}
          icon={withIcons ? "globe" : undefined}
          ethnicity={details.ethnicity}
          onChoose={details.onEthnicity}
        />
      </Question>
    </View>
  );
}

const Question = ({ about, reason, children }: { about: string; reason: string; children: ReactNode }) => (
  <View>
    <View style={styles.label}>
      <Text style={[typography.small, styles.words]}>{about}</Text>
      <InfoTip about={about}>{reason}</InfoTip>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: space.m, marginTop: space.m },
  label: { flexDirection: "row", alignItems: "center" },
  words: { color: Colors.GRAY },
  description: { minHeight: 50, maxHeight: 120, marginTop: space.s },
});
