namespace Tech.Flow;

/// <summary>Handles the arrival of a future's value.</summary>
public delegate void TypedFutureArrivedEventHandler<TVal>(Future<TVal> future);
