namespace Tech.Flow;

/// <summary>Hears that a future has its value.</summary>
public delegate void TypedFutureArrivedEventHandler<TVal>(Future<TVal> future);
