namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the Teacher Platform on all platforms.</summary>
public class ClassroomProductConfiguration : ProductConfiguration
{
    public override bool IsFullScreen => false;

    public override bool DigitalActivitiesPromptForRestart => true;

    public override string ProductName => "Wrenfold Classroom";

    public override IProductFactory Factory { get; } = new ClassroomProductFactory();
}
