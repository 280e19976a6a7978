export function nearestStop(stops: number[], offset: number) {
  const distances = stops.map(stop => Math.abs(stop - offset))
  return distances.indexOf(Math.min(...distances))
}
