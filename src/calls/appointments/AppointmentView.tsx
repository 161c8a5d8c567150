import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Card, Icon, type IconName, MainButton, OutlinedButton, space, typography } from "../../components";
import Colors from "../../components/Colors";
import { formatDate } from "../../core/formatting";
import type { Resource } from "../../core/http";
import { Strings } from "../../core/texts";
import type { Appointment } from "../records";
import { lengthInWords } from "./AppointmentForm";
import { DeleteAppointmentScreen } from "./DeleteAppointmentScreen";

interface AppointmentViewProps {
  appointment: Resource<Appointment>;
  onEdit: () => void;
  onDeleted: () => void;
}

/** An existing appointment, with buttons to move or cancel it. */
export function AppointmentView({ appointment, onEdit, onDeleted }: AppointmentViewProps) {
  const [isDeleting, setDeleting] = useState(false);
  const { title = "", description, scheduled_at = {} } = appointment.attributes ?? {};
  const { EDIT, DELETE } = Strings.SCHEDULE_SCREEN;
  return (
    <View style={styles.view}>
      <Card title={title}>
        {description ? <Line icon="file-text-o">{description}</Line> : null}
        <Line icon="calendar">{formatDate(scheduled_at.started_at ?? "", "DD-MM-YYYY HH:mm")}</Line>
        <Line icon="clock-o">{lengthInWords(scheduled_at.duration ?? 0)}</Line>
      </Card>
      <MainButton onPress={onEdit}>{EDIT}</MainButton>
      <OutlinedButton onPress={() => setDeleting(true)}>{DELETE}</OutlinedButton>
      {isDeleting && (
        <DeleteAppointmentScreen
          appointment={appointment}
          showModal={() => setDeleting(false)}
          onDeleted={onDeleted}
        />
      )}
    </View>
  );
}

const Line = ({ icon, children }: { icon: IconName<"awesome">; children: string }) => (
  <View style={styles.line}>
    <Icon set="awesome" name={icon} size={20} color={Colors.GRAY} style={styles.icon} />
    <Text style={[typography.body, styles.words]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  view: { gap: space.m, padding: space.m },
  line: { flexDirection: "row", gap: space.s },
  icon: { width: 24, height: 24 },
  words: { flex: 1 },
});
