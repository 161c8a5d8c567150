/** A long article that uses every kind of formatting. */
export const firstCv = {
  intro:
    "<p>A CV is a page about what you <b>can</b>, not about what you lack. Everybody has something to say " +
    'on theirs, and <a href="https://www.example.org/cv">many examples</a> show how.</p>',
  body: [
    "<h2>What belongs on it</h2>",
    "<p>Keep it to one page. Whoever reads it has half a minute, so the best comes first:</p>",
    "<ol><li>Your name, and how to reach you</li><li>Two sentences about you</li>",
    "<li>What you have done: jobs, clubs, looking after others</li><li>School, with the newest year first</li></ol>",
    '<p><img src="/images/tavora-assets/upload/picture-desk.png" width="640" height="400" alt="A tidy desk"></p>',
    "<h2>Which words to choose</h2>",
    "<p>Verbs tell more than adjectives. Compare these:</p>",
    "<table><tr><th>Instead of</th><th>Write</th><th>Because</th><th>For example</th><th>Where</th></tr>",
    "<tr><td>Hard-working</td><td>Opened the shop each Saturday</td><td>It can be checked</td>",
    "<td>Bakery, 2024</td><td>Work</td></tr>",
    "<tr><td>Team player</td><td>Led the under-12s</td><td>It shows what you did</td>",
    "<td>Football club</td><td>Free time</td></tr></table>",
    "<blockquote>Nobody ever asked me for more pages.<br>A manager in Swansea</blockquote>",
  ].join(""),
  sections: [
    {
      title: "Before you send it",
      body:
        "<ul><li>Read it aloud</li><li>Let somebody else read it</li><li>Save it as a PDF</li></ul>" +
        "<p>Your mentor has read many of them: <i>just ask</i>.</p>",
    },
    {
      title: "Keep it growing",
      body: "<p>Add a line whenever you have learned something. In a year you will be surprised.</p>",
      picture: "growing",
    },
  ] as { title: string; body: string; picture?: string }[],
};
