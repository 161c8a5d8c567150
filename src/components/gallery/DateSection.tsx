/*
 * Shows the date pickers, month calendar and time field with their values held here. Both pickers
 * write to one date string, which the second displays as its placeholder.
 */
import { useState } from "react";
import { DatePicker } from "../dates/DatePicker";
import { MonthCalendar } from "../dates/MonthCalendar";
import { TimeField } from "../dates/TimeField";

/**
 * Months count from zero, so 5 is June: this is 1 June 2021 in local time.
 */
const initialDate = new Date(2021, 5, 1);

export function DateSection() {
  const [date, setDate] = useState("");
  const [day, setDay] = useState(() => new Date());
  const [time, setTime] = useState("16:30");
  // Keeps the day of the first render, because useState ignores its argument afterwards. Passing
  // day itself as minimumDate would move the limit forward with each later choice.
  const [today] = useState(day);
  const shared = { initialDate, format: "YYYY-MM-DD", getDate: setDate };
  return (
    <>
      <DatePicker {...shared} />
      <DatePicker {...shared} iconDatePicker icon="calendar" iconSize={22} placeHolder={date} />
      <MonthCalendar value={day} minimumDate={today} onChoose={setDay} />
      <TimeField label="Time" value={time} onChange={setTime} />
    </>
  );
}
