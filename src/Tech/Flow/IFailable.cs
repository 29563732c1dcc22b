namespace Tech.Flow;

/// <summary>An operation that can fail. Not used at present.</summary>
public interface IFailable
{
    bool Failed { get; }
}
