import type { ComponentType } from "react";
import { ButtonSection } from "./ButtonSection";
import { CardSection } from "./CardSection";
import { ControlSection } from "./ControlSection";
import { DateSection } from "./DateSection";
import { DialogSection } from "./DialogSection";
import { FieldSection } from "./FieldSection";
import { FullScreenSection } from "./FullScreenSection";
import { HtmlSection } from "./HtmlSection";
import { ListSection } from "./ListSection";
import { MediaSection } from "./MediaSection";
import { MomentSection } from "./MomentSection";
import { PageSection } from "./PageSection";
import { PeopleSection } from "./PeopleSection";
import { ProgressSection } from "./ProgressSection";
import { SlideSection } from "./SlideSection";
import { StateSection } from "./StateSection";
import { TextSection } from "./TextSection";

export interface GallerySection {
  name: string;
  Show: ComponentType;
}

/** In display order. */
export const sections: GallerySection[] = [
  { name: "texts", Show: TextSection },
  { name: "buttons", Show: ButtonSection },
  { name: "fields", Show: FieldSection },
  { name: "dialogs", Show: DialogSection },
  { name: "states", Show: StateSection },
  { name: "people", Show: PeopleSection },
  { name: "cards", Show: CardSection },
  { name: "html", Show: HtmlSection },
  { name: "controls", Show: ControlSection },
  { name: "progress", Show: ProgressSection },
  { name: "moments", Show: MomentSection },
  { name: "lists", Show: ListSection },
  { name: "dates", Show: DateSection },
  { name: "media", Show: MediaSection },
  { name: "web pages", Show: PageSection },
  { name: "full screen", Show: FullScreenSection },
  { name: "slides", Show: SlideSection },
];
