namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the Teacher Platform from the Android app store. Not used at present.</summary>
public sealed class ClassroomPlayStoreProductConfiguration : ClassroomProductConfiguration;
