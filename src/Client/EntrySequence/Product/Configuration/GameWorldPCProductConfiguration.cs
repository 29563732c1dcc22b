namespace Client.EntrySequence.Product.Configuration;

public sealed class GameWorldPCProductConfiguration : GameWorldProductConfiguration;
