/*
 * Styles for a pop-up list with a search box, and for rows with check boxes. The panel is sized
 * from the window as it was when the module loaded: 400 by 800 gives a panel of 380 by 560, which
 * later rotation doesn't change. The header repeats the panel's width factor and corner radius,
 * and the close button repeats the header's height of 60, so these values have to change together.
 */
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { fontSize, radius, space, touchSize } from "../spacing";
import { sheet, startWindow } from "./sheet";

/**
 * Shared by the search field and the check-box labels. Both spread it first, so entries that they
 * add after it win.
 */
const rowText = { ...fontMaker("regular"), color: Colors.BLACK, fontSize: fontSize.m } as const;

/** A pop-up list with many entries. */
export const pickList = sheet({
  modalViewContainer: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0,0,0,0.5)",
  },
  modalSubView: {
    width: startWindow.width * 0.95,
    height: startWindow.height * 0.7,
    borderRadius: radius.m,
    backgroundColor: Colors.WHITE,
  },
  header: {
    flexDirection: "row",
    alignItems: "center",
    width: startWindow.width * 0.95,
    height: 60,
    paddingLeft: space.m,
    borderTopLeftRadius: radius.m,
    borderTopRightRadius: radius.m,
    borderBottomWidth: 1,
    borderBottomColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  headerText: { ...fontMaker("semibold"), flex: 1, color: Colors.TITLE_TEXT, fontSize: fontSize.l },
  crossButtonContainer: { width: 50, height: 60, alignItems: "center", justifyContent: "center" },
  crossIcon: { width: 13, height: 13 },
  searchBoxContainer: {
    flexDirection: "row",
    alignItems: "center",
    height: 50,
    margin: space.s,
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderColor: "#E5E5E5",
    borderRadius: radius.s,
  },
  searchBoxTextInput: { ...rowText, flex: 1, minHeight: touchSize, paddingHorizontal: space.s },
  flatListContainerView: { flex: 1 },
  itemSeparatorView: { height: 1, backgroundColor: Colors.CHANNEL_SEPARATOR_COLOR },
  articleSubModalView: { flex: 1, paddingHorizontal: space.m },
  subCategoriesView: { paddingLeft: space.l },
  flatView: { flex: 1, paddingBottom: space.m },
  itemView: {
    minHeight: touchSize,
    justifyContent: "center",
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  headerView: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  routeView: { flex: 1, backgroundColor: Colors.WHITE },
});

/**
 * The label's `flex: 1` takes the width left beside the box and its margin, so long names wrap
 * inside the row. The row has a minimum height, not a fixed one, and grows with them.
 */
export const checkList = sheet({
  checkBox: { width: 24, height: 24, marginRight: space.s },
  checkBoxItemContainer: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: touchSize,
    paddingVertical: space.xs,
  },
  checkBoxNameText: { ...rowText, flex: 1 },
});
