namespace Client;

/// <summary>Names one animator state. Instances are compared by reference, not by name.</summary>
public sealed class Animation(string name)
{
    public string Name = name;

    public override string ToString() => Name;

    /// <summary>The animation of that name; none for the text "null", by which records state that there is none.</summary>
    public static implicit operator Animation?(string? name) => name is null or "null" ? null : new Animation(name);
}
