namespace Tech.Flow;

/// <summary>Something that can end in failure.</summary>
public interface IFailable
{
    bool Failed { get; }
}
