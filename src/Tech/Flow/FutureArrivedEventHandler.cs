namespace Tech.Flow;

/// <summary>Handles the arrival of a future's value, of any type.</summary>
public delegate void FutureArrivedEventHandler(Transient future);
