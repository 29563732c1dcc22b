namespace Client;

/// <summary>Names one animator state. Instances are compared by reference, not by name.</summary>
public sealed class Animation(string name)
{
    public string Name = name;

    public override string ToString() => Name;

    public static implicit operator Animation?(string? name) => name is null or "null" ? null : new Animation(name);
}
