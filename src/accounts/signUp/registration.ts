import { Endpoints } from "../../core/Endpoints";
import {
  ApiClient,
  firstTitle,
  type ListDocument,
  type RecordDocument,
  type Reply,
  type RequestBody,
  requestBody,
  secondOrFirstTitle,
} from "../../core/http";
import type { Ethnicity } from "../../core/project";
import { remoteAction, remoteCases, type Slice, sliceReducer } from "../../core/remote";
import { localeNow } from "../language/localeNow";

/** The request's attributes. */
export interface NewUser {
  dob: string;
  email_or_phone_number: string;
  first_name: string;
  last_name: string;
  password: string;
  postcode: string;
  project_code_id: string;
  project_invitation_id: string;
  language: "en" | "dy";
  gender: string | null;
  gender_description: string | null;
  ethnicity_category: string | null;
  ethnicity_description: string | null;
}

/** Creates the account without signing in. */
export const signUp = remoteAction("SIGN_UP", {
  call: (user: NewUser) =>
    ApiClient.httpPost<RecordDocument>(
      `${Endpoints.SIGN_UP}?locale=${localeNow()}`,
      requestBody("users", user),
    ),
  payload: "signUpPayload",
  // Shown by `register`, after it has checked whether the account exists already.
  message: secondOrFirstTitle,
  quiet: true,
});

type EthnicityList = ListDocument<Ethnicity>;

/** All ethnicities, sorted by id. Returns the full response. */
export const getEthnicityId = remoteAction("GET_ETHNICITY_ID", {
  call: () => ApiClient.httpGet<EthnicityList>(`${Endpoints.GET_ETHNICITIES}?page[number]=1&page[size]=50`),
  types: { request: "GET_ETHNICITY_ID" },
  payload: "ethnicityid",
  held: (state) => state.signUp.ethnicityid,
  result: (reply) => reply,
  message: firstTitle,
});

/** Both store the full response, including status and headers. */
const personalDetails = <Payload extends string>(name: string, payload: Payload) =>
  remoteAction(name, {
    async call(body: RequestBody) {
      const reply = await ApiClient.httpPost<RecordDocument>(Endpoints.ETHNICITY_URL, body);
      return { ...reply, data: reply };
    },
    types: { request: name },
    payload,
    message: firstTitle,
  });

const ethnicityDetails = personalDetails("POST_ETHNICITY_ID", "ethnicityPayload");
const getEthnicityData = personalDetails("GET_ETHNICITY_DATA", "ethnicityData");

interface SignUpState {
  fetching: boolean;
  signUpPayload: RecordDocument | null;
  error?: string;
  ethnicityid: EthnicityList | null;
  ethnicityPayload: Reply<RecordDocument> | null;
  ethnicityData: Reply<RecordDocument> | null;
}

export const signUpReducer: Slice<SignUpState> = sliceReducer(
  { fetching: false, signUpPayload: null, ethnicityid: null, ethnicityPayload: null, ethnicityData: null },
  {
    ...remoteCases(signUp),
    ...remoteCases(getEthnicityId),
    ...remoteCases(ethnicityDetails),
    ...remoteCases(getEthnicityData),
  },
);
