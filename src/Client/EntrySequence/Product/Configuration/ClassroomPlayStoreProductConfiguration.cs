namespace Client.EntrySequence.Product.Configuration;

public sealed class ClassroomPlayStoreProductConfiguration : ClassroomProductConfiguration;
