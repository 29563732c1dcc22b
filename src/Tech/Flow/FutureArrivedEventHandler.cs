namespace Tech.Flow;

/// <summary>Handles the arrival of a future's value, of any type. Not used at present.</summary>
public delegate void FutureArrivedEventHandler(Transient future);
