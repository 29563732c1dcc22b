namespace Client.EntrySequence.Platform.ProductNameAssigner;

/// <summary>A product name assigner for platforms whose build settings already set the name.</summary>
public sealed class AppSettingsProductNameAssigner : IProductNameAssigner
{
    public void Assign(string name)
    {
    }
}
