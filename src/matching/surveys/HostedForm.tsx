import { type ComponentProps, useState } from "react";
import { FailedView, WebPage } from "../../components";
import { getUserDetails } from "../../core/project";
import { isShowable } from "../../core/showable";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";

type HostedFormProps = Omit<ComponentProps<typeof WebPage>, "address"> & { address: string | undefined };

/**
 * A survey or quiz in a web view. The URL is fixed on mount: a change of language or a reloaded membership would reload
 * the page and lose what the user has filled in.
 */
export function HostedForm({ address, ...page }: HostedFormProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const [begun, setBegun] = useState<string>();
  const shown = begun ?? (address && isShowable(address) ? address : undefined);
  if (shown !== begun) setBegun(shown);
  if (!shown) {
    // The URL comes from the membership, which may have it by now.
    const retry = () => void dispatch(getUserDetails());
    return <FailedView text={Strings.MATCHING_NOTICES.NO_FORM} onRetry={retry} />;
  }
  return <WebPage {...page} address={shown} />;
}
