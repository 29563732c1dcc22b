namespace Client.EntrySequence.Platform.ProductNameAssigner;

/// <summary>Reports the edition's name to the platform.</summary>
public interface IProductNameAssigner
{
    void Assign(string name);
}
