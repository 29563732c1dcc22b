namespace Client;

/// <summary>Names one animator state. Instances are compared by reference, not by name.</summary>
public sealed class Animation(string name)
{
    public string Name = name;

    public override string ToString() => Name;

    /// <summary>Converts a name to an animation. The text "null", which stands for "no animation" in records, gives null.</summary>
    public static implicit operator Animation?(string? name) => name is null or "null" ? null : new Animation(name);
}
