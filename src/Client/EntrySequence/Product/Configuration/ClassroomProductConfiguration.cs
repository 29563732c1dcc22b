namespace Client.EntrySequence.Product.Configuration;

public class ClassroomProductConfiguration : ProductConfiguration
{
    public override bool IsFullScreen => false;

    public override bool DigitalActivitiesPromptForRestart => true;

    public override string ProductName => "Wrenfold Classroom";

    public override IProductFactory Factory { get; } = new ClassroomProductFactory();
}
