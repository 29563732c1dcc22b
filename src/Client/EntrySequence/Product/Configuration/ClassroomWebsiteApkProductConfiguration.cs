namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the Teacher Platform on Android, whether it comes from the website or the app store.</summary>
public sealed class ClassroomWebsiteApkProductConfiguration : ClassroomProductConfiguration;
