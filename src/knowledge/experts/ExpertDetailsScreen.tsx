import { Container, EmptyView } from "../../components";
import type { Resource } from "../../core/http";
import { useHeader, useParams } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import type { Expert } from "../records";
import { AskTheGuru } from "./AskTheGuru";

export interface ExpertParams {
  item: Resource<Expert>;
  /** The project's word for an expert. */
  expertTitle: string;
}

export function ExpertDetailsScreen() {
  useLanguage();
  const { FEATURED, GRADUATE } = Strings.ASK_THE_GURU_SCREEN;
  const { item, expertTitle = GRADUATE } = useParams<"ExpertDetailsScreen">();
  useHeader({ title: `${FEATURED} ${expertTitle}` });
  return <Container>{item ? <AskTheGuru expert={item} /> : <EmptyView />}</Container>;
}
