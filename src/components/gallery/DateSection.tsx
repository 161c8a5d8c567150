import { useState } from "react";
import { DatePicker } from "../dates/DatePicker";

const initialDate = new Date(2021, 5, 1);

export function DateSection() {
  const [date, setDate] = useState("");
  const shared = { initialDate, format: "YYYY-MM-DD", getDate: setDate };
  return (
    <>
      <DatePicker {...shared} />
      <DatePicker {...shared} iconDatePicker icon="calendar" iconSize={22} placeHolder={date} />
    </>
  );
}
