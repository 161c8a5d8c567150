/*
 * Prints the results of the benchmarks while Playwright runs them. A finished test carries its
 * measurements as annotations with JSON text, which become aligned lines with a tick or cross if
 * they have a limit. Errors follow, and the status of the run decides the closing sentence.
 */
import type { FullResult, Reporter, TestCase, TestError, TestResult } from "@playwright/test/reporter";
import { type Figure, OVER_LIMIT } from "./figure.ts";

/** Playwright reporter: one line for each measurement, then unexpected errors. */
export default class Table implements Reporter {
  onTestEnd({ title }: TestCase, { annotations, errors }: TestResult): void {
    const figures = annotations.filter(({ type }) => type === "figure");
    for (const { description = "" } of figures) console.log(line(JSON.parse(description)));
    // A test that broke before its first figure would otherwise leave no line with its name.
    if (errors.length > 0 && figures.length === 0) console.log(`✗ ${title}`);
    // Exceeded limits are already shown in their measurement's line.
    for (const error of errors) if (!error.message?.includes(OVER_LIMIT)) this.onError(error);
  }

  onError({ stack, message }: TestError): void {
    console.log(stack ?? message);
  }

  onEnd({ status }: FullResult): void {
    console.log(status === "passed" ? "\nAll figures hold." : "\nNot all figures hold.");
  }
}

function line({ name, value, unit, atMost }: Figure): string {
  // 1.234 is printed as 1.23, 812.4 as 812.
  const measured = `${value.toFixed(value < 100 ? 2 : 0)} ${unit}`;
  const limit = atMost === undefined ? "" : `at most ${atMost} ${unit}  ${value <= atMost ? "✓" : "✗"}`;
  return `${name.padEnd(46)}${measured.padStart(12)}   ${limit}`;
}
