namespace Client.EntrySequence.Product.Configuration;

/// <summary>The settings of the World edition on all platforms.</summary>
public class GameWorldProductConfiguration : ProductConfiguration
{
    public override bool IsFullScreen => true;

    public override bool UseDialogueSystem => true;

    public override string ProductName => "Wrenfold World";

    public override IProductFactory Factory { get; } = new GameWorldProductFactory();
}
