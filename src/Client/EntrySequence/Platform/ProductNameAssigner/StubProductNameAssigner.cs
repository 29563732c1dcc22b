namespace Client.EntrySequence.Platform.ProductNameAssigner;

/// <summary>The build has already named the program.</summary>
public sealed class StubProductNameAssigner : IProductNameAssigner
{
    public void Assign(string name)
    {
    }
}
