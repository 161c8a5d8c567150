/*
 * Shows its children in a popover as large as the window, which browsers draw in their top layer.
 */
import type { CSSProperties, ReactNode } from "react";

interface TopLayerProps {
  modal?: boolean;
  children: ReactNode;
}

/** Renders above everything, open modals included. */
export const TopLayer = ({ modal = false, children }: TopLayerProps) => (
  <div popover="manual" ref={show} style={{ ...layer, pointerEvents: modal ? "auto" : "none" }}>
    {children}
  </div>
);

/**
 * A popover is hidden until shown, so the ref shows it on mounting.
 */
const show = (element: HTMLDivElement | null) => element?.showPopover?.();

/**
 * Overrides the browser's default popover style, such as its border and shrunken box.
 */
const layer: CSSProperties = {
  display: "flex",
  flexDirection: "column",
  position: "fixed",
  inset: 0,
  width: "auto",
  height: "auto",
  margin: 0,
  padding: 0,
  border: "none",
  background: "none",
  overflow: "hidden",
};
