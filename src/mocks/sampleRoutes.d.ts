/** Tests and the gallery name their own routes `Sample…`, so that none of those passes for a real one. */
interface Routes {
  [name: `Sample${string}`]: Record<string, unknown>
}
