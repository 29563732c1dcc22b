namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the Teacher Platform on iOS.</summary>
public sealed class ClassroomiOSProductConfiguration : ClassroomProductConfiguration;
