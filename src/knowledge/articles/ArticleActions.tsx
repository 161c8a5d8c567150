import { StyleSheet, View } from "react-native";
import { Icon, LikeButton, radius, Touchable } from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import type { Resource } from "../../core/http";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import type { Article } from "../records";
import { isAttached, onAttachmentPress } from "./attaching";
import { toggleLike } from "./likes";
import { useIsCollecting } from "./useWays";

interface ArticleActionsProps {
  article: Resource<Article>;
  /** In lists, the like buttons are aligned whether or not they have a count. */
  listed?: boolean;
}

/** Buttons to like an article and to attach it to the message that is being written. */
export function ArticleActions({ article, listed = false }: ArticleActionsProps) {
  const dispatch = useAppDispatch();
  const isCollecting = useIsCollecting();
  const { like_count: count = 0, like_status: liked = false, knowledge_url } = article.attributes ?? {};
  return (
    <View style={styles.actions}>
      <LikeButton
        count={count}
        liked={liked}
        onPress={() => dispatch(toggleLike(article))}
        style={listed && styles.listed}
      />
      {isCollecting && knowledge_url && <AttachButton address={knowledge_url} />}
    </View>
  );
}

function AttachButton({ address }: { address: string }) {
  const dispatch = useAppDispatch();
  const attached = useAppSelector(isAttached(address));
  const { ATTACH, DETACH } = Strings.KNOWLEDGE;
  return (
    <Touchable
      aria-label={attached ? DETACH : ATTACH}
      onPress={() => dispatch(onAttachmentPress(address))}
      style={styles.attach}
    >
      <View style={[styles.ground, attached && styles.attached]}>
        <Icon name="attach" size={22} color={attached ? Colors.CHECK_ICON_COLOR : Colors.GRAY} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", alignItems: "center" },
  listed: { justifyContent: "flex-end" },
  attach: { alignItems: "center" },
  ground: { padding: 5, borderRadius: radius.pill },
  attached: { backgroundColor: withAlpha(Colors.CHECK_ICON_COLOR, "26") },
});
