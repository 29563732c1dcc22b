namespace Tech.Flow;

/// <summary>Hears that a future has its value, whatever the type of that value.</summary>
public delegate void FutureArrivedEventHandler(Transient future);
