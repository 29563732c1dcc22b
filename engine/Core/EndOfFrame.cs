namespace GameEngine;

/// <summary>Yielded by a <see cref="Routine"/>: go on after this frame has been drawn.</summary>
public sealed class EndOfFrame;
