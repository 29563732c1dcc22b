namespace WrenfoldTools.Models;

/// <summary>The shape of a mouth in one frame.</summary>
/// <param name="Width">The width; 1 is a broad smile.</param>
/// <param name="Bend">The height of the corners, from -1 (sad) to 1 (happy).</param>
/// <param name="Opening">The height of the opening, from 0 (shut) to 1.</param>
/// <param name="Tongue">The height of the tongue, which never leaves the mouth; 0 hides it, and at 1.6 it fills the lower half.</param>
/// <param name="Teeth">The visible part of the upper teeth; 0 hides them, and above 1 they are bared.</param>
/// <param name="Tilt">The height of the right corner above the left one, from -1 to 1.</param>
internal sealed record MouthFrame(float Width, float Bend, float Opening, float Tongue, float Teeth, float Tilt);
