namespace Client.EntrySequence.Platform.ProductNameAssigner;

/// <summary>A product name assigner for platforms whose build settings already set the name. Not used at present.</summary>
public sealed class AppSettingsProductNameAssigner : IProductNameAssigner
{
    public void Assign(string name)
    {
    }
}
