/*
 * Builds the two check-in sections of the dashboard, one for the days of the week and one for the
 * weeks of the programme. Both take the same partial details and use the end date to replace their
 * title and to silence the buddy. What they lack is left out, so they can be drawn from an empty
 * record.
 */
import { Text } from "react-native";
import { WeekStreak } from "../../achievements";
import { Accent, HtmlRenderer, Section, typography } from "../../components";
import { hasEnded } from "../../core/programmeDates";
import { greetingName } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import type { DashboardDetails } from "../records";
import { CheckInCard } from "./CheckInCard";
import { TavoraBot } from "./TavoraBot";

/** The days of this week on which the mentee has checked in. */
export function DaySection({ details }: { details: Partial<DashboardDetails> }) {
  const name = useAppSelector(greetingName);
  const texts = Strings.DASHBOARD_SCREEN;
  const isOver = hasEnded(details.end_date);
  const days = details.current_week_checkin_days ?? [];
  // Entries may be numbers or numeric strings. For example, [1, 0, "1"] has two check-ins and
  // brings the buddy's praise, while a missing list counts as none.
  const hasCheckedInTwice = days.filter((day) => Number(day) === 1).length >= 2;
  const title = (
    <>
      <Accent>{texts.CHECK_IN_TWICE_TITLE_ONE}</Accent>
      {texts.CHECK_IN_TWICE_TITLE_TWO}
    </>
  );
  return (
    <Section title={isOver ? texts.THE_PROJECT_HAS_ENDED : title}>
      <CheckInCard details={details} />
      {hasCheckedInTwice && !isOver && (
        <TavoraBot>
          <Text style={typography.strong}>{Strings.formatString(texts.GREATE_TO_SEE_YOU, { name })}</Text>
          <Text style={typography.body}>
            {Strings.formatString(
              texts.YOU_HAVE_CHECKED_IN_TWICE_THIS_WEEK_AND_EARNED_YOUR_WEEK_BADGE_KEEP_BEING_AWESOME,
              { count: details.current_week },
            )}
          </Text>
        </TavoraBot>
      )}
    </Section>
  );
}

interface WeekSectionProps {
  details: Partial<DashboardDetails>;
  /**
   * Called with the number of a week. `Progress` passes the setter of its badge card here.
   */
  onOpenWeek: (week: number) => void;
}

/** The weeks of the programme and their badges. */
export function WeekSection({ details, onOpenWeek }: WeekSectionProps) {
  const { YOU_ARE_IN_WEEK_OF, THE_PROJECT_HAS_ENDED } = Strings.DASHBOARD_SCREEN;
  const { current_week, total_number_of_weeks, check_in_buddy_message: message, end_date } = details;
  const isOver = hasEnded(end_date);
  const week = { currentWeek: current_week, totalWeek: total_number_of_weeks };
  // If either number is missing or 0, this is that falsy value and not a text. The `|| undefined`
  // below then drops it, so that a bare 0 can't be drawn as a title.
  const title = current_week && total_number_of_weeks && Strings.formatString(YOU_ARE_IN_WEEK_OF, week);
  return (
    <Section title={isOver ? THE_PROJECT_HAS_ENDED : title || undefined}>
      <WeekStreak weeks={details} onOpenWeek={onOpenWeek} />
      {message && !isOver ? (
        <TavoraBot>
          <HtmlRenderer html={message} />
        </TavoraBot>
      ) : null}
    </Section>
  );
}
