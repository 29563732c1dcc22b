namespace Client.Screens.WorldMap;

/// <summary>A place of the map, and which of its spots is meant.</summary>
public readonly record struct MapLocation(WorldMapInterface.Place Place, int Index = 0);
