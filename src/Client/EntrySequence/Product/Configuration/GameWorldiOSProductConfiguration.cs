namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the World edition on iOS.</summary>
public sealed class GameWorldiOSProductConfiguration : GameWorldProductConfiguration;
