namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the Teacher Platform for Android, downloaded from the website.</summary>
public sealed class ClassroomWebsiteApkProductConfiguration : ClassroomProductConfiguration;
