namespace Client.Physicals;

/// <summary>Dresses the figures of the world. There is nobody to dress yet.</summary>
public sealed class ActorOutfit
{
    public static ActorOutfit? Instance { get; private set; }

    public static void Initialize() => Instance = new ActorOutfit();

    internal static void Reset() => Instance = null;
}
