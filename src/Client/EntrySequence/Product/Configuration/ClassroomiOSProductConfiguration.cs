namespace Client.EntrySequence.Product.Configuration;

public sealed class ClassroomiOSProductConfiguration : ClassroomProductConfiguration;
