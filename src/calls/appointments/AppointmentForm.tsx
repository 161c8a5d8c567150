import { useState } from "react";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import {
  IconButton,
  MainButton,
  MonthCalendar,
  space,
  TimeField,
  Touchable,
  typography,
  useFields,
  useProjectColour,
} from "../../components";
import Colors from "../../components/Colors";
import { inkOn } from "../../components/projectColour";
import { capitalizeFirstLetter, firstWord } from "../../core/formatting";
import { person } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";
import { type Draft, durations, faultOf } from "./draft";

interface AppointmentFormProps {
  /** Name of the saved draft. */
  name: string;
  initial: Draft;
  channelName: string;
  /** Resolves to whether the server has accepted the appointment. */
  onSubmit: (draft: Draft) => Promise<boolean>;
}

/** Form to propose an appointment. The draft is kept until the server has accepted it. */
export function AppointmentForm({ name, initial, channelName, onSubmit }: AppointmentFormProps) {
  const [first] = useState(() => ({ ...initial, day: initial.day.getTime() }));
  const written = useWritten(name, first);
  const { change, typed } = written;
  const draft = { ...written.values, day: new Date(written.values.day) };
  const [opened] = useState(() => new Date());
  const { field, refuse } = useFields(draft);
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name) ?? "";
  const texts = Strings.SCHEDULE_SCREEN;
  async function submit() {
    Keyboard.dismiss();
    const fault = faultOf(draft, opened);
    if (fault) refuse({ field: fault === "ERROR_MESSAGE" ? "time" : "title", text: texts[fault] });
    else await written.send(() => onSubmit(draft));
  }
  return (
    <View style={styles.form}>
      <Text style={typography.body}>
        <Text style={typography.strong}>{capitalizeFirstLetter(firstName)}, </Text>
        {`${texts.INFO_TEXT} ${firstWord(channelName)}`}
      </Text>
      <View>
        <IconButton
          {...field("title")}
          icon="pencil"
          autoCapitalize="sentences"
          placeholder={texts.TITLE_PLACEHOLDER}
          {...typed("title")}
        />
        <IconButton
          icon="file-text-o"
          multiline
          autoCapitalize="sentences"
          placeholder={`${texts.DESCRIPTION_PLACEHOLDER} ${texts.OPTIONAL}`}
          {...typed("description")}
        />
      </View>
      <Text role="heading" style={typography.strong}>
        {texts.SELECT_DATE}
      </Text>
      <MonthCalendar
        value={draft.day}
        minimumDate={opened}
        onChoose={(day) => change({ day: day.getTime() })}
      />
      <Text role="heading" style={typography.strong}>
        {texts.SELECT_TIME}
      </Text>
      <TimeField
        {...field("time")}
        icon="clock-o"
        label={texts.SELECT_TIME}
        value={draft.time}
        onChange={(time) => change({ time })}
      />
      <Text role="heading" style={typography.strong}>
        {texts.DURATION}
      </Text>
      <Durations chosen={draft.duration} onChoose={(duration) => change({ duration })} />
      <MainButton onPress={submit}>{texts.SCHEDULE_BUTTON}</MainButton>
    </View>
  );
}

/** For example "30 mins". */
export const lengthInWords = (seconds: number) =>
  `${seconds / 60} ${Strings.getLanguage() === "en" ? "mins" : "munud"}`;

function Durations({ chosen, onChoose }: { chosen: number; onChoose: (duration: number) => void }) {
  const backgroundColor = useProjectColour();
  return (
    <View role="radiogroup" aria-label={Strings.SCHEDULE_SCREEN.DURATION} style={styles.durations}>
      {durations.map((duration) => {
        const isChosen = duration === chosen;
        return (
          <Touchable
            key={duration}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(duration)}
            style={[styles.duration, isChosen && { backgroundColor, borderColor: backgroundColor }]}
          >
            <Text
              style={[typography.small, typography.centred, isChosen && { color: inkOn(backgroundColor) }]}
            >
              {lengthInWords(duration)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.m, padding: space.m },
  durations: { flexDirection: "row", flexWrap: "wrap", gap: space.xs },
  duration: {
    flexGrow: 1,
    minWidth: 64,
    borderWidth: 1,
    borderRadius: 999,
    borderColor: Colors.SEPARATOR_COLOR,
  },
});
