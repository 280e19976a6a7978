type Numbers = readonly string[] | undefined

export const isLot = (numbers: Numbers) => (numbers?.length ?? 0) > 1

export const renderLotRange = (numbers: Numbers) =>
  isLot(numbers) ? `${numbers?.[0]} - ${numbers?.at(-1)}` : numbers?.[0]
