namespace Client.EntrySequence.Platform.ProductNameAssigner;

/// <summary>The build has already named the program.</summary>
public sealed class AppSettingsProductNameAssigner : IProductNameAssigner
{
    public void Assign(string name)
    {
    }
}
