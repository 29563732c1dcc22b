namespace WrenfoldTools.Models;

/// <summary>The shape of a mouth in one frame.</summary>
/// <param name="Width">The width; 1 is a broad smile.</param>
/// <param name="Bend">How far the corners are raised, from -1 (sad) to 1 (happy).</param>
/// <param name="Opening">How far the mouth is open, from 0 to 1.</param>
/// <param name="Tongue">How much of the tongue is visible, from 0 to 1.</param>
/// <param name="Teeth">How much of the upper teeth is visible, from 0 to 1.</param>
/// <param name="Tilt">How far the right corner is raised above the left one, from -1 to 1.</param>
internal sealed record MouthFrame(float Width, float Bend, float Opening, float Tongue, float Teeth, float Tilt);
