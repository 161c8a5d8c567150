import type { Service } from "../../service/index.ts";

/** The connection breaks while this is being posted: it takes effect, but the app can't find out until `disturb()`. */
export function breakAfterPost(service: Service, posted: string): void {
  let isBroken = false;
  service.disturb(({ method, path }) => {
    const isPost = method === "POST" && path === posted;
    isBroken ||= isPost;
    return isBroken ? { cut: true, takesEffect: isPost } : undefined;
  });
}
