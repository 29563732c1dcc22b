namespace Client;

/// <summary>Names one state of an animator. Two of them are never equal, even when their names are.</summary>
public class Animation(string name)
{
    public string Name = name;

    public override string ToString() => Name;

    public static implicit operator Animation?(string? name) => name is null or "null" ? null : new Animation(name);
}
