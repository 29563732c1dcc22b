namespace Client.EntrySequence.Product.Configuration;

public sealed class GameWorldWebsiteApkProductConfiguration : GameWorldProductConfiguration;
