namespace GameEngine;

/// <summary>Yielded by a <see cref="Routine"/> to resume after this frame has been rendered.</summary>
public sealed class EndOfFrame;
