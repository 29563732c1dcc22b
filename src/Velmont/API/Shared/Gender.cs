namespace Velmont.Wrenfold.Shared.Account;

/// <summary>Selects an avatar's body and wardrobe.</summary>
public enum Gender
{
    Girl = 0,
    Boy = 1,
}
