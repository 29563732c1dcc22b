namespace Client.EntrySequence.Platform.ProductNameAssigner;

/// <summary>Gives the name of the edition to the platform.</summary>
public interface IProductNameAssigner
{
    void Assign(string name);
}
