using Tech.Flow;

/// <summary>The transient of a tween. It ends when the tween ends, and deleting it stops the tween.</summary>
/// <remarks>If another tween replaces this one, or its object is destroyed, the transient is cancelled instead.</remarks>
public sealed class GlidexTransient : Transient;
