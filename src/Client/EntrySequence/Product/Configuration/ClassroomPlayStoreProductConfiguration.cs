namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the Teacher Platform from the Android app store.</summary>
public sealed class ClassroomPlayStoreProductConfiguration : ClassroomProductConfiguration;
