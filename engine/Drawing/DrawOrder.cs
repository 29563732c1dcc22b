namespace GameEngine;

/// <summary>The values by which draw items are sorted. Transparent ones are sorted by sorting order, then by queue, then from far to near.</summary>
public readonly record struct DrawOrder(int SortingOrder, int Queue, float Distance);
