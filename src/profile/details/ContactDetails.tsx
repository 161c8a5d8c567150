import { StyleSheet, View } from "react-native";
import { DatePicker, IconButton, PersonalDetails, space } from "../../components";
import { ethnicityName } from "../../components/personalDetails/ethnicities";
import { Constants } from "../../core/Constants";
import { parseTime } from "../../core/formatting";
import { Strings } from "../../core/texts";
import type { Profile } from "./useProfile";

const { FIRST_NAME, LAST_NAME, POST_CODE } = Constants.PLACEHOLDER;
const spoken = (name: string) => ({ "aria-label": name, iconAccessibilityLabel: `${name} icon` });

export function ContactDetails({ form, change, field, leadsTo, withDetails }: Profile) {
  const texts = Strings.PROFILE_SCREEN;
  return (
    <View>
      <IconButton
        {...field("firstName")}
        {...spoken(FIRST_NAME)}
        icon="user-o"
        placeholder={texts.FIRST_NAME}
        autoComplete="given-name"
        autoCapitalize="words"
        value={form.firstName}
        onChangeText={(firstName) => change({ firstName })}
        {...leadsTo("lastName")}
      />
      <IconButton
        {...field("lastName")}
        {...spoken(LAST_NAME)}
        icon="user-o"
        placeholder={texts.LAST_NAME}
        autoComplete="family-name"
        autoCapitalize="words"
        value={form.lastName}
        onChangeText={(lastName) => change({ lastName })}
        {...leadsTo("email")}
      />
      <IconButton
        {...field("email")}
        {...spoken("Email")}
        icon="envelope-o"
        placeholder={texts.EMAIL}
        keyboardType="email-address"
        autoComplete="email"
        value={form.email}
        onChangeText={(email) => change({ email })}
        {...leadsTo("phoneNumber")}
      />
      <IconButton
        {...field("phoneNumber")}
        {...spoken("Phone number")}
        icon="mobile-phone"
        iconSize={30}
        placeholder={texts.PHONE_NUMBER}
        keyboardType="phone-pad"
        autoComplete="tel"
        value={form.phoneNumber}
        onChangeText={(phoneNumber) => change({ phoneNumber })}
        {...leadsTo("postcode")}
      />
      <IconButton
        {...field("postcode")}
        {...spoken(POST_CODE)}
        icon="map-marker"
        iconSize={25}
        placeholder={texts.POST_CODE}
        autoComplete="postal-code"
        autoCapitalize="characters"
        returnKeyType="done"
        value={form.postcode}
        onChangeText={(postcode) => change({ postcode })}
      />
      <DatePicker
        {...field("dateOfBirth")}
        iconDatePicker
        icon="calendar-o"
        iconSize={22}
        iconAccessibilityLabel="Date of birth icon"
        format="YYYY-MM-DD"
        placeHolder={form.dateOfBirth}
        initialDate={parseTime(new Date()).subtract(5, "year").toDate()}
        getDate={(dateOfBirth) => change({ dateOfBirth })}
      />
      {withDetails && (
        <PersonalDetails
          field={field}
          withIcons
          gender={form.gender}
          onGender={(gender) => change({ gender })}
          genderDescription={form.genderDescription}
          onGenderDescription={(genderDescription) => change({ genderDescription })}
          ethnicity={ethnicityName(form.ethnicity)}
          onEthnicity={({ name, value = name }) => change({ ethnicity: value })}
          style={styles.details}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  details: { marginTop: space.s },
});
