using System.Numerics;

namespace WrenfoldTools.Books;

/// <summary>The place of an item in a picture.</summary>
/// <param name="Feet">The point above which it is drawn: on the ground, on another thing or in the air. In pixels from the spread's upper left.</param>
/// <param name="Depth">The order in which things are painted. Those with a higher depth cover the others.</param>
/// <param name="LooksRight">Whether it looks to the right unless the author says otherwise.</param>
internal sealed record ItemPlace(Vector2 Feet, float Depth, bool LooksRight, BookNeighbour Neighbour = BookNeighbour.None);
