namespace WrenfoldTools.Models;

/// <summary>How a mouth looks at one moment.</summary>
/// <param name="Width">1 is as wide as a broad smile.</param>
/// <param name="Bend">From -1 for the saddest to 1 for the happiest.</param>
/// <param name="Opening">0 is shut, 1 as far open as it goes.</param>
/// <param name="Tongue">How much of the tongue shows.</param>
/// <param name="Teeth">How far the upper teeth reach down.</param>
/// <param name="Tilt">Raises the right corner, or with less than 0 the left one.</param>
internal sealed record MouthFrame(float Width, float Bend, float Opening, float Tongue, float Teeth, float Tilt);
