import type { ComponentProps } from "react";
import { Container, MomentPage } from "../../components";
import { useLanguage } from "../../core/texts";
import { useHomeReload } from "../../landing/data";

type StartPageProps = Omit<ComponentProps<typeof MomentPage>, "onReload" | "reloading"> &
  Parameters<typeof useHomeReload>[0];

/** Layout for home screens of users who have a step to complete first. */
export function StartPage({ load, atOnce, ...page }: StartPageProps) {
  useLanguage();
  return (
    <Container>
      <MomentPage {...page} {...useHomeReload({ load, atOnce })} />
    </Container>
  );
}
