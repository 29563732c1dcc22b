namespace Client.Screens.WorldMap;

/// <summary>A destination on the world map.</summary>
/// <param name="Index">The index of the destination within the place.</param>
public readonly record struct MapLocation(WorldMapInterface.Place Place, int Index = 0);
