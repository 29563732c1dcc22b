namespace Client.EntrySequence.Product.Configuration;

public sealed class GameWorldPlayStoreProductConfiguration : GameWorldProductConfiguration;
