namespace Client.EntrySequence.Product.Configuration;

public sealed class ClassroomWebsiteApkProductConfiguration : ClassroomProductConfiguration;
