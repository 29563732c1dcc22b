namespace Client.EntrySequence.Product.Configuration;

public sealed class GameWorldiOSProductConfiguration : GameWorldProductConfiguration;
