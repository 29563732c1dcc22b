namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the World edition on desktop computers.</summary>
public sealed class GameWorldPCProductConfiguration : GameWorldProductConfiguration;
