import { type ComponentProps, useState } from "react";
import { Image, type ImageProps, type ImageURISource, StyleSheet, View } from "react-native";
import { getOwnCopy } from "#/data/upload/ownCopies";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import { useLocalFileAddress } from "#/platform/files/localFiles";
import { Loader } from "#/ui/feedback/Loader";

interface Props extends Omit<ImageProps, "source"> {
  /** An address on the web, or a file on the device: one that was picked, or one that is kept for offline work. */
  source: ImageURISource;
  loaderProps?: ComponentProps<typeof Loader>;
}

/** A picture with a spinner in the middle until it has loaded or failed. */
export function ImageWithLoader({ source, loaderProps, style, onLoadEnd, ...props }: Props) {
  const { uri = "" } = source;
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(1);
  useRetryOnReconnect(hasFailed, () => {
    setFailed(false);
    setAttempt(attempt + 1);
  });
  // The system may have deleted the copy by now.
  const [isCopyLost, setCopyLost] = useState(false);
  const ownCopy = useLocalFileAddress((!isCopyLost && getOwnCopy(uri)) || "");
  const address = useLocalFileAddress(uri);
  return (
    <View>
      <Image
        key={attempt}
        resizeMode="contain"
        // In the browser React Native's Image ignores `alt`.
        aria-label={props.alt}
        {...props}
        source={{ ...source, uri: ownCopy || address || undefined }}
        style={style}
        onError={() => (ownCopy ? setCopyLost(true) : setFailed(true))}
        onLoadEnd={() => {
          setLoading(false);
          onLoadEnd?.();
        }}
      />
      {isLoading && !hasFailed && (
        <View style={styles.loader}>
          <Loader size="small" {...loaderProps} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
});
