namespace Client.EntrySequence.Platform.ProductNameAssigner;

/// <summary>A product name assigner that does nothing.</summary>
public sealed class StubProductNameAssigner : IProductNameAssigner
{
    public void Assign(string name)
    {
    }
}
