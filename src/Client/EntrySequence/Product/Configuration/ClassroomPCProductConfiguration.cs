namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the Teacher Platform on desktop computers.</summary>
public sealed class ClassroomPCProductConfiguration : ClassroomProductConfiguration;
