namespace Client.EntrySequence.Product.Configuration;

public sealed class ClassroomPCProductConfiguration : ClassroomProductConfiguration;
