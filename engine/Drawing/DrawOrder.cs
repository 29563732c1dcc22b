namespace GameEngine;

/// <summary>Where a see-through thing stands among the others: order, then queue, then far to near, then as collected.</summary>
public readonly record struct DrawOrder(int SortingOrder, int Queue, float Distance);
