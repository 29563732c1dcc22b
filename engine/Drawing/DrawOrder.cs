namespace GameEngine;

/// <summary>The sort key of a transparent item: sorting order, then queue, then far to near, then order of collection.</summary>
public readonly record struct DrawOrder(int SortingOrder, int Queue, float Distance);
