namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the World edition from the Android app store.</summary>
public sealed class GameWorldPlayStoreProductConfiguration : GameWorldProductConfiguration;
