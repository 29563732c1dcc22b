namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the World edition for Android that comes from the website.</summary>
public sealed class GameWorldWebsiteApkProductConfiguration : GameWorldProductConfiguration;
