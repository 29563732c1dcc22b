namespace WrenfoldTools.Models;

/// <summary>A level of detail at which <see cref="PrimitiveMesher"/> divides a shape.</summary>
/// <param name="Sides">The number of sides of drums, rings, balls and limbs, within limits that depend on their radius.</param>
/// <param name="BevelSteps">The number of faces across a rounded edge; 0 makes small roundings sharp.</param>
/// <param name="TubeSides">The number of sides of a ring's cross-section.</param>
internal readonly record struct PrimitiveDetail(int Sides, int BevelSteps, int TubeSides);
