namespace Velmont.Wrenfold.Shared.Account;

/// <summary>The body and wardrobe side of an avatar.</summary>
public enum Gender
{
    Girl = 0,
    Boy = 1,
}
