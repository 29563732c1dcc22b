using Tech.Flow;

/// <summary>Ends with its tween. Deleting it stops the tween; a tween that is replaced, or whose object is destroyed, cancels it.</summary>
public sealed class GlidexTransient : Transient;
