/*
 * Checks how answers travel between the saved profile and the form: `storedAnswers` reads them,
 * `withTick` and `faultIn` work on them, and the two writers turn them back into a record. Most
 * cases share one small form whose fields are chosen for their edge cases. Option ids are built
 * from the field id and the position, so an expected "job1" means the second option of `job`.
 */
import { afterEach, expect, test } from "vitest";
import { Strings } from "../../core/texts";
import type { FormDefinition, MentorProfileDocument } from "../records";
import { type Answers, faultIn, storedAnswers, withTick } from "./answers";
import { formQuestions, own, ownQuestions } from "./questions";
import { writtenAsShown, writtenWhole } from "./written";

// The language is shared state. The last test switches it to "cy", which would otherwise carry
// over into whatever runs next.
afterEach(() => Strings.setLanguage("en"));

const choice = (id: string, several: boolean, ...labels: string[]) => ({
  id,
  type: "multiple_choice",
  properties: {
    allow_multiple_selection: several,
    choices: labels.map((label, place) => ({ id: `${id}${place}`, label })),
  },
  validations: { required: true },
});
/**
 * The second `name` is dropped because its id is taken. `date` has a type that no question kind
 * supports, `empty` has only blank labels, and `fun` has two equal labels that differ by id alone.
 */
const form: FormDefinition = {
  fields: [
    { id: "name", type: "short_text", title: "Enw", properties: { description: "Name" } },
    { id: "date", type: "date", validations: { required: true } },
    { id: "name", type: "short_text", title: "Asked twice" },
    choice("empty", false, "", " "),
    choice("job", false, "x*Nyrs*Nurse", "x*Athro*Teacher"),
    choice("fun", true, "Music", "Music", "Art"),
  ],
};
const saved = (id: string, answer: object) => ({ field: { id }, ...answer });
const profile = (attributes: object): MentorProfileDocument => ({
  data: { id: "1", attributes: { minimum_mentee_matches: 2, maximum_mentee_matches: 4, ...attributes } },
});
const given = (answers: object[], data = {}) => storedAnswers(form, profile({ answers, data }));

test("answers are found by their field, among the options that there are now", () => {
  const music = [{ label: "Music" }, { label: "Music" }, { label: "Art" }];
  // Without a saved number the maximum falls back to the first one offered: 2 to 4 gives "2".
  expect(given([])).toMatchObject({ name: undefined, job: undefined, [own.maximum]: "2" });
  // Options in another order and language, one of them removed.
  expect(
    given([
      saved("fun", {
        choices: { labels: ["Art", "Sport"] },
        options: [{ label: "Sport" }, { label: "Art" }],
      }),
      saved("job", { choice: { label: "Athro" } }),
      saved("name", { text: "Ida" }),
    ]),
  ).toMatchObject({ fun: ["fun2"], job: ["job1"], name: "Ida" });
  // Equal labels can only be told apart by the saved flags.
  const twice = saved("fun", { choices: { labels: ["Music"] }, options: music });
  // The saved options equal the current ones, so the flags count and pick the second "Music".
  // Going by label alone would find `fun0`.
  expect(given([twice], { fun: [false, true, false] })).toMatchObject({ fun: ["fun1"] });
  // With no saved answer there are no old options to compare, so three flags for three options are
  // enough.
  expect(given([], { fun: [true, false, true], name: "Ida" })).toMatchObject({
    fun: ["fun0", "fun2"],
    name: "Ida",
  });
});

test("a number of mentees that was chosen stays, whatever is offered now", () => {
  const maximumOf = (attributes: object) => storedAnswers(form, profile(attributes))[own.maximum];
  const nothingOffered = { minimum_mentee_matches: null, maximum_mentee_matches: null };
  // Zero doesn't count as a choice, so the first offered number is used. The 7 below lies outside
  // 2 to 4 and is kept all the same.
  expect(maximumOf({ maximum_matches: 0 })).toBe("2");
  expect(maximumOf({ maximum_matches: 7 })).toBe("7");
  expect(maximumOf({ maximum_matches: 3, ...nothingOffered })).toBe("3");
  expect(maximumOf(nothingOffered)).toBe("");
});

test("options that share id and label are ticked one by one", () => {
  const twins = [{ id: "1", label: "Art" }, { id: "1", label: "Art" }, { label: "Art" }];
  const [question] = formQuestions(
    { fields: [{ id: "a", type: "multiple_choice", properties: { choices: twins } }] },
    false,
  );
  // The first twin keeps "1", the second repeats it and becomes "#1", and the third has no id and
  // becomes "#2".
  expect(new Set(question?.options.map(({ id }) => id)).size).toBe(3);
});

test("topics are known by both of their names, and nothing else counts as one", () => {
  const { [own.topics]: topics } = storedAnswers(form, null, {
    tasks: ["Creu CV", "Juggling", "Managing your finances"],
  });
  // The Welsh name comes back as the English one, and the order is not that of the saved tasks.
  expect(topics).toEqual(["Managing your finances", "Building your CV"]);
});

test("what the app can't ask blocks nobody", () => {
  // Without a minimum no numbers can be offered, so the question for the maximum isn't required.
  const questions = [
    ...formQuestions(form, true),
    ...ownQuestions(profile({ minimum_mentee_matches: undefined })),
  ];
  expect(questions.map(({ id }) => id)).toEqual(["name", "empty", "job", "fun", ...Object.values(own)]);
  const answers: Answers = {
    job: ["job0"],
    fun: ["fun1"],
    [own.biography]: "Hello",
    [own.introduction]: "Hello",
    [own.topics]: ["a", "b", "c"],
    [own.skills]: ["a", "b", " "],
  };
  // Three topics fall short of four, and the blank skill is trimmed away, which leaves two of
  // three. `name` is optional, and `empty` has no option that could be ticked.
  expect(questions.filter((question) => faultIn(question, answers)).map(({ id }) => id)).toEqual([
    own.topics,
    own.skills,
  ]);
});

test("one option or several can be ticked, and unticked", () => {
  const [, , job, fun] = formQuestions(form, false);
  if (!job || !fun) throw new Error("The form has lost its questions");
  expect(withTick(job, ["job0"], "job1")).toEqual(["job1"]);
  expect(withTick(job, ["job1"], "job1")).toEqual([]);
  expect(withTick(fun, ["fun2"], "fun0")).toEqual(["fun2", "fun0"]);
});

test("an answer with a grade is saved whole and found again, also once the options have changed", () => {
  // The asterisks here belong to the grades, although other labels use them to separate languages.
  // "A" is also a whole label of its own, which is why `withLabel` looks for an equal label before
  // it tries translations.
  const grades = ["A*A*A at A-level", "A", "GCSEs at grades A*-C"];
  const formWith = (...labels: string[]): FormDefinition => ({
    fields: [choice("one", false, ...labels), choice("some", true, ...labels)],
  });
  // "None" in front moves each grade one place on, so the saved flags no longer fit and the labels
  // decide: `one1` becomes `one2`.
  const [before, after] = [formWith(...grades), formWith("None", ...grades)];
  const answers: Answers = { one: ["one1"], some: ["some0", "some2"] };
  const [question] = formQuestions(before, false);
  expect(question?.options.map(({ name }) => name)).toEqual(grades);
  for (const written of [writtenAsShown(before, answers, false), writtenWhole(before, answers)]) {
    expect(storedAnswers(before, profile(written))).toMatchObject(answers);
    expect(storedAnswers(after, profile(written))).toMatchObject({ one: ["one2"], some: ["some1", "some3"] });
  }
});

test("each way to write the profile has its own list of answers", () => {
  const answers: Answers = { job: ["job1"], fun: ["fun2", "fun0"] };
  const marks = { job: [false, true], fun: [true, false, true] };
  Strings.setLanguage("cy");
  // Unanswered fields before `job` hold their place with null, and the label is saved in the
  // current language only.
  expect(writtenAsShown(form, { job: ["job1"] }, true)).toMatchObject({
    data: { job: marks.job },
    answers: [null, null, null, { type: "choice", choice: { label: "Athro" } }],
  });
  // Here unanswered fields get empty values instead of null, `date` included, and labels keep both
  // languages. The flags follow the options' positions, while the labels follow the order of
  // ticking: "Art" before "Music".
  const whole = writtenWhole(form, answers);
  expect(whole.data).toEqual({ name: "", date: "", empty: [false, false], ...marks });
  expect(whole.answers).toMatchObject([
    { type: "text", text: "" },
    { type: "text", text: "" },
    { choice: { label: "" } },
    { choice: { label: "x*Athro*Teacher" }, options: [{ isChecked: false }, { isChecked: true }] },
    { choices: { labels: ["Art", "Music"] } },
  ]);
});
