namespace Velmont.Wrenfold.Shared.World;

/// <summary>The hair colours an avatar can have.</summary>
public enum HairColor
{
    Blonde = 0,
    Brown = 1,
    Orange = 2,
    DarkBrown = 3,
    Black = 4,
    Red = 5,
}
