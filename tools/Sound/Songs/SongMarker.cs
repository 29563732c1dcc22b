namespace WrenfoldTools.Sound;

/// <summary>A marker that the program receives at a beat of a song's part, counted from 0.</summary>
public readonly record struct SongMarker(string Name, double Beat);
