// Bodies of the service's own messages. The app recognises each kind by its words and JSON keys, so they must not
// change.

/** The time format for calls and appointments: "2025-05-14 15:30:00 UTC". */
export const callTime = (iso: string) => `${iso.slice(0, 10)} ${iso.slice(11, 19)} UTC`;

export const activityCompleted = (title: string, runId: number) =>
  `I've just completed the "${title}" activity! (Review it now|<https://tavora.example/review/${runId}>)`;

export const badgeEarned = (badge: number) => `Congratulations you have earned the badge ${badge}`;

export const callStarted = (startedAt: string) =>
  JSON.stringify({ video: 1, started_at: callTime(startedAt) });

export const callEnded = (endedAt: string, duration: number) =>
  JSON.stringify({ video: 1, ended_at: callTime(endedAt), duration });

type Schedule = { started_at: string; duration: number };

export const appointment = (state: string, scheduled_at: Schedule) =>
  JSON.stringify({ schedule_call: 1, schedule_call_state: state, scheduled_at });

/** Hidden from its author, so it is sent once in each member's name. */
export const scheduledCall = (scheduled_at: Schedule) => JSON.stringify({ video_call: 1, scheduled_at });

/** Any `ended_at`, even an empty one, means that the call is over. */
export const callRoom = (
  status: "open" | "missed-call",
  startedAt: string,
  ended?: { at: string; duration: number },
) =>
  JSON.stringify({
    video_timestamp: 1,
    room_status: status,
    started_at: callTime(startedAt),
    ...(ended && { ended_at: callTime(ended.at) }),
    duration: ended?.duration ?? 0,
  });

export const announcement = (english: string, welsh: string) =>
  JSON.stringify({ enAnnBdy: english, wlsAnnBdy: welsh });
