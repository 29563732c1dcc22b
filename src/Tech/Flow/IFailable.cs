namespace Tech.Flow;

/// <summary>An operation that can fail.</summary>
public interface IFailable
{
    bool Failed { get; }
}
